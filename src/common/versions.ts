import serviceVersions from '../../APPVersion.json' with { type: 'json' }
import project from '../../package.json' with { type: 'json' }
import type { DesktopBridge } from './desktop-bridge'

const builtInVersions = { APPVersion: project.version, ...serviceVersions }
type VersionRecord = typeof builtInVersions

export interface EditionVersions {
  appVersion?: string
  webIotManagerVersion?: string
  webIotManagerMacVersion?: string
}

/** Versions of the application and of the local services that belong to it. Settled once, at start. */
export let versions: VersionRecord = builtInVersions

/** In a browser the page has no version of its own. The desktop's edition may replace what the installation says. */
export async function readVersionInfo(edition: EditionVersions, bridge?: DesktopBridge): Promise<VersionRecord> {
  if (!bridge) return (versions = { ...builtInVersions, APPVersion: '', IOTVersion: '', IOTMacVersion: '' })
  const installed = await bridge.invoke('read-versions').catch(() => ({}))
  versions = { ...builtInVersions, ...installed }
  if (edition.appVersion) versions.APPVersion = edition.appVersion
  if (edition.webIotManagerVersion) versions.WebIotManagerVersion = edition.webIotManagerVersion
  if (edition.webIotManagerMacVersion) versions.WebIotManagerMacVersion = edition.webIotManagerMacVersion
  return versions
}

/** Whether one dotted version is older than another, part by part; a text that is no version never is. */
export function isOlderVersion(version: string, than: string): boolean {
  if (![version, than].every(text => /^v?\d+(\.\d+)*$/i.test(text))) return false
  const [mine, other] = [version, than].map(text => text.replace(/^v/i, '').split('.').map(Number))
  const firstDifferent = other.findIndex((part, i) => part !== (mine[i] ?? 0))
  return firstDifferent >= 0 && (mine[firstDifferent] ?? 0) < other[firstDifferent]
}

/** How the maker's servers compare application versions: three numbers, and nothing that is told in fewer or more. */
export function isNewerForServers(version: string, than: string): boolean {
  const [mine, other] = [version, than].map(text => text.split('.').map(Number))
  const valueOf = ([major, minor, patch]: number[]) => major * 100_000 + minor * 1000 + patch
  return mine.length === other.length && valueOf(mine) > valueOf(other)
}
