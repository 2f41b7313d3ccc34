import type { ServerSetting, StandIns } from '@/common/server-settings'

/** The servers that the simulated cloud plays. */
const cloudServers: ServerSetting[] = [
  'VITE_VERSION_SERVER',
  'VITE_SHARE_SERVER',
  'VITE_ACCOUNT_SERVER',
  'VITE_WEB_SHARE_SERVER',
  'VITE_WEB_ACCOUNT_SERVER',
]

export const aiAt = (port: number): StandIns => ({ VITE_AI_SERVER: `http://127.0.0.1:${port}` })

/** What a page has to be told when the simulated cloud runs on this port. */
export function cloudAt(port: number): StandIns {
  const address = `http://127.0.0.1:${port}`
  const servers = Object.fromEntries(cloudServers.map(server => [server, address]))
  return { ...servers, VITE_WEATHER_SERVER: `${address}/weather` }
}
