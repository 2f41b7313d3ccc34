import { type ComponentType, type ReactNode, useState } from 'react'
import { SecondaryTab } from '@/kit/Tabs'
import { getString, type TextKey } from '@/languages/strings'
import css from './SideTabFrame.module.css'

export interface SideTab {
  text: TextKey
  abbreviation?: string
  Panel: ComponentType
}

interface SideTabFrameProps {
  tabs: SideTab[]
  current: number
  onChange: (index: number) => void
  /** Stands below the tabs, whichever of them is open. */
  children?: ReactNode
}

/** A column of tabs beside the panel that they choose. The new panel comes from the side where its tab stands. */
export function SideTabFrame({ tabs, current, onChange, children }: SideTabFrameProps) {
  const [direction, setDirection] = useState<'up' | 'down'>()
  const { text, Panel } = tabs[current]
  const choose = (index: number) => {
    if (index === current) return
    setDirection(index > current ? 'up' : 'down')
    onChange(index)
  }
  return (
    <div className={css.frame}>
      <div className={css.column}>
        <div role="tablist">
          {tabs.map((tab, i) => (
            <SecondaryTab
              key={tab.text}
              text={getString(tab.text)}
              abbreviation={tab.abbreviation}
              isCurrent={i === current}
              onClick={() => choose(i)}
            />
          ))}
        </div>
        {children}
      </div>
      <div className={css.body}>
        <div key={text} className={css.panel} data-slide={direction}>
          <Panel />
        </div>
      </div>
    </div>
  )
}
