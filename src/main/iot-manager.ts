import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import type { ServicesStart } from '@/common/desktop-bridge'
import { commonHidPort, iotManagerPort, olderDriverPort, systemInfoPort } from '@/common/local-ports'
import { isOlderVersion } from '@/common/versions'
import { sleep } from '@/common/waiting'
import { checkFilesConsistency, copyResource } from './file-trees'
import { freePort, killProcessOnPortUsingCommandLine } from './local-ports'
import type { Platform } from './platform'
import { getExeVersion, openExe, openExeWithShell } from './programs'

export interface Installation {
  platform: Platform
  /** Where the application is installed. */
  appFolder: string
  /** Where it may write, for this user. */
  userFolder: string
}

const COPY_ROUNDS = 4

export const exeName = (platform: Platform, name: string) => (platform.system === 'windows' ? `${name}.exe` : name)

/** The local services as they came with the application, and the copy that is run: an update replaces the first. */
export const getAppFilePath = ({ appFolder }: Installation) => join(appFolder, 'iot_manager')
export const getUserFilePath = ({ userFolder }: Installation) => join(userFolder, 'iot_manager')
export const getExePath = (installation: Installation, name: string) =>
  join(getUserFilePath(installation), exeName(installation.platform, name))

class PortTakenError extends Error {
  constructor(readonly obstacle: ServicesStart['obstacle']) {
    super('Another program holds a port of the local services')
  }
}

/** Ends what an earlier start left behind, which would hold its files as well as its ports. */
async function killPortsForElectron(platform: Platform): Promise<void> {
  for (const port of [iotManagerPort, commonHidPort]) {
    const [left] = await freePort(platform, port)
    if (left) throw new PortTakenError({ port, program: left.program })
  }
  for (const port of [systemInfoPort, olderDriverPort]) await killProcessOnPortUsingCommandLine(platform, port)
}

/** Whether the copy is in place, whole. */
async function copyIotManagerToUserDirectory(installation: Installation): Promise<boolean> {
  const { platform } = installation
  const [source, destination] = [getAppFilePath(installation), getUserFilePath(installation)]
  for (let round = 0; round < COPY_ROUNDS; round++) {
    await killPortsForElectron(platform)
    await mkdir(destination, { recursive: true })
    await copyResource(platform.system, source, destination)
    if (await checkFilesConsistency(source, destination)) return true
  }
  return false
}

/** Some programs tell their name before their version. */
const numberIn = (version: string) => /\d+(\.\d+)*/.exec(version)?.[0] ?? ''

async function isOutdated(installation: Installation, shippedVersion: string, isReconnect: boolean): Promise<boolean> {
  const installed = await getExeVersion(installation.platform, getExePath(installation, 'iot_manager_rs'))
  return installed === undefined ? !isReconnect : isOlderVersion(numberIn(installed), shippedVersion)
}

async function launch(installation: Installation): Promise<boolean> {
  const { platform } = installation
  const [manager, hidService] = ['iot_manager_rs', 'common_hid_rs'].map(name => getExePath(installation, name))
  if (platform.system !== 'mac') return openExeWithShell(platform, manager)
  if (!(await openExe(platform, manager))) return false
  await sleep(500)
  return openExe(platform, hidService)
}

/** Repairs or updates the copy of the local services where it must, and launches them. */
export async function startIotManager(
  installation: Installation,
  { isReconnect, shippedVersion }: { isReconnect: boolean; shippedVersion: string },
): Promise<ServicesStart> {
  const { platform } = installation
  try {
    if (!isReconnect) await killPortsForElectron(platform)
    const isWhole = await checkFilesConsistency(getAppFilePath(installation), getUserFilePath(installation))
    const isUsable = isWhole && !(await isOutdated(installation, shippedVersion, isReconnect))
    if (!isUsable && !(await copyIotManagerToUserDirectory(installation))) return { started: false }
    const started = await launch(installation)
    if (started) await sleep(platform.system === 'mac' ? 2000 : 300)
    return { started }
  } catch (error) {
    return { started: false, obstacle: error instanceof PortTakenError ? error.obstacle : undefined }
  }
}
