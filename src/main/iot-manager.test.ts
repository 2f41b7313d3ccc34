import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { iotManagerPort } from '@/common/local-ports'
import { FakePlatform } from './fake-platform.test-support'
import { getAppFilePath, getExePath, getUserFilePath, startIotManager } from './iot-manager'
import { serviceRequests } from './service-requests'

let folder: string

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'services-'))
  vi.useFakeTimers({ toFake: ['setTimeout'] })
})
afterEach(() => {
  vi.useRealTimers()
  rmSync(folder, { recursive: true, force: true })
})

/** An application that brings the local services in version 0.1.8, on a computer that does not have them yet. */
function installed(system: 'mac' | 'windows') {
  const platform = new FakePlatform(system)
  platform.versionText = 'iot_manager_rs 0.1.8'
  const installation = { platform, appFolder: join(folder, 'app'), userFolder: join(folder, 'user data') }
  const source = getAppFilePath(installation)
  const ending = system === 'windows' ? '.exe' : ''
  mkdirSync(join(source, 'libraries'), { recursive: true })
  for (const name of ['iot_manager_rs', 'common_hid_rs', 'rhythm_service'])
    writeFileSync(join(source, name + ending), name)
  writeFileSync(join(source, 'libraries', 'usb'), 'library')
  const start = async (isReconnect = false) => {
    const starting = startIotManager(installation, { isReconnect, shippedVersion: '0.1.8' })
    let isOver = false
    void starting.finally(() => (isOver = true))
    // File operations take their own time, so the clock goes on until they are done.
    while (!isOver) {
      await new Promise(setImmediate)
      vi.advanceTimersByTime(100)
    }
    return starting
  }
  const copied = (...path: string[]) => join(getUserFilePath(installation), ...path)
  return { platform, installation, source, start, copied, manager: getExePath(installation, 'iot_manager_rs') }
}

describe.each(['mac', 'windows'] as const)('the local services on %s', system => {
  it('are copied for the user and launched', async () => {
    const { platform, installation, start, copied, manager } = installed(system)
    expect(await start()).toEqual({ started: true })
    expect(readFileSync(copied('libraries', 'usb'), 'utf8')).toBe('library')
    const hidService = getExePath(installation, 'common_hid_rs')
    expect(platform.started).toEqual(system === 'mac' ? [manager, hidService] : [manager])
  })

  it('are repaired when a file is missing or damaged, and keep what they wrote themselves', async () => {
    const { start, copied, manager } = installed(system)
    await start()
    writeFileSync(manager, 'iot_manager_XX')
    rmSync(copied('libraries'), { recursive: true })
    writeFileSync(copied('tables'), 'saved')
    expect(await start(true)).toEqual({ started: true })
    expect(readFileSync(manager, 'utf8')).toBe('iot_manager_rs')
    expect(existsSync(copied('libraries', 'usb'))).toBe(true)
    expect(readFileSync(copied('tables'), 'utf8')).toBe('saved')
  })

  it('are replaced when they are older or tell no version, which a reconnect lets pass', async () => {
    const { platform, start } = installed(system)
    await start()
    const isReplaced = async (version: string | undefined, isReconnect: boolean) => {
      platform.versionText = version
      platform.processes.set(101, { program: 'iot_manager_rs', port: iotManagerPort })
      await start(isReconnect)
      return !platform.processes.delete(101)
    }
    expect(await isReplaced('0.1.7', true)).toBe(true)
    expect(await isReplaced('0.1.10', true)).toBe(false)
    expect(await isReplaced(undefined, true)).toBe(false)
  })

  it("do not start while somebody else's program holds their port", async () => {
    const { platform, start } = installed(system)
    platform.processes.set(101, { program: 'database', port: 3838 })
    expect(await start()).toEqual({ started: false, obstacle: { port: 3838, program: 'database' } })
    platform.processes.set(101, { program: 'database', port: 3814 })
    expect(await start()).toEqual({ started: true })
    expect(platform.processes.size).toBe(1)
  })

  it('do not start when the application came without them', async () => {
    const { platform, source, start } = installed(system)
    rmSync(source, { recursive: true })
    expect(await start()).toEqual({ started: false })
    expect(platform.started).toEqual([])
  })

  it('have helpers that the page starts by name', async () => {
    const { platform, source, installation } = installed(system)
    const requests = serviceRequests(installation)
    expect(await requests['start-helper']('rhythm_service')).toBe(true)
    expect(await requests['start-helper']('screen_capture_service')).toBe(false)
    expect(await requests['start-helper']('../iot_manager/common_hid_rs' as never)).toBe(false)
    expect(platform.started).toEqual([join(source, system === 'mac' ? 'rhythm_service' : 'rhythm_service.exe')])
  })
})
