import { createPublicKey, verify } from 'node:crypto'
import { access, chmod, constants, mkdir, readFile, stat, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { contentOf, entriesOf, inflate } from '@/common/archive'
import type { SoftwareUpdate, UpdateOutcome } from '@/common/desktop-bridge'
import { fetchFile } from '@/common/download'
import { olderDriverPort } from '@/common/local-ports'
import { logged } from '@/common/logged'
import { isOlderVersion } from '@/common/versions'
import { currentCompany } from './company-config'
import { exeName, type Installation } from './iot-manager'
import { killProcessOnPortUsingCommandLine } from './local-ports'
import { finishSwap, freshFolder, isSwapBegun, STAGING, STARTER, swapIn } from './update-swap'

const LARGEST_PACKAGE = 512 * 2 ** 20

/** What an update brings of these takes their place whole, so that no file of the old version stays behind. */
const wholeEntries = ['company', 'dist', 'main']

type Progress = (share: number) => void

const within =
  (onProgress: Progress, from: number, to: number): Progress =>
  share =>
    onProgress(from + share * (to - from))

class UpdateError extends Error {
  constructor(
    message: string,
    readonly outcome: UpdateOutcome,
  ) {
    super(message)
  }
}

const outcomes: Record<string, UpdateOutcome> = {
  ENOSPC: 'no-space',
  EDQUOT: 'no-space',
  EACCES: 'read-only',
  EPERM: 'read-only',
  EROFS: 'read-only',
}

const outcomeOf = (error: unknown): UpdateOutcome =>
  error instanceof UpdateError ? error.outcome : (outcomes[(error as NodeJS.ErrnoException).code ?? ''] ?? 'damaged')

const fetchPart = (...file: Parameters<typeof fetchFile>) =>
  fetchFile(...file).catch(error => {
    throw new UpdateError(String(error), 'unreachable')
  })

/** A package comes from the maker when it carries the signature that belongs to the edition's key. */
async function fetchPackage(address: string, publicKey: string, onProgress: Progress): Promise<Uint8Array> {
  const data = await fetchPart(address, LARGEST_PACKAGE, onProgress)
  if (!data) throw new UpdateError('There is no such package', 'unreachable')
  const signature = await fetchPart(`${address}.sig`, 1024)
  if (!signature || !verify(null, data, createPublicKey(publicKey), signature))
    throw new UpdateError('The package is forged', 'forged')
  return data
}

/** Refuses what would leave the folder, on any system. */
function isOwnPath(name: string): boolean {
  const parts = name.replace(/\/$/, '').split('/')
  return !/[\\:\0]/.test(name) && parts.every(part => !['', '.', '..'].includes(part)) && parts[0] !== STAGING
}

/** Puts the files of a package into a folder and answers their names. */
async function unpack(data: Uint8Array, folder: string, onProgress: Progress): Promise<string[]> {
  const entries = [...entriesOf(data)].filter(({ name }) => name !== STARTER)
  if (!entries.length || !entries.every(({ name }) => isOwnPath(name))) throw new Error('The package is damaged')
  const files = entries.filter(({ name }) => !name.endsWith('/'))
  let left = LARGEST_PACKAGE
  for (const [i, file] of files.entries()) {
    const content = contentOf(file, left)
    left -= content.length
    await mkdir(dirname(join(folder, file.name)), { recursive: true })
    await writeFile(join(folder, file.name), content, { flush: true })
    onProgress((i + 1) / files.length)
  }
  return files.map(({ name }) => name)
}

/** Adds the driver support and notes its version; answers the names of both files. */
async function stageDriver(
  { platform, appFolder }: Installation,
  driver: Uint8Array,
  version: string,
  folder: string,
): Promise<string[]> {
  const [name, notes] = [exeName(platform, 'iot_driver'), 'APPVersion.json']
  await writeFile(join(folder, name), driver, { mode: 0o755, flush: true })
  const known = await readFile(join(folder, notes), 'utf8').catch(() => readFile(join(appFolder, notes), 'utf8'))
  const field = platform.system === 'mac' ? 'IOTMacVersion' : 'IOTVersion'
  const versions = { ...JSON.parse(known), [field]: /\d+/.exec(version)?.[0] ?? '' }
  await writeFile(join(folder, notes), JSON.stringify(versions, null, 4), { flush: true })
  return [name, notes]
}

/** What a folder says of the application in it. Damaged notes must not keep an installation from being renewed. */
const versionIn = (folder: string): Promise<string> =>
  readFile(join(folder, 'APPVersion.json'), 'utf8')
    .then(text => String(JSON.parse(text).APPVersion))
    .catch(() => '')

/** The signature of an old package still holds, and whoever offers it wants its faults back. */
async function refuseOlder(fresh: string, appFolder: string): Promise<void> {
  if (isOlderVersion(await versionIn(fresh), await versionIn(appFolder)))
    throw new UpdateError('The package is older than the program', 'older')
}

/** Makers may sign the packages of all their editions with one key. */
async function refuseOtherEdition(fresh: string): Promise<void> {
  const notes = await readFile(join(fresh, 'CurrentCompany.json'), 'utf8').catch(() => undefined)
  if (notes !== undefined && JSON.parse(notes).currentCompany !== currentCompany)
    throw new UpdateError('The package belongs to another edition', 'other-edition')
}

const modeOf = (path: string) =>
  stat(path).then(
    ({ mode }) => mode,
    () => 0,
  )

/** What was a program stays one. */
async function keepModes(appFolder: string, fresh: string, files: string[]): Promise<void> {
  for (const name of files) {
    const mode = await modeOf(join(appFolder, name))
    if (mode) await chmod(join(fresh, name), mode | (await modeOf(join(fresh, name))))
  }
}

const partOf = (name: string) => wholeEntries.find(entry => name.startsWith(`${entry}/`)) ?? name

/** A driver that runs may hold its file. */
const endDriver = ({ platform }: Installation) => killProcessOnPortUsingCommandLine(platform, olderDriverPort)

/**
 * For the next start, before anything of the application is used: an update that was cut off is completed, or taken
 * back.
 */
export async function finishUpgrade(installation: Installation): Promise<void> {
  if (await isSwapBegun(installation.appFolder)) await endDriver(installation)
  await finishSwap(installation.appFolder)
}

/**
 * Replaces the application by a newer version, and its driver support too when there is a newer one. Nothing is
 * touched before everything is there and checked.
 */
export async function upgradeSoftware(
  installation: Installation,
  { address, iot }: SoftwareUpdate,
  publicKey: string | undefined,
  onProgress: Progress,
): Promise<UpdateOutcome> {
  if (!publicKey) return 'no-key'
  const { appFolder } = installation
  const fresh = freshFolder(appFolder)
  try {
    onProgress(0)
    // Asked for a folder below a read-only one, the system would say that there is none.
    await access(appFolder, constants.W_OK)
    const application = await fetchPackage(address, publicKey, within(onProgress, 0, 0.25))
    const driver = iot && (await fetchPackage(iot.address, publicKey, within(onProgress, 0.25, 0.5)))
    await finishSwap(appFolder)
    const files = await unpack(application, fresh, within(onProgress, driver ? 0.5 : 0.25, 0.99))
    await refuseOtherEdition(fresh)
    await refuseOlder(fresh, appFolder)
    if (driver) files.push(...(await stageDriver(installation, inflate(driver, LARGEST_PACKAGE), iot.version, fresh)))
    await keepModes(appFolder, fresh, files)
    await endDriver(installation)
    const isNew = await swapIn(appFolder, [...new Set(files.map(partOf))])
    if (isNew) onProgress(1)
    return isNew ? 'installed' : 'in-use'
  } catch (error) {
    console.error(error)
    return (await finishSwap(appFolder).catch(logged(false))) ? 'installed' : outcomeOf(error)
  }
}
