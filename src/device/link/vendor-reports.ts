import type { VendorEvent, VendorEventType } from '@/device/core/subjects'

type Rule = (b0: number, b1: number, b2: number) => boolean

const is =
  (x: number, y?: number, z?: number): Rule =>
  (b0, b1, b2) =>
    b0 === x && (y === undefined || b1 === y) && (z === undefined || b2 === z)

const between =
  (low: number, high: number): Rule =>
  b0 =>
    b0 >= low && b0 <= high

/** How the data of each event begins. */
const rules: Record<VendorEventType, Rule> = {
  鼠标行程: is(0x40),
  开始: is(0x0f, 1, 0),
  停止: is(0x0f, 0, 0),
  磁轴行程: is(0x1b),
  麦克风: is(0x80, 0, 0),
  重置: is(0x0d, 0, 0),
  重置灯效: is(0x0d, 0, 1),
  切睡眠: is(0x13, 0, 0),
  清屏完成: is(0x2c, 0, 0),
  音频调整: is(0x2f, 1, 0),
  切灯效: between(0x04, 0x07),
  切侧灯效: between(0x08, 0x0b),
  切换DPI: (b0, _, b2) => b0 === 0x0c && b2 === 0,
  切换回报率: (b0, _, b2) => b0 === 0x02 && b2 === 0,
  切配置: is(0x01),
  切fn配置: (b0, _, b2) => b0 === 0x03 && b2 === 0x08,
  省电模式: (b0, b1, b2) => b0 === 0x03 && b1 > 0 && (b2 === 0x04 || b2 === 0x09),
  常规模式: (b0, b1, b2) => b0 === 0x03 && b1 === 0 && (b2 === 0x04 || b2 === 0x09),
  切MAC: (b0, b1, b2) => b0 === 0x03 && (b1 & 2) !== 0 && (b2 === 0x00 || b2 === 0x02),
  切WIN: (b0, b1, b2) => b0 === 0x03 && (b1 & 2) === 0 && (b2 === 0x00 || b2 === 0x02),
  切换磁轴模式: is(0x1d),
}

const names = Object.keys(rules) as VendorEventType[]

/** Names an event that a device sent on its own account, by the first three data bytes. */
export function classifyVendorReport(data: Uint8Array): VendorEventType | undefined {
  const [b0 = -1, b1 = -1, b2 = -1] = data
  return names.find(name => rules[name](b0, b1, b2))
}

const immediate: VendorEventType[] = ['开始', '停止', '磁轴行程', '鼠标行程']

export const VENDOR_DEBOUNCE = 300

/**
 * Announces a device's events. Most come in bursts: each is announced at once as "开始", which holds back commands,
 * and only the last of a burst follows by its name.
 */
export class VendorEventAnnouncer {
  private pending?: ReturnType<typeof setTimeout>

  constructor(
    private readonly uniqueKey: string,
    private readonly publish: (event: VendorEvent) => void,
  ) {}

  announce(data: Uint8Array, value: Uint8Array): void {
    const type = classifyVendorReport(data)
    if (!type) return
    const { uniqueKey } = this
    if (immediate.includes(type)) return this.publish({ type, value, uniqueKey })
    clearTimeout(this.pending)
    this.publish({ type: '开始', value, uniqueKey, announced: type })
    this.pending = setTimeout(() => this.publish({ type, value, uniqueKey }), VENDOR_DEBOUNCE)
  }

  stop(): void {
    clearTimeout(this.pending)
  }
}
