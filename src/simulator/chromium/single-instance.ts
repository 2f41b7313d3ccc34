import { createHash } from 'node:crypto'
import { rmSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

/** Each user folder has one address, at which the instance that runs hears of a second start. */
function addressFor(userFolder: string): string {
  // Systems take short addresses only.
  const name = `driver-${createHash('md5').update(resolve(userFolder)).digest('hex')}`
  return process.platform === 'win32' ? join('\\\\.\\pipe', name) : join(tmpdir(), name)
}

/** Lets the instance that runs show its window. False when there is none. */
export const tellRunningInstance = (userFolder: string): Promise<boolean> =>
  new Promise(answer => {
    const socket = connect(addressFor(userFolder))
    socket.once('connect', () => {
      socket.end()
      answer(true)
    })
    socket.once('error', () => answer(false))
  })

/** False when another instance runs, which now knows of this one. */
export async function becomeSingleInstance(userFolder: string, onSecond: () => void): Promise<boolean> {
  if (await tellRunningInstance(userFolder)) return false
  // One that crashed has left its own.
  if (process.platform !== 'win32') rmSync(addressFor(userFolder), { force: true })
  const server = createServer(socket => {
    socket.resume()
    onSecond()
  })
  await new Promise<void>(ready => server.listen(addressFor(userFolder), ready))
  return true
}
