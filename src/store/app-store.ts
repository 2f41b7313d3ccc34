import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { DeviceModel } from '@/device/core/device-model'
import type { DJ } from '@/device/core/device-state-model'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import type { KeyboardLanguage } from '@/device/core/catalog-types'
import type { ProgramNames } from '@/common/program-name'
import type { EditionVersions } from '@/common/versions'
import type { ShownText } from '@/languages/strings'
import type { 高级键页面 } from './keys/advanced-key-states'
import { createAiEffectState } from './lights/ai-effect-state'
import { type CloudUser, currentSession } from './cloud/session'
import { DeviceInView } from './device-in-view'
import { DevicePageState, type LeftPages } from './device-page-state'
import type { MacroRecord } from './macros/macro-events'
import { createState_lightCustomizationPage } from './lights/light-editor-state'
import type { 压枪键 } from './mouse/mouse-remap-state'
import type { DrawingBoard } from './screen/drawing-board'
import {
  createState_CommunitySharingPage,
  HomePage,
  type KeyboardState,
  type 按键选择方式,
  灯,
  社区,
  键,
} from './page-states'

export interface LanguageOption {
  languageCode: string
  displayText: ShownText
}

interface EditionLink {
  name: string
  url: string
}

/** What the web edition says of its maker while there is no device. */
export interface EditionFooter {
  /** The number under which the website is registered, by its host name; "*" stands for all others. */
  registrations?: Record<string, string>
  registrationUrl?: string
  copyright?: string
  /** Other pages of the maker. */
  lab?: EditionLink
  lightProgram?: EditionLink
}

/** The edition's CONFIG.json. */
export interface CompanyConfig extends EditionVersions, ProgramNames {
  company: string
  /** Languages that the edition offers, by their Chinese names. */
  language: string[]
  /** The language to begin with. */
  currentLanguage?: string
  /** The edition also offers to follow the system's language. */
  autoLanguage?: boolean
  newSingleDriver?: boolean
  /** The desktop also offers versions whose first number is above 100. */
  takesVersionsAbove100?: boolean
  /** Where the local services are downloaded. */
  iotDownloadUrl?: string
  /** Installers of the runtime libraries that the local services need on Windows. */
  vcredistx86DownloadUrl?: string
  vcredistx64DownloadUrl?: string
  /** A newer web edition, for devices that this version doesn't know. */
  newWebEditionUrl?: string
  footer?: EditionFooter
}

/**
 * The application's state: every device's record, the current device, the key selection and the pages' states.
 * Plain fields that actions and pages assign; the redraw loop lets the pages read them again.
 *
 * What a page keeps has one of three lifetimes:
 * - What only the open page needs lives in its component.
 * - What belongs to the device in view stands in `DevicePageState`, which another device starts afresh.
 * - What users make, and would miss, stands here, as one object for each feature. Nothing but its own actions ends it.
 */
export class AppStore extends DevicePageState {
  deviceDic: Record<string, DJ> = {}
  readonly inView = new DeviceInView(this)
  /** The session key of the device in view, on which `inView` decides. */
  currentDeviceIdAddr?: string
  /** Written as devices come and go. Nothing reads it. */
  isDeviceConnected = false
  /** Set until the user turns to another device. Nothing reads it. */
  isAutoConnecting = false
  /** Sessions whose device is still being read, by session key. */
  初始化设备列表 = new Set<string>()
  /** Takes one model for outdated, so that its upgrade can be tried. */
  isUsingFirmwareUpgradeTestDeviceId = false
  firmwareUpgradeTestDeviceId?: number
  /** How much of the program is replaced by a newer version, from 0 to 1; nothing while none is being installed. */
  programUpdate?: number
  /** The program is about to close, and its user is asked what to do about unsaved work. */
  isAskedToLeave = false
  /** True when devices are reached through the local services, false through the browser. */
  isUseIotSDK = false
  /** The browser reaches devices too: nobody needs the local services just for that. */
  mayUseBrowser = false
  isOpenedIot: 'failed' | 'ing' | 'success' = 'failed'
  iotPromptType?: '无iot' | '版本低'
  /** Their user has been told that the local services are missing. */
  hasMissedServices = false
  showDownloadIotPrompt = false
  showInstallIotGuide = false
  /** A device is there that this version doesn't know. */
  showDeviceCompatPrompt = false

  按键选择方式: 按键选择方式 = '单选'
  keyboardState: KeyboardState = { keys: {} }
  /** How the pages stood for those that were in use, by their models. */
  leftPages = new Map<number, LeftPages>()
  /** Of these, what the device in view goes on with. */
  resumed?: LeftPages
  isFnLayer = false
  currentHomePageIndex = HomePage.键盘设置页
  current键盘设置页SubpageIndex = 键.自定义按键
  current磁轴设置SubpageIndex = 0
  current灯光设置页SubpageIndex = 灯.灯光
  current社区分享SubpageIndex = 社区.灯效分享
  /** Tab of the screen page. */
  currentScreenSettingPageIndex = 0
  /** Whether a key tells what it does. Nothing reads it. */
  isKeyTipVisible = false

  /** Read when they are first needed: see `macrosOf`. */
  宏列表?: MacroRecord[]
  /** The macro in the editor. */
  currentSelectMacro?: MacroRecord
  /** With `isFixed`, pauses are not recorded but all last `fixedTime` milliseconds. */
  宏编辑 = { isRecord: 'stop' as 'start' | 'single' | 'stop', isFixed: false, fixedTime: 50 }

  /** Recoil tables with changes that were not saved yet, by the session key of their mouse. */
  recoilDrafts = new Map<string, 压枪键>()

  /** The light effect that the user draws. */
  state_lightCustomizationPage = createState_lightCustomizationPage()
  state_aiLightEffect = createAiEffectState()

  /** What the user draws for screens, by the model's id. */
  drawingBoards: Record<number, DrawingBoard> = {}

  /** The configuration saved last. */
  localConfigId?: string
  /** The layer that the next save is for; else the one in use. */
  layerToShare?: number

  /** What others are to read of works that were not shared yet, by the work. */
  sharedTexts = new Map<string, { name?: string; description?: string }>()

  /** Something that the user waits for covers the pages. */
  isLoading = false
  /** A server is being asked for something that the user waits for. */
  isWaitingServerResponse = false
  /** The dialog in which users sign in or register, and the page that it begins with. */
  isShowLogInOrRegisterPopUp = false
  logInOrRegisterPopUpInitialPage: 'login' | 'register' = 'login'
  state_communitySharingPage = createState_CommunitySharingPage()

  高级键_当前页面: 高级键页面 = '动态键程'

  keyboardLanguage: KeyboardLanguage = 'english'
  companyConfig: CompanyConfig = { company: '', language: [] }
  languageOptions: LanguageOption[] = []
  /** The edition offers to follow the system's language. */
  autoLanguage = false
  toastOptions = { duration: 3000 }
  lastMouseMove = performance.now()

  /** What any model leaves the factory with, by its catalog name; the session manager knows. Nothing for an unknown one. */
  modelNamed: (name: string) => Promise<DeviceModel | undefined> = async () => undefined
  /** Told of every language change; the desktop shell relabels its tray. */
  onLanguageCode?: (code: string) => void
  private _languageCode = 'cn'
  private hadLightSync = false

  get languageCode(): string {
    return this._languageCode
  }

  set languageCode(code: string) {
    this._languageCode = code
    this.onLanguageCode?.(code)
  }

  /** Who is signed in to the maker's servers. */
  get currentUser(): CloudUser | undefined {
    return currentSession().user
  }

  /** Whole seconds since the pointer last moved. */
  get mouseIdleDuration(): number {
    return Math.floor((performance.now() - this.lastMouseMove) / 1000)
  }

  get isInitializingDevice(): boolean {
    return this.初始化设备列表.size > 0
  }

  /** The onboard profile that the pages edit is the one that the keyboard uses. */
  get 板载(): number {
    return this.getCurrentDevice().KB改键设置.当前按键层
  }

  set 板载(profile: number) {
    const device = this.getCurrentDevice()
    device.KB改键设置.当前按键层 = device.chosenProfile = profile
    device.profileChosenAt = performance.now()
  }

  get 板载_fn层(): number {
    return this.getCurrentDevice().KB改键设置.当前Fn按键层
  }

  set 板载_fn层(layer: number) {
    this.getCurrentDevice().KB改键设置.当前Fn按键层 = layer
  }

  getCurrentDeviceList(): DJ[] {
    return Object.values(this.deviceDic).filter(device => device.isOnline)
  }

  /** The device whose user is asked about new firmware, or that takes it, which is shown over the whole window. */
  get deviceToUpgrade(): DJ | undefined {
    return this.getCurrentDeviceList().find(({ 设备升级 }) => 设备升级.需要升级的列表.length > 0)
  }

  getCurrentDeviceIdAddr(): string {
    return this.inView.key
  }

  /** Music and display are watched by local services. Once there was a keyboard to follow them, it may come back. */
  shouldShowLightSyncPage(): boolean {
    // One that has come back can't tell before it was read: its page must not go meanwhile.
    this.hadLightSync ||= Object.values(this.deviceDic).some(({ deviceType }) => deviceType.supportsLightSync)
    return this.isUseIotSDK && this.hadLightSync
  }

  /** The current device's record; without a device the offline placeholder, so that pages have one to read. */
  getCurrentDevice(): DJ {
    return this.deviceDic[this.getCurrentDeviceIdAddr()]
  }

  setCurrentDeviceIdAddr(id: number, devAddr: string): void {
    this.currentDeviceIdAddr = `${id}_${devAddr}`
  }

  /** The key codes of the current keyboard, in the order of its matrix. */
  get keyCodes(): string[] {
    return keysOfMatrix(this.getCurrentDevice().defaultMatrix ?? []).flatMap(
      ({ original, index }) => hidCodeMapHtmlCode(original, index) ?? [],
    )
  }

  createKeyboardState(): KeyboardState {
    const fresh = () => ({ isHover: false, isSelected: false, keyColor: 0 })
    return { keys: Object.fromEntries(this.keyCodes.map(code => [code, fresh()])) }
  }
}

export const appStore = new AppStore()
