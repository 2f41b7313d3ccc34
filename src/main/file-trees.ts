import { copyFile as copyWithAttributes, mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Platform } from './platform'

type System = Platform['system']

const isFolder = (path: string) =>
  stat(path).then(
    entry => entry.isDirectory(),
    () => false,
  )

async function writeCopy(system: System, source: string, destination: string): Promise<void> {
  // The copy must stay executable on macOS. On Windows it must lose the mark of a download, at which the system asks
  // the user before it starts a program.
  if (system === 'mac') await copyWithAttributes(source, destination)
  if (system === 'windows') await writeFile(destination, await readFile(source))
}

/** Deletes a file, or a folder with all that is in it, as far as it can. */
export const deleteResource = (path: string): Promise<void> =>
  rm(path, { recursive: true, force: true }).catch(() => {})

/** Tells of no failure: who needs the copy compares it. A cut copy never stands in the place of a whole one. */
export async function copyFile(system: System, source: string, destination: string): Promise<void> {
  if (system === 'other') return
  const fresh = `${destination}.new`
  // macOS does not start a program whose file was written over, but one that took its place.
  const copied = writeCopy(system, source, fresh).then(() => rename(fresh, destination))
  await copied.catch(() => deleteResource(fresh))
}

/** Copies a file, or a folder with all that is in it. The folder above the destination must be there. */
export async function copyResource(system: System, source: string, destination: string): Promise<void> {
  if (!(await isFolder(source))) return copyFile(system, source, destination)
  await mkdir(destination).catch(() => {})
  const names = await readdir(source).catch(() => [])
  for (const name of names) await copyResource(system, join(source, name), join(destination, name))
}

async function isSame(source: string, copy: string): Promise<boolean> {
  if (await isFolder(source)) return isTreeCopied(source, copy)
  const [{ size }, { size: copied }] = await Promise.all([stat(source), stat(copy)])
  return size === copied && (await readFile(source)).equals(await readFile(copy))
}

async function isTreeCopied(source: string, copy: string): Promise<boolean> {
  for (const name of await readdir(source)) if (!(await isSame(join(source, name), join(copy, name)))) return false
  return true
}

/** Whether all of the source is in the copy, byte for byte. The copy may hold more: programs write beside themselves. */
export const checkFilesConsistency = (source: string, copy: string): Promise<boolean> =>
  isTreeCopied(source, copy).catch(() => false)
