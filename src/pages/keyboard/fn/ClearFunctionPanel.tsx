import { useLayoutEffect } from 'react'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { canClearFunction, Fn层设置_清空功能 } from '@/store/keys/remap'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { HalvedPanel } from '../remap/HalvedPanel'

function ClearButton() {
  const isEnabled = useStoreValue(canClearFunction)
  return (
    <StandardButton text={getString('清空功能')} disabled={!isEnabled} onClick={() => Fn层设置_清空功能(appStore)} />
  )
}

/** Takes the selected key's function off the Fn layer. A key that was selected for something else must be chosen anew. */
export function ClearFunctionPanel() {
  useLayoutEffect(() => {
    reset_键盘状态_UI层(appStore)
    requestRedraw()
  }, [])
  const explanation = [
    getString('清空功能说明文本_1'),
    getString('清空功能说明文本_2'),
    getString('清空功能说明文本_3'),
  ]
  return <HalvedPanel title={getString('清空功能')} explanation={explanation} button={<ClearButton />} />
}
