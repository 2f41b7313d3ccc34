/*
 * Shows saved effects as cards, six to a page, with one more card in front while a save is under
 * way. The list holds the chosen page and cuts out its entries; the page controls only report a
 * wanted number, and the cards only report ids, so applying and deleting stay with the caller. A
 * card without a stored thumbnail draws the keys from the effect's first frame.
 */
import { type KeyboardEvent, useRef, useState } from 'react'
import IconWorks from '~icons/mingcute/folder-2-line'
import IconEmpty from '~icons/mingcute/inbox-2-line'
import IconPrevious from '~icons/mingcute/left-line'
import IconNext from '~icons/mingcute/right-line'
import { withPlainDigits } from '@/common/plain-digits'
import { numToUiColor } from '@/device/codec/colours'
import { onFirstClick } from '@/kit/first-click'
import { Pager } from '@/kit/Pager'
import { TextAround } from '@/kit/TextAround'
import { useKeptFocus } from '@/kit/use-kept-focus'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import { coloursOf } from '@/store/lights/light-editor'
import type { AiWorkEntry } from '@/store/works/ai-works'
import css from './ai-effects.module.css'
import { aiThumbnailKeyLayout, KEY_SIZE, thumbnailSize } from './thumbnail-keys'

const PAGE_SIZE = 6
/**
 * Fills keys that have no entry in the frame.
 */
const NO_COLOUR = 'rgba(255,255,255,0.15)'

function DrawnKeys({ frames }: Pick<AiWorkEntry, 'frames'>) {
  const colours = coloursOf(frames[0])
  // Hidden from screen readers, as the card shows the title as text anyway.
  return (
    <svg viewBox={`0 0 ${thumbnailSize.width} ${thumbnailSize.height}`} aria-hidden="true">
      {aiThumbnailKeyLayout.map(({ id, label, left, top, width }) => (
        <g key={id}>
          <rect
            x={left}
            y={top}
            width={width}
            height={KEY_SIZE}
            rx="1"
            fill={colours.has(id) ? numToUiColor(colours.get(id)!) : NO_COLOUR}
          />
          <text x={left + width / 2} y={top + KEY_SIZE / 2}>
            {label}
          </text>
        </g>
      ))}
    </svg>
  )
}

interface AiWorkCardProps {
  work: AiWorkEntry
  /** The keyboard is still taking an effect, and would drop another one. */
  isWriting: boolean
  onEnable: (id: string) => void
  onDelete: (id: string) => void
}

function AiWorkCard({ work, isWriting, onEnable, onDelete }: AiWorkCardProps) {
  // `thumbnailDataUrl` may be missing or empty; both lead to the drawn keys.
  const { id, title, thumbnailDataUrl } = work
  return (
    <li className={css.card} title={title}>
      {thumbnailDataUrl ? <img src={thumbnailDataUrl} alt={title} /> : <DrawnKeys frames={work.frames} />}
      <div className={css.cardActions}>
        <button type="button" {...usedIf(!isWriting, () => onEnable(id))}>
          {getString('启用灯效')}
        </button>
        {/* The second click of two quick ones may meet the next effect, which has moved here. */}
        <button type="button" onClick={onFirstClick(() => onDelete(id))}>
          {getString('删除')}
        </button>
      </div>
      <span className={css.cardName}>{title}</span>
    </li>
  )
}

/**
 * Stands in the list like a work, so it takes one of the six places on the first page.
 */
const SavingCard = () => (
  <li className={css.card} role="status">
    <i className={css.spinner} />
    {getString('保存中')}
  </li>
)

interface PagesProps {
  /**
   * Counts from 1, as does the number typed into the jump field.
   */
  page: number
  count: number
  onChange: (page: number) => void
}

/** The pages, and ways to the next ones and to any other. */
function Pages({ page, count, onChange }: PagesProps) {
  const jump = (event: KeyboardEvent<HTMLInputElement>) => {
    // While an input method is composing, Enter confirms its text and must not turn the page.
    if (event.key !== 'Enter' || event.nativeEvent.isComposing) return
    const field = event.currentTarget
    // Reads leading digits, so "3x" gives 3. An empty or wordy entry gives NaN, which fails both
    // comparisons below, and no jump happens.
    const wanted = parseInt(withPlainDigits(field.value), 10)
    // The field is emptied whether or not the number was in range. React does not control its
    // value, so it can be set directly.
    field.value = ''
    if (wanted >= 1 && wanted <= count) onChange(wanted)
  }
  return (
    <nav className={css.pages}>
      <button type="button" aria-label={getString('上一页')} {...usedIf(page > 1, () => onChange(page - 1))}>
        <IconPrevious />
      </button>
      <Pager pageCount={count} current={page} onChange={onChange} />
      <button type="button" aria-label={getString('下一页')} {...usedIf(page < count, () => onChange(page + 1))}>
        <IconNext />
      </button>
      <label>
        <TextAround text={getString('跳至{page}页')}>
          <input aria-label={getString('跳转页码')} inputMode="numeric" onKeyDown={jump} />
        </TextAround>
      </label>
    </nav>
  )
}

interface AiWorksListProps extends Omit<AiWorkCardProps, 'work'> {
  /** Nothing when they can't be read. */
  works?: AiWorkEntry[]
  /**
   * Keeps the empty text away until the works have been read, so it is not shown too early.
   */
  isLoading: boolean
  /** Another one is on its way. */
  isSaving: boolean
}

/** The saved effects for this keyboard, the newest first. */
export function AiWorksList({ works, isLoading, isSaving, ...actions }: AiWorksListProps) {
  // May exceed the page count after deletions. It is not corrected, so the chosen page returns if
  // the list grows again.
  const [chosen, choose] = useState(1)
  // `undefined` marks the card of the save under way and counts as an entry. With 12 works there
  // are 2 pages; during a save, 13 entries make 3, and the last work moves to page 3.
  const entries: (AiWorkEntry | undefined)[] = [...(isSaving ? [undefined] : []), ...(works ?? [])]
  // An empty list still has one page, so `page` can't fall to 0 and the slice starts at 0. Page 2
  // takes entries 6 to 11.
  const count = Math.max(1, Math.ceil(entries.length / PAGE_SIZE))
  // The list may have become shorter.
  const page = Math.min(chosen, count)
  const list = useRef<HTMLElement>(null)
  return (
    <section ref={list} className={css.works} tabIndex={-1} {...useKeptFocus(list, 'li')}>
      <h2>
        <IconWorks />
        {getString('个人作品库')}
      </h2>
      {count > 1 && <Pages page={page} count={count} onChange={choose} />}
      {entries.length ? (
        <ul>
          {entries
            .slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
            .map(work => (work ? <AiWorkCard key={work.id} work={work} {...actions} /> : <SavingCard key="saving" />))}
        </ul>
      ) : (
        !isLoading && (
          <p>
            <IconEmpty />
            <span>{getString(works ? '暂无作品' : '数据表格加载失败')}</span>
          </p>
        )
      )}
    </section>
  )
}
