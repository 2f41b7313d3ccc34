import { setFields } from '@/common/set-fields'
import { gifPictures } from '@/device/codec/gif-reader'
import { fitFile, fitPicture, pictureOf } from '@/device/codec/picture-canvas'
import { isDrawable } from '@/device/codec/picture-size'
import type { DJ, 屏幕设置 } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { kindIn } from '../cloud/servers'
import { safeInflateRaw } from '../packing'
import { maxFramesOn, screenOf } from './screen-memory'

/** What a page can ask of a screen, one at a time. */
const jobs = [
  '写入事件',
  '清除屏幕事件',
  '同步时间事件',
  '同步天气事件',
  '中英切换开关事件',
  '写入屏幕播放事件',
] as const

/** A picture that is written while the screen is being emptied would be lost. */
export const isScreenBusy = (device?: DJ): boolean =>
  jobs.some(job => device && device.屏幕设置[job] !== 'none_调用结束')

/** Asks the screen for something. False while it is at something else. */
export function askScreen(device: DJ, job: (typeof jobs)[number], data: Partial<屏幕设置> = {}): boolean {
  if (isScreenBusy(device)) return false
  setFields(device.屏幕设置, data)
  device.屏幕设置[job] = 'start_开始调用'
  stateChanged()
  return true
}

/** Pictures would take too long by radio. */
const isKeyboardByRadio = ({ deviceType: { type, connect } }: DJ) => type === 'keyboard' && connect !== 'usb'

/** Tells why pictures can't go to the device's screen now. False when they can. */
export function refusesPictures(device: DJ): boolean {
  if (isKeyboardByRadio(device)) tell('info', '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。')
  else if (isScreenBusy(device)) tell('info', '请稍候')
  else return false
  return true
}

/** False, and a word to the user, when the device's screen has no room for so many frames. */
function hasRoomFor(device: DJ, frameCount: number): boolean {
  const most = maxFramesOn(device.deviceType)
  if (frameCount <= most) return true
  tell('error', '帧数超过最大限制({count})', { count: most })
  return false
}

/**
 * Lets a device's screen show pictures, each a data URL: one stands still in the chosen slot, several are an animation.
 * How that ends is told by itself. False when the screen can't take them, which its user has heard by then.
 */
export function writePictures(
  device: DJ,
  pictures: readonly string[],
  frameDelay: number,
  onWritten?: () => void,
): boolean {
  if (refusesPictures(device) || (pictures.length > 1 && !hasRoomFor(device, pictures.length))) return false
  const { size, mode: rgb } = screenOf(device.deviceType)
  const 屏幕尺寸 = { w: size.w, h: size.h, rgb }
  return askScreen(device, '写入事件', { 屏幕尺寸, needUploadPic: [...pictures], frameDelay, onWritten })
}

interface ScreenWork {
  /** A kind, perhaps with ":" and a company after it. */
  screen_type: string
  /** Packed. */
  data?: Uint8Array
}

/** The time of the first frame counts for all. Nothing when there are too many. */
async function readAnimation(device: DJ, file: Uint8Array<ArrayBuffer>) {
  const { w, h } = screenOf(device.deviceType).size
  const pictures: string[] = []
  let frameDelay = 50
  for await (const { image, index, milliseconds, count } of gifPictures(file)) {
    if (!hasRoomFor(device, count)) return undefined
    if (index === 0) frameDelay = milliseconds
    pictures.push(pictureOf(fitPicture(image, w, h)))
  }
  return { pictures, frameDelay }
}

/** An image element would take a file that is cut off, and show it black. */
async function readPicture({ deviceType }: DJ, file: Uint8Array<ArrayBuffer>) {
  const { w, h } = screenOf(deviceType).size
  return { pictures: [pictureOf(await fitFile(new Blob([file]), w, h))], frameDelay: 50 }
}

/**
 * Writes a saved or shared picture or animation to the screen of the device in view. Says by itself why it can't, and how
 * it ended. The pages that use it load the texts "screen".
 */
export async function writeScreenWork(store: AppStore, { screen_type, data }: ScreenWork): Promise<void> {
  const device = store.getCurrentDevice()
  if (!device.deviceType.other?.screen) return tell('error', '写入失败')
  if (refusesPictures(device)) return
  try {
    const file = data && safeInflateRaw(data)
    if (!file || !isDrawable(file)) throw new Error('The work is damaged, or too large')
    const read = await (kindIn(screen_type).includes('png') ? readPicture(device, file) : readAnimation(device, file))
    if (!read) return
    if (!device.isOnline) throw new Error('The device has left')
    writePictures(device, read.pictures, read.frameDelay)
  } catch (error) {
    console.error(error)
    tell('error', '写入失败')
  }
}
