/*
 * Runs the client against a simulated service in memory. One client makes three reads in a row, so
 * each step depends on the figures that the earlier ones left.
 */
import { createClient, createRouterTransport } from '@connectrpc/connect'
import { expect, it } from 'vitest'
import { systemInfoService } from '@/simulator/services/system-info-service'
import { SystemInfoService } from './messages/system_info_pb'
import { SystemInfoClient } from './system-info-client'

const GIBIBYTE = 2 ** 30

const sensor = (SensorType: number, SensorName: string, Value: number) => ({ SensorType, SensorName, Value })
const memory = { HardwareType: 3, Sensors: [sensor(12, 'Memory Available', 7.6), sensor(12, 'Memory Used', 8.4)] }
const network = { HardwareType: 8, Sensors: [sensor(14, 'Download Speed', 12.6), sensor(14, 'Upload Speed', 3)] }
const cpu = { HardwareType: 2, Sensors: [sensor(5, 'Total', 41.5), sensor(5, 'Core 1', 90)] }
const board = { HardwareType: 0, SubHardware: [{ HardwareType: 1, Sensors: [sensor(4, 'System', 38)] }] }

it('takes the figures of the first piece of each kind, and keeps those that a read lacks', async () => {
  // The null must be dropped before the search by hardware type, which would throw on it.
  let list: unknown = [memory, network, cpu, { ...cpu, Sensors: [] }, board, { HardwareType: 99 }, null]
  const transport = createRouterTransport(
    router =>
      void router.service(
        SystemInfoService,
        systemInfoService(() => list),
      ),
  )
  const client = new SystemInfoClient(createClient(SystemInfoService, transport))
  await client.getSystemInfo()
  // Each sensor is rounded before the sum: 7.6 and 8.4 both give 8, so 16 in total.
  expect(client.current_内存信息).toEqual({ 总容量: 16 * GIBIBYTE, 已用容量: 8 * GIBIBYTE })
  // The first load sensor counts, so 41.5 becomes 42 and the 90 of the core is passed over.
  expect(client.current_CPU信息).toMatchObject({ 占用率: 42, 温度: 0 })
  expect(client.current_主板信息.temperature).toBe(38)

  // Without a network entry the old speeds stay, while memory without sensors is overwritten with
  // 0.
  list = [{ HardwareType: 3 }]
  await client.getSystemInfo()
  expect(client.current_网络信息).toEqual({ upload: 3, download: 13 })
  expect(client.current_内存信息.总容量).toBe(0)

  list = { HardwareType: 3 }
  await expect(client.getSystemInfo()).rejects.toThrow('no list')
})
