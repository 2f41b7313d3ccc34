import IconRestore from '~icons/mingcute/back-2-line'
import { useStoreValue } from '@/kit/render-hooks'
import { usedIf } from '@/kit/used-if'
import { getString, type TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import css from './KeyboardSettingsPage.module.css'

interface RestoreButtonProps {
  text?: TextKey
  isUsable: (store: AppStore) => boolean
  onClick: () => void
}

/** Gives the selected keys, or the button of a mouse, the functions that they came with. */
export const RestoreButton = ({ text = '恢复按键', isUsable, onClick }: RestoreButtonProps) => (
  <button type="button" className={css.restore} {...usedIf(useStoreValue(isUsable), onClick)}>
    <IconRestore />
    <span>{getString(text)}</span>
  </button>
)
