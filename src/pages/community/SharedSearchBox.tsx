/*
 * A search field that reports keywords to its owner. Typing, Enter, the buttons and Escape all end
 * in search, which first drops the waiting timer, so one text isn't searched twice.
 */
import { type KeyboardEvent, useEffect, useRef, useState } from 'react'
import IconClear from '~icons/mingcute/close-line'
import IconSearch from '~icons/mingcute/search-line'
import { getString } from '@/languages/strings'
import css from './community.module.css'

const PAUSE = 600

interface SearchBoxProps {
  /** Nothing ends the search. */
  onSearch: (keyword?: string) => void
}

/** Searches when the user pauses, or at once with Enter. */
export function SharedSearchBox({ onSearch }: SearchBoxProps) {
  const [text, setText] = useState('')
  const field = useRef<HTMLInputElement>(null)
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Without this, a timer still running when the field goes away would start a search for it.
  useEffect(() => () => clearTimeout(pause.current), [])
  const search = (typed = '') => {
    clearTimeout(pause.current)
    // Trimming only decides whether there is a keyword: spaces alone give undefined, but other
    // text is passed on as typed.
    onSearch(typed.trim() ? typed : undefined)
  }
  const type = (typed: string, isComposing = false) => {
    setText(typed)
    clearTimeout(pause.current)
    // Half-composed input, as in Chinese or Japanese, isn't searched. The end of the composition
    // calls type again with the finished text.
    if (isComposing) return
    if (typed.trim()) pause.current = setTimeout(search, PAUSE, typed)
    else search()
  }
  const onKeyDown = ({ key, nativeEvent }: KeyboardEvent) => {
    if (nativeEvent.isComposing) return
    if (key === 'Enter') search(text)
    if (key !== 'Escape') return
    // Empty text skips the pause, so the search ends at once.
    type('')
    field.current!.blur()
  }
  const clear = () => {
    type('')
    field.current!.focus()
  }
  return (
    <div role="search" className={css.search}>
      <input
        ref={field}
        placeholder={getString('搜索')}
        aria-label={getString('搜索')}
        value={text}
        onChange={({ target, nativeEvent }) => type(target.value, (nativeEvent as InputEvent).isComposing)}
        onCompositionEnd={({ currentTarget }) => type(currentTarget.value)}
        onKeyDown={onKeyDown}
      />
      {text && (
        <button type="button" aria-label={getString('清除')} onClick={clear}>
          <IconClear />
        </button>
      )}
      <button type="button" aria-label={getString('开始搜索')} onClick={() => search(text)}>
        <IconSearch />
      </button>
    </div>
  )
}
