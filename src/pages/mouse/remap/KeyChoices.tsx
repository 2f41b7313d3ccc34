/*
 * Draws the basic and the extended keys as two titled grids of 16 columns. It holds no picks
 * itself: the caller passes the picked codes in, and a click hands a code back through onPick.
 */
import { type CSSProperties, type ReactNode } from 'react'
import { BasicKeyCell } from '@/keyboards/BasicKeyCell'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { getString } from '@/languages/strings'
import { onOneLine } from '@/pages/keyboard/remap/picks'
import css from './remap.module.css'

interface ChoicesProps {
  title: string
  columns: number
  children: ReactNode
}

/**
 * The column count reaches the stylesheet as the variable --columns; the cast is needed because
 * CSSProperties knows no custom properties.
 */
export const Choices = ({ title, columns, children }: ChoicesProps) => (
  <section>
    <h3>{title}</h3>
    <ChoiceGroup label={title} className={css.grid} style={{ '--columns': columns } as CSSProperties}>
      {children}
    </ChoiceGroup>
  </section>
)

interface KeyChoicesProps {
  picked: string[]
  canPick?: (code: string) => boolean
  onPick: (code: string) => void
}

/** All keys that a keyboard may have. */
export function KeyChoices({ picked, canPick = () => true, onPick }: KeyChoicesProps) {
  const { basic, extended } = useMultilingualKeyCells().multilingualKeyCodeCellText
  // Takes pairs of code and text so that both tables can share it: basic labels are put on one
  // line first, extended ones go in as they are.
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
  return (
    <>
      <Choices title={getString('基本字符')} columns={16}>
        {cells(Object.entries(basic).map(([code, label]) => [code, onOneLine(label)]))}
      </Choices>
      <Choices title={getString('拓展字符')} columns={16}>
        {cells(Object.entries(extended))}
      </Choices>
    </>
  )
}
