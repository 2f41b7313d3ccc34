import { isBootInterface } from '@/device/catalog/hid-filters'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { type FirmwareSupport, type ProgressListener, UpgradeResult } from '@/device/core/firmware'
import { sleep } from '@/common/waiting'
import { ChecksumMode } from '@/device/link/command-frame'
import type { DeviceTrace } from '@/device/link/device-trace'
import type { DeviceTransport } from '@/device/link/device-transport'
import { openInterface, packetCount, sendPackets, sumOf } from './transfer'
import { CONFIRMED, enterCommand, loaderLayouts, upgradeCommands as commands } from './upgrade-commands'

const TRIES = 10

/** The loader clears its memory for the image: it may answer late, and needs another moment when it did. */
async function isReady(link: DeviceTransport, start: number[]): Promise<boolean> {
  for (let tries = 0; tries < TRIES; tries++) {
    const reply = await link.commonMsg(start, ChecksumMode.Bit7)
    await sleep(1000)
    if (reply) return true
  }
  return false
}

/** Hands an image to a boot loader that waits for one. */
async function writeImage(
  link: DeviceTransport,
  payload: Uint8Array,
  progress: ProgressListener,
  loader: FirmwareSupport['loader'] | 'common' = 'common',
  beforeCheck = () => {},
): Promise<UpgradeResult> {
  const layout = loaderLayouts[loader]
  const transfer = { packets: packetCount(payload), length: payload.length, sum: sumOf(payload) }
  if (!(await isReady(link, layout.start(transfer)))) return UpgradeResult.FAILED
  if (!(await sendPackets(link, payload, progress, 10))) return UpgradeResult.SEND_DATA_FAILED
  beforeCheck()
  const verdict = await link.commonMsg(layout.check(transfer), ChecksumMode.None, 100, 100)
  return verdict?.[layout.verdictAt] === CONFIRMED ? UpgradeResult.SUCCESS : UpgradeResult.FAILED
}

async function entersBootLoader(device: DeviceDescriptor, trace: DeviceTrace): Promise<boolean> {
  const enter = (link: DeviceTransport) => link.sendMsg(enterCommand(commands.ENTER_BOOT), ChecksumMode.Bit7)
  for (let tries = 0, isTaken = false; tries < TRIES && !isTaken && trace.isThere; tries++) {
    isTaken = await openInterface(device, enter)
    // One that leaves at once may not even confirm the command.
    await sleep(1000)
  }
  return trace.bootDeviceAppears()
}

/** Writes the main chip's firmware: the device leaves the bus and comes back as its boot loader, which takes it. */
export async function upgradeMainChip(
  device: DeviceDescriptor,
  trace: DeviceTrace,
  payload: Uint8Array,
  progress: ProgressListener,
  loader: FirmwareSupport['loader'],
): Promise<UpgradeResult> {
  const isWaiting = isBootInterface(device.filter)
  if (!isWaiting && !(await entersBootLoader(device, trace))) {
    return trace.hasNewBootDevice ? UpgradeResult.NOT_ALONE : UpgradeResult.NOT_BOOT
  }
  await sleep(1000)
  const boot = isWaiting ? device : trace.followBootDevice()
  if (!boot) return trace.hasNewBootDevice ? UpgradeResult.NOT_ALONE : UpgradeResult.NOT_DEVICE
  return openInterface(boot, link => writeImage(link, payload, progress, loader, () => trace.expectRestart()))
}

/** On its way from one state to the other the radio is in neither. */
async function isRadio(link: DeviceTransport, state: 'boot' | 'running'): Promise<boolean> {
  const status = await link.commonMsg([commands.RADIO_STATUS], ChecksumMode.Bit7)
  const flag = state === 'boot' ? 1 : 0
  return status?.[7] === flag && status[8] === flag
}

async function awaitRadio(link: DeviceTransport, state: 'boot' | 'running', pause = 100): Promise<boolean> {
  for (let tries = 0; tries < TRIES; tries++) {
    if (await isRadio(link, state)) return true
    await sleep(pause)
  }
  return false
}

async function enterRadioBoot(link: DeviceTransport): Promise<boolean> {
  if (await isRadio(link, 'boot')) return true
  await sleep(100)
  await link.sendMsg(enterCommand(commands.ENTER_RADIO_BOOT), ChecksumMode.Bit7)
  await sleep(2000)
  return awaitRadio(link, 'boot')
}

/** Writes the radio's firmware through the device that it serves, which stays on the bus. */
export const upgradeRadio = (device: DeviceDescriptor, payload: Uint8Array, progress: ProgressListener) =>
  openInterface(device, async link => {
    if (!(await enterRadioBoot(link))) return UpgradeResult.NOT_BOOT
    await sleep(1000)
    const result = await writeImage(link, payload, progress)
    if (result !== UpgradeResult.SUCCESS) return result
    await sleep(2000)
    return (await awaitRadio(link, 'running')) ? result : UpgradeResult.FAILED
  })

/** Boot loaders of fast mice that confirm an image and then stay where they are, instead of starting it. */
const mayStay = ['helpMouse8K', 'helpKeyboard8k']

/** Whether a boot loader still answers after it was given a sound image. */
export async function staysInBootLoader(device: DeviceDescriptor, trace: DeviceTrace): Promise<boolean> {
  if (!mayStay.includes(device.name)) return false
  await sleep(3000)
  // Once it has left, the device itself may answer at its address.
  return trace.isThere && openInterface(device, link => awaitRadio(link, 'running', 500))
}
