import { foreign } from '@/common/foreign-text'
import type { LightFrame } from '@/device/core/device-state-model'
import type { ShownText } from '@/languages/strings'

/** Where a key stands on the drawing of its keyboard. The middle is also given within that of all keys, from 0 to 1. */
export interface KeyPosition {
  key: string
  x: number
  y: number
  width: number
  height: number
  centerX: number
  centerY: number
  nx: number
  ny: number
}

/** How the pixels under a key become its colour: their plain mean, their mean as light, or a sharp small picture. */
export type DownsampleAlgorithm = 'box' | 'area' | 'lanczos'

export type EffectMode = 'static' | 'dynamic'

/** A drawing program and what it draws on. */
export interface SandboxRunRequest {
  javascript: string
  requestedMode: EffectMode
  /** 0xRRGGBB */
  defaultColor: number
  maxFrames: number
  rows: number
  columns: number
  renderWidth?: number
  renderHeight?: number
  downsampleAlgorithm: DownsampleAlgorithm
  layout: KeyPosition[]
}

/** What a program has drawn: red, green, blue and an opaque alpha for each pixel, and hundredths of a second. */
export interface SurfaceFrame {
  width: number
  height: number
  pixels: Uint8ClampedArray<ArrayBuffer>
  delay: number
}

export interface DrawnEffect {
  mode: EffectMode
  canvasFrames: SurfaceFrame[]
  /** One for each drawn frame. */
  frames: LightFrame[]
  logs: string[]
}

interface FailedRun {
  success: false
  /** For the AI service, which is to do better. */
  error: string
  /** For the user: a text, and what was found, if it ends with that. */
  told: ShownText[]
  logs: string[]
}

export type SandboxRunResult = ({ success: true } & DrawnEffect) | FailedRun

export interface SandboxMessage {
  id: number
  request: SandboxRunRequest
  timeoutMs?: number
}

/** The worker also tells once that it can begin. */
export type SandboxReply = { id: number; result: SandboxRunResult } | 'ready'

export const TOO_LATE = 'AI Canvas 灯效代码执行超时'

/** What was found may be `readable` in other words. */
export const failed = (text: ShownText, logs: string[] = [], found = '', readable = found): FailedRun => ({
  success: false,
  error: text + found,
  told: found ? [text, foreign(readable)] : [text],
  logs,
})
