import { download } from '@/common/download'
import type { ShownText } from '@/languages/strings'
import { versionRequest } from './cloud-request'
import { type FirmwareImages, unpackFirmware } from './firmware-package'
import { packageAddress } from './servers'

const LARGEST_PACKAGE = 32 * 2 ** 20

/** What the version server has for a model. */
interface FirmwareEntry {
  /** The versions of its parts, joined by "_": the main chip's first, the others named by their kind. */
  version_str?: string
  file_path: string
  lowest_app_version_str?: string
}

interface FirmwareOffer {
  versions: string[]
  lowestAppVersion: string
  download(): Promise<FirmwareImages | undefined>
}

/** A text says what went wrong on the way; nothing at all, that the server has no firmware for this model. */
export async function askForFirmware(deviceId: number): Promise<FirmwareOffer | ShownText | undefined> {
  const reply = await versionRequest<FirmwareEntry | undefined>('/get_fw_version', { dev_id: deviceId })
  if (reply.errCode) return reply.code === undefined ? reply.errMsg : undefined
  const { version_str, file_path, lowest_app_version_str } = reply.data ?? {}
  const versions = typeof version_str === 'string' ? version_str.split('_').filter(Boolean) : []
  if (!versions.length || !file_path) return '获取不到版本'
  return {
    versions,
    lowestAppVersion: `${lowest_app_version_str ?? ''}`,
    async download() {
      const data = await download(packageAddress(`/${file_path}`), LARGEST_PACKAGE)
      return data && unpackFirmware(data, version_str!.includes('_'))
    },
  }
}
