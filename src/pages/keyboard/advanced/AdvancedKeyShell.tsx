import { memo, type ReactNode } from 'react'
import { BasicKeyCell } from '@/keyboards/BasicKeyCell'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { mostKeysOf } from '@/store/keys/advanced-keys'
import { keyRequest } from '../key-request'
import css from './advanced.module.css'

interface KeyCellGridProps {
  /** Codes with blanks between them: an unchanged text keeps all cells from being drawn again. */
  picked: string
  isFull: boolean
  onPick: (code: string) => void
}

const KeyCellGrid = memo(function KeyCellGrid({ picked, isFull, onPick }: KeyCellGridProps) {
  const { all } = useMultilingualKeyCells().multilingualKeyCodeCellText
  const codes = picked.split(' ')
  return Object.entries(all).map(([code, text]) => (
    <BasicKeyCell
      key={code}
      text={text}
      press={codes.includes(code)}
      disabled={isFull && !codes.includes(code)}
      onClick={() => onPick(code)}
    />
  ))
})

/** All keys that there are, closed as one while none is selected that they could be for. */
function KeysToPick(props: KeyCellGridProps) {
  const isClosed = useStoreValue(store => !store.当前选中按键_单键)
  const isHighlighted = useStoreValue(store => store.isHighlightKeyCells)
  return (
    <ChoiceGroup
      label={getString('组合键')}
      className={css.keys}
      // What can't be pressed yet can be looked through.
      tabIndex={isClosed ? 0 : undefined}
      data-scrolls
      data-highlighted={isHighlighted}
    >
      <fieldset className={css.closable} disabled={isClosed}>
        <KeyCellGrid {...props} />
      </fieldset>
    </ChoiceGroup>
  )
}

/** Says what to do next. */
function NextStep({ most }: { most: number }) {
  const isSelected = useStoreValue(store => store.当前选中按键_单键 !== null)
  const request = useStoreValue(keyRequest)
  const limit = most === 1 ? '组合键最多可选择1个字符' : '组合键最多可选择3个字符'
  return <p role="status">{getString(isSelected ? limit : request)}</p>
}

interface AdvancedKeyShellProps {
  /** The keys in the current place. */
  picked: string[]
  canConfirm: boolean
  /** Must stay the same function while the place does. */
  onPick: (code: string) => void
  onConfirm: () => void
  children: ReactNode
}

/** What a key shall do on the left; on the right the keys to choose from. */
export function AdvancedKeyShell({ picked, canConfirm, onPick, onConfirm, children }: AdvancedKeyShellProps) {
  const most = useStoreValue(mostKeysOf)
  return (
    <div className={css.shell}>
      <div className={css.binding}>{children}</div>
      <div className={css.choice}>
        <header>
          <NextStep most={most} />
          <StandardButton text={getString('确认应用')} disabled={!canConfirm} onClick={onConfirm} />
        </header>
        <KeysToPick picked={picked.join(' ')} isFull={picked.length >= most} onPick={onPick} />
      </div>
    </div>
  )
}
