import type { ReactNode } from 'react'
import IconRestore from '~icons/mingcute/back-2-line'
import type { MouseMagAxisLevels } from '@/device/core/mouse-settings'
import { useStoreValue } from '@/kit/render-hooks'
import { HelpButton } from '@/kit/HelpButton'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { areDifferent, type ButtonChoice } from './button-levels'
import css from './magnetic.module.css'

export const axisOf = (store: AppStore) => store.getCurrentDevice().鼠标设置.鼠标磁轴

interface LevelsBlockProps {
  title: string
  choice: ButtonChoice
  /** What it sets, and what it says when the two buttons differ in that. */
  levels: (keyof MouseMagAxisLevels)[]
  difference: string
  cannotReset?: boolean
  onReset: () => void
  children: ReactNode
  /** Stands at the end of the title's line. */
  control?: ReactNode
}

/** Some levels of the chosen buttons, with a way back to what the mouse came with. */
export function LevelsBlock({ title, choice, levels, difference, ...props }: LevelsBlockProps) {
  const isMixed = useStoreValue(store => areDifferent(axisOf(store), choice, levels))
  return (
    <section className={css.block} aria-label={title}>
      <header>
        <h3>{title}</h3>
        <button
          type="button"
          title={`${getString('重置')}${getString('：')}${title}`}
          {...usedIf(!props.cannotReset, props.onReset)}
        >
          <IconRestore />
        </button>
        {isMixed && <HelpButton text={difference} />}
        {props.control}
      </header>
      {props.children}
    </section>
  )
}
