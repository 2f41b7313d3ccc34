import { sleep } from '@/common/waiting'
import { companyConfigOf } from './company-config'
import { showDialog } from './dialogs'
import { checkMacBundleIdentity, type InputMonitoring } from './mac-identity'
import type { Toolkit } from './toolkit'

/** The user may need a moment for the system's question. */
const ANSWER_TIME = 4000

const SETTINGS = 'x-apple.systempreferences:com.apple.preference.security?Privacy_ListenEvent'

/**
 * Whether the program may run: on macOS its keyboard features need a permission, which only the installed program
 * should ask for.
 */
export async function ensureInputMonitoringPermission(
  toolkit: Toolkit,
  loadModule: () => InputMonitoring,
): Promise<boolean> {
  if (toolkit.system !== 'mac') return true
  const module = load(loadModule)
  if (!module) return !toolkit.isPackaged || (await showDialog(toolkit, 'moduleMissing', 'error').then(() => false))
  const identity = checkMacBundleIdentity(toolkit, module, await companyConfigOf(toolkit.appFolder))
  console.log('macOS input monitoring runtime identity:', identity)
  if (!identity.ok) {
    if (await showDialog(toolkit, 'launchFromApplications')) await toolkit.openPath('/Applications')
    return false
  }
  return (await isPermitted(module)) || refused(toolkit)
}

function load(loadModule: () => InputMonitoring): InputMonitoring | undefined {
  try {
    return loadModule()
  } catch (error) {
    console.error('Failed to load input monitoring native addon:', error)
    return undefined
  }
}

async function isPermitted(module: InputMonitoring): Promise<boolean> {
  if (module.hasInputMonitoringPermission()) return true
  module.requestInputMonitoringPermission()
  if (module.hasInputMonitoringPermission()) return true
  await sleep(ANSWER_TIME)
  return module.hasInputMonitoringPermission()
}

async function refused(toolkit: Toolkit): Promise<false> {
  const isWilling = await showDialog(toolkit, 'permissionDenied')
  if (isWilling && (await showDialog(toolkit, 'openSettings'))) await toolkit.openExternal(SETTINGS)
  return false
}
