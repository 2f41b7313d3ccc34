import { type DeviceDescriptor, firmwareVersionOf } from '@/device/core/device-descriptor'
import type { AppStore } from './app-store'

/** Models that let their report rate be chosen whatever their firmware, by company. */
const withChoice: Record<string, number[]> = {
  DRUBANK: [2518, 3804],
  kelvoran: [3195, 2342],
  CROLVENT: [2652, 2574, 2578, 2653, 2710, 2711],
  GARVUNTDRIVER: [2499],
  VENNICKMOUSE: [2255, 2336, 2343, 2371],
  YARROWELSoftware: [2310],
  Nembrial: [2472, 2370],
  tresmoll2: [2501, 2334],
  WIMBAREL: [2727, 2801],
  TELVONIC: [3243],
  Asperand: [3085],
  Surrowin: [2651, 2629, 2425, 2642, 2281, 2516, 1846],
}

/** The one model of its kind that keeps its rate. */
const withoutChoice = { company: 'Fadrenko', id: 3677 }

/** Firmware from here on lets any fast keyboard choose. */
const FIRST_VERSION = 0x400

const rates = [125, 250, 500, 1000, 2000, 4000, 8000]
const ratesUpTo = (fastest: number) => rates.filter(rate => rate <= fastest)

/** The catalog ids that stand for any mouse of a kind. */
export const universalMice = [9998, 9997]
/** Its receiver is slower than its cable. */
const slowByRadio = 3092

/** It has no code for this rate. */
const lacking = { name: 'yc3121_qv217_dm_hall_8k', rate: 250 }

const liftOffDistances: Record<string, string[]> = {
  PAW3950: ['0.7', '1', '2'],
  PAW3955: ['0.7', '1', '2'],
  PAW3399: ['1', '2', '3'],
  PAW3395: ['1', '2'],
  PAW3335: ['1', '2'],
  PAW3370: ['1', '2'],
  PAW3360: ['2', '3'],
  PAW3330: ['2', '3'],
  PAW3389: ['2', '3'],
  SG8993: Array.from({ length: 20 }, (_, i) => (0.7 + i * 0.05).toFixed(2)),
  PAW8980: ['0.7', '1.5'],
  s312: ['1', '1.5', '2'],
}

const deviceOf = (store: AppStore): DeviceDescriptor | undefined => {
  const { deviceType } = store.getCurrentDevice()
  return deviceType.id ? deviceType : undefined
}

const isListed = ({ company, id, type }: DeviceDescriptor) =>
  withChoice[company]?.includes(id) || company === 'Polwerth' || (company === 'bellquist' && type === 'keyboard')

/** Whether the current device lets its report rate be chosen. */
export function isSupportReportRate(store: AppStore): boolean {
  const device = deviceOf(store)
  if (!device || device.connect === 'bt') return false
  if (device.type === 'mouse') return true
  if ((device.reportRate ?? 0) <= 1000) return false
  if (device.company === withoutChoice.company && device.id === withoutChoice.id) return false
  return isListed(device) || (firmwareVersionOf(device) ?? 0) >= FIRST_VERSION
}

/** Every rate that the current device can take, in Hz. */
export function completeReportRateOptionList(store: AppStore): number[] {
  const device = deviceOf(store)
  if (!device) return []
  const { id, name, type, connect, reportRate } = device
  if (name === lacking.name) return rates.filter(rate => rate !== lacking.rate)
  if (universalMice.includes(id) || (type === 'keyboard' && reportRate === 8000)) return rates
  if (id === slowByRadio && connect === '24g') return ratesUpTo(2000)
  if (type === 'mouse') return ratesUpTo(reportRate ?? 1000)
  return ratesUpTo(reportRate === 4000 || reportRate === 8000 ? reportRate : 1000)
}

/** The rates to choose from: those of a mouse from the slowest on, those of a keyboard from its own fastest down. */
export function reportRateOptionList(store: AppStore): number[] {
  const device = deviceOf(store)
  if (!device || !isSupportReportRate(store)) return []
  const complete = completeReportRateOptionList(store)
  if (device.type === 'mouse') return complete
  return complete.slice(0, complete.indexOf(device.reportRate!) + 1).toReversed()
}

/** The heights in millimetres at which the current mouse can stop to follow the desk. */
export function getLiftOffDistance(store: AppStore): string[] {
  const device = deviceOf(store)
  return (device?.type === 'mouse' && liftOffDistances[device.sensor ?? '']) || []
}
