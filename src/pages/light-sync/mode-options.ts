import { getString } from '@/languages/strings'
import type { SyncMode } from './stored-choices'

/** In the language of the moment. */
export const modeOptions = (): { id: SyncMode; text: string }[] => [
  { id: 'rhythm', text: getString('lightSync_modeOption_rhythm') },
  { id: 'screen', text: getString('lightSync_modeOption_screen') },
]
