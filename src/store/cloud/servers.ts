import { editionConfig, isGatedEdition } from '@/device/catalog/edition'
import { isDesktopEdition } from '@/device/core/edition'
import { cloudPort } from '@/device/core/local-ports'

/** Stands in for every server that a build does not name. */
const local = `http://127.0.0.1:${cloudPort}`

const versionServer = import.meta.env?.VITE_VERSION_SERVER ?? local
const makersServers = {
  share: import.meta.env?.VITE_SHARE_SERVER ?? local,
  account: import.meta.env?.VITE_ACCOUNT_SERVER ?? local,
}
const webServers = {
  share: import.meta.env?.VITE_WEB_SHARE_SERVER ?? local,
  account: import.meta.env?.VITE_WEB_ACCOUNT_SERVER ?? local,
}

const isMakersOwn = isDesktopEdition || isGatedEdition
const { share, account } = isMakersOwn ? makersServers : webServers

export const versionApi = `${versionServer}/api/v2`
export const packageFolder = `${versionServer}/download`
export const shareApi = `${share}/api/v2`
export const sharedPayloads = `${share}/download/bit_image_file`
export const accountApi = `${account}/v1`

/** Under which name the servers keep this edition's users and what they share. */
export const cloudCompanyId = isMakersOwn ? editionConfig.currentCompany : 'zyt-web'

/** Works that are no pictures carry the model that they were made for in the place of their size. */
export const idToWidthAndHeight = (deviceId = 0) => ({ width: deviceId & 0xffff, height: 0 })

/** Stands for every kind in a query. */
const ALL_KINDS = 'undefined'

/** A kind of works as the share server knows it: the web editions share one server, where each marks its own. */
export function screenTypeForShare(kind: string, company: string): string | undefined {
  if (!isMakersOwn) return kind.includes(company) ? kind : `${kind}:${company}`
  if (kind !== ALL_KINDS) return kind
  return company === 'test' ? 'GIF' : undefined
}
