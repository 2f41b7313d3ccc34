import { companyConfigOf, driverAppName } from './company-config'
import { type DialogName, dialogTexts } from './dialog-texts'
import { effectiveMainLanguage } from './main-language'
import type { MessageBox, Toolkit } from './toolkit'

/** Answers whether the user chose the first button. A box that can't be shown counts as closed. */
export async function showDialog(
  toolkit: Toolkit,
  name: DialogName,
  type: MessageBox['type'] = 'warning',
): Promise<boolean> {
  const config = await companyConfigOf(toolkit.appFolder)
  const texts = dialogTexts(name, await effectiveMainLanguage(toolkit), driverAppName(toolkit, config))
  try {
    return (await toolkit.showMessage({ type, ...texts })) === 0
  } catch (error) {
    console.error(`Failed to show "${texts.message}":`, error)
    return false
  }
}
