import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'
import { isOlderVersion } from '@/common/versions'
import type { AppStore } from './app-store'
import { tellUnlessKept } from './unkept'

const SNOOZED_AT = 'DISABLE_DOWNLOAD_IOT_PROMPT_TIME'
const SNOOZE_MILLISECONDS = 30 * 24 * 60 * 60 * 1000

/** The user wants no prompt for the local services for thirty days. */
export const isIotPromptSnoozed = () =>
  Date.now() - Number(getLocalStorage(SNOOZED_AT) ?? -Infinity) <= SNOOZE_MILLISECONDS

export function snoozeIotPrompt(snoozed: boolean): void {
  if (snoozed) tellUnlessKept(setLocalStorage(SNOOZED_AT, String(Date.now())))
  else removeLocalStorage(SNOOZED_AT)
}

/** Offers an update when the running manager is older than the one that this build expects. */
export function promptForOldServices(store: AppStore, installed: string, expected: string): void {
  if (isIotPromptSnoozed() || !isOlderVersion(installed, expected)) return
  store.iotPromptType = '版本低'
  store.showDownloadIotPrompt = true
}
