/*
 * Runs the simulated IoT manager on a real local port and calls it with a gRPC-web client, much as
 * a page would. The helper start builds the service over one file in a temporary folder, registers
 * a session and hands back the client. Calling it twice in a test plays a restart, since both
 * services use the same file.
 */
import { createClient } from '@connectrpc/connect'
import { createGrpcWebTransport } from '@connectrpc/connect-node'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, it } from 'vitest'
import { IotManager } from '@/services/messages/iot_manager_pb'
import { fileFlash } from '../devices/file-flash'
import { iotManagerService } from './iot-manager-service'
import { serveGrpcWeb, type LocalServer } from './local-server'

const own = 'http://127.0.0.1:4000'
const folder = mkdtempSync(join(tmpdir(), 'tables-'))
const servers: LocalServer[] = []
const bytes = (text: string) => new TextEncoder().encode(text)

afterEach(() => {
  // Taking the servers out of the list while closing them leaves it empty for the next test.
  for (const server of servers.splice(0)) server.close()
  rmSync(folder, { recursive: true, force: true })
})

/**
 * Port 0 takes a free port, so the address of the client is built from the one the server reports.
 */
async function start() {
  const service = iotManagerService(fileFlash(join(folder, 'tables.json')))
  const server = await serveGrpcWeb(
    0,
    origin => origin === own,
    router => void router.service(IotManager, service),
  )
  servers.push(server)
  // Node sends no Origin by itself, so it is set by hand. Without an argument the header stays
  // away, which the second test uses.
  const clientFrom = (origin?: string) =>
    createClient(
      IotManager,
      createGrpcWebTransport({
        baseUrl: `http://127.0.0.1:${server.port}`,
        httpVersion: '1.1',
        interceptors: [
          next => request => {
            if (origin) request.header.set('Origin', origin)
            return next(request)
          },
        ],
      }),
    )
  const client = clientFrom(own)
  // Read by hand and left open, because the service forgets the session when this stream ends. A
  // loop left after the first message would close it.
  const registered = client.startClientMonitoring({})[Symbol.asyncIterator]()
  const { clientInfo } = (await registered.next()).value
  return { server, client, clientFrom, sessionId: clientInfo.sessionId as string }
}

it('keeps its tables across a restart, whatever their names are', async () => {
  const first = await start()
  // The second name would lead out of the folder if it were used as a path, and the third would go
  // astray as a key of a plain object. Each key is written twice, so the single value expected
  // below also proves that the later one replaces the earlier.
  for (const dbPath of ['works', '../../works', '__proto__'])
    for (const value of ['old', dbPath])
      await first.client.insertDb({ dbPath, key: bytes('config'), value: bytes(value), sessionId: first.sessionId })
  first.server.close()
  // What a program leaves that was ended while it wrote.
  writeFileSync(join(folder, 'tables.json.new'), '[["works",[["Im')

  const { client, sessionId } = await start()
  for (const dbPath of ['works', '../../works', '__proto__']) {
    expect((await client.getAllValuesFromDb({ dbPath, sessionId })).items).toEqual([bytes(dbPath)])
    // A missing key is an ordinary answer with success false, not an error.
    expect(await client.getItemFromDb({ dbPath, key: bytes('none'), sessionId })).toMatchObject({ success: false })
  }
  await client.deleteItemFromDb({ dbPath: 'works', key: bytes('config'), sessionId })
  expect((await client.getAllKeysFromDb({ dbPath: 'works', sessionId })).items).toEqual([])
})

it("answers nobody but the application's own page with a session of its own", async () => {
  const { client, clientFrom, sessionId } = await start()
  // A wrong or missing origin is refused by the server before the service is reached. The guessed
  // session below comes from the right origin and fails only in the service.
  await expect(clientFrom('http://127.0.0.1:4001').getVersion({})).rejects.toThrow('403')
  await expect(clientFrom().getAllKeysFromDb({ dbPath: 'works', sessionId })).rejects.toThrow('403')
  await expect(client.getAllKeysFromDb({ dbPath: 'works', sessionId: 'guess' })).rejects.toThrow('Unknown session')
})
