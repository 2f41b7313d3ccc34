import { memo, type CSSProperties, type ReactNode } from 'react'
import styles from './skeleton.module.css'

type Variant = 'rectangular' | 'circular' | 'avatar' | 'rounded' | 'button' | 'text'

interface SkeletonProps {
  width?: number | string
  height?: number | string
  variant?: Variant
  animation?: 'pulse' | 'wave' | false
  borderRadius?: CSSProperties['borderRadius']
  style?: CSSProperties
  lines?: number
  /** In percent. */
  lastLineWidth?: number
  children?: ReactNode
  className?: string
}

/**
 * Numbers end up as pixels in the inline style; a radius of '50%' makes a circle of a square.
 */
const shapes: Record<Variant, [width: number, height: number, radius: number | string]> = {
  rectangular: [100, 20, 12],
  circular: [40, 40, '50%'],
  avatar: [40, 40, '50%'],
  rounded: [100, 20, 16],
  button: [80, 32, 12],
  text: [200, 16, 12],
}

/** Stands where something is still being loaded. Sizes that are no numbers give way to the variant's own. */
export const SkeletonPlaceholder = memo(function SkeletonPlaceholder(props: SkeletonProps) {
  const { width = 100, height = 20, variant = 'rectangular', animation = 'pulse', lines = 1, children } = props
  const [ownWidth, ownHeight, radius] = shapes[variant]
  // A string such as '100%' is not passed on: for `avatar` it becomes 40.
  const w = typeof width === 'number' ? width : ownWidth
  const h = typeof height === 'number' ? height : ownHeight
  const className = `${styles.bone} ${animation ? styles[animation] : ''} ${props.className ?? ''}`
  const look = { borderRadius: props.borderRadius ?? radius, ...props.style }
  // Children hidden by `visibility` still take up their room, so they give the bone its size;
  // width, height and `lines` don't count here.
  if (children) {
    return (
      <div className={className} style={{ display: 'inline-block', ...look }}>
        <div style={{ visibility: 'hidden' }}>{children}</div>
      </div>
    )
  }
  if (variant !== 'text' || lines === 1) return <div className={className} style={{ width: w, height: h, ...look }} />
  // Only the last line is shortened: with a width of 200, three lines and the default 75 percent,
  // they are 200, 200 and 150 wide.
  const widthOf = (line: number) => (line === lines - 1 ? (w * (props.lastLineWidth ?? 75)) / 100 : w)
  return (
    <div className={styles.lines}>
      {Array.from({ length: lines }, (_, line) => (
        <div key={line} className={className} style={{ width: widthOf(line), height: h, ...look }} />
      ))}
    </div>
  )
})
