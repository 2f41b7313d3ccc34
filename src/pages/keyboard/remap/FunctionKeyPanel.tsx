/*
 * Offers the functions of the keyboard and of a mouse in two lists. The store holds them
 * differently, a keyboard function by its name and a mouse function by its value in
 * mouseFunctionTable, so the latter is turned back into a name before the header and the cells can
 * show it. Which of the two is set also decides the kind of remap on confirming.
 */
import { foreign } from '@/common/foreign-text'
import { functionIcons } from '@/templates/icons'
import { useEffect } from 'react'
import {
  type DeviceFunctionName,
  deviceFunctionTable,
  mouseFunctionOf,
  mouseFunctions,
  mouseFunctionTable,
} from '@/device/codec/key-action-tables'
import { SpecialKeyCell } from '@/keyboards/SpecialKeyCell'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 设置改键 } from '@/store/keys/remap'
import { pickFunction } from '@/store/keys/selection'
import { PickList } from './KeyChoices'
import { RemapForm } from './RemapForm'

const functions = Object.keys(deviceFunctionTable) as DeviceFunctionName[]

/**
 * Reads the store at the click, not at the last render. It doesn't check that something is picked:
 * RemapForm keeps its button disabled until then.
 */
const confirm = () => 设置改键(appStore, appStore.改键_选中的特殊按键 ? '功能键' : '鼠标按键')

/** Gives the selected key a function of the keyboard or of a mouse. */
export function FunctionKeyPanel() {
  const pickedFunction = useStoreValue(store => store.改键_选中的特殊按键)
  const mouseValue = useStoreValue(store => store.改键_选中的鼠标按键)
  // A keyboard function goes before a mouse function, in the same order as in confirm.
  const picked = pickedFunction ?? mouseFunctionOf(mouseValue)
  // Runs only on leaving, so that a function picked here doesn't wait in the store for another
  // panel.
  useEffect(() => () => pickFunction(appStore, null), [])
  return (
    <RemapForm picked={picked && getString(foreign(picked))} hint={getString('请选择功能')} onConfirm={confirm}>
      <PickList title={getString('功能')} columns={9}>
        {functions.map(name => (
          <SpecialKeyCell
            key={name}
            type={name}
            icon={functionIcons[name]}
            isCurrent={name === picked}
            onClick={() => pickFunction(appStore, name)}
          />
        ))}
      </PickList>
      <PickList title={getString('鼠标功能')} columns={4}>
        {mouseFunctions.map(name => (
          <SpecialKeyCell
            key={name}
            type={name}
            icon={functionIcons[name]}
            isCurrent={name === picked}
            onClick={() => pickFunction(appStore, null, mouseFunctionTable[name])}
          />
        ))}
      </PickList>
    </RemapForm>
  )
}
