import { type ChangeEvent, type FocusEvent, type KeyboardEvent, useState } from 'react'

interface TypedText {
  /** What the field shows while nobody types. */
  shown: string
  /** What a typed text becomes; nothing for one that is not taken. */
  accept: (text: string) => string | undefined
  onCommit: (text: string) => void
}

/** A field whose text counts when it is left, or with Enter. Escape takes it back. */
export function useTypedText({ shown, accept, onCommit }: TypedText) {
  const [typed, setTyped] = useState<string>()
  const finish = () => {
    if (typed !== undefined) onCommit(typed)
    setTyped(undefined)
  }
  return {
    value: typed ?? shown,
    onFocus: (event: FocusEvent<HTMLInputElement>) => event.target.select(),
    onChange(event: ChangeEvent<HTMLInputElement>) {
      const text = accept(event.target.value.normalize('NFKC'))
      if (text !== undefined) setTyped(text)
    },
    onKeyDown({ key }: KeyboardEvent) {
      if (key === 'Enter') finish()
      if (key === 'Escape') setTyped(undefined)
    },
    onBlur: finish,
  }
}
