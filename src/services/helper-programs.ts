import { desktopBridge, type HelperProgram } from '@/common/desktop-bridge'
import { IotManagerController } from './iot-manager-controller'
import { ServiceType } from './messages/iot_manager_pb'

const services: Record<HelperProgram, ServiceType> = {
  rhythm_service: ServiceType.RHYTHM,
  screen_capture_service: ServiceType.SCREEN_CAPTURE,
}

/** Has a program started that came with the local services. It answers a moment later, and stays when it is left. */
export async function startHelper(program: HelperProgram): Promise<boolean> {
  if (desktopBridge) return desktopBridge.invoke('start-helper', program)
  return (await IotManagerController.getInstance().startService(services[program])) !== undefined
}
