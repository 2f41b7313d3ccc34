import { mkdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { deleteResource } from './file-trees'

/** Repairs an update that was cut off, so that none may touch it. */
export const STARTER = 'starter.mjs'

/** Beside the installation, so that a finished part only has to be renamed. */
export const STAGING = '.update'

/** New parts wait in one folder, old ones are kept in another until all is done. */
const placesOf = (appFolder: string) => {
  const staging = join(appFolder, STAGING)
  const [fresh, old, plan] = ['new', 'old', 'plan.json'].map(name => join(staging, name))
  return { staging, fresh, old, plan }
}

export const freshFolder = (appFolder: string) => placesOf(appFolder).fresh

/** Only what is certainly not there counts as missing: the place of a part tells how far it has come. */
const isThere = (path: string) =>
  stat(path).then(
    () => true,
    (error: NodeJS.ErrnoException) => {
      if (error.code === 'ENOENT' || error.code === 'ENOTDIR') return false
      throw error
    },
  )

export const isSwapBegun = (appFolder: string) => isThere(placesOf(appFolder).plan)

async function move(from: string, to: string): Promise<void> {
  await mkdir(dirname(to), { recursive: true })
  await rename(from, to)
}

/** Nothing starts without it, not even the repair: it may be exchanged, but never be away. */
const ALWAYS_THERE = 'package.json'

/** Never leaves half a copy in that place. */
async function copy(from: string, to: string): Promise<void> {
  await mkdir(dirname(to), { recursive: true })
  await writeFile(`${to}.copy`, await readFile(from), { flush: true })
  await rename(`${to}.copy`, to)
}

const clear = (part: string, place: string, to: string) => (part === ALWAYS_THERE ? copy(place, to) : move(place, to))

/** A part that waits no more has taken its place. */
async function putInPlace(appFolder: string, part: string): Promise<void> {
  const { fresh, old } = placesOf(appFolder)
  const place = join(appFolder, part)
  if (!(await isThere(join(fresh, part)))) return
  // What is kept is the old part; in its place may already be the new one, on its way back.
  if ((await isThere(place)) && !(await isThere(join(old, part)))) await clear(part, place, join(old, part))
  await move(join(fresh, part), place)
}

async function takeBack(appFolder: string, part: string): Promise<void> {
  const { fresh, old } = placesOf(appFolder)
  const place = join(appFolder, part)
  if (!(await isThere(join(fresh, part)))) await clear(part, place, join(fresh, part))
  if (await isThere(join(old, part))) await move(join(old, part), place)
}

async function carryOut(appFolder: string, parts: string[]): Promise<boolean> {
  try {
    for (const part of parts) await putInPlace(appFolder, part)
    return true
  } catch {
    for (const part of parts.toReversed()) await takeBack(appFolder, part)
    return false
  }
}

/**
 * Completes a swap that was cut off, or takes it back; where none was begun, it clears away what was prepared. Answers
 * whether new parts are in place now. Fails when neither can be done, and can then be tried again.
 */
export async function finishSwap(appFolder: string): Promise<boolean> {
  const { staging, plan } = placesOf(appFolder)
  const isNew =
    (await isSwapBegun(appFolder)) && (await carryOut(appFolder, JSON.parse(await readFile(plan, 'utf8')) as string[]))
  // First, so that parts that are half cleared away are never put in place.
  await rm(plan, { force: true })
  await deleteResource(staging)
  return isNew
}

/** Puts the new parts in the place of the old ones: all of them, or none. Each is a file, or a folder as a whole. */
export async function swapIn(appFolder: string, parts: string[]): Promise<boolean> {
  const { plan } = placesOf(appFolder)
  await writeFile(`${plan}.new`, JSON.stringify(parts), { flush: true })
  await rename(`${plan}.new`, plan)
  return finishSwap(appFolder)
}
