import { afterEach, expect, test, vi } from 'vitest'
import { cloudServer } from '@/simulator/cloud/cloud-server'
import { noFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { accountRequests } from './account-requests'

afterEach(() => vi.unstubAllGlobals())

test('a user stays signed in: first by the cookie of the server, after a restart by the stored session', async () => {
  const settings = { storage: noFlash, isOwnOrigin: () => false, tell: () => {} }
  const server = await serve(
    0,
    cloudServer(() => {}, settings),
  )
  // Its address may end so.
  vi.stubGlobal('standIns', { VITE_ACCOUNT_SERVER: `http://127.0.0.1:${server.port}/` })
  const account = { company: 'Own', userName: 'Ada', email: 'ada@mail.example', password: 'first-one' }
  const change = { company: 'Own', oldPassword: 'first-one', newPassword: 'second-one' }
  const start = () => {
    const ask = accountRequests()
    return async (path: string, body: object = { company: 'Own' }, session?: string) =>
      JSON.parse((await ask({ path, body, session })).text)
  }

  const ask = start()
  await ask('/register', account)
  expect(await ask('/get_web_sess')).toMatchObject({ errMsg: 'session missing' })
  // Somebody else's session that was stored before gives way to the new one.
  await ask('/login', account, 'djsessionTest=old')
  const { data } = await ask('/get_web_sess', undefined, 'djsessionTest=old')
  const session = data.sess.split(';')[0]

  const later = start()
  expect(await later('/change_password', change)).toMatchObject({ errMsg: 'session missing' })
  expect(await later('/change_password', change, `${session}\r\nX-Other: 1`)).toMatchObject({ errCode: 1 })
  expect(await later('/change_password', change, session)).toMatchObject({ errCode: 0 })
  await later('/logout', undefined, session)
  expect(await later('/get_web_sess', undefined, session)).toMatchObject({ errMsg: 'session invalid' })
  await expect(later('/../admin')).rejects.toThrow('no such account request')
  server.close()
})
