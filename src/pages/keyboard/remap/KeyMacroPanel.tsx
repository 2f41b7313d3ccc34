import { MacroPanel } from '@/pages/macros/MacroPanel'
import { appStore } from '@/store/app-store'
import { 设置改键 } from '@/store/keys/remap'
import { RemapForm } from './RemapForm'

/** Lets the selected key play a macro. One that the key refuses stays picked, to be played in another way. */
export default function KeyMacroPanel() {
  return <MacroPanel Form={RemapForm} onConfirm={() => 设置改键(appStore, '宏设置')} />
}
