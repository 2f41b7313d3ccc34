import { commonHidPort, iotManagerPort, rhythmPort, screenCapturePort, systemInfoPort } from '../common/local-ports.ts'

const onThisMachine = (port: number | string) => `http://127.0.0.1:${port}`

/** The servers that the settings of a build name, each VITE_..._SERVER. */
function serversIn(settings: Record<string, string>): string[] {
  const servers = Object.entries(settings).filter(([name, address]) => name.endsWith('_SERVER') && address)
  return servers.map(([, address]) => new URL(address).origin)
}

/**
 * What a page of either edition may load, and whom it may ask. The browser refuses anything else, redirects to other
 * servers among it, and says so in its console. What serves a page adds its stand-ins to "connect-src".
 */
export function contentSecurityPolicy(settings: Record<string, string>): string {
  const manager = settings.VITE_IOT_MANAGER_PORT ?? iotManagerPort
  const localServices = [commonHidPort, rhythmPort, screenCapturePort, systemInfoPort, manager]
  const sources = {
    'default-src': ["'self'"],
    'connect-src': ["'self'", ...localServices.map(onThisMachine), ...new Set(serversIn(settings))],
    // The sandbox for drawing programs is WebAssembly.
    'script-src': ["'self'", "'wasm-unsafe-eval'"],
    'img-src': ["'self'", 'data:', 'blob:'],
    // A video that its user shows on the keys.
    'media-src': ['blob:'],
    // Toasts bring their styles along.
    'style-src': ["'self'", "'unsafe-inline'"],
    'base-uri': ["'none'"],
    'form-action': ["'none'"],
    'object-src': ["'none'"],
  }
  return Object.entries(sources)
    .map(([name, allowed]) => [name, ...allowed].join(' '))
    .join('; ')
}
