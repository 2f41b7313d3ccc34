/*
 * Keeps the sessions of the HID clients and the locks they hold on interface paths, and tells the
 * clients of changes. Changes at the ports and calls to lock or unlock all end in tell, which
 * filters the interfaces for each session and puts events into its outbox. The state of the locks
 * is read while an event is described, so a lock must be changed before the clients are told of
 * it. Closing a session gives back what it held.
 */
import type { MessageInitShape } from '@bufbuild/protobuf'
import { Code, ConnectError } from '@connectrpc/connect'
import {
  DeviceEvent_EventType as EventType,
  type DeviceFilter,
  type HidDeviceSchema,
  type MonitoringResponseSchema,
} from '@/services/messages/common_hid_pb'
import { openOutbox } from './outbox'
import type { AttachedInterface, UsbPorts } from '../hid/usb-ports'

interface HidSession {
  id: string
  /**
   * Other clients see this number as the holder of a lock, while the id goes only to its owner.
   */
  clientId: bigint
  filters: DeviceFilter[]
  /** Aborted when the monitoring stream ends, and the session with it. */
  ended: AbortSignal
  outbox: ReturnType<typeof openOutbox<MessageInitShape<typeof MonitoringResponseSchema>>>
}

const heldByOther = 'Device is already locked by another client'

/** The clients of the common HID service: what each is told, and which interfaces it holds for itself. */
export class HidSessions {
  private readonly sessions = new Map<string, HidSession>()
  /**
   * From interface path to holder. A path without an entry is free.
   */
  private readonly locks = new Map<string, HidSession>()
  private lastClientId = 0n

  constructor(private readonly ports: UsbPorts) {
    ports.changes.subscribe(({ type, interfaces }) => {
      // Locks go before the event is sent, so it names no holder, and an interface that returns
      // under the same path starts unlocked.
      if (type === 'disconnect') for (const { path } of interfaces) this.locks.delete(path)
      this.tellAll(type === 'connect' ? EventType.CONNECT : EventType.DISCONNECT, interfaces)
    })
  }

  open(filters: DeviceFilter[], ended: AbortSignal): HidSession {
    const session: HidSession = {
      id: crypto.randomUUID(),
      clientId: ++this.lastClientId,
      filters,
      ended,
      outbox: openOutbox(ended),
    }
    this.sessions.set(session.id, session)
    const value = { clientId: session.clientId, sessionId: session.id }
    // Sent first, because the client needs the session id for its other calls. The interfaces
    // already attached follow as connect events.
    session.outbox.send({ response: { case: 'clientInfo', value } })
    this.tell(session, EventType.CONNECT, this.ports.interfaces)
    return session
  }

  close(session: HidSession): void {
    // The session is removed before its locks, so it isn't told of its own unlocking while the
    // remaining clients are. Deleting entries from a Map during its iteration is allowed.
    this.sessions.delete(session.id)
    for (const [path, holder] of this.locks) if (holder === session) this.release(path)
  }

  find(id: string): HidSession {
    const session = this.sessions.get(id)
    if (!session) throw new ConnectError('Unknown session', Code.Unauthenticated)
    return session
  }

  /** Not when another client holds the interface. */
  mayUse(path: string, sessionId: string): boolean {
    // Doesn't check that the session exists: a free path passes with any id. checkAccess looks the
    // session up first.
    const holder = this.locks.get(path)
    return !holder || holder.id === sessionId
  }

  checkAccess({ sessionId, path }: { sessionId: string; path: string }): void {
    const { id } = this.find(sessionId)
    if (!this.mayUse(path, id)) throw new ConnectError(heldByOther, Code.PermissionDenied)
  }

  /**
   * An unknown session throws, while other refusals come back as a result. Locking again by the
   * holder succeeds without a second event.
   */
  lock(path: string, sessionId: string) {
    const session = this.find(sessionId)
    const holder = this.locks.get(path)
    if (holder) return holder === session ? { success: true } : { success: false, message: heldByOther }
    const found = this.named(path)
    if (!found.length) return { success: false, message: 'No such device' }
    // Set before the clients are told, so that the event already names the new holder.
    this.locks.set(path, session)
    this.tellAll(EventType.LOCKED, found)
    return { success: true }
  }

  unlock(path: string, sessionId: string) {
    // A free path and one held by another client get the same answer, as neither maps to this
    // session.
    if (this.locks.get(path) !== this.find(sessionId)) return { success: false, message: 'Device is not locked' }
    this.release(path)
    return { success: true }
  }

  private release(path: string): void {
    this.locks.delete(path)
    // When the interface is no longer attached the list is empty, and no one is told.
    this.tellAll(EventType.UNLOCKED, this.named(path))
  }

  private named(path: string): AttachedInterface[] {
    return this.ports.interfaces.filter(face => face.path === path)
  }

  private tellAll(eventType: EventType, interfaces: AttachedInterface[]): void {
    for (const session of this.sessions.values()) this.tell(session, eventType, interfaces)
  }

  private tell(session: HidSession, eventType: EventType, interfaces: AttachedInterface[]): void {
    // One matching filter is enough. A session that gave no filters matches nothing and gets no
    // device events.
    const wanted = interfaces.filter(face => session.filters.some(filter => matches(filter, face)))
    if (!wanted.length) return
    const events = wanted.map(face => ({ eventType, device: this.describe(face) }))
    session.outbox.send({ response: { case: 'deviceEventList', value: { events } } })
  }

  private describe({ reports, ...face }: AttachedInterface): MessageInitShape<typeof HidDeviceSchema> {
    // A feature report of 64 gives output 0 and feature 64, one of type 'all' gives 64 for both,
    // and other types give output only. A missing count is taken as 64.
    const reportInfos = reports.map(({ reportId, reportCount = 64, type }) => ({
      reportId,
      outputReportLength: type === 'feature' ? 0 : reportCount,
      featureReportLength: type === 'feature' || type === 'all' ? reportCount : 0,
    }))
    return { ...face, reportInfos, lockedByClientId: this.locks.get(face.path)?.clientId }
  }
}

const fits = (wanted: number | undefined, actual: number) => wanted === undefined || wanted === actual

/**
 * Fields left unset fit everything, so a filter with only usage page 1 takes each interface on
 * that page. For the interface number, -1 means the same as unset.
 */
const matches = (filter: DeviceFilter, face: AttachedInterface) =>
  fits(filter.vendorId, face.vendorId) &&
  fits(filter.productId, face.productId) &&
  fits(filter.usagePage, face.usagePage) &&
  fits(filter.usage, face.usage) &&
  (filter.interfaceNumber === -1 || fits(filter.interfaceNumber, face.interfaceNumber))
