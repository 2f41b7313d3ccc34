import { fetchedPart } from '@/kit/fetched'
import { useOpenTab } from '@/kit/use-open-tab'
import { withTexts } from '@/languages/strings'
import { type SideTab, SideTabFrame } from '../SideTabFrame'
import { ComboKeyPanel } from './ComboKeyPanel'
import { FunctionKeyPanel } from './FunctionKeyPanel'

const KeyMacroPanel = fetchedPart(() => withTexts(import('./KeyMacroPanel'), 'macros', 'works'))

const tabs: SideTab[] = [
  { text: '组合键', Panel: ComboKeyPanel },
  { text: '宏设置', Panel: KeyMacroPanel },
  { text: '功能', Panel: FunctionKeyPanel },
]

/** Gives the key that is selected on the keyboard above another function. The last tab takes the one that it has. */
export function RemapTabPanel({ last }: { last: SideTab }) {
  const [current, setCurrent] = useOpenTab<number>('functions', 0)
  return <SideTabFrame tabs={[...tabs, last]} current={current} onChange={setCurrent} />
}
