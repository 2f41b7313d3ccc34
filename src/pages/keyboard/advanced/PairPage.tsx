import { useLayoutEffect } from 'react'
import { hasSwitch } from '@/keyboards/key-selection'
import { typedKeyOf } from '@/keyboards/typed-key'
import { onFirstClick } from '@/kit/first-click'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { type PairKind, 同步到界面_高级键_SnapKey } from '@/store/keys/key-pairs'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { onceRead } from '../key-request'
import css from './advanced.module.css'
import { confirmPair } from './confirm'
import { DksFunctionKeyCell, FirstKeyCell, SecondKeyCell } from './KeyCells'
import { boundTo, useAdvancedPage, useTypedKeys } from './use-advanced-page'

const explanations = {
  SnapKey: '绑定2个选定的按键',
  MDS: '绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值',
} as const

const slots = { 按键1: FirstKeyCell, 按键2: SecondKeyCell }
type Slot = keyof typeof slots

function chooseKeyFor(slot: Slot): void {
  appStore.state_高级键_SnapKey.选中类型 = slot
  appStore.isHighlightKeyboard = true
}

function changeSlot(): void {
  const page = appStore.state_高级键_SnapKey
  page.选中类型 = page.选中类型 === '按键1' ? '按键2' : '按键1'
}

/** Only keys that can be bound when they are clicked: a turned knob types too, and so does another keyboard. */
function type(typed: string): void {
  const page = appStore.state_高级键_SnapKey
  const code = typedKeyOf(appStore, typed)
  if (code && hasSwitch(appStore, code)) page[page.选中类型] = code
}

/** An advanced key that was set on another page would lose its function to the pair, whose first key it would be. */
function leaveAdvancedKey(): void {
  const { stroke, held } = boundTo(appStore)
  if (stroke || held) reset_键盘状态_UI层(appStore)
}

function PairPage({ kind }: { kind: PairKind }) {
  useLayoutEffect(leaveAdvancedKey, [])
  useAdvancedPage(kind, store => 同步到界面_高级键_SnapKey(store, kind))
  const page = useStoreValue(store => store.state_高级键_SnapKey)
  const explanation = useStoreValue(store => onceRead(store, explanations[kind]))
  useTypedKeys(true, type, changeSlot)
  return (
    <div className={css.pair}>
      <p>{getString(explanation)}</p>
      <div>
        {(['按键1', '按键2'] as const).map(slot => {
          const Icon = slots[slot]
          const code = page[slot]
          return (
            <div key={slot} className={css.place}>
              <Icon />
              <span>{getString(slot)}</span>
              <DksFunctionKeyCell
                label={getString(slot)}
                codes={code ? [code] : []}
                isSelected={page.选中类型 === slot}
                onClick={() => chooseKeyFor(slot)}
              />
            </div>
          )
        })}
      </div>
      <StandardButton
        text={getString('确认应用')}
        isReady={Boolean(page.按键1 && page.按键2)}
        // The second click of a double one finds no keys here any more.
        onClick={onFirstClick(() => confirmPair(appStore, kind))}
      />
    </div>
  )
}

/** The key that was pressed last counts while both are held. */
export const SnapKeyPage = () => <PairPage kind="SnapKey" />

/** The keyboard presses both in turn while both are held. */
export const MdsPage = () => <PairPage kind="MDS" />
