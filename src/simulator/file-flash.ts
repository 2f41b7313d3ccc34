import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import type { SimulatedFlash } from './simulated-device'

/** Keeps a device's memory in a file. A program that is ended while it writes leaves the last whole content. */
export const fileFlash = (path: string): SimulatedFlash => ({
  load() {
    try {
      return readFileSync(path, 'utf8')
    } catch {
      return undefined
    }
  },
  save(content) {
    mkdirSync(dirname(path), { recursive: true })
    writeFileSync(`${path}.new`, content)
    renameSync(`${path}.new`, path)
  },
})
