import { driverAppName, expectedMacBundleId, type MainCompanyConfig } from './company-config'
import type { Toolkit } from './toolkit'

interface BundleInfo {
  bundleIdentifier: string
  bundlePath: string
  executablePath: string
}

/** The native module that speaks with macOS about the permission to see which keys are pressed. */
export interface InputMonitoring {
  getMainBundleInfo?(): BundleInfo
  hasInputMonitoringPermission(): boolean
  /** Lets the system ask the user. */
  requestInputMonitoringPermission(): unknown
}

const LEGACY_ID = 'com.kelvoran.driverElectron'.toLowerCase()

const withoutEnd = (path = '') => path.replace(/\/+$/, '')

type Asked = Pick<Toolkit, 'isPackaged' | 'name' | 'executable'>

/**
 * macOS gives its permission to a bundle at a place: an older program, or one started from the disk image, would take
 * it for itself. Tells all that it compared, with a reason when this is not the installed program.
 */
export function checkMacBundleIdentity(toolkit: Asked, module: InputMonitoring, config?: MainCompanyConfig) {
  const actual = module.getMainBundleInfo?.()
  const expectedBundleId = expectedMacBundleId(config)
  const expectedAppPath = `/Applications/${driverAppName(toolkit, config)}.app`
  const actualBundleId = (actual?.bundleIdentifier ?? '').trim()
  const actualBundlePath = withoutEnd(actual?.bundlePath)
  const processExecPath = toolkit.executable

  function findReason(): string | undefined {
    if (!toolkit.isPackaged) return undefined
    if (!actual) return 'native-bundle-info-unavailable'
    if (!expectedBundleId) return 'expected-bundle-id-unavailable'
    if (actualBundleId.toLowerCase() !== expectedBundleId) {
      return actualBundleId.toLowerCase() === LEGACY_ID ? 'legacy-bundle-id' : 'unexpected-bundle-id'
    }
    if (!actualBundlePath) return 'bundle-path-unavailable'
    if (actualBundlePath !== expectedAppPath) return placeOf(actualBundlePath)
    return processExecPath.startsWith(`${expectedAppPath}/Contents/MacOS/`) ? undefined : 'unexpected-executable-path'
  }

  const reason = findReason()
  return {
    ok: reason === undefined,
    ...(reason && { reason }),
    expectedBundleId,
    actualBundleId,
    expectedAppPath,
    actualBundlePath,
    nativeExecutablePath: actual?.executablePath,
    processExecPath,
  }
}

function placeOf(path: string): string {
  if (path.startsWith('/Volumes/')) return 'running-from-dmg'
  if (path.includes('/AppTranslocation/')) return 'running-from-app-translocation'
  return path.includes('/.Trash/') ? 'running-from-trash' : 'unexpected-app-path'
}
