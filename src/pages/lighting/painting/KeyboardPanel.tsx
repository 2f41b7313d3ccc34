/*
 * Offers what can be done with a finished painting: write it to a layer or as an animation, or
 * save it among the works. The read and write functions get just the store, so the chosen layer is
 * put there and not passed along. Reading and writing are locked while isMovingPictures holds, and
 * saving has its own lock. What needs a painting also waits for the first frame.
 */
import { useState } from 'react'
import { SaveToMyWorksDialog } from '@/kit/SaveToMyWorksDialog'
import { SelectBox } from '@/kit/SelectBox'
import { StandardButton } from '@/kit/StateButton'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isMovingPictures } from '@/store/lights/light-support'
import {
  getMaxCustomizationLayer,
  readSeletedCustomizationLayer,
  writeDynamicLightEffects,
  writeSelectedCustomizationLayer,
} from '@/store/lights/light-writes'
import { handleSaveLightEffect } from '@/store/works/light-saving'
import css from './painting.module.css'

function LayerChoice() {
  const count = useStoreValue(store => getMaxCustomizationLayer(store.getCurrentDevice()))
  // The stored layer can be higher than this keyboard allows. With layer 5 and a count of 3, the
  // box shows Math.min(5, 3) = 3.
  const layer = useStoreValue(store => store.state_lightCustomizationPage.selectedCustomizationLayer)
  // Layers count from 1: a count of 3 gives the ids 1, 2 and 3, each with its number as the text.
  const options = Array.from({ length: count }, (_, i) => ({ id: i + 1, text: `${i + 1}` }))
  return (
    <label className={css.layer}>
      {getString('自定义层')}
      <SelectBox
        label={getString('自定义层')}
        value={Math.min(layer, count)}
        options={options}
        width={72}
        onChange={chosen => void (appStore.state_lightCustomizationPage.selectedCustomizationLayer = chosen)}
      />
    </label>
  )
}

type Kind = 'static' | 'dynamic'

function SaveButtons({ isAnimated, hasFrames }: { isAnimated: boolean; hasFrames: boolean }) {
  // The kind whose dialog is open, or undefined for none. One state serves both dialogs, so they
  // can't be open together.
  const [asked, setAsked] = useState<Kind>()
  const [isSaving, setSaving] = useState(false)
  // The title of the work being edited is the name that both dialogs start from.
  const title = useStoreValue(store => store.state_lightCustomizationPage.work.title)
  const save = async (kind: Kind, name: string) => {
    // The dialog closes before the saving starts. From then on isSaving disables the buttons of
    // both kinds, so no second save can begin here until the first has resolved.
    setAsked(undefined)
    setSaving(true)
    await handleSaveLightEffect(appStore, name, kind)
    setSaving(false)
  }
  // A keyboard without animations can still save the painting as a picture.
  const kinds: Kind[] = isAnimated ? ['static', 'dynamic'] : ['static']
  return (
    <section>
      <h3>{getString('保存到我的作品')}</h3>
      {kinds.map(kind => (
        <div key={kind}>
          <StandardButton
            text={getString(kind === 'static' ? '图片' : '动画')}
            disabled={!hasFrames || isSaving}
            style={{ width: '100%' }}
            onClick={() => setAsked(kind)}
          />
          <SaveToMyWorksDialog
            type={kind === 'static' ? 'staticLightEffect' : 'dynamicLightEffect'}
            visible={asked === kind}
            name={title}
            onClose={() => setAsked(undefined)}
            onSave={name => save(kind, name)}
          />
        </div>
      ))}
    </section>
  )
}

/** Brings the picture and the animation to the keyboard and among the works. */
export function KeyboardPanel({ isAnimated }: { isAnimated: boolean }) {
  const hasFrames = useStoreValue(store => store.state_lightCustomizationPage.totalFrames.length > 0)
  // The same condition adds the page of works in subpagesOf, so saving is offered just where the
  // works can be seen.
  const keepsWorks = useStoreValue(store => store.isUseIotSDK)
  const isBusy = useStoreValue(isMovingPictures)
  return (
    <aside className={css.panel}>
      <section>
        <h3>{getString('写入设备')}</h3>
        <LayerChoice />
        <StandardButton
          text={getString('读取图片')}
          disabled={isBusy}
          onClick={() => readSeletedCustomizationLayer(appStore)}
        />
        <StandardButton
          text={getString('写入图片')}
          disabled={isBusy || !hasFrames}
          onClick={() => writeSelectedCustomizationLayer(appStore)}
        />
        {isAnimated && (
          <StandardButton
            text={getString('写入动画')}
            disabled={isBusy || !hasFrames}
            onClick={() => writeDynamicLightEffects(appStore)}
          />
        )}
      </section>
      {keepsWorks && <SaveButtons isAnimated={isAnimated} hasFrames={hasFrames} />}
    </aside>
  )
}
