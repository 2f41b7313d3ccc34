import type { TextKey } from '@/languages/strings'
import type { FnSystem, LightLayout, LightLayoutType, CatalogOptions, ScreenOption } from './catalog-types'
import { clamp } from '@/common/clamp'
import type { DeviceDescriptor } from './device-descriptor'
import { EditList } from './edit-list'
import type { FirmwareUpgradeItem } from './firmware'
import { fnEdits, type KeyChangeAction, type KeyConfig, type KeyLayerEntry } from './key-config'
import type { TemperatureUnit, WeatherEntry } from './keyboard-settings'
import type { MacroForm } from './macro'
import type { KeyPair, MagneticKeySetting } from './magnetic-types'
import { 鼠标设置 } from './mouse-settings'
import { RecordSession } from './record-session'

/** State of a one-shot job: idle, asked for by the pages, being done by a task. */
export type DeviceEventState = 'none_调用结束' | 'start_开始调用' | 'ing_调用中'

const IDLE: DeviceEventState = 'none_调用结束'

export interface JobState {
  /** 0 to 1. */
  progress: number
  errMsg: TextKey | ''
}

interface LightDefaults {
  speed?: number
  bright?: number
}

/** Values of one light mode. */
export class LightModeSettings {
  has_color: boolean
  color_type: '炫彩' | '单色'
  color_value = 0xffffff
  速度_value: number
  速度_max: number
  亮度_value: number
  亮度_max: number
  option_arr: string[]
  option_value = 0
  /** Set once the mode was read from or written to the device. Nothing reads it. */
  isInitialized = false

  constructor(mode: LightLayoutType, defaults: LightDefaults) {
    this.has_color = mode.rgb ?? false
    this.color_type = mode.dazzle ? '炫彩' : '单色'
    this.速度_max = mode.maxSpeed ?? 0
    this.亮度_max = mode.maxValue ?? 0
    this.速度_value = clamp(Math.floor(defaults.speed ?? this.速度_max / 2), 0, this.速度_max)
    this.亮度_value = clamp(defaults.bright ?? this.亮度_max, 0, this.亮度_max)
    this.option_arr = mode.options ?? []
  }
}

const lightData = (layout: LightLayout | undefined, defaults: LightDefaults): Record<string, LightModeSettings> =>
  Object.fromEntries((layout?.types ?? []).map(mode => [mode.type, new LightModeSettings(mode, defaults)]))

export class 灯光设置 {
  lightType = 'LightOff'
  data: Record<string, LightModeSettings>
  /** The light's master switch, as last read from or written to the device. */
  openLight = false

  constructor(layout?: LightLayout, other?: CatalogOptions) {
    const { lightSpeed: speed, lightBright: bright } = other?.defaultLightValues ?? {}
    this.data = lightData(layout, { speed, bright })
  }
}

export class 灯带设置 {
  lightType = 'LightOff'
  data: Record<string, LightModeSettings>

  constructor(layout?: LightLayout, other?: CatalogOptions) {
    const { sideLightSpeed: speed, sideLightBright: bright } = other?.defaultLightValues ?? {}
    this.data = lightData(layout, { speed, bright })
  }
}

export class 键盘磁轴设置 {
  所有按键: MagneticKeySetting[] = []
  snapKeys: KeyPair[] = []
  mdsKeys: KeyPair[] = []
  RTStab_value = 0
  防误触模式 = false
  模拟测试_是否开始 = false
  /** Last travel reported during the travel test, in millimetres. */
  模拟测试数值 = 0
  磁轴按键校准页面是否开启 = false
  磁轴按键校准事件: DeviceEventState = IDLE
  磁轴按键校准数组: { code: string; 行程值: number }[] = []
  WASDSwap = false
  磁轴键盘模式: 'comfort' | 'sensitive' | 'gaming' | 'custom' = 'custom'
  /** Travel resolution of the switches, where the device tells it or its kind is known for it. */
  precision?: '0.1mm' | '0.01mm' | '0.005mm' | '0.001mm'

  /** Whether a key has a function that belongs to how it is pressed. */
  isAdvanced(code?: string | number): boolean {
    return this.所有按键.some(({ 按键, 行程设置 }) => 按键 === code && 行程设置.type !== '行程设置')
  }

  get advancedKeys(): string[] {
    return this.所有按键.flatMap(({ 按键, 行程设置 }) => (行程设置.type === '行程设置' ? [] : 按键))
  }
}

export class KB改键设置 {
  当前按键层 = 0
  所有改键信息: KeyLayerEntry[] = []
  /** What plain keys do on the profile that is still being read. It is there to be seen; edits wait for the profile. */
  firstLook?: KeyConfig[]
  当前Fn按键层 = 0
  当前Fn系统: FnSystem = 'win'
  所有Fn改键信息: KeyLayerEntry[] = []

  /** The profile that the record shows and that edits change: the last one until another has been read. */
  get 显示按键层(): number {
    const isThere = this.所有改键信息.some(entry => entry.profile === this.当前按键层)
    return isThere ? this.当前按键层 : (this.所有改键信息[0]?.profile ?? this.当前按键层)
  }

  /** The host system whose Fn layers the record shows: the last one until those of another have been read. */
  get 显示Fn系统(): FnSystem {
    return this.所有Fn改键信息[0]?.fnSys ?? this.当前Fn系统
  }
}

/** One frame of a picture that the user paints on the keys, with the milliseconds that it stays. */
export interface LightFrame {
  allKey: { key: string; rgb: number }[]
  delay: number
}

export class 灯效编辑 {
  写入自定义层_index = 0
  读取自定义层_index = 0
  自定义层_max = 5
  是否支持动态灯效 = false
  /** What is written next. */
  灯效rgb_frames: LightFrame[] = []
  /** What the keyboard is known to hold: its pictures by their layers, and its animation. */
  已知图层: Record<number, LightFrame> = {}
  已知动画: LightFrame[] = []
  /** What was read last, until the page takes it. */
  读取到的图层?: LightFrame = undefined
  /** How the last of the jobs below went; without an error text it succeeded. */
  state: JobState = { progress: 0, errMsg: '' }
  /** Called once, when the keyboard has taken what is to be written. */
  onWritten?: () => void = undefined
  写入动态灯效: DeviceEventState = IDLE
  写入自定义层: DeviceEventState = IDLE
  读取自定义层: DeviceEventState = IDLE
}

export class 屏幕设置 {
  屏幕尺寸: { w: number; h: number; rgb: ScreenOption['mode'] }
  写入事件: DeviceEventState = IDLE
  frameDelay = 50
  layer = 0
  gifLayer = 0
  state: JobState = { progress: 0, errMsg: '' }
  needUploadPic: string[] = []
  /** Called once, when the screen has taken them. */
  onWritten?: () => void = undefined
  screenMenu = { menu: false, time: 1 }
  写入屏幕播放事件: DeviceEventState = IDLE
  清除屏幕事件: DeviceEventState = IDLE
  同步时间事件: DeviceEventState = IDLE
  同步天气事件: DeviceEventState = IDLE
  中英切换开关事件: DeviceEventState = IDLE
  weatherSyncParams?: { weatherInfo: WeatherEntry[]; unit: TemperatureUnit }
  是否开启系统信息同步 = false

  constructor(screen?: ScreenOption) {
    this.屏幕尺寸 = screen ? { w: screen.size.w, h: screen.size.h, rgb: screen.mode } : { w: 160, h: 80, rgb: '16' }
  }
}

export class 设备升级 {
  升级事件: DeviceEventState = IDLE
  /** While it is set, devices that come and go may be this one under way: what they do counts afterwards. */
  升级查找设备中 = false
  state: JobState = { progress: 0, errMsg: '' }
  /** All was written, but the device has not come back. Nothing has failed, as far as anybody knows. */
  isMissed = false
  需要升级的列表: FirmwareUpgradeItem[] = []
  /** For which model that firmware is: a boot loader can't tell what device it belongs to. */
  modelId = 0

  /** What a user has declined must not come back by itself. */
  decline(): void {
    if (this.升级事件 === IDLE) this.需要升级的列表 = []
  }
}

export class Sku {
  skuCount = 0
  skuValue = 0
  skuToText: (sku: number) => string = () => ''
}

export class 其他设置 {
  /** Seconds until sleep and deep sleep, over 2.4 GHz and over Bluetooth. */
  sleepTime = { time_24: 0, time_bt: 0, deepTime_24: 0, deepTime_bt: 0 }
  reportRate = 125
  autoOsen = false
  debounce = 1
  /** The keyboard saves power at present: its lights are off and can't be set. */
  省电模式是否开启 = false
  /** Its user wants it to save power. */
  低功耗模式是否开启 = false
  LED = {
    keyboardFnKeyMatrix: false,
    keyboardLockControl: false,
    keyboardMode: false,
    ledOff: false,
    powerSaveMode: false,
    sLedOff: false,
    system: 'win',
    wasdKeyAndArrowKeyExchange: false,
    winKeyLockControl: false,
  }
}

export class 音频设置 {
  volume = 0
}

/** Keys in colours that come from the computer, many times a second. */
export interface HostLight {
  /** The keyboard shows colours of the computer in place of its own light. */
  readonly isDriven: boolean
  /** Red, green and blue of each slot. False when the keyboard has something else to do. */
  sendSyncColor(colours: ArrayLike<number>): Promise<boolean>
  /** The keyboard returns to its own light, and takes no more colours when the program is about to end. */
  end(isForGood?: boolean): void
  /** The keyboard is gone before it had its own light again. Its user has changed nothing by that. */
  giveUp(): void
}

/**
 * The record of one device, where the pages and the device meet: pages write the wanted state into it, the sync
 * tasks compare it with what they last wrote. Plain data; nothing is notified when a field changes.
 */
export class DJ {
  isOnline: boolean
  isSleep = false
  battery = 0
  name: string
  deviceType: DeviceDescriptor
  light: 灯光设置
  sideLight: 灯带设置
  屏幕设置: 屏幕设置
  读取设备状态事件: DeviceEventState = IDLE
  恢复默认状态事件: DeviceEventState = IDLE
  按键层切换事件: DeviceEventState = IDLE
  fn层切换事件: DeviceEventState = IDLE
  /** The key edits that wait for the key task; `按键修改动作` is its visible end. */
  readonly edits = new EditList(
    type => {
      const { 显示按键层, 当前Fn按键层, 显示Fn系统, 所有改键信息, 所有Fn改键信息 } = this.KB改键设置
      const layers = fnEdits.includes(type) ? 所有Fn改键信息 : 所有改键信息
      if (type !== '切换设备' && !layers.length) return undefined
      return { profile: 显示按键层, fnLayer: 当前Fn按键层, fnSystem: 显示Fn系统 }
    },
    () => this.磁轴.advancedKeys,
  )
  /** What its user has chosen last on the pages, until the device follows. A factory reset undoes it. */
  chosenProfile?: number
  /** Its user has reset it on itself, or a neighbour whose events look the same: that is still to be found out. */
  mayBeReset = false
  /** When that was. The same device may be reached in another way, too. */
  profileChosenAt = 0
  磁轴 = new 键盘磁轴设置()
  灯效编辑 = new 灯效编辑()
  KB改键设置 = new KB改键设置()
  设备升级 = new 设备升级()
  sku = new Sku()
  其他设置 = new 其他设置()
  鼠标设置 = new 鼠标设置()
  音频设置 = new 音频设置()
  session = new RecordSession()
  /** Called once the device has taken a factory reset that was asked for here, and was read anew. */
  whenReset?: () => void
  /** Absent where the computer can't drive the colours of the keys. */
  hostLight?: HostLight
  /** For some seconds the device has refused what it is still to take. */
  isRefusing = false
  /** For some seconds it has been asked for its settings in vain. */
  isSilent = false
  /** The model's default key matrix, from the device object: which keys the keyboard has and where. */
  defaultMatrix?: readonly number[]
  /** How a keyboard stores macros. */
  macroForm?: MacroForm

  constructor(device: { isOnline: boolean; name: string; deviceType?: DeviceDescriptor }) {
    this.isOnline = device.isOnline
    this.name = device.name
    this.deviceType = device.deviceType ?? ({} as DeviceDescriptor)
    const { lightLayout, sideLightLayout, other } = this.deviceType
    this.light = new 灯光设置(lightLayout, other)
    this.sideLight = new 灯带设置(sideLightLayout, other)
    this.屏幕设置 = new 屏幕设置(other?.screen)
  }

  /** Until a factory reset is over the record has what the device had before, and an edit would bring some of that back. */
  get isBeingReset(): boolean {
    return this.恢复默认状态事件 !== IDLE
  }

  /** Whether its keys can be set. One that sleeps is asked about a reset when it wakes: until then its edits wait. */
  get areKeysOpen(): boolean {
    return !this.isBeingReset && (!this.mayBeReset || this.isSleep)
  }

  /** The latest key edit that is not on the device yet. Assigning one adds it to the edits that wait. */
  get 按键修改动作(): KeyChangeAction | undefined {
    return this.edits.last
  }

  set 按键修改动作(action: KeyChangeAction) {
    this.edits.add(action)
  }

  reset_All(): void {
    const { lightLayout, sideLightLayout, other } = this.deviceType
    this.light = new 灯光设置(lightLayout, other)
    this.sideLight = new 灯带设置(sideLightLayout, other)
    this.灯效编辑 = new 灯效编辑()
    this.KB改键设置 = new KB改键设置()
    this.reset_键盘磁轴设置()
  }

  reset_键盘磁轴设置(): void {
    this.磁轴 = new 键盘磁轴设置()
  }
}

/** Full travel of a switch type in millimetres; the same for every type so far. */
export const 轴体行程最大值 = (_switchType: string | undefined) => 3.3
