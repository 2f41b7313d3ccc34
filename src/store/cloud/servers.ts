import { editionConfig, isGatedEdition } from '@/device/catalog/edition'
import { isDesktopEdition } from '@/common/edition'
import { pathsOf, type ServerSetting } from '@/common/server-settings'

const isMakersOwn = isDesktopEdition || isGatedEdition

/** The address of a path on a server; nothing in a build that has no such server. */
const addressOn = (setting: ServerSetting, folder: string) => (path: string) => {
  const server = pathsOf(setting)
  return server && server + folder + path
}

const shareServer = isMakersOwn ? 'VITE_SHARE_SERVER' : 'VITE_WEB_SHARE_SERVER'
const accountServer = isMakersOwn ? 'VITE_ACCOUNT_SERVER' : 'VITE_WEB_ACCOUNT_SERVER'

export const versionApi = addressOn('VITE_VERSION_SERVER', '/api/v2')
export const packageAddress = addressOn('VITE_VERSION_SERVER', '/download')
export const shareApi = addressOn(shareServer, '/api/v2')
export const payloadAddress = addressOn(shareServer, '/download/bit_image_file')
export const accountApi = addressOn(accountServer, '/v1')

/** Under which name the servers keep this edition's users and what they share. */
export const cloudCompanyId = isMakersOwn ? editionConfig.currentCompany : 'zyt-web'

/** Works that are no pictures carry the model that they were made for in the place of their size. */
export const idToWidthAndHeight = (deviceId = 0) => ({ width: deviceId & 0xffff, height: 0 })

/** Stands for every kind in a query. */
export const ALL_KINDS = 'undefined'

/** The kind of a work, in small letters. Others write it as they like, and may put ":" and a company's name behind it. */
export const kindIn = (screenType: string) => screenType.split(':')[0].toLowerCase()

/** A kind of works as the share server knows it: the web editions share one server, where each marks its own. */
export function screenTypeForShare(kind: string, company: string): string | undefined {
  if (!isMakersOwn) return kind.includes(company) ? kind : `${kind}:${company}`
  if (kind !== ALL_KINDS) return kind
  return company === 'test' ? 'GIF' : undefined
}
