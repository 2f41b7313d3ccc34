import { useState } from 'react'
import { type SideTab, SideTabFrame } from '../SideTabFrame'
import { ComboKeyPanel } from './ComboKeyPanel'
import { DisableKeyPanel } from './DisableKeyPanel'
import { FunctionKeyPanel } from './FunctionKeyPanel'

const tabs: SideTab[] = [
  { text: '组合键', Panel: ComboKeyPanel },
  { text: '功能', Panel: FunctionKeyPanel },
  { text: '禁用按键', Panel: DisableKeyPanel },
]

/** Gives the key that is selected on the keyboard above another function. */
export function RemapTabPanel() {
  const [current, setCurrent] = useState(0)
  return <SideTabFrame tabs={tabs} current={current} onChange={setCurrent} />
}
