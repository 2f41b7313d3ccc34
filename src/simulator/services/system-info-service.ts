import type { ServiceImpl } from '@connectrpc/connect'
import { freemem, loadavg, totalmem } from 'node:os'
import type { SystemInfoService } from '@/services/messages/system_info_pb'

const GIBIBYTE = 2 ** 30

const sensor = (SensorType: number, SensorName: string, Value: number) => ({ SensorType, SensorName, Value })

/** The machine as the native service lists it; what only its drivers could tell is made up. */
const hardware = () => [
  {
    HardwareType: 2,
    Sensors: [sensor(5, 'CPU Total', loadavg()[0] * 10), sensor(4, 'CPU Package', 48.4), sensor(3, 'CPU Core', 3600)],
  },
  {
    HardwareType: 3,
    Sensors: [
      sensor(12, 'Memory Used', (totalmem() - freemem()) / GIBIBYTE),
      sensor(12, 'Memory Available', freemem() / GIBIBYTE),
    ],
  },
  { HardwareType: 7, Sensors: [sensor(4, 'Temperature', 36)] },
  { HardwareType: 8, Sensors: [sensor(14, 'Upload Speed', 120_000), sensor(14, 'Download Speed', 2_400_000)] },
]

/** Stands in for the native system information service. */
export const systemInfoService = (list: () => unknown = hardware): ServiceImpl<typeof SystemInfoService> => ({
  getSystemInfo: () => ({ json: JSON.stringify(list()) }),
})
