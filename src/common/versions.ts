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

/**
 * Whether the version server knows a newer application. Its versions have three numbers: one that is told in fewer or more than
 * the other is none.
 */
export function isVersionNewer(version: string, than: string): boolean {
  const [mine, other] = [version, than].map(text => text.split('.'))
  const release = (parts: string[]) => parts.slice(0, 3).join('.')
  return mine.length === other.length && mine.length >= 3 && isOlderVersion(release(other), release(mine))
}
