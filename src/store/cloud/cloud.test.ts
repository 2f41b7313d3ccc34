/*
 * Runs the account, share and version clients against a simulated cloud, with storage that the
 * tests can fill, empty or block. One server lasts for the whole run, with the users ann and bob
 * registered at its start. The local session is cleared before each test, but what the server
 * knows stays: the password that bob gets in one test is needed in a later one, so the order
 * matters. Where the server itself would not misbehave, `fetch` is replaced for single answers.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { networkStatusSubject } from '@/device/core/subjects'
import {
  findPassword,
  reqFindPassVerifyCode,
  userChangePassword,
  userLogin,
  userLogout,
  userRegister,
} from './account-client'
import { stubStorage } from '../storage.test-support'
import { startCloud } from './cloud.test-support'
import { cloudCompanyId, screenTypeForShare } from './servers'
import { clearLocalSession, currentSession } from './session'
import {
  deleteBitImage,
  downloadImageBymd5,
  evaluateImage,
  getListByID,
  getUserBitImageList,
  searchList,
  shareBitImage,
} from './share-client'
import { getAppVersion } from './versions'

const storage = stubStorage()
let cloud: Awaited<ReturnType<typeof startCloud>>

const signIn = (email = 'ann@example.org', password = 'secret') => userLogin(cloudCompanyId, email, password)

beforeAll(async () => {
  cloud = await startCloud()
  for (const name of ['ann', 'bob']) {
    await userRegister(cloudCompanyId, name, 'male', `${name}@example.org`, 'secret')
  }
})
// This clears the local session only; the server's accounts and the cookie in the stubbed `fetch`
// remain.
beforeEach(clearLocalSession)
afterAll(() => cloud.close())

describe('an account', () => {
  it('stays signed in over a restart, until it signs out', async () => {
    expect(await signIn()).toMatchObject({ errCode: 0, data: { name: 'ann', company: cloudCompanyId } })
    // The fresh import gets a module without memory, so its session can only come from storage.
    // The `currentSession` imported above still belongs to the old module.
    vi.resetModules()
    const restarted = await import('./session')
    expect(restarted.currentSession()).toEqual(currentSession())
    // The cookie's attributes, such as its path, must have been cut off.
    expect(currentSession().cookie).toMatch(/^djsessionTest=[\w-]+$/)
    await userLogout(cloudCompanyId)
    expect([currentSession(), storage.texts.size]).toEqual([{}, 0])
  })

  it('is refused with a wrong password, and says so when this machine keeps nothing', async () => {
    // `undefined` lets the default address, ann's, take effect.
    expect(await signIn(undefined, 'guess')).toMatchObject({
      errCode: 1,
      errMsg: 'the user name or password is incorrect',
    })
    // The server accepts this login; it fails at the last step, when `startSession` can't store
    // the session.
    storage.full = true
    expect(await signIn()).toEqual({ errCode: -1, errMsg: '本地DB错误' })
    storage.full = false
    expect(currentSession()).toEqual({})
    const { fetch } = globalThis
    // With 'omit' the stubbed `fetch` adds no cookie. The login itself succeeds, then
    // `/get_web_sess` finds no session, which is how the client notices that cookies are not kept.
    const withoutCookies = vi.fn<typeof fetch>((address, options) =>
      fetch(address, { ...options, credentials: 'omit' }),
    )
    vi.stubGlobal('fetch', withoutCookies)
    expect(await signIn()).toMatchObject({ errCode: -1, errMsg: expect.stringContaining('Cookie') })
    // Puts back the `fetch` that carries the cookie, not the platform's own, since later tests
    // need it.
    vi.stubGlobal('fetch', fetch)
  })

  it('has texts for a name and an address, whatever the server tells', async () => {
    const user = { id: 5, name: { first: 'Ann' }, email: null, salt: 'x' }
    // Signing in asks twice: the first answer is for `/login`, the second for `/get_web_sess`.
    const server = vi
      .spyOn(globalThis, 'fetch')
      .mockResolvedValueOnce(Response.json({ errCode: 0, data: { user } }))
      .mockResolvedValueOnce(Response.json({ errCode: 0, data: { sess: {} } }))
    await signIn()
    // `salt` is gone because `asUser` picks its fields by name. The cookie is undefined, as `sess`
    // is no text, and `toEqual` passes over undefined fields.
    expect(currentSession()).toEqual({ user: { id: 5, name: '', email: '', gender: 'male', company: '' } })
    server.mockRestore()
  })

  it('gets a new password, with the old one or by mail', async () => {
    await signIn('bob@example.org')
    expect(await userChangePassword(cloudCompanyId, 'guess', 'second')).toMatchObject({ errCode: 1 })
    await userChangePassword(cloudCompanyId, 'secret', 'second')
    await reqFindPassVerifyCode(cloudCompanyId, 'bob@example.org')
    // The newest mail is the one just requested; its six digits are the code.
    const code = /\d{6}/.exec(cloud.mails.pop()!)![0]
    // From here on bob's password is 'third', also for the tests below.
    await findPassword(cloudCompanyId, 'bob@example.org', code, 'third')
    expect((await signIn('bob@example.org', 'second')).errCode).toBe(1)
    expect((await signIn('bob@example.org', 'third')).errCode).toBe(0)
  })
})

describe('a shared work', () => {
  const query = { company: cloudCompanyId, page: 1, per_page: 10, order_by_date: true }
  // The data depends on the text alone, so two works with the same text are duplicates whatever
  // their titles.
  const work = (text: string) => ({
    title: text,
    description: '',
    width: 3096,
    height: 0,
    screenType: screenTypeForShare('macro', 'Lumis'),
    data: new TextEncoder().encode(text),
  })

  it('needs an account, is there once, and goes when its owner deletes it', async () => {
    // This refusal has no `code`, unlike the one for a duplicate below, which carries the server's
    // 2.
    expect(await shareBitImage(work('first'))).toEqual({ errCode: -1, errMsg: 'session错误' })
    await signIn()
    expect((await shareBitImage(work('first'))).errCode).toBe(0)
    expect(await shareBitImage({ ...work('first'), title: 'again' })).toMatchObject({ errCode: -1, code: 2 })

    // The last argument adds the work's width to 0x10000: 65536 + 3096 = 68632.
    const listed = await getListByID({ ...query, screen_type: 'macro:Lumis' }, [0x10000 + 3096])
    expect(listed).toMatchObject({ data: { totle_count: 1, data: [{ user_name: 'ann', like_count: 0 }] } })
    // `toMatchObject` does not narrow the type, so the cast picks the successful variant.
    const { bit_image } = (listed as Extract<typeof listed, { errCode: 0 }>).data.data[0]
    expect((await downloadImageBymd5(bit_image.md5))?.data).toEqual(work('first').data)
    expect(await downloadImageBymd5('none')).toBeUndefined()
    await evaluateImage(bit_image.id, 1)
    // 'fir' is just the beginning of the title 'first'. The like given above has raised the count
    // from 0 to 1.
    expect(await searchList({ ...query, screen_type: 'macro:Lumis' }, 'fir')).toMatchObject({
      data: { data: [{ like_count: 1, my_score: 1 }] },
    })

    await deleteBitImage(bit_image.company, bit_image.id)
    expect(await getUserBitImageList(query)).toMatchObject({ errCode: 0, data: { data: [] } })
  })

  it('tells that the session has ended, and signs the user out', async () => {
    await signIn()
    // Noted before signing out, which empties the local session.
    const { cookie, user } = currentSession()
    await userLogout(cloudCompanyId)
    // Puts the ended session back into storage, as if this machine had missed the sign-out. The
    // modules must be reset afterwards, so that they read it anew.
    storage.texts.set('cloudSession', JSON.stringify({ user, cookie }))
    vi.resetModules()
    // Both imports follow the same reset and so share one session module; the `currentSession`
    // imported at the top would not see what `share` does.
    const [{ shareBitImage: share }, { currentSession: session }] = await Promise.all([
      import('./share-client'),
      import('./session'),
    ])
    expect(session().user).toEqual(user)
    expect(await share(work('second'))).toMatchObject({ errCode: -1, code: 1 })
    expect(session()).toEqual({})
  })

  it('is not refused with more than anybody reads', async () => {
    await signIn()
    // The first is no text, the second has 16 × 50 = 800 characters where 200 are allowed, and the
    // third may be shown.
    const replies = [{ reason: 'full' }, 'at Server.share '.repeat(50), 'the item has been shared']
    const server = vi.spyOn(globalThis, 'fetch')
    for (const err_message of replies) server.mockResolvedValueOnce(Response.json({ code: 9, err_message }))
    const told = []
    // One after another, so that the answers are used up in the order of `replies`.
    for (const _ of replies) told.push(await shareBitImage(work('third')))
    expect(told).toMatchObject([{ errMsg: '' }, { errMsg: '' }, { errMsg: 'the item has been shared' }])
    server.mockRestore()
  })

  it('leaves a session alone that began after the question', async () => {
    await signIn()
    // Only the first call is replaced. While ann's question is still open, bob signs in through
    // the real `fetch`, and then her question is answered with an ended session.
    const server = vi.spyOn(globalThis, 'fetch').mockImplementationOnce(async () => {
      await signIn('bob@example.org', 'third')
      return Response.json({ code: 1, err_message: 'session invalid' })
    })
    expect(await getUserBitImageList(query)).toMatchObject({ code: 1 })
    // The refusal concerns the session with which the question was asked, and that is no longer
    // the current one.
    expect(currentSession().user?.name).toBe('bob')
    server.mockRestore()
  })
})

it.each([
  ['error', '服务器内部错误，请稍后重试'],
  ['html', '服务器内部错误，请稍后重试'],
  ['drop', '网络连接失败'],
  ['late', '网络连接失败'],
] as const)('a cloud that answers with %s is told in plain words', async (fault, errMsg) => {
  const statuses: string[] = []
  const listen = ({ status }: { status: string }) => void statuses.push(status)
  // Whoever waits for a late answer has waited long enough at once.
  const limit = fault === 'late' ? AbortSignal.abort() : new AbortController().signal
  // Replaces the time limit of all requests in this test: for 'late' the signal has already fired,
  // for the other faults it never does.
  const patience = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(limit)
  await signIn()
  // Subscribed after the sign-in, whose own statuses would otherwise be counted.
  networkStatusSubject.subscribe(listen)
  cloud.settings.fault = fault
  expect(await getAppVersion('Lumis')).toMatchObject({ errCode: -1, errMsg })
  expect(await signIn()).toMatchObject({ errCode: -1, errMsg })
  // The server is shared, so the fault must not outlast this case.
  cloud.settings.fault = undefined
  patience.mockRestore()
  networkStatusSubject.unsubscribe(listen)
  // Three statuses for each of the two calls: the failed `/login` keeps `signIn` from asking for
  // the session as well.
  expect(statuses).toEqual(['pending', 'error', 'settled', 'pending', 'error', 'settled'])
})
