import { type CSSProperties, memo, type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { withPlainDigits } from '@/common/plain-digits'
import { getString, useLanguage } from '@/languages/strings'
import { ChoiceGroup } from './ChoiceGroup'
import { useWheel } from './use-wheel'
import { committedNumber } from './whole-number'
import styles from './strip.module.css'

interface StripProps {
  /** The number of the frame in view. */
  current: number
  /** A constant serves best: for another function each entry is drawn anew. */
  onSelect: (index: number) => void
  maxWidth?: CSSProperties['maxWidth']
}

/** A row that the mouse wheel moves sideways. It follows the current entry. */
function Strip({
  current,
  maxWidth,
  children,
}: {
  current: number
  maxWidth: StripProps['maxWidth']
  children: ReactNode
}) {
  const row = useRef<HTMLDivElement>(null)
  useWheel(row, ({ deltaY }) => row.current!.scrollBy({ left: deltaY, behavior: 'smooth' }))
  useLayoutEffect(() => {
    const entry = row.current!.children[current]?.getBoundingClientRect()
    if (!entry) return
    // Only the row: the page around it stays where it is.
    const { left, right } = row.current!.getBoundingClientRect()
    row.current!.scrollLeft += Math.min(entry.left - left, 0) + Math.max(entry.right - right, 0)
  }, [current])
  return (
    <ChoiceGroup ref={row} label={getString('帧')} className={styles.strip} style={{ maxWidth }} data-scrolls>
      {children}
    </ChoiceGroup>
  )
}

/** The frames of an animation as pictures. */
export const PictureStrip = ({
  pictures,
  current,
  onSelect,
  maxWidth,
}: StripProps & { pictures: readonly string[] }) => (
  <Strip current={current} maxWidth={maxWidth}>
    {pictures.map((picture, i) => (
      <button
        key={i}
        type="button"
        className={styles.picture}
        aria-label={`${i + 1}`}
        aria-pressed={i === current}
        onClick={() => onSelect(i)}
      >
        <img src={picture} alt="" draggable={false} />
      </button>
    ))}
  </Strip>
)

const LONGEST_TIME = 255

interface TimeFieldProps {
  delay: number
  onEnd: (delay?: number) => void
}

/** What is typed counts once the field is left, unless that was with Escape. */
function TimeField({ delay, onEnd }: TimeFieldProps) {
  const [text, setText] = useState(`${delay}`)
  const isGivenUp = useRef(false)
  const take = (typed: string) =>
    /^\d*$/.test(typed) && setText(typed && `${committedNumber(typed, { min: 0, max: LONGEST_TIME })}`)
  return (
    <input
      autoFocus
      inputMode="numeric"
      aria-label={getString('帧时间')}
      value={text}
      onFocus={({ target }) => target.select()}
      onChange={({ target }) => take(withPlainDigits(target.value))}
      onBlur={() => onEnd(isGivenUp.current || !text ? undefined : Number(text))}
      onKeyDown={event => {
        isGivenUp.current = event.key === 'Escape'
        if (event.key !== 'Enter' && event.key !== 'Escape') return
        // Else it would press the button that gets the focus.
        event.preventDefault()
        event.currentTarget.parentElement!.querySelector('button')!.focus()
      }}
    />
  )
}

interface TileProps extends Pick<FrameTilesProps, 'onSelect' | 'onDelay'> {
  index: number
  delay?: number
  isCurrent: boolean
}

/** A frame by its number, with the milliseconds that it stays. */
const FrameTile = memo(function FrameTile({ index, delay, isCurrent, onSelect, onDelay }: TileProps) {
  useLanguage()
  const [isTyping, setTyping] = useState(false)
  const editTime = () => {
    onSelect(index)
    setTyping(true)
  }
  const endTyping = (typed?: number) => {
    setTyping(false)
    if (typed !== undefined) onDelay(index, typed)
  }
  return (
    <div className={styles.tile}>
      <button type="button" aria-pressed={isCurrent} onClick={() => onSelect(index)}>
        {index + 1}
      </button>
      {delay !== undefined &&
        (isTyping ? (
          <TimeField delay={delay} onEnd={endTyping} />
        ) : (
          <button
            type="button"
            className={styles.time}
            aria-label={`${getString('帧时间')}${getString('：')}${delay} ms`}
            onClick={editTime}
          >
            <span>{delay}</span>
            <small>ms</small>
          </button>
        ))}
    </div>
  )
})

interface FrameTilesProps extends StripProps {
  /** How many milliseconds each frame stays. */
  delays: readonly number[]
  hidesDelays?: boolean
  onDelay: (index: number, delay: number) => void
}

/** The frames of an animation as numbers, with their times. */
export function FrameTiles({ delays, current, hidesDelays, maxWidth, ...actions }: FrameTilesProps) {
  return (
    <Strip current={current} maxWidth={maxWidth}>
      {delays.map((delay, i) => (
        <FrameTile key={i} index={i} delay={hidesDelays ? undefined : delay} isCurrent={i === current} {...actions} />
      ))}
    </Strip>
  )
}
