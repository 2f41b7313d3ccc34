import { cpSync, mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { companyFolder, driverAppName, expectedMacBundleId } from './company-config'
import { ensureInputMonitoringPermission } from './input-monitoring'
import type { InputMonitoring } from './mac-identity'
import { mapLocaleToMainLanguage } from './main-language'
import { MemoryToolkit, runInFakeTime } from './memory-toolkit.test-support'

const bundle = {
  bundleIdentifier: 'com.Kelvoran.driver.lumis',
  bundlePath: '/Applications/Lumis Driver.app/',
  executablePath: '/Applications/Lumis Driver.app/Contents/MacOS/Lumis Driver',
}

/** How macOS answers: at once, when it is asked, while the user looks for the switch, or never. */
type Answer = 'before' | 'asked' | 'late' | 'never'

function permission(answer: Answer, info: Partial<typeof bundle> | null = {}): InputMonitoring {
  let isGranted = answer === 'before'
  return {
    ...(info && { getMainBundleInfo: () => ({ ...bundle, ...info }) }),
    hasInputMonitoringPermission: () => isGranted,
    requestInputMonitoringPermission() {
      if (answer === 'asked') isGranted = true
      if (answer === 'late') setTimeout(() => (isGranted = true), 3000)
    },
  }
}

async function run(module: InputMonitoring | undefined, settings: Partial<MemoryToolkit> = {}, config?: string) {
  const toolkit = Object.assign(new MemoryToolkit(), { system: 'mac', isPackaged: true, ...settings })
  toolkit.executable = settings.executable ?? bundle.executablePath
  mkdirSync(join(toolkit.appFolder, companyFolder), { recursive: true })
  cpSync(companyFolder, join(toolkit.appFolder, companyFolder), { recursive: true })
  if (config !== undefined) writeFileSync(join(toolkit.appFolder, companyFolder, 'CONFIG.json'), config)
  const load = () => {
    if (!module) throw new Error('not found')
    return module
  }
  let mayRun: boolean | undefined
  void ensureInputMonitoringPermission(toolkit, load).then(result => (mayRun = result))
  while (mayRun === undefined) await vi.advanceTimersByTimeAsync(500)
  return { mayRun, toolkit }
}

runInFakeTime()

test.each<{ answer: Answer; mayRun: boolean; boxes: number }>([
  { answer: 'before', mayRun: true, boxes: 0 },
  { answer: 'asked', mayRun: true, boxes: 0 },
  { answer: 'late', mayRun: true, boxes: 0 },
  { answer: 'never', mayRun: false, boxes: 2 },
])('a permission that comes $answer', async ({ answer, mayRun, boxes }) => {
  const { toolkit, ...result } = await run(permission(answer), { answers: [0, 0] })
  expect(result.mayRun).toBe(mayRun)
  expect(toolkit.boxes).toHaveLength(boxes)
  expect(toolkit.opened.join()).toContain(boxes ? 'Privacy_ListenEvent' : '')
  expect(JSON.stringify(toolkit.boxes)).not.toContain('{appName}')
})

test.each([
  { reason: 'native-bundle-info-unavailable', info: null },
  { reason: 'legacy-bundle-id', info: { bundleIdentifier: 'com.kelvoran.driverElectron' } },
  { reason: 'unexpected-bundle-id', info: { bundleIdentifier: 'com.other' } },
  { reason: 'bundle-path-unavailable', info: { bundlePath: '' } },
  { reason: 'running-from-dmg', info: { bundlePath: '/Volumes/Lumis/Lumis Driver.app' } },
  { reason: 'running-from-app-translocation', info: { bundlePath: '/private/AppTranslocation/x/Lumis Driver.app' } },
  { reason: 'running-from-trash', info: { bundlePath: '/Users/me/.Trash/Lumis Driver.app' } },
  { reason: 'unexpected-app-path', info: { bundlePath: '/Users/me/Lumis Driver.app' } },
  { reason: 'unexpected-executable-path', info: {}, executable: '/opt/other' },
])('macOS is not asked for a program that is not the installed one: $reason', async ({ reason, info, executable }) => {
  const { mayRun, toolkit } = await run(permission('asked', info), { executable, answers: [0] })
  expect(mayRun).toBe(false)
  expect(toolkit.boxes[0].title).toBe('Launch from Applications')
  expect(toolkit.opened).toEqual(['/Applications'])
  expect(console.log).toHaveBeenCalledWith(expect.any(String), expect.objectContaining({ ok: false, reason }))
  expect((await run(permission('asked', info), { isPackaged: false })).mayRun).toBe(true)
})

test('a damaged CONFIG.json does not make another program of it', async () => {
  expect((await run(permission('before'), {}, '{ "company":')).mayRun).toBe(true)
})

test('without its native module an installed program says so, and one from a folder goes on', async () => {
  const installed = await run(undefined)
  expect([installed.mayRun, installed.toolkit.boxes.length]).toEqual([false, 1])
  expect((await run(undefined, { isPackaged: false })).mayRun).toBe(true)
})

test.each([
  [{ displayName: 'Lumis' }, 'Lumis Driver', 'com.kelvoran.driver.lumis'],
  [{ displayName: ' ', company: 'A & B' }, 'shell Driver', 'com.kelvoran.driver.a-b'],
  [{ displayName: '灯', appendV4ToDriverName: true }, '灯 Driver v4', 'com.kelvoran.driver.app.v4'],
  [{ productName: ' Own ', macBundleId: ' Com.Own ', appendV4ToDriverName: true }, 'Own', 'com.own'],
  [undefined, 'shell', ''],
])('%j is installed as "%s" with the id "%s"', (config, name, id) => {
  expect([driverAppName({ name: 'shell' }, config), expectedMacBundleId(config)]).toEqual([name, id])
})

test('the main process speaks the language of the system where it knows it', () => {
  const codes = ['zh_CN', 'zh-Hant-TW', 'zh-HK', 'pt_BR', 'es-ES', 'sv-FI', 'ja', 'ko-KR', 'cn', '']
  expect(codes.map(mapLocaleToMainLanguage)).toEqual(['cn', 'tw', 'cn', 'pt', 'en', 'sv', 'jp', 'kr', 'en', 'en'])
})
