/*
 * Keeps the picture of a screen on disk in two forms. The JSON file is the one that load reads
 * back; the PNG is only written, for people to look at. Frames are stored as base64 text and
 * become arrays of numbers again on loading.
 */
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { readFile, replaceFile } from './file-flash'
import { pngOf } from './png-writer'
import type { ScreenMemory, ScreenPicture } from './simulated-screen'

const base64 = (frame: number[]) => Buffer.from(frame).toString('base64')

/**
 * Layers count from 0, so layer 0 becomes picture-1. Animations share one name whatever their
 * layer.
 */
const nameOf = ({ frames, layer }: ScreenPicture) => (frames.length > 1 ? 'animation' : `picture-${layer + 1}`)

/** Keeps what a screen holds in a folder of its own, as PNG files beside what the device itself needs. */
export function screenFiles(folder: string): ScreenMemory {
  const memory = join(folder, 'shown.json')
  return {
    load() {
      const kept = readFile(memory)
      if (!kept) return undefined
      const { frames, ...picture } = JSON.parse(kept)
      return { ...picture, frames: frames.map((frame: string) => [...Buffer.from(frame, 'base64')]) }
    },
    save(picture, look) {
      replaceFile(memory, JSON.stringify({ ...picture, frames: picture.frames.map(base64) }))
      replaceFile(join(folder, `${nameOf(picture)}.png`), pngOf(look, picture.delay))
    },
    // With force, a folder that was never created is no error.
    erase: () => rmSync(folder, { recursive: true, force: true }),
  }
}
