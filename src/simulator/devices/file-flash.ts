import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import type { SimulatedFlash } from './simulated-device'

export function readFile(path: string): string | undefined {
  try {
    return readFileSync(path, 'utf8')
  } catch {
    return undefined
  }
}

/** A program that is ended meanwhile leaves the last whole content. */
export function replaceFile(path: string, content: string | Uint8Array): void {
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(`${path}.new`, content)
  renameSync(`${path}.new`, path)
}

/** Keeps a device's memory in a file. */
export const fileFlash = (path: string): SimulatedFlash => ({
  load: () => readFile(path),
  save: content => replaceFile(path, content),
})
