/*
 * Draws titled grids of cells to pick from. PickList is the bare grid and takes cells of any kind;
 * KeyChoices fills two of them with key codes. Neither remembers a pick: the caller passes what is
 * picked and learns of clicks through onPick.
 */
import type { CSSProperties, ReactNode } from 'react'
import { BasicKeyCell } from '@/keyboards/BasicKeyCell'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { getString } from '@/languages/strings'
import { onOneLine } from './picks'
import css from './remap.module.css'

interface PickListProps {
  title: string
  columns: number
  /** Whether its cells may be less high than wide. */
  shrinks?: boolean
  children: ReactNode
}

/**
 * The number of columns reaches the styles as a custom property, which React's CSSProperties
 * doesn't know, hence the cast.
 */
export const PickList = ({ title, columns, shrinks, children }: PickListProps) => (
  <section style={{ '--columns': columns } as CSSProperties}>
    <h3>{title}</h3>
    <ChoiceGroup label={title} className={css.picks} data-shrinks={shrinks}>
      {children}
    </ChoiceGroup>
  </section>
)

interface KeyChoicesProps extends Pick<PickListProps, 'shrinks'> {
  /** Of letters, digits and symbols, and of all others. */
  columns: [number, number]
  picked: string[]
  /**
   * Without it, every key can be picked.
   */
  canPick?: (code: string) => boolean
  onPick: (code: string) => void
}

/** All keys that a keyboard may have. */
export function KeyChoices({ columns, shrinks, picked, canPick = () => true, onPick }: KeyChoicesProps) {
  const { basic, extended } = useMultilingualKeyCells().multilingualKeyCodeCellText
  // A refused cell is disabled even if it is picked. A caller that limits the number must
  // therefore still allow the picked keys, or they could not be clicked off again.
  const cells = (labels: [code: string, text: string][]) =>
    labels.map(([code, text]) => (
      <BasicKeyCell
        key={code}
        text={text}
        press={picked.includes(code)}
        disabled={!canPick(code)}
        onClick={() => onPick(code)}
      />
    ))
  // Basic labels may have two lines, which are put on one: "!\n1" becomes "! 1". The extended ones
  // are shown as they are.
  return (
    <>
      <PickList title={getString('基本字符')} columns={columns[0]} shrinks={shrinks}>
        {cells(Object.entries(basic).map(([code, label]) => [code, onOneLine(label)]))}
      </PickList>
      <PickList title={getString('拓展字符')} columns={columns[1]} shrinks={shrinks}>
        {cells(Object.entries(extended))}
      </PickList>
    </>
  )
}
