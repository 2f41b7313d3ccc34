import { useLayoutEffect, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { fillIn, getString } from '@/languages/strings'
import { LightSyncDeviceTable } from './DeviceTable'
import { deviceKeyOf, lightSync, type LightSyncDeviceEntry } from './light-sync'
import styles from './light-sync.module.css'
import { modeOptions } from './mode-options'
import { previewArea } from './region/region'
import { SyncRegionFrame } from './region/SyncRegionFrame'
import { WindowsSwitch } from './WindowsSwitch'
import type { SyncMode } from './stored-choices'

/** The surface itself, as it is drawn on. */
function SurfaceView({ mode }: { mode: SyncMode }) {
  const host = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => host.current!.replaceChildren(lightSync.surfaces[mode].canvas), [mode])
  return <div ref={host} className={styles.surface} />
}

const HIDE = 'hide'

function Region({ entry }: { entry: LightSyncDeviceEntry }) {
  const key = deviceKeyOf(entry)
  const isSelected = useStoreValue(() => lightSync.selectedDeviceId === key)
  const mode = useStoreValue(() => entry.mode)
  const menu = modeOptions().map(({ id, text }) => ({ id, label: text, isCurrent: id === mode }))
  return (
    <SyncRegionFrame
      name={entry.name}
      painter={entry.painter}
      isselected={isSelected}
      onSelect={() => lightSync.setSelectedDeviceId(key)}
      menu={[...menu, { id: HIDE, label: getString('lightSync_action_hide'), isCurrent: false }]}
      onMenuSelect={id =>
        id === HIDE ? lightSync.toggleDeviceVisible(key) : lightSync.setDeviceMode(key, id as SyncMode)
      }
    />
  )
}

/** What the selected keyboard follows, and where on it each keyboard looks. */
function Preview({ mode }: { mode: SyncMode }) {
  const box = useRef<HTMLDivElement>(null)
  const { width, height } = useElementSize(box)
  const isStopped = useStoreValue(() => lightSync.statusOf(mode) === 'stopped')
  const shown = useStoreValue(() => lightSync.devicesIn(mode).map(deviceKeyOf))
  const zoom = Math.min(width / previewArea.width, height / previewArea.height) || 1
  return (
    <div ref={box} className={styles.previewBox}>
      <div data-preview className={styles.preview} style={{ ...previewArea, zoom }}>
        <SurfaceView mode={mode} />
        {isStopped && <p>{getString('lightSync_preview_stopped')}</p>}
        {lightSync.devices
          .filter(entry => shown.includes(deviceKeyOf(entry)))
          .map(entry => (
            <Region key={deviceKeyOf(entry)} entry={entry} />
          ))}
      </div>
    </div>
  )
}

export function LightSyncPreviewPanel() {
  const mode = useStoreValue(() => lightSync.selectedMode)
  const modeText = getString(mode === 'rhythm' ? 'lightSync_mode_rhythm' : 'lightSync_mode_screen')
  return (
    <section className={styles.left}>
      <header className={styles.header}>
        <i />
        <h1>{getString('lightSync_preview_title')}</h1>
        <small>{fillIn(getString('lightSync_preview_modeSuffix'), { mode: modeText })}</small>
        <WindowsSwitch />
      </header>
      <Preview mode={mode} />
      <LightSyncDeviceTable />
    </section>
  )
}
