import { type ReactNode, useMemo } from 'react'
import { fillIn, getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { fetchPayloadAgain, isRowReady, payloadStatusText, type ReadyRow } from '@/store/cloud/shared-payloads'
import type { SharedRow } from '@/store/page-states'
import { lightPictureIn } from '@/store/works/light-payload'
import { screenPictureIn } from '@/store/works/screen-works'
import styles from './data-table.module.css'
import { WorkPicture } from './WorkPicture'

/** What the pictures of the community's lists are made of. */

export const buildLightThumbnailSrc = ({ data, image }: ReadyRow) => lightPictureIn(data, image.bit_image.screen_type)

export const buildScreenThumbnailSrc = ({ data, image }: ReadyRow) => screenPictureIn(data, image.bit_image.screen_type)

const fetchAgain = ({ image }: SharedRow) => void fetchPayloadAgain(appStore, image.bit_image.md5)

interface SharedThumbnailProps {
  row: SharedRow
  buildSrc: (row: ReadyRow) => string | undefined
  width?: number
  height?: number
  alt?: string
  errorText?: string
  onClick?: (picture: { row: SharedRow; imageSrc: string }) => void
}

/** The picture of a shared work, as soon as its payload is there. */
export function SharedThumbnail({ row, buildSrc, onClick, ...look }: SharedThumbnailProps) {
  const src = useMemo(() => (isRowReady(row) ? buildSrc(row) : undefined), [row.data, row.payloadStatus])
  return (
    <WorkPicture
      {...look}
      src={src}
      isPending={row.payloadStatus === 'pending'}
      onRetry={() => fetchAgain(row)}
      onClick={onClick && (() => onClick({ row, imageSrc: src! }))}
    />
  )
}

/** Keeps a button from being used before the work that it is for has been fetched. After a failure a click tries again. */
export function SharedActionGate({ row, children }: { row: SharedRow; children: ReactNode }) {
  if (isRowReady(row)) return children
  return (
    <span
      className={styles.gate}
      title={fillIn(getString('{status}，暂不可操作'), { status: getString(payloadStatusText(row)) })}
      onClick={row.payloadStatus === 'error' ? () => fetchAgain(row) : undefined}
    >
      <span inert>{children}</span>
    </span>
  )
}
