/*
 * Shows the conversation and takes the next question. Only the draft is local state; the messages
 * and the busy flag are read from the shared `conversation`, which `ask` replaces piece by piece
 * while an answer arrives. A question comes either from an example in Welcome or from the text
 * field, and both ways end in askNow.
 */
import { type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react'
import IconSend from '~icons/mingcute/send-plane-line'
import { useStoreReference } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import css from './assistant.module.css'
import { ChatBubble } from './ChatBubble'
import { ask, conversation } from './conversation'

/**
 * Also keys of the language tables: what is sent is the translated example, not this text.
 */
const examples = ['把灯光变成红色', '亮度调到一半', '用蓝色常亮'] as const

const Welcome = ({ onChoose }: { onChoose: (question: string) => void }) => (
  <div className={css.welcome}>
    <p>{getString('告诉我你想要的灯光，例如：')}</p>
    {examples.map(example => (
      <button key={example} type="button" onClick={() => onChoose(getString(example))}>
        {getString(example)}
      </button>
    ))}
  </div>
)

function Messages() {
  // `conversation` puts a new array here for each change instead of altering the old one. The
  // scrolling below depends on that, as its effect runs only for another reference.
  const shown = useStoreReference(() => conversation.shown)
  const list = useRef<HTMLUListElement>(null)
  useLayoutEffect(() => {
    list.current!.scrollTop = list.current!.scrollHeight
  }, [shown])
  // The index will do as a key because messages are only appended or changed in place, never
  // removed or reordered.
  return (
    <ul ref={list} className={css.messages} aria-live="polite" data-scrolls>
      {shown.map((message, i) => (
        <ChatBubble
          key={i}
          msg={message}
          openAnimation={!message.isEnd && !message.content}
          isKeyLight={message.isExecuting !== undefined}
          fnkey_numberisBig={message.isExecuting === true}
          isMesssageEnd={message.isEnd}
        />
      ))}
    </ul>
  )
}

/** A conversation with the AI service, which can change the lights of the device in view. */
export function ChatPanel() {
  const [text, setText] = useState('')
  const isAnswering = useStoreReference(() => conversation.isAnswering)
  const isEmpty = useStoreReference(() => conversation.shown.length === 0)
  const field = useRef<HTMLTextAreaElement>(null)
  const askNow = (question: string) => {
    // Not awaited: ask catches a failed request itself and writes the reason into the answer.
    void ask(appStore, question)
    // The examples go, the button closes, and the next question is typed.
    field.current!.focus()
  }
  const send = () => {
    // Enter gets here even while the button is disabled, so the same conditions are checked again.
    // The draft stays in the field until the running answer has ended.
    if (isAnswering || !text.trim()) return
    setText('')
    askNow(text.trim())
  }
  const onKeyDown = (event: KeyboardEvent) => {
    // Enter may also end the composition of Chinese characters.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return
    // Otherwise Enter would also put a line break into the field, even when send refuses.
    event.preventDefault()
    send()
  }
  return (
    <div className={css.chat}>
      {isEmpty ? <Welcome onChoose={askNow} /> : <Messages />}
      <div className={css.field}>
        <textarea
          ref={field}
          rows={2}
          value={text}
          aria-label={getString('输入你的问题')}
          placeholder={getString('输入你的问题')}
          onChange={({ target }) => setText(target.value)}
          onKeyDown={onKeyDown}
        />
        <button type="button" aria-label={getString('发送')} disabled={isAnswering || !text.trim()} onClick={send}>
          <IconSend />
        </button>
      </div>
    </div>
  )
}
