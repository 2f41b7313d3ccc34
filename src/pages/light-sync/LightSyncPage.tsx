/*
 * Lays out the preview beside the settings and ties the shared lightSync store to the life of the
 * page: open on mounting, close on unmounting.
 */
import { useLayoutEffect } from 'react'
import { useViewportScale } from '@/kit/use-viewport-scale'
import { DynamicLightingGuideDialog } from './DynamicLightingGuide'
import { lightSync } from './light-sync'
import styles from './light-sync.module.css'
import { SyncPanel } from './panels/SyncPanel'
import { LightSyncPreviewPanel } from './PreviewPanel'

/** Keyboards that follow the music or the display, as long as this page is open. */
export default function LightSyncPage() {
  const zoom = useViewportScale() * 0.95
  useLayoutEffect(() => {
    lightSync.open()
    // Without this the store would stay subscribed to state changes, and music or display would go
    // on colouring the keyboards.
    return () => lightSync.close()
  }, [])
  return (
    <div className={styles.frame}>
      <div className={styles.page} style={{ zoom }}>
        <LightSyncPreviewPanel />
        <SyncPanel />
      </div>
      <DynamicLightingGuideDialog />
    </div>
  )
}
