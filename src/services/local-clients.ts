import { createClient } from '@connectrpc/connect'
import { commonHidPort, iotManagerPort, systemInfoPort } from '@/common/local-ports'
import { localTransport } from './local-transport'
import { CommonHidService } from './messages/common_hid_pb'
import { IotManager } from './messages/iot_manager_pb'
import { SystemInfoService } from './messages/system_info_pb'

/** The local services that sessions use. They share one file, which is fetched with the first call to any of them. */
export const localClients = {
  hid: () => createClient(CommonHidService, localTransport(commonHidPort)),
  manager: () => createClient(IotManager, localTransport(iotManagerPort)),
  systemInfo: () => createClient(SystemInfoService, localTransport(systemInfoPort)),
}
