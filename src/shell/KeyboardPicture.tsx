import styles from './WelcomePage.module.css'

const PITCH = 40
const plain = (count: number) => Array<number>(count).fill(1)

/** Key widths of each row, in key units. */
const rows = [
  [...plain(13), 2],
  [1.5, ...plain(12), 1.5],
  [1.75, ...plain(11), 2.25],
  [2.25, ...plain(10), 2.75],
  [1.25, 1.25, 1.25, 6.25, ...plain(5)],
]
const lit = new Set(['1-2', '2-1', '2-2', '2-3'])

const keys = rows.flatMap((widths, row) => {
  let left = 0
  return widths.map((width, column) => {
    const key = { id: `${row}-${column}`, x: left * PITCH, y: row * PITCH, width: width * PITCH }
    left += width
    return key
  })
})

/** The keyboard on the welcome page: no particular model, with the four keys lit that players rest on. */
export function KeyboardPicture() {
  return (
    <svg className={styles.picture} viewBox="-20 -20 640 240" aria-hidden="true">
      <rect className={styles.body} x="-16" y="-16" width="632" height="232" rx="20" />
      {keys.map(({ id, x, y, width }) => (
        <g key={id} className={lit.has(id) ? styles.litKey : styles.key}>
          <rect x={x + 2} y={y + 2} width={width - 4} height={PITCH - 4} rx="7" />
          <rect x={x + 5} y={y + 4} width={width - 10} height={PITCH - 12} rx="5" />
        </g>
      ))}
    </svg>
  )
}
