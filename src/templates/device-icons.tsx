/*
 * Draws small icons of devices and of a battery as inline SVG. For a device, its type and
 * connection pick one drawing, made of an outline that is stroked, shapes that are filled and a
 * point where the mark of the connection is placed. The outlines and key rows are cut short where
 * that mark stands, so moving a mark means changing their ends too.
 */
import type { ReactNode } from 'react'
import type { ConnectionKind } from '@/device/core/device-descriptor'

const KEY = 2.2

/**
 * Gives one closed box for each place, all in one path: a key at 11.7 in the row at 18.4 becomes
 * M11.7 18.4h2.2v2.2h-2.2z.
 */
const keys = (y: number, ...places: [x: number, width?: number][]) =>
  places.map(([x, width = KEY]) => `M${x} ${y}h${width}v${KEY}h-${width}z`).join('')

/** As far as the mark of the connection leaves room. */
const rows = (spaceBarEnd: number, ...lastKeys: [x: number, width?: number][]) =>
  keys(18.4, [11.7], [16.2], [20.7], [25.2], [29.7], [34.2]) +
  keys(22.9, [11.7, 4.4], [18.4], [22.9], ...lastKeys) +
  keys(27.4, [11.7, 4.4], [18.4, spaceBarEnd - 18.4])

interface Drawing {
  outline: string
  filled: string
  /** Where the mark stands, from its middle. */
  mark: [x: number, y: number]
}

/**
 * Runs clockwise from bottomEnd on the lower edge to rightEnd on the right one. The corner between
 * them stays open for the mark.
 */
const keyboardOutline = (bottomEnd: number, rightEnd: number) =>
  `M${bottomEnd} 33H11.3a3 3 0 0 1-3-3V18a3 3 0 0 1 3-3h25.4a3 3 0 0 1 3 3V${rightEnd}`
const mouseOutline = (bottomEnd: number, rightEnd: number) =>
  `M${bottomEnd} 36.3H24A8.6 8.6 0 0 1 15.4 27.7V20.3a8.6 8.6 0 0 1 17.2 0V${rightEnd}M24 11.7V17`
/**
 * The second shape inside is the slot. It stays empty because the icon fills by the even-odd rule;
 * the ear cups get their holes in the same way.
 */
const wheel = 'M24 17a3 3 0 0 1 3 3v2a3 3 0 0 1-6 0v-2a3 3 0 0 1 3-3zm-.6 2.2v3.5h1.2v-3.5z'

const headband = 'M12.2 28v-3.6a8.55 8.55 0 0 1 17.1 0V28'
const earCup = (x: number) =>
  `M${x + 2} 27.8h3.2a2 2 0 0 1 2 2v4.4a2 2 0 0 1-2 2h-3.2a2 2 0 0 1-2-2v-4.4a2 2 0 0 1 2-2zm.5 2.4v3.6h2.2v-3.6z`
/**
 * Serves every connection unchanged, since the marks stand to the right of it.
 */
const headset = { outline: headband, filled: earCup(10) + earCup(24.3) }

const drawings: Record<'keyboard' | 'mouse' | 'audio', Record<ConnectionKind, Drawing>> = {
  keyboard: {
    usb: { outline: keyboardOutline(23, 24.5), filled: rows(23.4, [27.4], [31.9, 4.4]), mark: [34.1, 31] },
    '24g': { outline: keyboardOutline(31.5, 20.5), filled: rows(26.4), mark: [36.4, 33.2] },
    bt: { outline: keyboardOutline(30, 18.5), filled: rows(28.4, [27.4, 1]), mark: [36.5, 29.3] },
  },
  mouse: {
    usb: { outline: mouseOutline(24, 25.5), filled: wheel, mark: [34, 32] },
    '24g': { outline: mouseOutline(27.5, 20.5), filled: wheel, mark: [33, 33.2] },
    bt: { outline: mouseOutline(25, 19.5), filled: wheel, mark: [33, 29.7] },
  },
  audio: {
    usb: { ...headset, mark: [37.5, 15] },
    '24g': { ...headset, mark: [37, 19.5] },
    bt: { ...headset, mark: [37, 18] },
  },
}

/** Each from its middle, or from the dot that the waves come from. */
const marks: Record<ConnectionKind, ReactNode> = {
  usb: <rect x="-7.7" y="-3" width="15.4" height="6" rx="3" />,
  '24g': (
    <>
      <path d="M-8-5.3A9.6 9.6 0 0 1 8-5.3M-4.7-3.2A5.7 5.7 0 0 1 4.7-3.2" />
      <circle r="1" />
    </>
  ),
  bt: <path d="M-4.7-4.3 4.7 4.2 0 8.4V-8.4L4.7-4.2-4.7 4.3" />,
}

interface DeviceIconProps {
  type: keyof typeof drawings
  connect: ConnectionKind
}

/** A keyboard, a mouse or a headset, and how it is connected, in the colour of the text. */
export function DeviceIcon({ type, connect }: DeviceIconProps) {
  const { outline, filled, mark } = drawings[type][connect]
  return (
    <svg viewBox="5 8 42 32" width="34" height="26" stroke="currentColor" fill="none" strokeWidth="2.2" aria-hidden>
      <path d={outline} />
      <path d={filled} fill="currentColor" fillRule="evenodd" strokeWidth="0.5" />
      <g transform={`translate(${mark})`} strokeLinejoin="round">
        {marks[connect]}
      </g>
    </svg>
  )
}

/**
 * Bars are 3.6 apart from 6.4 on, so the fifth ends at 23.4, still inside the case. Another number
 * needs another spacing.
 */
const BARS = 5

/** A battery with a bar for each fifth that is left; an empty one is red. */
export function BatteryIcon({ percent }: { percent: number }) {
  // Rounds to the nearest fifth: 50 percent gives 2.5 and so three bars, 10 gives one, and 9 gives
  // 0.45 and so none, which turns the case red. Expects 0 to 100.
  const bars = Math.round((percent / 100) * BARS)
  return (
    <svg viewBox="3 9 27 14" width="27" height="14" aria-hidden>
      <path
        d="M6 10h18a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2zM28.5 13.5v5"
        fill="none"
        stroke={bars ? 'var(--color-off-white)' : 'var(--color-selection)'}
        strokeWidth="1.6"
      />
      {Array.from({ length: bars }, (_, i) => (
        <rect key={i} x={6.4 + 3.6 * i} y="12.5" width="2.6" height="7" rx="0.6" fill="var(--color-highlight-2)" />
      ))}
    </svg>
  )
}
