/*
 * Lets the user pick a switch type and apply it to the selected keys. A click on a type only notes
 * it in the store; the confirm button then saves it. Until something is picked, the type that
 * mostUsedSwitchType gives is shown as chosen.
 */
import { useLayoutEffect } from 'react'
import { foreign } from '@/common/foreign-text'
import { SwitchTypeCell } from '@/keyboards/SwitchTypeCell'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { mostUsedSwitchType, 保存轴体设置, 轴体颜色字典 } from '@/store/keys/switch-choice'
import { supportedSwitchTypes, switchDisplayText } from '@/store/keys/switch-types'
import { SelectionBar } from './SelectionBar'
import css from './travel.module.css'

function ConfirmButton({ onClick }: { onClick: () => void }) {
  // The result is a boolean, so a selection that grows from one key to two leaves this value the
  // same.
  const hasKeys = useStoreValue(store => store.当前选中按键_多键.length > 0)
  return <StandardButton text={getString('确认应用')} disabled={!hasKeys} onClick={onClick} />
}

/**
 * Undefined stands for no pick, which brings the most used type back as the chosen one.
 */
const pick = (type?: string) => void (appStore.轴体设置_当前选中轴体 = type)

/** Tells the keyboard which switches its keys carry, after the user has changed some. */
export default function SwitchTypePanel() {
  const picked = useStoreValue(store => store.轴体设置_当前选中轴体)
  const mostUsed = useStoreValue(mostUsedSwitchType)
  const chosen = picked ?? mostUsed
  const types = useStoreValue(supportedSwitchTypes)
  const names = useStoreValue(switchDisplayText)
  const colors = useStoreValue(轴体颜色字典)
  // The pick lives in the store and would outlast the panel; clearing it on unmount lets the next
  // visit start from the most used type.
  useLayoutEffect(() => () => pick(undefined), [])
  const confirm = () => {
    // The chosen type may only be the fallback and not yet be in the store. Saving is handed
    // nothing but the store, so this has to come first.
    pick(chosen)
    保存轴体设置(appStore)
  }
  return (
    <div className={css.panel}>
      <SelectionBar />
      <p className={css.hint}>{getString('更换键盘轴体之后')}</p>
      <ChoiceGroup label={getString('轴体设置')} className={css.switches}>
        {types.map((type, i) => (
          <SwitchTypeCell
            key={type}
            color={colors[type]}
            number={i + 1}
            displayText={getString(foreign(names[type] ?? type))}
            isSelected={type === chosen}
            onClick={() => pick(type)}
          />
        ))}
      </ChoiceGroup>
      <footer>
        <ConfirmButton onClick={confirm} />
      </footer>
    </div>
  )
}
