/*
 * Draws progress as an arc over a faint full circle, by shifting a dash that is as long as the
 * circle.
 */
import { clamp } from '@/common/clamp'
import styles from './layout.module.css'

interface ProgressRingProps {
  /** In percent. */
  progress: number
  size?: number
  strokeWidth?: number
  color?: string
}

export function ProgressRing({
  progress,
  size = 48,
  strokeWidth = 6,
  color = 'var(--color-highlight-2)',
}: ProgressRingProps) {
  const ring = { cx: size / 2, cy: size / 2, r: (size - strokeWidth) / 2, fill: 'none', strokeWidth }
  const length = 2 * Math.PI * ring.r
  // The part left undrawn: at 25 percent and the default size, the radius is 21, the circle about
  // 132 long, and about 99 stay empty.
  const missing = length * (1 - clamp(progress, 0, 100) / 100)
  return (
    <svg className={styles.ring} width={size} height={size}>
      <circle {...ring} stroke="var(--color-background-not-selected)" strokeOpacity={0.2} />
      <circle {...ring} stroke={color} strokeLinecap="round" strokeDasharray={length} strokeDashoffset={missing} />
    </svg>
  )
}
