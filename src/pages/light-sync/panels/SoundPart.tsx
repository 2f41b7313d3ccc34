/*
 * Renders the sound source and four sliders that shape how sound is turned into light. Sources and
 * values are read from lightSync.sound, and each control sends back just the one setting it
 * changes. Until there are values, a line of text replaces the controls.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { getString } from '@/languages/strings'
import { LightSyncSliderField } from '../inputs/LightSyncSliderField'
import { lightSync } from '../light-sync'
import styles from '../light-sync.module.css'
import { PanelPart } from './PanelPart'

/**
 * Each name is both the key read from the values and the key sent with a change, so it has to
 * match the configuration's field exactly.
 */
const sliders = [
  { name: 'gain', text: 'lightSync_sound_gain' },
  { name: 'tiltFactor', text: 'lightSync_sound_tilt' },
  { name: 'contrastFactor', text: 'lightSync_sound_contrast' },
  { name: 'releaseFactor', text: 'lightSync_sound_release' },
] as const

/** Which sound is heard, and how. Only the program knows, so there is nothing to set before it has run. */
export function SoundPart() {
  const sources = useStoreValue(() => lightSync.sound.sources.map(({ id, name }) => ({ id, text: name })))
  const values = useStoreValue(() => lightSync.sound.values)
  const title = getString('lightSync_sound_title')
  const source = (
    <div className={styles.large}>
      <SelectBox
        value={values?.audioDeviceId ?? ''}
        options={sources}
        label={getString('lightSync_sound_source')}
        width={190}
        onChange={audioDeviceId => void lightSync.sound.change({ audioDeviceId })}
      />
    </div>
  )
  // This return has to stay below the useStoreValue calls: React needs the same hooks in the same
  // order on each render, with values or without.
  if (!values) {
    return (
      <PanelPart title={title}>
        <p>{getString('lightSync_sound_unknown')}</p>
      </PanelPart>
    )
  }
  // With no sources, aside is false and the picker is left out, but the sliders still show.
  return (
    <PanelPart title={title} aside={sources.length > 0 && source}>
      {sliders.map(({ name, text }) => (
        <LightSyncSliderField
          key={name}
          label={getString(text)}
          value={values[name] ?? 0}
          max={5}
          step={0.05}
          onChange={value => void lightSync.sound.change({ [name]: value })}
        />
      ))}
    </PanelPart>
  )
}
