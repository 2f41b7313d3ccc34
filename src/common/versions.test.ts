/*
 * Checks how versions are compared and where the application's own version comes from. The
 * comparisons are tables of plain texts; the reading is tried without a bridge, with one that
 * answers and with one that rejects.
 */
import { expect, test } from 'vitest'
import project from '../../package.json' with { type: 'json' }
import type { DesktopBridge } from './desktop-bridge'
import { isOlderVersion, isVersionNewer, readVersionInfo } from './versions'

// Parts are compared as numbers, and a missing one counts as 0: 0.1 against 0.1.1 is decided by 0
// < 1.
test.each([
  ['v0.1.7', '0.1.8', true],
  ['0.1.8', 'V0.1.8', false],
  ['0.1.10', '0.2.0', true],
  ['0.2.0', '0.1.10', false],
  ['0.1', '0.1.1', true],
  ['', '0.1.7', false],
  ['0.1.7', 'unknown', false],
])('version %s older than %s: %s', (version, than, older) => expect(isOlderVersion(version, than)).toBe(older))

test.each([
  ['3.10.0', '3.2.22', true],
  ['3.2.22', '3.2.22', false],
  ['4.0', '3.2.22', false],
  ['4.0', '3.2', false],
  ['3.2.22.1', '3.2.22.0', false],
  ['4.0.0', '', false],
])('the server has a newer application (%s) than %s: %s', (version, than, newer) =>
  expect(isVersionNewer(version, than)).toBe(newer),
)

test('a browser has no application version, and the edition changes nothing there', async () => {
  const versions = await readVersionInfo({ appVersion: '3.3.0' })
  expect(versions).toMatchObject({ APPVersion: '', WebIotManagerVersion: '0.1.7' })
})

test('on the desktop the edition replaces what it names, and an unreadable file is made up for', async () => {
  const bridge = (invoke: () => Promise<unknown>) => ({ invoke }) as unknown as DesktopBridge
  const installed = bridge(async () => ({ APPVersion: '3.2.30' }))
  expect((await readVersionInfo({ appVersion: '' }, installed)).APPVersion).toBe('3.2.30')
  expect((await readVersionInfo({ appVersion: '3.3.0' }, installed)).APPVersion).toBe('3.3.0')
  // The rejection turns into an empty record, which leaves the built-in version standing.
  const broken = bridge(() => Promise.reject(new Error('no file')))
  expect((await readVersionInfo({}, broken)).APPVersion).toBe(project.version)
})
