/*
 * Checks how the program looks for updates of itself and of its driver support, and when it
 * declines to install one. A stubbed fetch plays the version server, so each test sets what is
 * offered and then reads the answer, the store or the messages told.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { DesktopBridge } from '@/common/desktop-bridge'
import { messageSubject, stateChangedSubject } from '@/device/core/subjects'
import { AppStore } from './app-store'
import { checkIotDriverVersion, findProgramUpdate, installUpdate } from './program-update'

afterEach(() => vi.unstubAllGlobals())

const bridge = { invoke: async () => '/opt/driver' } as unknown as DesktopBridge

/** The version server has these entries; one that is missing means that it can't be reached. */
function serve(application?: object, driver = 'v222') {
  vi.stubGlobal('standIns', { VITE_VERSION_SERVER: 'https://versions.example/' })
  vi.stubGlobal('fetch', async (address: string) => {
    if (!application || !address.startsWith('https://versions.example/api/')) throw new Error('Unreachable')
    const iot = { iot_driver_version_str: driver, file_path: 'driver' }
    // Both version requests end up here; the address decides which entry is returned.
    return Response.json(address.endsWith('get_iot_version') ? { code: 0, data: iot } : application)
  })
}

const entry = (version_str: string, lowest_version_str = '3.0.0') => ({
  code: 0,
  data: { version_str, lowest_version_str, file_path: 'application.zip' },
})

// A failed request carries no reply code and is an error, while code 3 counts as the server having
// nothing. In the last row the lowest version that can update, 9.0.0, is above the installed one.
test.each([
  { offered: undefined, type: 'error', message: '网络连接失败' },
  { offered: { code: 3, err_message: 'not found' }, type: 'info', message: '当前驱动版本为最新无需升级' },
  { offered: entry('3.2.22'), type: 'info', message: '当前驱动版本为最新无需升级' },
  { offered: entry('101.0.0'), type: 'info', message: '当前驱动版本为最新无需升级' },
  { offered: entry('10.0.0', '9.0.0'), type: 'warning', message: '当前驱动过低无法进行更新' },
])('$offered.data.version_str is no update: $message', async ({ offered, ...message }) => {
  serve(offered)
  expect(await findProgramUpdate(new AppStore(), bridge)).toEqual(message)
})

test('a newer version brings newer driver support along, and versions above 100 need an edition that takes them', async () => {
  serve(entry('10.0.0'))
  // The default v222 is not above the installed driver support, so none comes along; v223 below
  // is.
  expect(await findProgramUpdate(new AppStore(), bridge)).toMatchObject({ iot: undefined })
  serve(entry('101.0.0'), 'v223')
  const store = new AppStore()
  store.companyConfig.takesVersionsAbove100 = true
  expect(await findProgramUpdate(store, bridge)).toMatchObject({ iot: { file_path: 'driver' } })
  // Firmware being written ends the search before any request.
  store.deviceDic.keyboard = { 设备升级: { 升级事件: 'ing_调用中', state: { progress: 0.5 } } } as never
  expect(await findProgramUpdate(store, bridge)).toMatchObject({ type: 'error' })
})

test('the prompt for newer driver support shows at once, also while nothing else moves', async () => {
  serve(entry('3.2.22'), 'v223')
  const store = new AppStore()
  const drawn: boolean[] = []
  const draw = () => void drawn.push(store.showDownloadIotPrompt)
  stateChangedSubject.subscribe(draw)
  await checkIotDriverVersion(store)
  stateChangedSubject.unsubscribe(draw)
  // The last draw sees true only if the flag is set before the change is announced.
  expect(drawn.at(-1)).toBe(true)
})

test('the program is not replaced once firmware is being written', async () => {
  const store = new AppStore()
  const told: unknown[] = []
  messageSubject.subscribe(({ message }) => told.push(message))
  store.deviceDic.keyboard = { 设备升级: { 升级事件: 'ing_调用中', state: { progress: 0.5 } } } as never
  await installUpdate(store, bridge, { application: entry('4.0.0').data })
  // An undefined progress shows that the refusal came before the update had begun.
  expect([told, store.programUpdate]).toEqual([['正在写入固件，请等待完成后再更新'], undefined])
})
