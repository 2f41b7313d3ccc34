/*
 * Answers the calls of the common HID service from a set of simulated USB ports. A client gets its
 * session id from the monitoring stream, and the calls that touch a device carry that id so that
 * HidSessions can check it and the locks first. Writes and feature reports go straight to the
 * ports, while input reports pass from a subscription through an outbox into the client's stream.
 * One HidSessions object serves all calls of a service, so a lock taken by one client holds
 * against the others.
 */
import { Code, ConnectError, type HandlerContext, type ServiceImpl } from '@connectrpc/connect'
import type { CommonHidService } from '@/services/messages/common_hid_pb'
import { HidSessions } from './hid-sessions'
import { openOutbox } from './outbox'
import type { UsbPorts } from '../hid/usb-ports'

/** Stands in for the native common HID service: the same calls, answered by what is plugged into the USB ports. */
export function commonHidService(ports: UsbPorts): ServiceImpl<typeof CommonHidService> {
  const sessions = new HidSessions(ports)

  async function* reportsOf(paths: string[], sessionId: string, context: HandlerContext) {
    // The stream ends with its own call or with the session, whichever comes first. An unknown
    // session id throws here, before anything is subscribed.
    const signal = AbortSignal.any([context.signal, sessions.find(sessionId).ended])
    const outbox = openOutbox<{ path: string; data: Uint8Array<ArrayBuffer> }>(signal)
    const forward = ({ path, reportId, data }: { path: string; reportId: number; data: Uint8Array }) => {
      // The lock is looked up for each report, so one taken later by another client silences this
      // stream until it is released. Report 5 with the data 1, 2 is sent on as 5, 1, 2.
      if (paths.includes(path) && sessions.mayUse(path, sessionId))
        outbox.send({ path, data: Uint8Array.of(reportId, ...data) })
    }
    // Subscribed before the ports are opened, so that no early report is missed.
    ports.inputReports.subscribe(forward)
    // Not awaited, and a failure is dropped, so one path that can't be opened doesn't end the
    // stream for the others.
    for (const path of paths) ports.open(path).catch(() => {})
    try {
      yield* outbox.messages
    } finally {
      ports.inputReports.unsubscribe(forward)
    }
  }

  return {
    async *startDeviceMonitoring({ filters }, { signal }) {
      const session = sessions.open(filters, signal)
      try {
        yield* session.outbox.messages
      } finally {
        sessions.close(session)
      }
    },

    async write(request) {
      sessions.checkAccess(request)
      // The first byte is the report id: 5, 1, 2 writes the data 1, 2 as report 5.
      await answered(ports.write(request.path, request.data[0], request.data.subarray(1)))
      return {}
    },

    async sendFeatureReport(request) {
      sessions.checkAccess(request)
      await answered(ports.sendFeature(request.path, request.data[0], request.data.subarray(1)))
      return {}
    },

    async getFeatureReport(request) {
      sessions.checkAccess(request)
      // Only the length of the rest counts: a request of 65 bytes asks for 64 bytes of data.
      const [reportId, ...room] = request.data
      const reply = await answered(ports.getFeature(request.path, reportId, room.length))
      return { data: Uint8Array.of(reportId, ...reply) }
    },

    listenToReports: ({ path, sessionId }, context) => reportsOf([path], sessionId, context),
    listenManyReports: ({ paths, sessionId }, context) => reportsOf(paths, sessionId, context),
    lockDevice: ({ path, sessionId }) => sessions.lock(path, sessionId),
    unlockDevice: ({ path, sessionId }) => sessions.unlock(path, sessionId),
    getVersion: () => ({ fullVersion: 'simulator' }),
    shutdown: () => ({ message: 'The simulator ends with the program that started it' }),
    killProcessOnPort: () => ({ success: false, message: 'The simulator ends no processes' }),
  }
}

/** Without this the client would only learn of an internal error. */
const answered = <T>(exchange: Promise<T>) =>
  exchange.catch((error: Error) => Promise.reject(new ConnectError(error.message, Code.Unavailable)))
