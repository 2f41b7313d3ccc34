/*
 * Joins each simulated service to a gRPC-web server of its own on a local port. Each function
 * builds the service, registers it and returns the promise of a server, which the caller has to
 * close. The origin check is passed on, so that every service refuses foreign pages in the same
 * way.
 */
import { commonHidPort, iotManagerPort, systemInfoPort } from '@/common/local-ports'
import { AiMessageService } from '@/services/messages/aimsg_pb'
import { CommonHidService } from '@/services/messages/common_hid_pb'
import { IotManager } from '@/services/messages/iot_manager_pb'
import { SystemInfoService } from '@/services/messages/system_info_pb'
import { aiService } from './ai-service'
import { commonHidService } from './common-hid-service'
import type { HelperFault } from './helper-faults'
import { iotManagerService, type StartHelper } from './iot-manager-service'
import { type OriginCheck, serveGrpcWeb } from './local-server'
import type { SimulatedFlash } from '../devices/simulated-device'
import { systemInfoService } from './system-info-service'
import type { UsbPorts } from '../hid/usb-ports'

/**
 * Each call makes a new service with its own sessions and locks, so two servers over the same
 * ports wouldn't know of each other's locks.
 */
export const serveCommonHid = (ports: UsbPorts, isOwnOrigin: OriginCheck, port = commonHidPort) =>
  serveGrpcWeb(port, isOwnOrigin, router => void router.service(CommonHidService, commonHidService(ports)))

/**
 * An argument left undefined falls back to the default of iotManagerService, where every helper
 * counts as started.
 */
export const serveIotManager = (
  tables: SimulatedFlash,
  isOwnOrigin: OriginCheck,
  port = iotManagerPort,
  startHelper?: StartHelper,
  ports?: UsbPorts,
) => {
  const manager = iotManagerService(tables, startHelper, ports)
  return serveGrpcWeb(port, isOwnOrigin, router => void router.service(IotManager, manager))
}

/**
 * Needs no ports or storage, as the service keeps nothing between calls.
 */
export const serveSystemInfo = (isOwnOrigin: OriginCheck, port = systemInfoPort) =>
  serveGrpcWeb(port, isOwnOrigin, router => void router.service(SystemInfoService, systemInfoService()))

/** It isn't on this machine in truth, but is asked in the same way. */
export const serveAi = (isOwnOrigin: OriginCheck, port: number, fault?: HelperFault, pieceTime?: number) =>
  serveGrpcWeb(port, isOwnOrigin, router => void router.service(AiMessageService, aiService(fault, pieceTime)))
