/*
 * Packs computer figures, weather and the language switch into single commands for the keyboard's
 * screen, and starts the erasing of its flash chip. Numbers that need two bytes go through
 * u16ToBytes, and withData puts them behind the command header. Each method stands alone and
 * returns whether its command succeeded.
 */
import { u16ToBytes } from '@/device/core/bytes'
import type { SystemFigures, TemperatureUnit, WeatherEntry } from '@/device/core/keyboard-settings'
import { ChecksumMode } from '@/device/link/command-frame'
import { KeyboardPreferencesProtocol } from './keyboard-preferences'
import { magneticKeyboardCommands as commands } from './magnetic-keyboard-commands'
import { CHUNK, withData } from './reports'

/** Bytes for one place's weather. */
const WEATHER_ENTRY = 3

/**
 * Sizes are sent as whole gibibytes: 17179869184 bytes become 16, and anything below half a
 * gibibyte becomes 0.
 */
const gibibytes = (bytes: number) => u16ToBytes(Math.round(bytes / 2 ** 30))

/** What the screen of a magnetic keyboard shows besides pictures and the clock. */
export abstract class KeyboardScreenProtocol extends KeyboardPreferencesProtocol {
  setOLEDSysInfo(figures: SystemFigures): Promise<boolean> {
    // The order is the layout on the wire: four sizes, one byte each for processor load and
    // temperature, then the two network totals.
    const data = [
      ...gibibytes(figures.diskSpceAvailable),
      ...gibibytes(figures.diskSpaceTotal),
      ...gibibytes(figures.memUsed),
      ...gibibytes(figures.memTotal),
      figures.cpuUsage,
      figures.cpuTemperater,
      ...gibibytes(figures.netWorkTotalUp),
      ...gibibytes(figures.netWorkTotalDown),
    ]
    return this.sendMsg(withData([commands.SET_OLEDOPTION], data), ChecksumMode.Bit7)
  }

  setOLEDWeather(entries: WeatherEntry[], unit: TemperatureUnit): Promise<boolean> {
    // Only whole entries that fit one chunk are sent. Further places are dropped, and the header
    // counts those that remain.
    const places = entries.slice(0, Math.floor(CHUNK / WEATHER_ENTRY))
    const data = places.flatMap(({ temp, status }) => [status, ...u16ToBytes(temp)])
    return this.tell(withData([commands.SET_OLEDWEATHER, Number(unit === 'fahrenheit'), places.length], data))
  }

  setOLEDLanguageSwitch(on: boolean): Promise<boolean> {
    return this.tell([commands.SET_OLEDLANGUAGE, Number(on)])
  }

  async setFlashChipErase(): Promise<boolean> {
    // Any reply counts as success; its content is not looked at.
    return (await this.ask(commands.SET_FLASH_ERASE)) !== undefined
  }
}
