import { type ChangeEvent, type FocusEvent, type KeyboardEvent, useRef, useState } from 'react'

interface TypedText {
  /** What the field shows while nobody types. */
  shown: string
  /** What a typed text becomes; nothing for one that is not taken. */
  accept: (text: string) => string | undefined
  onCommit: (text: string) => void
}

/** A field whose text counts when it is left: with Enter too, but not with Escape. */
export function useTypedText({ shown, accept, onCommit }: TypedText) {
  const [typed, setTyped] = useState<string>()
  const isCancelled = useRef(false)
  return {
    value: typed ?? shown,
    onFocus: (event: FocusEvent<HTMLInputElement>) => event.target.select(),
    onChange(event: ChangeEvent<HTMLInputElement>) {
      const text = accept(event.target.value)
      if (text !== undefined) setTyped(text)
    },
    onKeyDown(event: KeyboardEvent<HTMLInputElement>) {
      if (event.key !== 'Enter' && event.key !== 'Escape') return
      isCancelled.current = event.key === 'Escape'
      event.currentTarget.blur()
    },
    onBlur() {
      if (typed !== undefined && !isCancelled.current) onCommit(typed)
      isCancelled.current = false
      setTyped(undefined)
    },
  }
}
