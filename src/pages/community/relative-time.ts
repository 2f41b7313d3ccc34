const MINUTE = 60
const DAY = 24 * 60 * MINUTE

const units: [Intl.RelativeTimeFormatUnit, number][] = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['day', DAY],
  ['hour', 60 * MINUTE],
  ['minute', MINUTE],
]

/** How long ago something was, such as "3 days ago". Times in seconds since 1970. */
export function relativeTime(time: number, now: number, language: string): string {
  const ago = Math.max(now - time, 0)
  const [unit, length] = units.find(([, seconds]) => ago >= seconds) ?? ['second', ago || 1]
  // Less than a minute is "now".
  const count = unit === 'second' ? 0 : Math.floor(ago / length)
  // Whatever the language, dates have the digits of all other figures.
  const texts = new Intl.RelativeTimeFormat(`${language}-u-nu-latn`, { numeric: count ? 'always' : 'auto' })
  return texts.format(-count, unit)
}
