/*
 * Lays out the page of one light: a drawing of the keyboard, the choice of modes, and the controls
 * for colour and parameters. The `light` prop decides whose modes and values are edited, while the
 * drawing reads the main light. The drawing gets its colours in two ways: as one colour for the
 * whole keyboard in the CSS variable --glow, or key by key from a painted frame if one is known.
 */
import type { CSSProperties, ReactNode } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import type { LightFrame } from '@/device/core/device-state-model'
import { lights } from '@/keyboards/keyboard-uses'
import type { KeyboardUse } from '@/keyboards/KeyboardKeys'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { LightColorPicker } from '@/kit/LightColorPicker'
import { LightParamPanel } from '@/kit/LightParamPanel'
import { useStoreValue } from '@/kit/render-hooks'
import { SectionTitle } from '@/kit/Texts'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { isLit } from '@/store/lights/light-editor'
import { currentMode } from '@/store/lights/light-modes'
import { DARK, isPowerSaving } from '@/store/lights/light-support'
import css from './effects.module.css'
import { ModeField, type ModeFieldProps } from './ModeField'

const PowerSavingNotice = () => {
  const isSaving = useStoreValue(isPowerSaving)
  return isSaving && <output className={css.notice}>{getString('省电模式下无法设置灯效')}</output>
}

/** In which colour the keys glow; nothing for a light with many. */
function glowOf(store: AppStore): string | undefined {
  // 'transparent' is not the same as undefined here: undefined leaves --glow unset, so the
  // stylesheet decides what the keys look like.
  if (store.getCurrentDevice().light.lightType === DARK) return 'transparent'
  const mode = currentMode(store, 'light')
  // Both conditions are needed: the mode must have a colour at all and be of the single-colour
  // type, else its color_value is not used.
  return mode?.has_color && mode.color_type === '单色' ? numToUiColor(mode.color_value) : undefined
}

/** What was painted for the light, if the page knows that; of an animation the first frame that isn't dark. */
function paintingOf(store: AppStore): LightFrame | undefined {
  const { light, 灯效编辑: painted } = store.getCurrentDevice()
  // With two dark frames before a red one, the red one is taken. If no frame is lit, the result is
  // undefined and the keys are drawn as for other modes.
  if (light.lightType === 'LightUserColor') return painted.已知动画.find(isLit)
  // The option value of the mode is used as the index of the layer as it stands, without an
  // offset; a layer not known yet gives undefined.
  return light.lightType === 'LightUserPicture' ? painted.已知图层[light.data.LightUserPicture.option_value] : undefined
}

const paintedKeys: KeyboardUse = {
  ...lights,
  // The frame is searched by key code. A key that it doesn't list gets 0.
  look: (store, code) => ({ color: paintingOf(store)?.allKey.find(({ key }) => key === code)?.rgb ?? 0 }),
}

const hasManyColours = (store: AppStore) => currentMode(store, 'light')?.color_type === '炫彩'

const Keyboard = () => (
  <div
    className={css.keyboard}
    data-many-colours={useStoreValue(hasManyColours)}
    style={{ '--glow': useStoreValue(glowOf) } as CSSProperties}
  >
    <KeyboardView {...(useStoreValue(store => paintingOf(store) !== undefined) ? paintedKeys : lights)} />
  </div>
)

/** The modes of one of a keyboard's lights, and the values of the mode that it is in. */
export const LightPanel = ({ children, ...field }: ModeFieldProps & { children?: ReactNode }) => (
  <div className={css.page}>
    <Keyboard />
    <div className={css.settings} {...useClosedUntil()}>
      <section className={css.effects}>
        <header>
          <SectionTitle text={getString('灯效')} />
          <PowerSavingNotice />
        </header>
        <ModeField {...field} />
        {children}
      </section>
      <section className={css.card}>
        <h3>{getString('颜色')}</h3>
        <LightColorPicker type={field.light} />
        <LightParamPanel type={field.light} />
      </section>
    </div>
  </div>
)
