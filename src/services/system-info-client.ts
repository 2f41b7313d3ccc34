import type { Client } from '@connectrpc/connect'
import { desktopBridge } from '@/common/desktop-bridge'
import { callLimit, laterClient } from './local-service'
import type { SystemInfoService } from './messages/system_info_pb'

interface Sensor {
  SensorType: number
  SensorName: string
  Value: number
}

/** A piece of hardware as the service lists it. */
interface Hardware {
  HardwareType: number
  Sensors?: Sensor[]
  SubHardware?: Hardware[]
}

const hardwareTypes = { mainboard: 0, cpu: 2, memory: 3, gpu: 6, disk: 7, network: 8 } as const

const sensorTypes = { power: 2, clock: 3, temperature: 4, load: 5, data: 12, throughput: 14 } as const

/** Load in percent, clock in MHz, temperature in degrees, power in watts. */
interface ChipFigures {
  占用率: number
  主频: number
  温度: number
  功耗: number
}

const GIBIBYTE = 2 ** 30

const noChip: ChipFigures = { 占用率: 0, 主频: 0, 温度: 0, 功耗: 0 }

/** What a missing sensor would tell counts as 0. */
function valueOf(hardware: Hardware, type: keyof typeof sensorTypes, name?: string): number {
  const isWanted = (sensor: Sensor) =>
    sensor.SensorType === sensorTypes[type] && (name === undefined || sensor.SensorName === name)
  return Math.round(Number(hardware.Sensors?.find(isWanted)?.Value) || 0)
}

const chipFigures = (chip: Hardware): ChipFigures => ({
  占用率: valueOf(chip, 'load'),
  主频: valueOf(chip, 'clock'),
  温度: valueOf(chip, 'temperature'),
  功耗: valueOf(chip, 'power'),
})

function memoryFigures(memory: Hardware) {
  const used = valueOf(memory, 'data', 'Memory Used')
  const total = used + valueOf(memory, 'data', 'Memory Available')
  return { 总容量: total * GIBIBYTE, 已用容量: used * GIBIBYTE }
}

/** The computer's figures of the last read; of several alike pieces the first one counts. */
export class SystemInfoClient {
  private static instance?: SystemInfoClient

  static getInstance(): SystemInfoClient {
    return (this.instance ??= new SystemInfoClient(laterClient('systemInfo')))
  }

  current_CPU信息 = noChip
  current_GPU信息 = noChip
  /** Bytes. */
  current_内存信息 = { 总容量: 0, 已用容量: 0 }
  current_主板信息 = { temperature: 0 }
  current_硬盘信息 = { temperature: 0 }
  /** Bytes of all file systems. A browser does not know them. */
  further_硬盘信息 = { diskSpaceTotal: 0, diskSpceAvailable: 0 }
  /** Bytes a second. */
  current_网络信息 = { upload: 0, download: 0 }
  /** Whether the last read has told these speeds: an adapter may be gone. */
  hasNetwork = false

  constructor(private readonly service: Client<typeof SystemInfoService>) {}

  /** Rejects when the service does not answer with a hardware list; the figures then stay as they are. */
  async getSystemInfo(): Promise<void> {
    const { json } = await this.service.getSystemInfo({}, callLimit())
    const list: unknown = JSON.parse(json)
    if (!Array.isArray(list)) throw new Error('The system information is no list')
    this.take(list.filter(entry => typeof entry === 'object' && entry !== null))
  }

  private take(list: Hardware[]): void {
    const first = (type: keyof typeof hardwareTypes) => list.find(entry => entry.HardwareType === hardwareTypes[type])
    const [board] = first('mainboard')?.SubHardware ?? []
    const [cpu, memory, gpu] = [first('cpu'), first('memory'), first('gpu')]
    const [disk, network] = [first('disk'), first('network')]
    if (board) this.current_主板信息 = { temperature: valueOf(board, 'temperature') }
    if (cpu) this.current_CPU信息 = chipFigures(cpu)
    if (memory) this.current_内存信息 = memoryFigures(memory)
    if (gpu) this.current_GPU信息 = chipFigures(gpu)
    if (disk) this.takeDisk(disk)
    this.hasNetwork = network !== undefined
    if (network) {
      const speed = (name: string) => valueOf(network, 'throughput', name)
      this.current_网络信息 = { upload: speed('Upload Speed'), download: speed('Download Speed') }
    }
  }

  /** The sizes come from the desktop shell, in their own time. */
  private takeDisk(disk: Hardware): void {
    this.current_硬盘信息 = { temperature: valueOf(disk, 'temperature') }
    desktopBridge?.invoke('file-system-sizes').then(
      ({ total, available }) => (this.further_硬盘信息 = { diskSpaceTotal: total, diskSpceAvailable: available }),
      () => {},
    )
  }
}
