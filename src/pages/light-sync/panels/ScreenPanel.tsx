/*
 * Renders the display settings of the light sync page: a source picker, a row of ratio buttons and
 * a preview of the colours. It holds no state of its own; the values shown are read from
 * lightSync.screen through useStoreValue. A choice goes straight back to that object, and the
 * promise it returns is dropped, so the panel shows a new choice once the store holds it.
 */
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { getString } from '@/languages/strings'
import { lightSync } from '../light-sync'
import styles from '../light-sync.module.css'
import { ScreenColorPreview } from '../painters/ScreenColorPreview'
import { screenRatios } from '../services/screen-sync-controller'
import { PanelPart } from './PanelPart'

/**
 * The key of a ratio, such as 4:3, is both its id and the text on its button, so it needs no
 * translation. Built once, when the module loads.
 */
const ratios = screenRatios.map(({ key }) => ({ id: key, text: key }))

/** Which display is watched, and how much of it. */
export function ScreenPanel() {
  const { screen } = lightSync
  // A display called Left with 2560 by 1440 pixels is listed as "Left (2560 x 1440)". While the
  // list is empty, a line of text stands in place of the select box.
  const displays = useStoreValue(() =>
    screen.screens.map(({ id, name, width, height }) => ({ id, text: `${name} (${width} x ${height})` })),
  )
  const displayId = useStoreValue(() => screen.selectedScreenId)
  const ratio = useStoreValue(() => screen.selectedScreenRatioKey)
  return (
    <>
      <PanelPart title={getString('lightSync_screen_title')}>
        {displays.length ? (
          <div className={styles.large}>
            <SelectBox
              value={displayId}
              options={displays}
              label={getString('lightSync_screen_source')}
              width={300}
              onChange={id => void screen.setSelectedScreen(id)}
            />
          </div>
        ) : (
          <p>{getString('lightSync_screen_unknown')}</p>
        )}
      </PanelPart>
      <PanelPart title={getString('lightSync_screen_ratio')}>
        <ChoiceGroup label={getString('lightSync_screen_ratio')} className={styles.ratios}>
          {ratios.map(({ id, text }) => (
            <button
              key={id}
              type="button"
              aria-pressed={id === ratio}
              onClick={() => void screen.setSelectedScreenRatio(id)}
            >
              {text}
            </button>
          ))}
        </ChoiceGroup>
      </PanelPart>
      <PanelPart title={getString('lightSync_screen_colours')}>
        <ScreenColorPreview />
      </PanelPart>
    </>
  )
}
