/*
 * Lists the languages that the store offers and passes the picked code to chooseLanguage. Whether
 * the menu is open is local state; the language and whether it is chosen automatically come from
 * the store. The button is disabled when there are fewer than two options, and refuses to open the
 * menu while a macro is being recorded.
 */
import { useState } from 'react'
import { tell } from '@/device/core/subjects'
import { desktopBridge } from '@/common/desktop-bridge'
import { LanguageDropDownButton } from '@/kit/DropDownButtons'
import { DropDown } from '@/kit/DropDown'
import { useStoreValue } from '@/kit/render-hooks'
import { languageDisplayName } from '@/languages/language-codes'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { chooseLanguage, isLanguageAutomatic } from './language-choice'

export function LanguageDropDown() {
  const [isOpen, setOpen] = useState(false)
  const languageCode = useStoreValue(store => store.languageCode)
  const isAutomatic = useStoreValue(isLanguageAutomatic)
  // While the choice is automatic the entry with the code 'auto' is marked, not the language in
  // use: with languageCode 'en' and automatic on, 'en' stays unmarked.
  const options = appStore.languageOptions.map(option => ({
    id: option.languageCode,
    label: getString(option.displayText),
    isCurrent: option.languageCode === (isAutomatic ? 'auto' : languageCode),
  }))
  const toggle = () => {
    // A new language would take the page with the recording apart.
    if (appStore.宏编辑.isRecord === 'stop') setOpen(!isOpen)
    else tell('error', '请先停止录制')
  }
  return (
    <DropDown
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      options={options}
      onSelect={code => void chooseLanguage(appStore, code, desktopBridge)}
    >
      <LanguageDropDownButton
        text={isAutomatic ? getString('自动识别') : languageDisplayName(languageCode)}
        isCurrent={isOpen}
        disabled={options.length < 2}
        onClick={toggle}
      />
    </DropDown>
  )
}
