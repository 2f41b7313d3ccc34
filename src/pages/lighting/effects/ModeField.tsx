/*
 * Draws a button for each mode that modesOf gives for a light and marks the one that equals its
 * lightType. It keeps no choice of its own: a click only calls onChoose, and the mark moves once
 * the store has changed. Titles and limits come from the caller.
 */
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { type LightName, modesOf } from '@/store/lights/light-modes'
import css from './effects.module.css'

export interface ModeFieldProps {
  light: LightName
  titleOf: (mode: string) => string
  /**
   * If this is left out, no mode is disabled.
   */
  isUsable?: (mode: string) => boolean
  onChoose: (mode: string) => void
}

export function ModeField({ light, titleOf, isUsable = () => true, onChoose }: ModeFieldProps) {
  const modes = useStoreValue(store => modesOf(store.getCurrentDevice(), light))
  const current = useStoreValue(store => store.getCurrentDevice()[light].lightType)
  return (
    <ChoiceGroup label={getString('灯效')} className={css.modes}>
      {modes.map(mode => (
        <SvgStateButton
          key={mode}
          type="选项"
          text={titleOf(mode)}
          w={112}
          h={40}
          isCurrent={mode === current}
          disabled={!isUsable(mode)}
          onClick={() => onChoose(mode)}
        />
      ))}
    </ChoiceGroup>
  )
}
