import { type ChangeEvent, type FocusEvent, type KeyboardEvent, useState } from 'react'
import { withPlainDigits } from '@/common/plain-digits'
import { frameLoop } from './render-hooks'

interface TypedText {
  /** What the field shows while nobody types. */
  shown: string
  /** What a typed text becomes; nothing for one that is not taken. */
  accept?: (text: string) => string | undefined
  onCommit: (text: string) => void
  /** For a number: one step up or down from it, or from another one that was typed. */
  onStep?: (direction: number, typed?: string) => void
}

const directions: Record<string, number> = { ArrowUp: 1, ArrowDown: -1 }

/** A field whose text counts when it is left, or with Enter. Escape takes it back, and the arrow keys step on from it. */
export function useTypedText({ shown, accept = text => text, onCommit, onStep }: TypedText) {
  const [typed, setTyped] = useState<string>()
  const finish = () => {
    if (typed !== undefined) onCommit(typed)
    setTyped(undefined)
  }
  return {
    value: typed ?? shown,
    onFocus: (event: FocusEvent<HTMLInputElement>) => event.target.select(),
    onChange(event: ChangeEvent<HTMLInputElement>) {
      const text = accept(withPlainDigits(event.target.value))
      if (text !== undefined) setTyped(text)
    },
    onKeyDown(event: KeyboardEvent) {
      if (event.key === 'Enter') finish()
      if (event.key === 'Escape') setTyped(undefined)
      if (!onStep || !(event.key in directions)) return
      // The cursor would jump to an end of the text.
      event.preventDefault()
      setTyped(undefined)
      onStep(directions[event.key], typed)
      // The next key steps on from what came of this one.
      frameLoop.redrawAtOnce()
    },
    onBlur: finish,
  }
}
