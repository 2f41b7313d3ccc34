/*
 * Starts the main process on a toolkit held in memory and checks what its user would notice, from
 * the window's size to damaged files. A test prepares the toolkit, lets runApplication register
 * its listeners and requests there, then plays page, user or system by asking a channel, raising
 * an event or choosing a menu entry. Time is faked throughout, so a wait ends when a test moves
 * the clock. Files read at the start must be written before it, so the tests that need them call
 * runApplication themselves.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { runApplication } from './application'
import { companyFolder } from './company-config'
import type { InputMonitoring } from './mac-identity'
import { displayAt, MemoryToolkit, runInFakeTime } from './memory-toolkit.test-support'

const noModule = () => {
  throw new Error('There is no such module')
}

/**
 * The settings are laid over the toolkit before the run, because runApplication reads some of
 * them, such as the lock, straight away.
 */
async function start(settings: Partial<MemoryToolkit> = {}, loadModule: () => InputMonitoring = noModule) {
  const toolkit = Object.assign(new MemoryToolkit(), settings)
  await runApplication(toolkit, loadModule)
  return toolkit
}

const ask = (toolkit: MemoryToolkit, channel: string, ...payload: unknown[]) =>
  toolkit.window.requests[channel](...(payload as never[]))

const eventsOf = ({ window }: MemoryToolkit) => window.told.map(([event]) => event)

runInFakeTime()

// In the second row three quarters of 768 pixels are 576, and a page that needs 720 gets a zoom of
// about 0.8; 1107 / 0.8 is 1383.75, hence the rounding below. The last row stops at 1595 by 830,
// although three quarters of 1440 would be 1080.
test.each([
  { display: displayAt(0, 1920, 1080), window: [1557, 810], sees: [1557, 810] },
  { display: displayAt(0, 1366, 768), window: [1107, 576], sees: [1384, 720] },
  { display: displayAt(0, 1280, 720), window: [1038, 540], sees: [1384, 720] },
  { display: displayAt(0, 2560, 1440), window: [1595, 830], sees: [1595, 830] },
])('the window is $window on a display of $display.bounds.height pixels', async ({ display, window, sees }) => {
  const toolkit = await start({ displays: [display] })
  const { bounds, zoom, isShown } = toolkit.window
  expect([bounds.width, bounds.height]).toEqual(window)
  expect([bounds.width / zoom, bounds.height / zoom].map(Math.round)).toEqual(sees)
  expect(isShown).toBe(true)
})

test('restored on a second display, the window takes its place from that and its size from the first', async () => {
  const toolkit = await start({ displays: [displayAt(0, 1920, 1080), displayAt(1920, 2560, 1440, 40)] })
  toolkit.window.bounds = { x: 1920, y: 0, width: 2560, height: 1400 }
  await ask(toolkit, 'window-maximize')
  // Not awaited yet: an answer that waits for a timer can't come before the next line runs the
  // fake clock.
  const restored = ask(toolkit, 'window-unmaximize')
  await vi.runAllTimersAsync()
  await restored
  expect(toolkit.window.state).toBe('normal')
  // The place is the middle of the second display without its 40 reserved pixels: 1920 + (2560 -
  // 1557) / 2 is 2421.5, cut to 2421, and (1400 - 810) / 2 is 295. Sized by the second display,
  // the window would be 1595 by 830.
  expect(toolkit.window.bounds).toEqual({ x: 2421, y: 295, width: 1557, height: 810 })
})

test('a second start ends at once and shows the window of the first, whatever has become of it', async () => {
  expect((await start({ isFirst: false })).ended).toBe('quit')
  // Here the page doesn't report that it is ready, so the window stays hidden until the second
  // start asks for it.
  const toolkit = await start({ becomesReady: false })
  expect(toolkit.window.isShown).toBe(false)
  toolkit.window.minimize()
  toolkit.emit('second-instance')
  expect(toolkit.window.isShown && !toolkit.window.isMinimized()).toBe(true)
})

test('a program that was started at login waits in the tray, which speaks as the page tells it', async () => {
  const toolkit = await start({ isStartedAtLogin: true })
  expect(toolkit.window.isShown).toBe(false)
  expect(toolkit.menu[0]!.label).toBe('show')
  ask(toolkit, 'international', ['anzeigen', 'verbergen', 'beenden'])
  // Four texts don't fit the three entries, so the labels of the call before stay.
  ask(toolkit, 'international', ['more', 'than', 'three', 'texts'])
  expect(toolkit.menu.map(entry => entry?.label)).toEqual(['anzeigen', 'verbergen', undefined, 'beenden'])
  toolkit.menu[0]!.choose()
  expect(toolkit.window.isShown).toBe(true)
})

test.each(['tray', 'system'])('an exit by the %s waits for the page, but not for one that hangs', async way => {
  const toolkit = await start()
  const exit = () => (way === 'tray' ? toolkit.menu.at(-1)!.choose() : toolkit.window.settings.events.closing())
  exit()
  expect(eventsOf(toolkit)).toEqual(['exit'])
  await ask(toolkit, 'stay-open')
  await vi.advanceTimersByTimeAsync(10_000)
  expect(toolkit.ended).toBeUndefined()
  exit()
  await vi.advanceTimersByTimeAsync(3000)
  // Asking again doesn't renew the wait: 3000 + 2900 is still 100 short of the 6000 ms that began
  // with the exit before this one.
  exit()
  await vi.advanceTimersByTimeAsync(2900)
  expect(toolkit.ended).toBeUndefined()
  await vi.advanceTimersByTimeAsync(100)
  expect(toolkit.ended).toBe('quit')
})

test('on macOS closing the window leaves the program, which opens it again and is ended by the tray', async () => {
  const granted = { hasInputMonitoringPermission: () => true, requestInputMonitoringPermission() {} }
  const toolkit = await start({ system: 'mac' }, () => granted)
  toolkit.window.settings.events.closing()
  // The page's consent closes the window alone, because on macOS the closing event came without a
  // quit before it.
  await ask(toolkit, 'exit-application')
  expect([toolkit.windows.size, toolkit.ended]).toEqual([0, undefined])
  for (const open of [
    () => toolkit.emit('activate'),
    () => toolkit.emit('second-instance'),
    () => toolkit.menu[0]!.choose(),
  ]) {
    open()
    expect(toolkit.windows.size).toBe(1)
    toolkit.window.destroy()
  }
  // With no window there is no page to ask, so the program ends at once, without the clock being
  // moved.
  toolkit.menu.at(-1)!.choose()
  expect(toolkit.ended).toBe('quit')
})

test('a page that cannot be loaded, or keeps dying, gets a message', async () => {
  const broken = await start({ pageFailure: new Error('no page') })
  await vi.runAllTimersAsync()
  expect([broken.boxes.length, broken.ended]).toEqual([1, 'quit'])

  // It died while it was loaded: that is no reason to give up.
  const unlucky = await start({ pageFailure: new Error('died') })
  unlucky.pageFailure = undefined
  unlucky.window.settings.events.crashed()
  await vi.runAllTimersAsync()
  expect([unlucky.loads, unlucky.boxes.length, unlucky.ended]).toEqual([1, 0, undefined])

  // Answer 0 is the first button, which restarts. Four loads are the first one and three reloads;
  // the fourth crash brings the message instead.
  const toolkit = await start({ answers: [0] })
  for (let crash = 0; crash < 4; crash++) toolkit.window.settings.events.crashed()
  await vi.runAllTimersAsync()
  expect([toolkit.loads, toolkit.boxes.length, toolkit.ended]).toEqual([4, 1, 'relaunch'])
})

test('damaged files of the installation and the user leave a program that works', async () => {
  const toolkit = new MemoryToolkit()
  mkdirSync(join(toolkit.appFolder, companyFolder), { recursive: true })
  for (const file of [
    join(toolkit.appFolder, companyFolder, 'CONFIG.json'),
    join(toolkit.appFolder, 'APPVersion.json'),
    join(toolkit.userFolder, 'main-language.json'),
  ])
    writeFileSync(file, '{ "languageCode": ')
  await runApplication(Object.assign(toolkit, { locale: 'zh-CN' }), noModule)
  expect(await ask(toolkit, 'get-main-language-code')).toBe('cn')
  await expect(ask(toolkit, 'read-versions')).rejects.toThrow('JSON')
  expect(await ask(toolkit, 'upgrade-software', { address: 'https://server.example/a.zip' })).toBe('no-key')
})

test('a page that has loaded itself again joins the update that runs', async () => {
  const toolkit = new MemoryToolkit()
  const config = join(toolkit.appFolder, companyFolder, 'CONFIG.json')
  mkdirSync(dirname(config), { recursive: true })
  // The key has to be in place before the start: the test above, without a readable one, gets
  // no-key.
  writeFileSync(config, '{ "updatePublicKey": "key" }')
  await runApplication(toolkit, noModule)
  const fetched = vi.fn<typeof fetch>(async () => new Response(null, { status: 404 }))
  vi.stubGlobal('fetch', fetched)
  const update = () => ask(toolkit, 'upgrade-software', { address: 'https://server.example/a.zip' })
  // Both calls are made before either is answered, so the second finds the first still running and
  // shares its one fetch and its result.
  expect(await Promise.all([update(), update()])).toEqual(['unreachable', 'unreachable'])
  expect(fetched).toHaveBeenCalledOnce()
  vi.unstubAllGlobals()
})

test('a language that the main process does not know leaves its last one', async () => {
  const toolkit = await start({ locale: 'pt_BR' })
  const choose = (code: unknown) => ask(toolkit, 'set-main-language-code', code)
  // An unknown code is answered with the language in force, here pt from the locale, and writes no
  // file.
  expect([await choose('vn'), existsSync(join(toolkit.userFolder, 'main-language.json'))]).toEqual(['pt', false])
  expect([await choose('de'), await choose('vn'), await choose({ a: 1 }), await choose('auto')]).toEqual([
    'de',
    'de',
    'de',
    'pt',
  ])
  // The file keeps the choice, auto, rather than the pt that it led to.
  expect(JSON.parse(readFileSync(join(toolkit.userFolder, 'main-language.json'), 'utf8')).languageCode).toBe('auto')
})
