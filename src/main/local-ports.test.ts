import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { isProcessRunning } from '@/spare/main/process-running'
import { FakePlatform } from './fake-platform.test-support'
import { killProcessOnPortUsingCommandLine } from './local-ports'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const older = { program: 'iot_driver', port: 3814 }

function computer(
  system: 'mac' | 'windows',
  ...programs: { program: string; port: number; resists?: 'once' | 'always' }[]
) {
  const ending = system === 'windows' ? '.exe' : ''
  const processes = programs.map(process => ({ ...process, program: process.program + ending }))
  return new FakePlatform(system, new Map(processes.map((process, i) => [101 + i, process])))
}

async function free(platform: FakePlatform, port = 3814): Promise<boolean> {
  const freed = killProcessOnPortUsingCommandLine(platform, port)
  await vi.advanceTimersByTimeAsync(5000)
  return freed
}

describe.each(['mac', 'windows'] as const)('a port on %s', system => {
  it("is freed of the application's own programs, and of nobody else's", async () => {
    const platform = computer(system, older, { program: 'common_hid_rs', port: 3838 })
    expect(await isProcessRunning(platform, 3814)).toBe(true)
    expect(await free(platform)).toBe(true)
    expect(await isProcessRunning(platform, 3814)).toBe(false)
    expect([...platform.processes.keys()]).toEqual([102])

    const foreign = computer(system, { program: 'database', port: 3814 }, older)
    expect(await free(foreign)).toBe(false)
    expect([...foreign.processes.keys()]).toEqual([101])
  })

  it('counts as free when nobody holds it, but not when its holder stays', async () => {
    expect(await free(computer(system))).toBe(true)
    expect(await free(computer(system, { ...older, resists: 'always' }, older))).toBe(false)
  })

  it('is a number', async () => {
    const platform = computer(system, older)
    for (const port of [0, 3814.5, 70_000, '3814; calc' as never]) expect(await free(platform, port)).toBe(false)
    expect(platform.calls).toEqual([])
  })
})

it('is freed on Windows without the usual tools', async () => {
  const stubborn = computer('windows', { ...older, resists: 'once' })
  expect(await free(stubborn)).toBe(true)
  expect(stubborn.calls.some(call => call.startsWith('netstat'))).toBe(false)

  const old = computer('windows', older, { program: 'common_hid_rs', port: 38140 })
  old.hasPowerShell = false
  expect(await free(old)).toBe(true)
  expect([...old.processes.keys()]).toEqual([102])
})
