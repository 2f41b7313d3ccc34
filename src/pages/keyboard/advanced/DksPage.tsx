/*
 * Edits the combinations of the selected key and their stroke points, both kept in state_高级键_动态键程.
 * Key codes and points are two arrays that belong together by row index, and currentRow says which
 * row gets the next key. Picks, typed keys, row clicks and trigger bars change the store, and the
 * page is drawn from it again. The function that writes to the device is handed over only in
 * confirm.
 */
import { memo } from 'react'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { HelpButton } from '@/kit/HelpButton'
import { useStoreValue } from '@/kit/render-hooks'
import { getString, useLanguage } from '@/languages/strings'
import {
  handleClick_组合键_动态行程,
  typedInto,
  同步到界面_高级键_动态键程,
  同步到设备_高级键_dks_组合键,
} from '@/store/keys/advanced-keys'
import { appStore } from '@/store/app-store'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { 选中按键行程最大值 } from '@/store/keys/travel'
import { useOnProfile } from '../use-on-profile'
import { AdvancedKeyShell } from './AdvancedKeyShell'
import { confirmKey } from './confirm'
import css from './dks.module.css'
import { pressedOnes, type StrokePoints } from './dks-points'
import { DksTriggerBar } from './DksTriggerBar'
import {
  AdvancedKeyCell,
  DksFunctionKeyCell,
  LiftCustomTravelCell,
  LiftMaxTravelCell,
  PressCustomTravelCell,
  PressMaxTravelCell,
} from './KeyCells'
import { TriggerDialog, travelText } from './TriggerDialog'
import { useAdvancedPage, useTypedKeys } from './use-advanced-page'

/**
 * Stands outside the component so that it is the same function in every render, as
 * AdvancedKeyShell demands of onPick.
 */
const pick = (code: string) => handleClick_组合键_动态行程(appStore, code)

/**
 * Reads the row from the store at the moment of the key press, so it needs no value from a render.
 */
function type(code: string): void {
  const { array_组合键: rows, currentRow } = appStore.state_高级键_动态键程
  rows[currentRow] = typedInto(rows[currentRow], code)
}

function chooseRow(row: number): void {
  appStore.state_高级键_动态键程.currentRow = row
}

/**
 * Makes the row the target and highlights the key grid, where the next pick is meant for it.
 */
function chooseKeysFor(row: number): void {
  chooseRow(row)
  appStore.isHighlightKeyCells = true
}

/**
 * The selection is reset only if confirmKey answers with a truthy value; otherwise this leaves it
 * alone, so the user can go on with the same key.
 */
function confirm(): void {
  if (confirmKey(appStore, 同步到设备_高级键_dks_组合键)) reset_键盘状态_UI层(appStore)
}

/** The stroke of a key with its four points, from left to right. */
function Stroke({ onTrigger }: { onTrigger: () => void }) {
  // One value serves both outer points, on the way down and on the way up, so either cell opens
  // the same dialog.
  const trigger = travelText(useStoreValue(store => store.state_高级键_动态键程.触发行程))
  const bottom = travelText(useStoreValue(选中按键行程最大值))
  return (
    <div className={css.stroke}>
      <PressCustomTravelCell text={trigger} onClick={onTrigger} />
      <PressMaxTravelCell text={bottom} />
      <LiftMaxTravelCell text={bottom} />
      <LiftCustomTravelCell text={trigger} onClick={onTrigger} />
    </div>
  )
}

interface StrokeRowProps {
  row: number
  /**
   * The memo compares codes and points by reference: a change has to put a new array in the row's
   * place, as onChange below does, or the row would not be drawn again.
   */
  codes: string[]
  points: StrokePoints
  isCurrent: boolean
  disabled: boolean
}

/** One combination, and when it is pressed. Most selected keys have none: their rows are not drawn again. */
const StrokeRow = memo(function StrokeRow({ row, codes, points, isCurrent, disabled }: StrokeRowProps) {
  // Called for its effect alone: the language is not among the props, so the memo would otherwise
  // keep the label in the old one.
  useLanguage()
  const label = `${getString('组合键')} ${row + 1}`
  return (
    <div className={css.row}>
      <DksFunctionKeyCell
        label={label}
        codes={codes}
        isSelected={isCurrent}
        disabled={disabled}
        onClick={() => chooseKeysFor(row)}
      />
      <DksTriggerBar
        label={label}
        points={points}
        disabled={disabled}
        onChange={changed => (appStore.state_高级键_动态键程.array_动态行程[row] = changed)}
      />
    </div>
  )
})

/** Up to four combinations for one key, each pressed at its own points of the stroke. */
export function DksPage() {
  const selected = useAdvancedPage('动态键程', 同步到界面_高级键_动态键程)
  const currentRow = useStoreValue(store => store.state_高级键_动态键程.currentRow)
  const rows = useStoreValue(store => store.state_高级键_动态键程.array_组合键)
  const strokes = useStoreValue(store => store.state_高级键_动态键程.array_动态行程)
  const [isDialogOpen, setDialogOpen] = useOnProfile(false)
  // The last argument moves on to the following row and wraps around: with four rows, row 3 leads
  // to (3 + 1) % 4 = 0.
  useTypedKeys(selected !== null, type, () => chooseRow((currentRow + 1) % rows.length))
  const picked = rows[currentRow]
  // A single true is enough to allow confirming, and a single false is enough to bring up the hint
  // about the “+”; both can hold at once.
  const pressed = pressedOnes(rows, strokes)
  return (
    <AdvancedKeyShell
      picked={picked}
      canConfirm={selected !== null && pressed.includes(true)}
      onPick={pick}
      onConfirm={confirm}
    >
      <div className={css.dks}>
        <AdvancedKeyCell />
        <Stroke onTrigger={() => setDialogOpen(true)} />
        <div className={css.help}>
          <p role="status">
            {getString(pressed.includes(false) ? '请点击“+”设置何时触发' : '在行程的不同位置触发按键')}
          </p>
          <HelpButton text={getString('动态键程说明文本')} position="right" width={280} maxWidth={360} />
        </div>
        <ChoiceGroup className={css.rows}>
          {rows.map((codes, row) => (
            <StrokeRow
              key={row}
              row={row}
              codes={codes}
              points={strokes[row]}
              isCurrent={row === currentRow}
              disabled={selected === null}
            />
          ))}
        </ChoiceGroup>
      </div>
      {isDialogOpen && <TriggerDialog onClose={() => setDialogOpen(false)} />}
    </AdvancedKeyShell>
  )
}
