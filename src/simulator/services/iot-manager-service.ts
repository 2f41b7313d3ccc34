/*
 * Answers the calls of the IoT manager: it stores tables, counts helper programs and shows
 * pictures on keyboards. A client must first open the monitoring stream, whose first message
 * carries the session id that most other calls check. Sessions, helper numbers and the autostart
 * flag live in memory for as long as the service does, while the tables go through KeyValueTables
 * into the given storage.
 */
import { Code, ConnectError, type ServiceImpl } from '@connectrpc/connect'
import { versions } from '@/common/versions'
import type { IotManager, ServiceType } from '@/services/messages/iot_manager_pb'
import { hostPictures } from './host-pictures'
import { KeyValueTables } from './key-value-tables'
import { openOutbox } from './outbox'
import type { SimulatedFlash } from '../devices/simulated-device'
import { UsbPorts } from '../hid/usb-ports'

const done = { success: true }

/** False for a program that isn't there. */
export type StartHelper = (service: ServiceType) => boolean

/**
 * Stands in for the native IoT manager of the web edition. Of most helper programs it only keeps count, and a keyboard
 * that is to follow the music or the screen gets a single picture.
 */
export function iotManagerService(
  storage: SimulatedFlash,
  startHelper: StartHelper = () => true,
  ports = new UsbPorts(),
): ServiceImpl<typeof IotManager> {
  const tables = new KeyValueTables(storage)
  const sessions = new Set<string>()
  const helpers = new Set<number>()
  // Clients and helpers draw from the same counter: if the first client gets 1, a helper started
  // next gets 2.
  let lastNumber = 0
  // One flag for all sessions, which starts as false again with each new service.
  let autostart = false

  function checkSession({ sessionId }: { sessionId: string }): void {
    if (!sessions.has(sessionId)) throw new ConnectError('Unknown session', Code.Unauthenticated)
  }

  // For calls that change nothing here but still need a valid session.
  const acknowledge = (request: { sessionId: string }) => {
    checkSession(request)
    return done
  }

  return {
    controlService(request) {
      checkSession(request)
      // Stopping only forgets the number; the program behind it isn't told. An unknown number, or
      // one already stopped, gives false.
      if (!request.start) return { success: helpers.delete(request.processId) }
      // Asked before the counter moves, so a refused start uses up no number.
      if (!startHelper(request.service)) return { success: false, message: 'There is no such program' }
      helpers.add(++lastNumber)
      return { success: true, processId: lastNumber }
    },
    setAutostart(request) {
      checkSession(request)
      autostart = request.enabled
      return done
    },
    getAutostart: () => ({ enabled: autostart }),

    insertDb(request) {
      checkSession(request)
      tables.insert(request.dbPath, request.key, request.value)
      return done
    },
    deleteItemFromDb(request) {
      checkSession(request)
      return { success: tables.delete(request.dbPath, request.key) }
    },
    getItemFromDb(request) {
      checkSession(request)
      const value = tables.get(request.dbPath, request.key)
      // Compared with undefined, so that a stored empty value still counts as found.
      return { success: value !== undefined, value }
    },
    getAllKeysFromDb(request) {
      checkSession(request)
      return { items: tables.keys(request.dbPath) }
    },
    getAllValuesFromDb(request) {
      checkSession(request)
      return { items: tables.values(request.dbPath) }
    },

    // The session lasts exactly as long as this stream. Its id is registered before it is sent, so
    // the client can use it at once, and the finally block removes it however the stream ends.
    async *startClientMonitoring(_request, { signal }) {
      const sessionId = crypto.randomUUID()
      sessions.add(sessionId)
      const outbox = openOutbox<{ clientInfo: { clientId: bigint; sessionId: string } }>(signal)
      outbox.send({ clientInfo: { clientId: BigInt(++lastNumber), sessionId } })
      try {
        yield* outbox.messages
      } finally {
        sessions.delete(sessionId)
      }
    },
    isRunning: () => ({}),
    getVersion: () => ({ baseVersion: versions.WebIotManagerVersion, usageEnvironment: 'Web' }),
    shutdown: () => ({ message: 'The simulator ends with the program that started it' }),
    killProcessOnPort: () => ({ success: false, message: 'The simulator ends no processes' }),

    controlFeature: acknowledge,
    controlDeviceLoopCheckStatus: acknowledge,
    controlAllDeviceLoopCheckStatus: acknowledge,
    controlDeviceLight(request) {
      checkSession(request)
      // Only lights that have a picture reach the device; for the others the call succeeds without
      // touching it.
      const picture = hostPictures[request.light]
      if (picture) ports.showColours(request.devicePath, picture)
      return done
    },
    addDeviceFilter: acknowledge,
  }
}
