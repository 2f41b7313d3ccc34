/*
 * Shows the region of the selected keyboard in number fields and hands each change to the painter
 * of that keyboard. No copy is kept here: the values are read from the painter, and position, size
 * and angle each go back through their own setter.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { LightSyncNumberField } from '../inputs/LightSyncNumberField'
import { lightSync } from '../light-sync'
import styles from '../light-sync.module.css'
import { MIN_HEIGHT, MIN_WIDTH, MOST } from '../region/region'
import { PanelPart } from './PanelPart'

/** Where the selected keyboard looks, as numbers. */
export function RegionPanel() {
  // Read before the early return, because hooks must run in the same order at each render, also
  // with no keyboard selected.
  const region = useStoreValue(() => lightSync.selectedDevice?.painter.region)
  const painter = lightSync.selectedDevice?.painter
  if (!region || !painter) return null
  // Rounded for display alone. The setters get the other value of a pair unrounded: with sy at
  // 20.6, changing x to 12 calls setPos(12, 20.6), so editing one field does not shift the other.
  const [x, y, width, height] = [region.sx, region.sy, region.sw, region.sh].map(Math.round)
  return (
    <PanelPart title={getString('lightSync_region_title')}>
      <div className={styles.regionFields}>
        <LightSyncNumberField
          label={getString('lightSync_region_x')}
          unit="px"
          value={x}
          onChange={changed => painter.setPos(changed, region.sy)}
        />
        <LightSyncNumberField
          label={getString('lightSync_region_y')}
          unit="px"
          value={y}
          onChange={changed => painter.setPos(region.sx, changed)}
        />
        <LightSyncNumberField
          label={getString('lightSync_region_angle')}
          unit="°"
          min={-180}
          max={180}
          value={region.rotation}
          onChange={changed => painter.setRotation(changed)}
        />
        <LightSyncNumberField
          label={getString('lightSync_region_width')}
          unit="px"
          min={MIN_WIDTH}
          max={MOST}
          value={width}
          onChange={changed => painter.setSize(changed, region.sh)}
        />
        <LightSyncNumberField
          label={getString('lightSync_region_height')}
          unit="px"
          min={MIN_HEIGHT}
          max={MOST}
          value={height}
          onChange={changed => painter.setSize(region.sw, changed)}
        />
      </div>
    </PanelPart>
  )
}
