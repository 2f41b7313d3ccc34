const MINUTE = 60
const DAY = 24 * 60 * MINUTE

const units: [Intl.RelativeTimeFormatUnit, number][] = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['day', DAY],
  ['hour', 60 * MINUTE],
  ['minute', MINUTE],
]

/** One is enough for all rows of a table, and takes a while to make. */
const formats = new Map<string, Intl.RelativeTimeFormat>()

function formatFor(language: string, numeric: 'always' | 'auto'): Intl.RelativeTimeFormat {
  const key = `${language} ${numeric}`
  // Whatever the language, dates have the digits of all other figures.
  const format = formats.get(key) ?? new Intl.RelativeTimeFormat(`${language}-u-nu-latn`, { numeric })
  formats.set(key, format)
  return format
}

/** How long ago something was, such as "3 days ago". Times in seconds since 1970. */
export function relativeTime(time: number, now: number, language: string): string {
  const ago = Math.max(now - time, 0)
  const [unit, length] = units.find(([, seconds]) => ago >= seconds) ?? ['second', ago || 1]
  // Less than a minute is "now".
  const count = unit === 'second' ? 0 : Math.floor(ago / length)
  return formatFor(language, count ? 'always' : 'auto').format(-count, unit)
}
