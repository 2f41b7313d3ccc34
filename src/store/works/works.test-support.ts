import { vi } from 'vitest'
import { IotManagerController } from '@/services/iot-manager-controller'
import { IotManager } from '@/services/messages/iot_manager_pb'
import { testProgram } from '@/services/program.test-support'
import { iotManagerService } from '@/simulator/services/iot-manager-service'

/** Puts a running IoT manager in the place of the installed one. It keeps its tables over an end and a new start. */
export async function startWorksStore(tables?: string) {
  const storage = { load: () => tables, save: (text: string) => void (tables = text) }
  const program = testProgram(IotManager, () => iotManagerService(storage))
  const start = async () => {
    program.start()
    const controller = new IotManagerController(program.client, () => {})
    vi.spyOn(IotManagerController, 'getInstance').mockReturnValue(controller)
    await controller.initialization()
  }
  await start()
  return { start, end: program.end }
}
