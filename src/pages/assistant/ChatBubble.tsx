import { getString } from '@/languages/strings'
import css from './assistant.module.css'

interface ChatBubbleProps {
  msg: { isUser: boolean; content: string }
  /** Nothing has come yet. */
  openAnimation: boolean
  /** The answer changes the lights... */
  isKeyLight: boolean
  /** ...and the device is still taking that. */
  fnkey_numberisBig: boolean
  isMesssageEnd: boolean
}

const Ellipsis = () => <i className={css.ellipsis} />

export function ChatBubble({ msg: { isUser, content }, openAnimation, isMesssageEnd, ...props }: ChatBubbleProps) {
  const isExecuting = props.isKeyLight && props.fnkey_numberisBig
  return (
    // Who listens to it hears the whole answer, not each piece of it.
    <li className={isUser ? css.question : css.answer} aria-busy={!isUser && !isMesssageEnd}>
      {!isUser && <b aria-hidden="true">AI</b>}
      <div>
        <span>{isExecuting ? `${content} ${getString('正在执行')}` : content}</span>
        {(openAnimation || (!isUser && !isMesssageEnd)) && <Ellipsis />}
      </div>
    </li>
  )
}
