import type { DeviceDescriptor } from './device-descriptor'
import { EventSubject } from '@/common/event-subject'
import type { ShownText } from '@/languages/strings'

export type VendorEventType =
  | '鼠标行程'
  | '开始'
  | '停止'
  | '磁轴行程'
  | '麦克风'
  | '重置'
  | '重置灯效'
  | '切睡眠'
  | '清屏完成'
  | '音频调整'
  | '切灯效'
  | '切侧灯效'
  | '切换DPI'
  | '切换回报率'
  | '切配置'
  | '切fn配置'
  | '省电模式'
  | '常规模式'
  | '切MAC'
  | '切WIN'
  | '切换磁轴模式'

export interface VendorEvent {
  type: VendorEventType
  value: Uint8Array
  /** Ties the event to the transport of the same device. */
  uniqueKey: string
  /** What has happened when "开始" says so. Its own event is left out when another one follows at once. */
  announced?: VendorEventType
  /** Set when a transport asks itself for a pause, in milliseconds. */
  needSleepTime?: number
}

export interface DeviceChangeEvent {
  type: 'add' | 'remove'
  deviceType: DeviceDescriptor
  battery?: number
  /** It may have been there for long: the window was hidden. */
  isOld?: boolean
  /** It was not unplugged: the application has let go of it. */
  isReleased?: boolean
}

export interface DeviceOnlineEvent {
  type: 'wake' | 'sleep'
  deviceType: DeviceDescriptor
  battery: number
  /** It may have happened long ago: the window was hidden. */
  isOld?: boolean
}

export interface UserMessage {
  type: 'error' | 'info' | 'success' | 'warning'
  /** A text, or parts that the toast host translates one by one and joins. */
  message: ShownText | ShownText[]
  /** What stands in the places of the text, "{name}". */
  values?: Readonly<Record<string, string | number>>
  options?: {
    autoClose?: number
    /** It says why a device cannot be used, and goes as soon as one can. */
    untilDevice?: boolean
    /** It says what is going on, and goes when that is over. */
    until?: Promise<unknown>
  }
}

export enum DeviceErrorCode {
  DEVICE_NOT_SUPPORTED = 'DEVICE_NOT_SUPPORTED',
}

export const deviceChangeSubject = new EventSubject<DeviceChangeEvent>()
export const deviceOnlineSubject = new EventSubject<DeviceOnlineEvent>()
export const vendorEventSubject = new EventSubject<VendorEvent>()
export const messageSubject = new EventSubject<UserMessage>()
export const networkStatusSubject = new EventSubject<{
  status: 'pending' | 'settled' | 'error'
  errorMessage?: string
}>()
/** True when the page becomes visible and when the system resumes. */
export const visibilitySubject = new EventSubject<boolean>()
export const deviceErrorSubject = new EventSubject<{ errorCode: DeviceErrorCode; errorMessage: ShownText }>()

/**
 * Published after application state has changed without handled input: by a task, a device or a service.
 * The pages read plain fields; this is what wakes their redraw loop. Something that users wait for, such as their
 * device, is shown at once, even while the pages redraw rarely. "live": figures stream in that change nothing else, and
 * only what is drawn at full rate shows them.
 */
export const stateChangedSubject = new EventSubject<'soon' | 'at once' | 'live'>()
export const stateChanged = (when: 'soon' | 'at once' | 'live' = 'soon') => stateChangedSubject.next(when)

/** Shows the user a message. */
export const tell = (type: UserMessage['type'], message: UserMessage['message'], values?: UserMessage['values']) =>
  messageSubject.next(values ? { type, message, values } : { type, message })
