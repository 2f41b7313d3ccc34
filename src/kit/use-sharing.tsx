import { type ReactNode, useState } from 'react'
import { tell } from '@/device/core/subjects'
import { appStore } from '@/store/app-store'
import { useStoreValue } from './render-hooks'
import { ShareDialog, type SharedTexts } from './ShareDialog'

interface ShareableWork {
  id: string
  title: string
}

/**
 * Lets users share a work of theirs, once they have said what others read of it. `share` answers whether that went well:
 * until then the dialog, and what was typed into it, stays.
 */
export function useSharing(
  type: 'config' | 'macro' | 'light' | 'screen',
  share: (id: string, texts: SharedTexts, title: string) => Promise<boolean>,
): { askToShare: (work: ShareableWork) => void; shareDialog: ReactNode } {
  const [work, setWork] = useState<ShareableWork>()
  const isWaiting = useStoreValue(store => store.isWaitingServerResponse)
  const confirm = async (texts: SharedTexts) => {
    if (!(await share(work!.id, texts, work!.title))) return
    // By now the dialog may be open for another.
    setWork(open => (open === work ? undefined : open))
  }
  return {
    askToShare: ({ id, title }) => (appStore.currentUser ? setWork({ id, title }) : tell('info', '请登陆后再尝试')),
    shareDialog: (
      <ShareDialog
        show={work !== undefined}
        type={type}
        name={work?.title ?? ''}
        disableButtons={isWaiting}
        onCancel={() => setWork(undefined)}
        onConfirm={confirm}
      />
    ),
  }
}
