import type { CSSProperties, ReactNode } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import { lights } from '@/keyboards/keyboard-uses'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { LightColorPicker } from '@/kit/LightColorPicker'
import { LightParamPanel } from '@/kit/LightParamPanel'
import { useStoreValue } from '@/kit/render-hooks'
import { SectionTitle } from '@/kit/Texts'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { currentMode } from '@/store/light-modes'
import { isPowerSaving } from '@/store/light-support'
import css from './effects.module.css'
import { ModeField, type ModeFieldProps } from './ModeField'

const PowerSavingNotice = () => {
  const isSaving = useStoreValue(isPowerSaving)
  return isSaving && <output className={css.notice}>{getString('省电模式下无法设置灯效')}</output>
}

/** In which colour the keys glow; nothing for a light with many. */
function glowOf(store: AppStore): string | undefined {
  if (store.getCurrentDevice()?.light.lightType === 'LightOff') return 'transparent'
  const mode = currentMode(store, 'light')
  return mode?.has_color && mode.color_type === '单色' ? numToUiColor(mode.color_value) : undefined
}

const Keyboard = () => (
  <div className={css.keyboard} style={{ '--glow': useStoreValue(glowOf) } as CSSProperties}>
    <KeyboardView {...lights} />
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
