import { setFields } from '@/common/set-fields'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { clamp } from '@/common/clamp'
import type { DJ, LightModeSettings } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import type { TextKey } from '@/languages/strings'
import { reasonToWait } from '@/pages/keyboard/key-request'
import type { AppStore } from '@/store/app-store'
import { modesOf } from '@/store/lights/light-modes'
import { DARK, hostLights, isPowerSaving } from '@/store/lights/light-support'

type CommandErrorType = 'INVALID_PARAMS' | 'LIGHT_TYPE_NOT_SUPPORTED' | 'INVALID_FUNCTION' | 'UNKNOWN_ERROR'

interface CommandOutcome {
  success: boolean
  message?: string
  errorMessage?: string
  errorType?: CommandErrorType
}

/** What the AI service hears of a command that it has asked for. */
export interface CommandResult extends CommandOutcome {
  funcName?: string
}

/** Why a command can't be carried out. */
class CommandError extends Error {
  constructor(
    message: string,
    readonly errorType?: CommandErrorType,
  ) {
    super(message)
  }
}

/** Why a light can't do what it was asked to, for the AI service and for users. */
export const NO_SUCH_SETTING = '当前灯效没有此设置'
export const NO_SERVICES = '需要启用iot驱动'

const refusal = (reason: TextKey) => new CommandError(reason, 'UNKNOWN_ERROR')

interface LightCommand<Value> {
  /** The value in an argument; nothing for one that is no such value. */
  read: (value: unknown) => Value | undefined
  /** Changes the record of the device in view, which the device follows. Answers what has been done. */
  execute: (device: DJ, value: Value, store: AppStore) => string
}

/** Every light that any device has. */
export const 灯光设置_TypeArr = [
  ...new Set(fullDeviceCatalog.flatMap(({ lightLayout }) => lightLayout?.types.map(({ type }) => type) ?? [])),
  'LightMusicFollow',
  'LightMusicFollow3',
]

const STEADY = 'LightAlwaysOn'
const MUSIC = 'LightMusicFollow2'
const PICTURE = 'LightUserPicture'
const UNREADABLE = 0xff0000
/** The device has four bits for it. */
const MOST_OPTIONS = 15
const USUAL_STEPS = 4

const wholeNumber = (from: number, to: number) => (value: unknown) => {
  const number = parseInt(`${value}`, 10)
  return number >= from && number <= to ? number : undefined
}

function colourIn(value: unknown): number | undefined {
  if (value === undefined || value === null) return undefined
  const text = `${value}`
  // The service hears of colours as 0x00ff00, and may answer in the same way.
  const number = /^(#|0x)/i.test(text) ? parseInt(text.replace('#', ''), 16) : parseInt(text, 10)
  if (Number.isNaN(number)) return UNREADABLE
  return number >= 0 && number <= 0xffffff ? number : undefined
}

const oneOf =
  <Value extends string>(values: readonly Value[]) =>
  (value: unknown) =>
    values.find(known => known === value)

const hexOf = (colour: number) => `0x${colour.toString(16).padStart(6, '0')}`

function currentMode({ light }: DJ, errorType?: CommandErrorType): LightModeSettings {
  if (!light.lightType) throw new CommandError('currentLightType is undefined', errorType)
  const mode = light.data[light.lightType]
  if (!mode) throw new CommandError('lightData is undefined', errorType)
  return mode
}

/** The step of a mode that is nearest to a share of its strongest one. */
function levelOf(percent: number, max: number): number {
  const steps = max || USUAL_STEPS
  return clamp(Math.round(percent / (100 / steps)), 0, steps)
}

/** Turns a light on, and makes it steady where its mode wouldn't show what is about to be set. */
function lightUp({ light }: DJ, isShown: boolean): void {
  if (!isShown && light.data[STEADY]) light.lightType = STEADY
  light.openLight = true
}

/** Lights that are off, have no colour of their own or take it from the music would never show it. */
function setColour(device: DJ, colour: number): string {
  lightUp(device, currentMode(device).has_color && device.light.lightType !== MUSIC)
  setFields(currentMode(device), { color_type: '单色', color_value: colour })
  return `LED color set to ${hexOf(colour)}`
}

const firstValues = { color_type: '单色', option_value: 0, 亮度_value: 4, 速度_value: 0 } as const

function setType(device: DJ, type: string, { isUseIotSDK }: AppStore): string {
  const { light } = device
  // What the page of lights offers, too.
  const supported = modesOf(device, 'light')
  if (!supported.includes(type)) {
    const message = `Light type ${type} is not supported, supported light types: ${supported.join(', ')}`
    throw new CommandError(message, 'LIGHT_TYPE_NOT_SUPPORTED')
  }
  if (hostLights.includes(type) && !isUseIotSDK) throw refusal(NO_SERVICES)
  light.lightType = type
  light.openLight = type !== DARK
  const mode = light.data[type]
  if (mode && [MUSIC, PICTURE].includes(type)) setFields(mode, firstValues)
  if (mode && type === PICTURE) mode.color_value = UNREADABLE
  return `Light type set to ${type}`
}

const command = <Value>(read: LightCommand<Value>['read'], execute: LightCommand<Value>['execute'], failure = '') => ({
  /** Nothing for a value that it doesn't take. */
  prepare(value: unknown): ((store: AppStore) => CommandOutcome) | undefined {
    const wanted = read(value)
    if (wanted === undefined) return undefined
    return store => {
      try {
        return { success: true, message: execute(store.getCurrentDevice(), wanted, store) }
      } catch (error) {
        const { message, errorType } = error as CommandError
        return { success: false, message: errorType ? message : failure + message, errorType }
      }
    }
  },
})

const percent = wholeNumber(0, 100)

const commands = new Map([
  ['setLightColor', command(colourIn, setColour, 'Failed to set LED color: ')],
  ['setLightType', command(oneOf(灯光设置_TypeArr), setType, 'Failed to set light type: ')],
  [
    'setLightBrightness',
    command(percent, (device, value) => {
      currentMode(device, 'INVALID_PARAMS')
      if (value) lightUp(device, device.light.lightType !== DARK)
      const mode = currentMode(device)
      mode.亮度_value = levelOf(value, mode.亮度_max)
      return `Light brightness set to ${value}% (normalized: ${mode.亮度_value})`
    }),
  ],
  [
    'setLightSpeed',
    command(
      percent,
      (device, value) => {
        const mode = currentMode(device)
        if (!mode.速度_max) throw refusal(NO_SUCH_SETTING)
        lightUp(device, true)
        mode.速度_value = levelOf(value, mode.速度_max)
        return `Light speed set to ${value}% (normalized: ${mode.速度_value})`
      },
      'Failed to set light speed: ',
    ),
  ],
  [
    'setLightOption',
    command(
      wholeNumber(0, MOST_OPTIONS),
      (device, value) => {
        const mode = currentMode(device)
        if (value >= mode.option_arr.length) throw refusal(NO_SUCH_SETTING)
        lightUp(device, true)
        mode.option_value = value
        return `Light option set to ${value}`
      },
      'Failed to set light option: ',
    ),
  ],
  [
    'toggleLightColorType',
    command(
      oneOf(['单色', '炫彩'] as const),
      (device, value) => {
        lightUp(device, currentMode(device).has_color)
        currentMode(device).color_type = value
        return `Light color type set to ${value}`
      },
      'Failed to toggle light color type: ',
    ),
  ],
])

const argumentNames = new Map([
  ['setLightType', 'lightType'],
  ['setLightColor', 'colorValue'],
  ['setLightBrightness', 'brightness'],
  ['setLightSpeed', 'speed'],
  ['setLightOption', 'option'],
  ['toggleLightColorType', 'colorType'],
])

/** The value of a command among the arguments that it came with. */
export function argumentForCommand(name: string, values: object): unknown {
  const argument = argumentNames.get(name)
  return argument ? (values as Record<string, unknown>)[argument] : Object.values(values)[0]
}

interface RequestedCommand {
  func: string
  param?: unknown
}

function carryOut(store: AppStore, { func, param }: RequestedCommand): CommandResult {
  const refused = (text: string, errorType: CommandErrorType): CommandResult => ({
    funcName: func,
    success: false,
    errorMessage: text + JSON.stringify(param),
    errorType,
  })
  const known = commands.get(func)
  if (!known) return refused(`未知命令! func: ${func}, param: `, 'INVALID_FUNCTION')
  const execute = known.prepare(param)
  if (!execute) return refused(`无效命令! | func: ${func} | param: `, 'INVALID_PARAMS')
  return { funcName: func, ...execute(store) }
}

function commandsIn(text: string): RequestedCommand[] {
  const { funcs } = Object(JSON.parse(text)) as { funcs?: unknown }
  if (!Array.isArray(funcs) || !funcs.length) throw new Error('aiRequest is undefined')
  return funcs.map(entry => ({ func: `${entry?.func}`, param: entry?.param }))
}

/** For the AI service; users read a text of their own. */
export const NO_DEVICE = 'currentDevice is undefined'
/**
 * Carries out a request such as {"funcs": [{"func": "setLightColor", "param": "#ff0000"}]} on the device in view. What
 * can't be done is told, and doesn't keep the rest from being done.
 */
export function runLightCommandReply(store: AppStore, text: string): CommandResult[] {
  try {
    const requested = commandsIn(text)
    const device = store.getCurrentDevice()
    if (!device.isOnline) throw new Error(NO_DEVICE)
    // One step on from what nobody knows could be anything.
    if (!device.session.isTold()) throw refusal(reasonToWait(store))
    if (isPowerSaving(store)) throw refusal('省电模式下无法设置灯效')
    return requested.map(entry => carryOut(store, entry))
  } catch (error) {
    return [{ success: false, message: (error as Error).message || 'Unknown error', errorType: 'UNKNOWN_ERROR' }]
  } finally {
    stateChanged()
  }
}
