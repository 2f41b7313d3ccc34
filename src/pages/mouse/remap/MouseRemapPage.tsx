import { useLayoutEffect } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { currentLayer, selectButton } from '@/store/mouse-remap'
import { MouseButtonPicture } from '../picture/MouseButtonPicture'
import css from './remap.module.css'

/** The mouse with its buttons; a click selects one. */
function MouseArea() {
  const layout = useStoreValue(store => store.getCurrentDevice()?.deviceType.mouseLayout)
  const configs = useStoreValue(store => currentLayer(store)?.configs)
  const { 当前选择的鼠标按键: button, 当前选择的鼠标按键_index: index } = useStoreValue(store => store.state_鼠标改键)
  return (
    <div className={css.mouse}>
      <MouseButtonPicture
        layout={layout}
        configs={configs}
        value={button}
        index={index}
        isLight
        onClick={({ value, index }) => selectButton(appStore, { original: value, index })}
      />
    </div>
  )
}

export function Mouse_改键设置() {
  useLayoutEffect(() => () => selectButton(appStore), [])
  return (
    <div className={css.page}>
      <MouseArea />
    </div>
  )
}
