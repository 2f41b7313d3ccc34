import type { SystemFigures } from '@/device/core/keyboard-settings'
import { logged } from '@/common/logged'
import { sleep } from '@/common/waiting'
import { IotManagerController } from '@/services/iot-manager-controller'
import { ServiceType } from '@/services/numbers'
import type { SystemInfoClient } from '@/services/system-info-client'
import { NetworkTraffic } from './network-traffic'

/** Milliseconds between two reads of the figures, and between two starts of the program that has them. */
const PERIOD = 3000
/** Milliseconds that the program may take to answer; it needs a moment after its start. */
const PATIENCE = 5000
const ASK_AGAIN = 500
const MOST_FAILURES = 3

/** Of the network a screen shows what has gone through it since the figures were turned on. */
function figuresOf(client: SystemInfoClient, traffic: NetworkTraffic): SystemFigures {
  const { current_CPU信息: cpu, current_内存信息: memory, hasNetwork } = client
  const { upload, download } = traffic.count(hasNetwork ? client.current_网络信息 : undefined)
  return {
    ...client.further_硬盘信息,
    netWorkTotalUp: upload,
    netWorkTotalDown: download,
    cpuTemperater: cpu.温度,
    cpuUsage: cpu.占用率,
    memTotal: memory.总容量,
    memUsed: memory.已用容量,
  }
}

/** Few keyboards have a screen for its figures. */
const fetchClient = () =>
  import('@/services/system-info-client').then(({ SystemInfoClient }) => SystemInfoClient.getInstance())

/** Answers who has the figures; nothing when the program does not tell them in time. */
async function readFigures(): Promise<SystemInfoClient | undefined> {
  const client = await fetchClient().catch(logged())
  if (!client) return undefined
  let isLate = false
  const ask = async () => {
    for (; !isLate; await sleep(ASK_AGAIN)) {
      const isRead = await client.getSystemInfo().then(
        () => true,
        () => false,
      )
      if (isRead) return client
    }
  }
  const reader = await Promise.race([ask(), sleep(PATIENCE).then(() => undefined)])
  isLate = true
  return reader
}

/** Keeps the program running that reads the computer's sensors, and asks it again and again while that is wanted. */
export class FigureReader {
  private latest?: SystemFigures
  private turn?: AbortController

  constructor(private readonly giveUp: () => void) {}

  follow(isWanted: boolean): void {
    if (isWanted === (this.turn !== undefined)) return
    this.turn?.abort()
    this.turn = isWanted ? new AbortController() : undefined
    this.latest = undefined
    if (this.turn) void this.run(this.turn.signal)
  }

  /** The figures that were read since the last call. */
  take(): SystemFigures | undefined {
    const { latest } = this
    this.latest = undefined
    return latest
  }

  private async run(turn: AbortSignal): Promise<void> {
    const traffic = new NetworkTraffic()
    for (let failures = 0; failures < MOST_FAILURES; failures++) {
      if (failures > 0) await sleep(PERIOD)
      if (await this.runProgram(turn, traffic)) failures = 0
      if (turn.aborted) return
    }
    this.follow(false)
    this.giveUp()
  }

  /** Until the program fails or is no longer wanted. Answers whether it has told anything. */
  private async runProgram(turn: AbortSignal, traffic: NetworkTraffic): Promise<boolean> {
    if (turn.aborted) return false
    const services = IotManagerController.getInstance()
    const processId = await services.startService(ServiceType.SYSTEM_INFO)
    if (processId === undefined) return false
    let hasTold = false
    while (!turn.aborted) {
      const client = await readFigures()
      if (!client || turn.aborted) break
      this.latest = figuresOf(client, traffic)
      hasTold = true
      await sleep(PERIOD)
    }
    await services.stopService(processId)
    return hasTold
  }
}
