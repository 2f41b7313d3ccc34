const MINUTE = 60
const DAY = 24 * 60 * MINUTE

const units: [Intl.RelativeTimeFormatUnit, number][] = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['day', DAY],
  ['hour', 60 * MINUTE],
  ['minute', MINUTE],
]

/** How long ago something was, such as "3d ago". Times in seconds since 1970. */
export function relativeTime(time: number, now: number, language: string): string {
  const ago = Math.max(now - time, 0)
  const [unit, length] = units.find(([, seconds]) => ago >= seconds) ?? ['second', ago || 1]
  // Less than a minute is "now".
  const count = unit === 'second' ? 0 : Math.floor(ago / length)
  return new Intl.RelativeTimeFormat(language, { numeric: count ? 'always' : 'auto', style: 'narrow' }).format(
    -count,
    unit,
  )
}
