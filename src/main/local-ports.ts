import { sleep } from '@/common/waiting'
import { type Platform, runPowerShell } from './platform'

interface PortOwner {
  processId: number
  program: string
}

/** The local services, their helpers, and the older program in whose place they came. */
const ownPrograms = [
  'iot_manager_rs',
  'common_hid_rs',
  'rhythm_service',
  'screen_capture_service',
  'system_info_hid_rs',
  'keyboard_monitor_service',
  'iot_driver',
]

const isOwn = ({ program }: PortOwner) => ownPrograms.includes(program.toLowerCase().replace(/\.exe$/, ''))

const processIds = (texts: string[]) =>
  [...new Set(texts.filter(text => /^\d+$/.test(text)).map(Number))].filter(Boolean)

const lines = (text: string) => text.split('\n').map(line => line.trim())

/** A system without these commands of PowerShell fails here, and is asked by netstat. */
const listenersScript = (port: number) =>
  [
    "$ErrorActionPreference = 'Stop'",
    `$tcp = @(Get-NetTCPConnection -State Listen -LocalPort ${port} -ErrorAction SilentlyContinue)`,
    `$udp = @(Get-NetUDPEndpoint -LocalPort ${port} -ErrorAction SilentlyContinue)`,
    '$tcp + $udp | Select-Object -ExpandProperty OwningProcess -Unique',
    'exit 0',
  ].join('; ')

/** The name of a state is translated, but whatever listens has no peer yet. */
function listenersInNetstat(listing: string, port: number): number[] {
  const rows = lines(listing).map(line => line.split(/\s+/))
  const listeners = rows.filter(
    ([protocol, local, peer, ...rest]) =>
      /^(TCP|UDP)$/.test(protocol) && local?.endsWith(`:${port}`) && /:[0*]$/.test(peer ?? '') && rest.length > 0,
  )
  return processIds(listeners.map(row => row.at(-1)!))
}

const netstat = async (platform: Platform, port: number) =>
  listenersInNetstat(await platform.run('netstat.exe', ['-ano']), port)

/** The listing has connections too, even those to such a port elsewhere. */
function listenersInLsof(listing: string, port: number): number[] {
  const [header, ...rows] = lines(listing)
  const column = header.split(/\s+/).indexOf('PID')
  if (column < 0) throw new Error('The listing has no process ids')
  const isListener = new RegExp(String.raw`\s[^\s>]*:${port}( \(LISTEN\))?$`)
  return processIds(rows.filter(row => isListener.test(row)).map(row => row.split(/\s+/)[column]))
}

async function findListeners(platform: Platform, port: number): Promise<number[]> {
  if (platform.system === 'windows') {
    const found = await runPowerShell(platform, listenersScript(port)).catch(() => undefined)
    return found === undefined ? netstat(platform, port).catch(() => []) : processIds(lines(found))
  }
  // It fails when it finds nothing.
  const listing = await platform.run('lsof', ['-nP', `-i:${port}`]).catch(() => '')
  return listing ? listenersInLsof(listing, port) : []
}

/** An empty name for a program that has ended meanwhile. */
async function programOf(platform: Platform, processId: number): Promise<string> {
  if (platform.system === 'windows') {
    const row = await platform.run('tasklist.exe', ['/FO', 'CSV', '/NH', '/FI', `PID eq ${processId}`]).catch(() => '')
    return /^"([^"]+)"/m.exec(row)?.[1] ?? ''
  }
  // Without a terminal its lines are 79 characters long, too short for a path, unless it may make them wider.
  const path = await platform.run('ps', ['-ww', '-p', String(processId), '-o', 'comm=']).catch(() => '')
  return path.trim().split('/').at(-1)!
}

export async function ownersOf(platform: Platform, port: number): Promise<PortOwner[]> {
  if (platform.system === 'other') throw new Error('The owners of a port are not known on this system')
  if (!Number.isInteger(port) || port < 1 || port > 65535) throw new Error('No such port')
  const found = await findListeners(platform, port)
  return Promise.all(found.map(async processId => ({ processId, program: await programOf(platform, processId) })))
}

const askToEnd = (platform: Platform, processId: number) =>
  platform.system === 'mac'
    ? platform.run('kill', [String(processId)])
    : platform
        .run('taskkill.exe', ['/PID', String(processId), '/T', '/F'])
        .catch(() => runPowerShell(platform, `Stop-Process -Id ${processId} -Force -ErrorAction Stop`))

/** A program may take its time to end, and may have ended by itself before it was asked. */
async function endProcess(platform: Platform, processId: number): Promise<boolean> {
  const isGone = async () => !(await programOf(platform, processId))
  const looks = await askToEnd(platform, processId).then(
    () => 20,
    () => 0,
  )
  for (let look = 0; look < looks; look++) {
    if (await isGone()) return true
    await sleep(100)
  }
  return isGone()
}

/**
 * Ends the application's own programs that listen on a port, and answers who is still there. Somebody else's program
 * is never ended.
 */
export async function freePort(platform: Platform, port: number): Promise<PortOwner[]> {
  const owners = (await ownersOf(platform, port)).filter(({ program }) => program)
  const isEnded = await Promise.all(
    owners.map(async owner => isOwn(owner) && (await endProcess(platform, owner.processId))),
  )
  return owners.filter((_, i) => !isEnded[i])
}

/** Whether nobody holds the port any longer. */
export const killProcessOnPortUsingCommandLine = (platform: Platform, port: number): Promise<boolean> =>
  freePort(platform, port).then(
    left => left.length === 0,
    () => false,
  )
