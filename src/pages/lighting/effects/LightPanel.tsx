import type { ReactNode } from 'react'
import { lights } from '@/keyboards/keyboard-uses'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { LightColorPicker } from '@/kit/LightColorPicker'
import { LightParamPanel } from '@/kit/LightParamPanel'
import { useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { type LightName, modesOf } from '@/store/light-modes'
import { isPowerSaving } from '@/store/light-support'
import css from './effects.module.css'

interface ModeFieldProps {
  light: LightName
  titleOf: (mode: string) => string
  isUsable?: (mode: string) => boolean
  onChoose: (mode: string) => void
}

function ModeField({ light, titleOf, isUsable = () => true, onChoose }: ModeFieldProps) {
  const modes = useStoreValue(store => modesOf(store.getCurrentDevice()!, light))
  const current = useStoreValue(store => store.getCurrentDevice()![light].lightType)
  return (
    <div className={css.modes} role="group" aria-label={getString('灯效')}>
      {modes.map(mode => (
        <SvgStateButton
          key={mode}
          type="选项"
          text={titleOf(mode)}
          w={120}
          h={40}
          isCurrent={mode === current}
          disabled={!isUsable(mode)}
          onClick={() => onChoose(mode)}
        />
      ))}
    </div>
  )
}

const PowerSavingNotice = () => {
  const isSaving = useStoreValue(isPowerSaving)
  return isSaving && <output className={css.notice}>{getString('省电模式下无法设置灯效')}</output>
}

/** The modes of one of a keyboard's lights, and the values of the mode that it is in. */
export const LightPanel = ({ children, ...field }: ModeFieldProps & { children?: ReactNode }) => (
  <div className={css.page}>
    <div className={css.keyboard}>
      <KeyboardView {...lights} />
    </div>
    <div className={css.settings}>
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
