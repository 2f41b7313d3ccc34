import { MacroPanel } from '@/pages/macros/MacroPanel'
import { appStore } from '@/store/app-store'
import { pickMacro } from '@/store/macros/picked-macro'
import { 设置改键 } from '@/store/keys/remap'
import { RemapForm } from './RemapForm'

/** A macro that the key refuses stays picked, to be played in another way. */
function confirm(): void {
  设置改键(appStore, '宏设置')
  if (!appStore.当前选中按键_单键) pickMacro(appStore)
}

/** Lets the selected key play a macro. */
export default function KeyMacroPanel() {
  return <MacroPanel Form={RemapForm} onConfirm={confirm} />
}
