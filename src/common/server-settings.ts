/** The settings of a build that name its servers. */
export const serverSettings = [
  'VITE_VERSION_SERVER',
  'VITE_SHARE_SERVER',
  'VITE_ACCOUNT_SERVER',
  'VITE_WEB_SHARE_SERVER',
  'VITE_WEB_ACCOUNT_SERVER',
  'VITE_AI_SERVER',
  'VITE_WEATHER_SERVER',
] as const

export type ServerSetting = (typeof serverSettings)[number]

/** Addresses of programs that stand in for servers, by the setting that names the real one to a build. */
export type StandIns = Partial<Record<ServerSetting, string>>

declare global {
  /** Left by what serves the page, if it knows of any. */
  var standIns: StandIns | undefined
}

/** What the user is told of a server that this build doesn't have. */
export const noServer = '此版本未设置服务器，无法使用此功能'

/** The server that a setting of the build names, or else its stand-in; nothing when there is neither. */
export const serverNamedBy = (setting: ServerSetting): string | undefined =>
  import.meta.env?.[setting] || globalThis.standIns?.[setting]

/** The address of a server to which paths are added. A setting may end with a "/". */
export const pathsOf = (setting: ServerSetting): string | undefined => serverNamedBy(setting)?.replace(/\/+$/, '')
