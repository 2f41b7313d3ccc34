/*
 * Shows the surface of the selected mode with a frame on it for each visible keyboard that follows
 * this mode or none yet. The mode comes down from the store through the panel; the regions get
 * just a key and look up their entry themselves. Selecting, hiding and changing modes go back to
 * lightSync, whose changes then redraw the parts that read them.
 */
import { useLayoutEffect, useRef } from 'react'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { fillIn, getString } from '@/languages/strings'
import { LightSyncDeviceTable } from './DeviceTable'
import { deviceKeyOf, lightSync } from './light-sync'
import styles from './light-sync.module.css'
import { modeOptions } from './mode-options'
import { previewArea } from './region/region'
import { SyncRegionFrame } from './region/SyncRegionFrame'
import { WindowsSwitch } from './WindowsSwitch'
import type { SyncMode } from './stored-choices'

/** The surface itself, as it is drawn on. */
function SurfaceView({ mode }: { mode: SyncMode }) {
  const host = useRef<HTMLDivElement>(null)
  // The canvas belongs to the store and outlives this component, so it is put in by hand, and
  // replaced when the mode changes. replaceChildren returns nothing, so React gets no cleanup to
  // call.
  useLayoutEffect(() => host.current!.replaceChildren(lightSync.surfaces[mode].canvas), [mode])
  return <div ref={host} className={styles.surface} />
}

/**
 * Shares the menu with the ids of the modes, so no mode may have this id.
 */
const HIDE = 'hide'

/** The entry and its painter are others once the keyboard was away, however briefly. */
function Region({ id }: { id: string }) {
  // Looked up anew at each call, because refreshDevices replaces the entries; one kept from an
  // earlier render could hold a destroyed painter.
  const entry = () => lightSync.devices.find(device => deviceKeyOf(device) === id)
  const painter = useStoreReference(() => entry()?.painter)
  const name = useStoreValue(() => entry()?.name ?? '')
  const mode = useStoreValue(() => entry()?.mode)
  const isSelected = useStoreValue(() => lightSync.selectedDeviceId === id)
  const menu = modeOptions().map(option => ({ id: option.id, label: option.text, isCurrent: option.id === mode }))
  // The keyboard may be gone before the list of keys is drawn again. This stands below the hooks,
  // which must run in the same order at each render.
  if (!painter) return null
  return (
    <SyncRegionFrame
      name={name}
      painter={painter}
      isselected={isSelected}
      onSelect={() => lightSync.setSelectedDeviceId(id)}
      menu={[...menu, { id: HIDE, label: getString('lightSync_action_hide'), isCurrent: false }]}
      onMenuSelect={choice =>
        choice === HIDE ? lightSync.toggleDeviceVisible(id) : lightSync.setDeviceMode(id, choice as SyncMode)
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
  // The smaller ratio lets the whole area fit: a box with half its width and three quarters of its
  // height gives 0.5. A box not measured yet gives 0, which becomes 1.
  const zoom = Math.min(width / previewArea.width, height / previewArea.height) || 1
  return (
    <div ref={box} className={styles.previewBox}>
      <div data-preview className={styles.preview} style={{ ...previewArea, zoom }}>
        <SurfaceView mode={mode} />
        {isStopped && <p>{getString('lightSync_preview_stopped')}</p>}
        {shown.map(id => (
          <Region key={id} id={id} />
        ))}
      </div>
    </div>
  )
}

export function LightSyncPreviewPanel() {
  // Without a selected keyboard, or with one that has no mode yet, this is 'rhythm'.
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
