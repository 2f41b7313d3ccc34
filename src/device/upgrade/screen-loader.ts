import { u16ToBytes, u32ToBytes } from '@/device/core/bytes'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { type ProgressListener, UpgradeResult } from '@/device/core/firmware'
import { sleep } from '@/common/waiting'
import { ChecksumMode } from '@/device/link/command-frame'
import type { DeviceTransport } from '@/device/link/device-transport'
import { openInterface, packetCount, sendPackets, sumOf } from './transfer'
import { CONFIRMED, enterCommand, FLASH_CHUNK, upgradeCommands as commands } from './upgrade-commands'

const TRIES = 5

/** Both loaders of the screen echo the question and then say 1. */
const agrees = (reply: Uint8Array | undefined, command: number) => reply?.[0] === command && reply[1] === 1

async function enterScreenBoot(link: DeviceTransport): Promise<boolean> {
  if (!(await link.sendMsg(enterCommand(commands.ENTER_SCREEN_BOOT), ChecksumMode.Bit7))) return false
  for (let tries = 0; tries < TRIES; tries++) {
    await sleep(3000)
    const status = await link.commonMsg([commands.SCREEN_STATUS], ChecksumMode.Bit7, 10, 100)
    if (agrees(status, commands.SCREEN_STATUS)) return true
  }
  return false
}

/** Writes the firmware of the chip that drives the screen. */
export const upgradeScreen = (device: DeviceDescriptor, payload: Uint8Array, progress: ProgressListener) =>
  openInterface(device, async link => {
    if (!(await enterScreenBoot(link))) return UpgradeResult.ENTER_BOOT_FAILED
    await link.sendMsg([commands.SCREEN_START, ...u16ToBytes(packetCount(payload))], ChecksumMode.Bit7)
    if (!(await sendPackets(link, payload, progress))) return UpgradeResult.SEND_DATA_FAILED
    const check = [commands.SCREEN_CHECK, ...u32ToBytes(sumOf(payload))]
    const verdict = await link.commonMsg(check, ChecksumMode.Bit7, 10, 1000)
    return verdict?.[1] === CONFIRMED ? UpgradeResult.SUCCESS : UpgradeResult.FAILED
  })

/** The number of a chunk goes around the length of its payload. */
function flashChunk(number: number, payload: Uint8Array): Uint8Array {
  const [low, second, third, high] = u32ToBytes(number)
  return Uint8Array.of(commands.FLASH_DATA, low, second, payload.length, third, high, 0, 0, ...payload)
}

/** Writes the memory that holds the screen's pictures and fonts, through the running firmware. */
export const upgradeFlash = (device: DeviceDescriptor, image: Uint8Array, progress: ProgressListener) =>
  openInterface(device, async link => {
    const chunks = Math.ceil(image.length / FLASH_CHUNK)
    const start = await link.commonMsg([commands.FLASH_START, ...u32ToBytes(chunks)], ChecksumMode.Bit7)
    if (!agrees(start, commands.FLASH_START)) return UpgradeResult.FAILED
    for (let i = 0; i < chunks; i++) {
      const chunk = flashChunk(i, image.subarray(i * FLASH_CHUNK, (i + 1) * FLASH_CHUNK))
      if (!(await link.sendMsg(chunk, ChecksumMode.Bit7, 5))) return UpgradeResult.SEND_DATA_FAILED
      progress(i / chunks)
    }
    return UpgradeResult.SUCCESS
  })
