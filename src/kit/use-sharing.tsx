import { type ReactNode, useRef, useState } from 'react'
import { messageSubject, tell } from '@/device/core/subjects'
import { appStore } from '@/store/app-store'
import { useStoreValue } from './render-hooks'
import { ShareDialog, type SharedTexts } from './ShareDialog'

interface ShareableWork {
  id: string
  title: string
}

/**
 * Lets users share a work of theirs, once they have said what others read of it. `share` answers whether that went well:
 * until then what was typed for the work stays.
 */
export function useSharing(
  type: 'config' | 'macro' | 'light' | 'screen',
  share: (id: string, texts: SharedTexts, title: string) => Promise<boolean>,
): { askToShare: (work: ShareableWork) => void; shareDialog: ReactNode } {
  const [work, setWork] = useState<ShareableWork>()
  const isWaiting = useStoreValue(store => store.isWaitingServerResponse)
  const underWay = useRef<{ work: ShareableWork; sharing: Promise<boolean> }>(undefined)
  const { sharedTexts } = appStore
  const draftOf = `${type} ${work?.id}`
  const confirm = async (texts: SharedTexts) => {
    const draft = sharedTexts.get(draftOf)
    const sharing = share(work!.id, texts, work!.title)
    underWay.current = { work: work!, sharing }
    const isShared = await sharing
    underWay.current = undefined
    // What was typed since is for another time.
    if (isShared && sharedTexts.get(draftOf) === draft) sharedTexts.delete(draftOf)
    // Who was signed out meanwhile finds the way back in behind the dialog, which may be open for another work by now.
    if (isShared || !appStore.currentUser) setWork(open => (open === work ? undefined : open))
  }
  /** The server may have the work already: whoever goes on meanwhile must not believe that nobody will see it. */
  const cancel = () => {
    setWork(undefined)
    const { current } = underWay
    if (!current || current.work !== work) return
    const message = '仍在分享中。之后可在“我的分享”中删除'
    messageSubject.next({ type: 'info', message, options: { until: current.sharing } })
  }
  return {
    askToShare: ({ id, title }) => (appStore.currentUser ? setWork({ id, title }) : tell('info', '请登陆后再尝试')),
    shareDialog: (
      <ShareDialog
        show={work !== undefined}
        type={type}
        name={work?.title ?? ''}
        draft={sharedTexts.get(draftOf)}
        isWaiting={isWaiting}
        onType={draft => sharedTexts.set(draftOf, draft)}
        onCancel={cancel}
        onConfirm={confirm}
      />
    ),
  }
}
