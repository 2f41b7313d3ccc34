/*
 * Shows a work's thumbnail through its stages: a skeleton while data or image are loading, then
 * the picture as a button, or a notice if there is none to be had. The owner reports on the data
 * with `isPending` and `src`, while the image's own loading is tracked here. `WorkPicture` keys
 * the inner component by `src`, so a new address starts over.
 */
import { useState } from 'react'
import IconRetry from '~icons/mingcute/refresh-2-line'
import { getString } from '@/languages/strings'
import styles from './data-table.module.css'
import { SkeletonPlaceholder } from './SkeletonPlaceholder'

interface WorkPictureProps {
  /** Nothing where there is none to be had. */
  src?: string
  /** Still being fetched. */
  isPending: boolean
  width?: number
  height?: number
  alt?: string
  errorText?: string
  /** Once the picture is there. */
  onClick?: () => void
  /** Fetches it again after a failure. */
  onRetry?: () => void
}

type Loading = 'under way' | 'done' | 'failed'

function Picture({
  src,
  isPending,
  width = 120,
  height = 57,
  alt = '',
  errorText,
  onClick,
  onRetry,
}: WorkPictureProps) {
  const [loading, setLoading] = useState<Loading>('under way')
  // While data is pending nothing counts as failed, not even a missing `src`. Afterwards a missing
  // `src` is a failure just like an image that doesn't load.
  const hasFailed = !isPending && (!src || loading === 'failed')
  if (hasFailed) {
    const look = { className: styles.noPicture, style: { width, height } }
    const text = errorText ?? getString('加载失败')
    // Without a way to retry, the notice is plain text and no button.
    if (!onRetry) return <span {...look}>{text}</span>
    return (
      <button type="button" title={getString('重试')} {...look} onClick={onRetry}>
        <span>{text}</span>
        <IconRetry />
      </button>
    )
  }
  // The image is mounted beside the skeleton, as its load event is what ends the waiting. Until
  // then the button is disabled, so `onClick` can count on a `src` that has loaded.
  return (
    <button
      type="button"
      className={styles.picture}
      style={{ width, height }}
      aria-label={alt || undefined}
      disabled={!onClick || loading !== 'done'}
      onClick={onClick}
    >
      {loading !== 'done' && <SkeletonPlaceholder width={width} height={height} />}
      {src && (
        <img
          src={src}
          alt={alt}
          draggable={false}
          onLoad={() => setLoading('done')}
          onError={() => setLoading('failed')}
        />
      )}
    </button>
  )
}

/** The small picture of a work in a list. */
export const WorkPicture = (props: WorkPictureProps) => <Picture key={props.src} {...props} />
