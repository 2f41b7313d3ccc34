import IconRestore from '~icons/mingcute/back-2-line'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import css from './KeyboardSettingsPage.module.css'

interface RestoreButtonProps {
  isUsable: (store: AppStore) => boolean
  onClick: () => void
}

/** Gives the selected keys the functions that they came with. */
export const RestoreButton = ({ isUsable, onClick }: RestoreButtonProps) => (
  <button type="button" className={css.restore} disabled={!useStoreValue(isUsable)} onClick={onClick}>
    <IconRestore />
    {getString('恢复按键')}
  </button>
)
