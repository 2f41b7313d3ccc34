/*
 * Covers the window with a modal dialog of two panes, the chat and the directory of AI tools, and
 * a side bar that switches between them. useSlide holds which pane is shown and which is leaving;
 * each Pane gets its part of that as data-state, for the style sheet to act on. Both panes stay
 * mounted, so a half-typed question or a chosen group survives a switch.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import IconBack from '~icons/mingcute/arrow-left-line'
import IconChatActive from '~icons/mingcute/chat-4-ai-fill'
import IconChat from '~icons/mingcute/chat-4-ai-line'
import IconToolsActive from '~icons/mingcute/grid-2-fill'
import IconTools from '~icons/mingcute/grid-2-line'
import { useKeyListener } from '@/kit/use-key-listener'
import { useModal } from '@/kit/use-modal'
import { getString } from '@/languages/strings'
import { aiTools } from './ai-tools'
import { AiToolsDirectory } from './AiToolsDirectory'
import css from './assistant.module.css'
import { ChatPanel } from './ChatPanel'

/**
 * Milliseconds for which a pane counts as leaving. Clicks on the tabs do nothing until they are
 * over.
 */
const SLIDE_TIME = 700

const tabs = [
  { id: 1, text: 'AI助手', title: 'AI助手快来试试吧', icon: <IconChat />, activeIcon: <IconChatActive /> },
  { id: 2, text: 'AI工具', title: 'AI实用工具', icon: <IconTools />, activeIcon: <IconToolsActive /> },
] as const

/**
 * Thanks to `as const` this is 1 | 2, not number.
 */
type TabId = (typeof tabs)[number]['id']

/** The pane in view, and the one that makes room for it: upwards, while the other comes from below. */
function useSlide() {
  const [{ shown, leaving }, slide] = useState<{ shown: TabId; leaving?: TabId }>({ shown: 1 })
  useEffect(() => {
    // Ids must not be 0: a falsy `leaving` means that no slide is under way.
    if (!leaving) return
    const timer = setTimeout(() => slide(({ shown }) => ({ shown })), SLIDE_TIME)
    // Closing the overlay in the middle of a slide must not leave a timer behind that sets state.
    return () => clearTimeout(timer)
  }, [leaving])
  const choose = (id: TabId) => {
    // With 1 shown, choose(2) makes 2 'coming' and 1 'leaving'. After SLIDE_TIME 2 is 'shown' and
    // 1 'waiting'. A second choice in between is dropped, not queued.
    if (!leaving && id !== shown) slide({ shown: id, leaving: shown })
  }
  const stateOf = (id: TabId) => {
    if (id === shown) return leaving ? 'coming' : 'shown'
    return id === leaving ? 'leaving' : 'waiting'
  }
  return { shown, choose, stateOf }
}

const Pane = ({ title, state, children }: { title: string; state: string; children: ReactNode }) => (
  <section className={css.pane} data-state={state} aria-label={title}>
    <h1>{title}</h1>
    {children}
  </section>
)

const AnimatedPicture = () => (
  <svg className={css.picture} viewBox="0 0 120 120" aria-hidden="true">
    <circle cx="60" cy="60" r="40" />
    <circle cx="60" cy="60" r="52" strokeDasharray="60 40" />
    <text x="60" y="60">
      AI
    </text>
  </svg>
)

/** The assistant over the whole window. What is typed into it isn't for the page behind it. */
export default function AssistantOverlay({ onClose }: { onClose: () => void }) {
  const dialog = useRef<HTMLDialogElement>(null)
  const { shown, choose, stateOf } = useSlide()
  const [group, selectGroup] = useState<string>(aiTools[0].title)
  // The dialog's own cancel is prevented below, so Escape closes through onClose, just as the back
  // button does.
  useKeyListener({ isLayer: true, preventDefault: false, onKeyDown: ({ key }) => key === 'Escape' && onClose() })
  // The textarea is there to be found because ChatPanel is rendered whichever pane is shown, and
  // has its field even while the conversation is empty.
  useModal(dialog, element => element.querySelector('textarea')!.focus())
  return (
    <dialog
      ref={dialog}
      className={css.overlay}
      aria-label={getString('AI助手')}
      onCancel={event => event.preventDefault()}
    >
      <nav className={css.side}>
        <button type="button" className={css.back} aria-label={getString('返回')} onClick={onClose}>
          <IconBack />
        </button>
        {tabs.map(({ id, text, icon, activeIcon }) => (
          <button key={id} type="button" aria-current={id === shown} onClick={() => choose(id)}>
            {icon}
            {activeIcon}
            {getString(text)}
          </button>
        ))}
        <AnimatedPicture />
      </nav>
      <div className={css.panes}>
        <Pane title={getString(tabs[0].title)} state={stateOf(1)}>
          <ChatPanel />
        </Pane>
        <Pane title={getString(tabs[1].title)} state={stateOf(2)}>
          <AiToolsDirectory groups={aiTools} selected={group} onSelect={selectGroup} />
        </Pane>
      </div>
    </dialog>
  )
}
