/*
 * Converts between a mouse option record and the 64-byte block that the mouse exchanges. Both
 * directions use the same offsets and the same list of light modes, so a change to one has to be
 * matched in the other. Light, rates, colours and sleep times go through their own codecs.
 */
import { u16ToBytes } from '@/device/core/bytes'
import type { MouseOptionRecord } from '@/device/core/mouse-records'
import { rgbBytes, rgbToNum } from './colours'
import { decodeLight, encodeLight, type LightCodes } from './light-codec'
import { reportRateOfCode, reportRateToCode } from './report-rates'
import { sleepTimesFromBytes, sleepTimesToBytes } from './sleep-times'

const lightModes = [
  'LightOff',
  'LightAlwaysOn',
  'LightBreath',
  'LightNeon',
  'LightWave',
  'LightDazzing',
  'LightLaser',
  'LightMusicFollow',
  'LightScreenColor',
  'LightMusicFollow2',
]

const LIGHT = 24
const LOGO = 32
const SLEEP = 40
const BATTERY = 54
/** Shares its place with the red of the first battery colour, which stays until kill mode is changed. */
const FPS = 54

type Bytes = Uint8Array

/** Bits of the word at byte 12. The first one says that the light is on. */
const flagsOf = ({ lightOff, wheelLightOff, smooth, ledSelect, powerSaveMode }: MouseOptionRecord['mp']) =>
  [!lightOff, wheelLightOff, smooth, ledSelect, powerSaveMode].reduce(
    (word, on, bit) => word | (Number(!!on) << bit),
    0,
  )

/** Option block 0 of PAN1080 mice without its command. A read has the same layout as a write. */
export function optionBlockToBytes(options: MouseOptionRecord, debounce: number, codes: LightCodes): Bytes {
  const { profile, currentReportRate, mp, light, unknownLight = [], logoLight, sleep, batteryColors } = options
  const block = new Uint8Array(64)
  // The flags take bytes 12 and 13, low byte first: a light that is on plus smooth gives 1 | 4 =
  // 5.
  block.set([profile, reportRateToCode(currentReportRate), debounce, 0, ...u16ToBytes(flagsOf(mp))], 8)
  block.set([mp.buttonChange ?? 1, mp.wheelToButton ?? 10, mp.buttonToWheel ?? 10, 255, 8], 14)
  // A light that could not be decoded goes back as the raw bytes that were read.
  block.set(light ? encodeLight(light, lightModes, codes) : unknownLight, LIGHT)
  block.set(logoLight, LOGO)
  block.set(sleepTimesToBytes(sleep), SLEEP)
  block.set([mp.xSensitivity ?? 100, mp.ySensitivity ?? 100, mp.liftCutOff ?? 0, Number(!!mp.angelSnap)], 50)
  // Two colours fill bytes 54 to 59; a third would run on into the charging switch at 60 and
  // beyond.
  block.set(batteryColors.slice(0, 2).flatMap(rgbBytes), BATTERY)
  // Has to follow the colours. A red of 200 stays when FPS is off, a red of 1 becomes 0 because it
  // would read as on, and FPS on replaces any other red with 1.
  if (!!mp.FPS !== (block[FPS] === 1)) block[FPS] = Number(!!mp.FPS)
  block[60] = Number(options.chargingSwitch)
  return block
}

export function optionBlockFromBytes(block: Bytes, codes: LightCodes): MouseOptionRecord {
  // All five flags lie in the low byte, so byte 13 is not needed.
  const has = (bit: number) => (block[12] & (1 << bit)) !== 0
  const light = decodeLight(block.subarray(LIGHT, LOGO), lightModes, codes)
  return {
    profile: block[8],
    currentReportRate: reportRateOfCode(block[9]),
    debounce: block[10],
    mp: {
      lightOff: !has(0),
      wheelLightOff: has(1),
      smooth: has(2),
      ledSelect: has(3),
      powerSaveMode: has(4),
      buttonChange: block[14],
      wheelToButton: block[15],
      buttonToWheel: block[16],
      xSensitivity: block[50],
      ySensitivity: block[51],
      liftCutOff: block[52],
      angelSnap: block[53] === 1,
      FPS: block[FPS] === 1,
    },
    ...(light ? { light } : { unknownLight: [...block.subarray(LIGHT, LOGO)] }),
    logoLight: [...block.subarray(LOGO, SLEEP)],
    sleep: sleepTimesFromBytes(block.subarray(SLEEP)),
    batteryColors: [BATTERY, BATTERY + 3].map(at => rgbToNum(block[at], block[at + 1], block[at + 2])),
    chargingSwitch: block[60] === 1,
  }
}
