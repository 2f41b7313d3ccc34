/*
 * Lists the devices of the light sync, each with a button to show or hide it, its name and a
 * choice of mode. The rows are built afresh from the lightSync store, and each control writes to
 * that store under the key of its device. Clicking a row selects its device.
 */
import IconHidden from '~icons/mingcute/eye-close-line'
import IconShown from '~icons/mingcute/eye-2-line'
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { getString } from '@/languages/strings'
import { deviceKeyOf, lightSync } from './light-sync'
import styles from './light-sync.module.css'
import { modeOptions } from './mode-options'
import type { DeviceMode } from './stored-choices'

/**
 * The painter is left out of the rows, and the selection is worked out here so that a row need not
 * read the store. Row takes its type from this result, so a field added here reaches it without a
 * second declaration.
 */
const rowsOf = () =>
  lightSync.devices.map(({ painter: _painter, ...entry }) => ({
    ...entry,
    key: deviceKeyOf(entry),
    isSelected: deviceKeyOf(entry) === lightSync.selectedDeviceId,
  }))

function Row({ row }: { row: ReturnType<typeof rowsOf>[number] }) {
  const { key, name, visible, mode, isSelected, supportSendSyncColor } = row
  // Nothing is written if the row is already selected. The name button has no handler of its own:
  // its click bubbles up to the row, which lets the keyboard select a device too. The cell with
  // the eye stops its clicks, or hiding a device would also select it.
  const select = () => isSelected || lightSync.setSelectedDeviceId(key)
  // The text names what a click will do, not the present state: a visible device offers to hide.
  const eyeText = getString(visible ? 'lightSync_action_hide' : 'lightSync_action_show')
  // The choice 'not-selected' is ignored, so the list cannot take a mode away again. A device
  // without supportSendSyncColor keeps its row, but its mode cannot be changed.
  return (
    <div role="row" className={styles.row} aria-selected={isSelected} onClick={select}>
      <div role="cell" onClick={event => event.stopPropagation()}>
        <button
          type="button"
          className={styles.eye}
          data-hidden={!visible}
          title={`${name}: ${eyeText}`}
          onClick={() => lightSync.toggleDeviceVisible(key)}
        >
          {visible ? <IconShown /> : <IconHidden />}
        </button>
      </div>
      <div role="cell">
        <button type="button" className={styles.deviceName} aria-pressed={isSelected} data-hidden={!visible}>
          {name}
        </button>
      </div>
      <div role="cell" className={styles.large}>
        <SelectBox<DeviceMode>
          value={mode}
          placeholder={getString('lightSync_modeOption_none')}
          options={modeOptions()}
          onChange={chosen => chosen !== 'not-selected' && lightSync.setDeviceMode(key, chosen)}
          label={`${name}, ${getString('lightSync_deviceTable_mode')}`}
          disabled={!supportSendSyncColor}
        />
      </div>
    </div>
  )
}

/** The keyboards that can follow, each with what it follows. */
export function LightSyncDeviceTable() {
  const rows = useStoreValue(rowsOf)
  return (
    <div role="table" className={styles.table}>
      <div role="row" className={styles.tableHead}>
        <span role="columnheader">{getString('lightSync_deviceTable_visibility')}</span>
        <span role="columnheader">{getString('lightSync_deviceTable_name')}</span>
        <span role="columnheader">{getString('lightSync_deviceTable_mode')}</span>
      </div>
      {rows.map(row => (
        <Row key={row.key} row={row} />
      ))}
      {!rows.length && <p>{getString('lightSync_deviceTable_empty')}</p>}
    </div>
  )
}
