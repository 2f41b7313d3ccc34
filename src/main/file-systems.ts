import { readdir, stat, statfs } from 'node:fs/promises'
import type { Platform } from './platform'

const drives = Array.from({ length: 24 }, (_, i) => `${String.fromCharCode(67 + i)}:\\`)

/** Where file systems can be: by letter, or as folders beside each other. */
async function placesOf(system: Platform['system']): Promise<string[]> {
  if (system === 'windows') return drives
  const others = system === 'mac' ? await readdir('/Volumes').catch(() => []) : []
  return ['/', ...others.map(name => `/Volumes/${name}`)]
}

/** A file system can be reached by several names, and counts once. */
async function sizeOf(place: string, seen: Set<number>): Promise<{ total: number; available: number }> {
  const { dev } = await stat(place)
  if (seen.has(dev)) return { total: 0, available: 0 }
  seen.add(dev)
  const { blocks, bavail, bsize } = await statfs(place)
  return { total: blocks * bsize, available: bavail * bsize }
}

/** Bytes of all file systems together. */
export async function fileSystemSizes(system: Platform['system']): Promise<{ total: number; available: number }> {
  const sum = { total: 0, available: 0 }
  const seen = new Set<number>()
  for (const place of await placesOf(system)) {
    const size = await sizeOf(place, seen).catch(() => undefined)
    sum.total += size?.total ?? 0
    sum.available += size?.available ?? 0
  }
  return sum
}
