/*
 * Offers the figures and a file of the user's as one choice, together with the size of the
 * drawing. Settings for colour and sound appear while a figure is chosen and go away for a file,
 * which brings its own pictures. Preset, file and scale are held by lightSync and its rhythm
 * surface; the panel reads them from there and writes changes back.
 */
import { type ChangeEvent, useRef } from 'react'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { LightSyncSliderField } from '../inputs/LightSyncSliderField'
import { FILE, lightSync } from '../light-sync'
import styles from '../light-sync.module.css'
import type { PlayMode } from '../painters/figures'
import { FigureColour } from './FigureColour'
import { FigureIcon } from './FigureIcon'
import { PanelPart } from './PanelPart'
import { SoundPart } from './SoundPart'

const figureTexts = {
  spectrum: 'lightSync_figure_spectrum',
  circle: 'lightSync_figure_circle',
  'tri-cicle': 'lightSync_figure_tripleCircle',
  matrix: 'lightSync_figure_matrix',
  triangle: 'lightSync_figure_triangle',
} as const satisfies Record<PlayMode, string>

/**
 * The order of the table above is the order of the buttons. Object.keys returns plain strings,
 * hence the cast.
 */
const figures = Object.keys(figureTexts) as PlayMode[]

/**
 * The visible button passes its click on to a hidden file input, so it can look like the figure
 * buttons.
 */
function FileButton({ isCurrent }: { isCurrent: boolean }) {
  const input = useRef<HTMLInputElement>(null)
  // The name is shown while the file is the current choice; otherwise the button has its general
  // text.
  const name = useStoreValue(() => lightSync.file?.name)
  const show = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Taken out before the input is emptied, since that clears the list too. Without a chosen file
    // this is undefined and nothing is shown.
    const [file] = target.files ?? []
    // Else nothing happens when a file is chosen once more.
    target.value = ''
    if (file) void lightSync.showFile(file)
  }
  return (
    <>
      <button
        type="button"
        aria-pressed={isCurrent}
        title={isCurrent ? name : getString('lightSync_figure_fileHint')}
        onClick={() => input.current!.click()}
      >
        <FigureIcon figure={FILE} />
        <span>{(isCurrent && name) || getString('lightSync_figure_file')}</span>
      </button>
      <input ref={input} type="file" hidden accept="video/*,image/*" onChange={show} />
    </>
  )
}

/** What is drawn to the music: which figure, in which colours, from which sound. */
export function RhythmPanel() {
  const presetId = useStoreValue(() => lightSync.presetId)
  // Held as a share and shown in percent: 0.35 appears as 35. Rounding hides remainders, as 0.29 *
  // 100 gives 28.999999999999996.
  const scale = useStoreValue(() => lightSync.surfaces.rhythm.scale)
  return (
    <>
      <PanelPart title={getString('lightSync_figure_title')}>
        <ChoiceGroup label={getString('lightSync_figure_title')} className={styles.figures}>
          {figures.map(figure => (
            <button
              key={figure}
              type="button"
              aria-pressed={figure === presetId}
              onClick={() => lightSync.setPresetId(figure)}
            >
              <FigureIcon figure={figure} />
              <span>{getString(figureTexts[figure])}</span>
            </button>
          ))}
          <FileButton isCurrent={presetId === FILE} />
        </ChoiceGroup>
        <LightSyncSliderField
          label={getString('lightSync_figure_size')}
          value={Math.round(scale * 100)}
          min={10}
          suffix="%"
          onChange={percent => lightSync.surfaces.rhythm.setScale(percent / 100)}
        />
      </PanelPart>
      {presetId !== FILE && (
        <>
          <FigureColour />
          <SoundPart />
        </>
      )}
    </>
  )
}
