import { isShowable } from '@/device/codec/picture-size'
import { gifMark, jsonImageSourceSeparator, pngMark } from '@/device/codec/screen-pictures'
import type { LightFrame } from '@/device/core/device-state-model'
import { kindIn } from '../cloud/servers'
import { fromBase64, safeInflateRaw } from '../packing'
import { isAmount, isListOf, isMissingOr, isObject } from '../record-checks'

const AI_MARK = '|||AI_GENERATED|||'

/** Other programs leave out black, and the usual time. */
const BLACK = 0
const USUAL_TIME = 100

type WrittenKey = { key: string; rgb?: number }
type WrittenFrame = { allKey: WrittenKey[]; delay?: number }

const isColour = (value: unknown) => isAmount(value) && value <= 0xffffff

const isWrittenKey = (value: unknown): value is WrittenKey =>
  isObject(value) && typeof value.key === 'string' && isMissingOr(value.rgb, isColour)

/** Far more than any keyboard has. The editor copies them all with each stroke of its brush. */
const MOST_KEYS = 1024

const isWrittenFrame = (value: unknown): value is WrittenFrame =>
  isObject(value) &&
  isListOf(value.allKey, isWrittenKey) &&
  value.allKey.length <= MOST_KEYS &&
  isMissingOr(value.delay, isAmount)

const wholeFrame = ({ allKey, delay }: WrittenFrame): LightFrame => ({
  allKey: allKey.map(({ key, rgb }) => ({ key, rgb: rgb ?? BLACK })),
  delay: delay ?? USUAL_TIME,
})

/** The text of a light effect: its frames, and a picture of it in Base64. An effect made by a machine says so in front. */
export function parseLightEffectPayload(text: string) {
  const isAiGenerated = text.startsWith(AI_MARK)
  const [jsonText, imageBase64 = ''] = text.slice(isAiGenerated ? AI_MARK.length : 0).split(jsonImageSourceSeparator)
  return { jsonText, imageBase64, isAiGenerated }
}

interface LightEffect {
  framesJson: string
  /** PNG or GIF. */
  imageBase64: string
  aiGenerated?: boolean
}

/** The text that `parseLightEffectPayload` reads. Works hold it packed. */
export const buildLightEffectPayload = ({ framesJson, imageBase64, aiGenerated }: LightEffect): string =>
  (aiGenerated ? AI_MARK : '') + framesJson + jsonImageSourceSeparator + imageBase64

export const textIn = (data: Uint8Array) => new TextDecoder().decode(safeInflateRaw(data))

function framesOf(jsonText: string): LightFrame[] {
  const frames: unknown = JSON.parse(jsonText)
  if (!isListOf(frames, isWrittenFrame) || !frames.length) throw new Error('This is no light effect')
  return frames.map(wholeFrame)
}

/** The frames of a packed light effect. Fails when it is damaged or not whole. */
export function lightFramesIn(data: Uint8Array): LightFrame[] {
  const { jsonText, imageBase64 } = parseLightEffectPayload(textIn(data))
  if (!imageBase64) throw new Error('The effect is not whole')
  return framesOf(jsonText)
}

/** The frames of a packed effect of the AI service; its picture may be missing. Nothing for others and for damaged ones. */
export function aiFramesIn(data: Uint8Array): LightFrame[] | undefined {
  const { jsonText, isAiGenerated } = parseLightEffectPayload(textIn(data))
  try {
    return isAiGenerated ? framesOf(jsonText) : undefined
  } catch {
    return undefined
  }
}

/** Letters of Base64. The pictures that the program makes have at most half as many; much longer ones hold up the page. */
const LONGEST_PICTURE = 4_000_000

function isPicture(imageBase64: string): boolean {
  try {
    return imageBase64.length <= LONGEST_PICTURE && isShowable(fromBase64(imageBase64))
  } catch {
    return false
  }
}

/** The address of the picture in a packed light effect, if it can be drawn. Old ones hold nothing else. */
export function lightPictureIn(data: Uint8Array, screenType: string): string | undefined {
  const { jsonText, imageBase64 } = parseLightEffectPayload(textIn(data))
  const mark = kindIn(screenType).includes('gif') ? gifMark : pngMark
  const picture = imageBase64 || jsonText
  return isPicture(picture) ? mark + picture : undefined
}
