import type { ReactNode } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { reasonToWait } from '@/pages/keyboard/key-request'
import { AssignmentText, RemapFrame } from '@/pages/keyboard/remap/RemapFrame'
import type { AppStore } from '@/store/app-store'
import { currentLayer, selectedButton } from '@/store/mouse/mouse-remap'
import { useSelectedButton } from './use-mouse-buttons'
import css from './remap.module.css'

interface MouseFormProps {
  /** What is picked so far, in words. */
  picked?: string
  hint?: string
  /** Buttons that serve without a selected button too. */
  tools?: ReactNode
  /** Choices that serve without one are never closed. */
  isOpen?: boolean
  children: ReactNode
}

const isLocked = (store: AppStore) => !selectedButton(store)

function Assignment({ picked, hint }: Pick<MouseFormProps, 'picked' | 'hint'>) {
  const button = useSelectedButton()
  const isRead = useStoreValue(store => currentLayer(store) !== undefined)
  const reason = useStoreValue(reasonToWait)
  // By radio it takes seconds. Until then each button seems to have its own function, and nothing can be applied.
  if (!isRead) return <p className={css.hint}>{getString(reason)}</p>
  if (!button) return <p className={css.hint}>{getString('请先选择鼠标按键后设置')}</p>
  return <AssignmentText name={button.name} current={button.change} picked={picked} hint={hint} />
}

/** Says above the choices of a tab which button of the mouse is to get which function. */
export const MouseForm = ({ picked, hint, tools, isOpen, children }: MouseFormProps) => (
  <RemapFrame
    header={
      <>
        <Assignment picked={picked} hint={hint} />
        {tools}
      </>
    }
    isLocked={isOpen ? () => false : isLocked}
  >
    <div className={css.choices}>{children}</div>
  </RemapFrame>
)
