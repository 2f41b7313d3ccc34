/*
 * Lets the user colour keys by pressing and dragging, or pick the colour of one. The parent owns
 * the colours: each stroke reports start, then a full new list per key, then finish on release. A
 * ref holds the newest list between redraws, so that quick steps build on each other instead of on
 * the last drawn state.
 */
import { useLayoutEffect, useRef } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import { keyDisplayNames } from '@/keys/key-labels'
import type { KeyPosition } from '../key-positions'
import css from './key-grids.module.css'
import { extentOf, placeOf, ScaledLayoutBox } from './ScaledLayoutBox'
import { useRelease } from './use-release'

interface KeyColour {
  key: string
  /** 0xRRGGBB */
  rgb: number
}

interface ColourPaintKeyGridProps {
  layouts: readonly KeyPosition[]
  colorKeys: readonly KeyColour[]
  penColor: number
  isRandomColor?: boolean
  /** The next press takes a key's colour instead of painting it. */
  isPicking?: boolean
  /** Nothing for a key without a colour. */
  onPick?: (rgb?: number) => void
  setColorKeys: (colours: KeyColour[]) => void
  setColorKeysStart?: () => void
  setColorKeysFinish?: () => void
}

/**
 * The factor is one more than the largest colour, so the result runs from 0 to 0xFFFFFF.
 */
const randomColour = () => Math.floor(Math.random() * 0x1000000)

/**
 * Undefined means no entry. Black is 0 and counts as a colour, so callers must compare with
 * undefined, not test for truth.
 */
const colourOf = (colours: readonly KeyColour[], code: string) => colours.find(({ key }) => key === code)?.rgb

/** Without a colour the key goes out. */
function withColour(colours: readonly KeyColour[], code: string, rgb?: number): KeyColour[] {
  // Each branch makes a new array; the list that the parent passed in is never changed.
  if (rgb === undefined) return colours.filter(({ key }) => key !== code)
  if (colourOf(colours, code) === undefined) return [...colours, { key: code, rgb }]
  return colours.map(colour => (colour.key === code ? { key: code, rgb } : colour))
}

/** Paints keys: a press colours a key or clears it, dragging colours all that it passes. */
export function ColourPaintKeyGrid(props: ColourPaintKeyGridProps) {
  const { layouts, colorKeys, isPicking, isRandomColor, penColor } = props
  // A ref takes effect at once, without a redraw, so a key entered right after the press already
  // sees it.
  const isPainting = useRef(false)
  // A fast drag reaches several keys before the page draws again.
  const latest = useRef(colorKeys)
  // Without a dependency list this runs after every render, so the parent's list replaces the
  // local one; a change that the parent turned down is gone after the next draw.
  useLayoutEffect(() => void (latest.current = colorKeys))
  // This hears every release on the page, so the finish callback can also come without a start
  // before it.
  useRelease(() => {
    isPainting.current = false
    props.setColorKeysFinish?.()
  })

  const penColour = () => (isRandomColor ? randomColour() : penColor)

  function paint(code: string, rgb?: number): void {
    // If A and B are passed between two draws, B is added to the list that already holds A;
    // starting from `colorKeys` would lose A.
    latest.current = withColour(latest.current, code, rgb)
    props.setColorKeys([...latest.current])
  }

  function press(code: string): void {
    const colour = colourOf(latest.current, code)
    if (isPicking) return props.onPick?.(colour)
    props.setColorKeysStart?.()
    isPainting.current = true
    // Only the first key toggles. A stroke that begins by clearing a key still paints the keys it
    // enters afterwards.
    paint(code, colour === undefined ? penColour() : undefined)
  }

  function enter(code: string): void {
    // Entering a key again paints it again, with a new colour each time when colours are random.
    if (isPainting.current && !isPicking) paint(code, penColour())
  }

  return (
    <ScaledLayoutBox {...extentOf(layouts)}>
      {layouts.map(key => (
        <div
          key={key.code}
          className={css.key}
          data-code={key.code}
          data-reacts
          style={{ ...placeOf(key), background: numToUiColor(colourOf(colorKeys, key.code) ?? 0) }}
          onPointerDown={() => press(key.code)}
          onPointerEnter={() => enter(key.code)}
        >
          {keyDisplayNames[key.code]}
        </div>
      ))}
    </ScaledLayoutBox>
  )
}
