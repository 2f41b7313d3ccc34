import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import css from './KeyboardSettingsPage.module.css'
import { reasonToWait } from './key-request'

/** Stands at keys that are still those of the layer before, which takes no edits any more. By radio that lasts seconds. */
export const AwaitedKeys = () => <output className={css.awaited}>{getString(useStoreValue(reasonToWait))}</output>
