/*
 * Draws the counts of one mouse button from a record that is spread into its props. The fields
 * arrive as plain strings, numbers and flags, so memo's shallow comparison lets a press redraw
 * just the card whose values changed. The warning shows once abnormalDoubleClick leaves 0.
 */
import { memo } from 'react'
import IconWarning from '~icons/mingcute/warning-fill'
import type { MouseFunctionName } from '@/device/codec/key-action-tables'
import { getString, joined, useLanguage } from '@/languages/strings'
import type { ButtonKey, ButtonRecord } from './mouse-test'
import css from './mouse-testing.module.css'

export interface ButtonNames {
  label: MouseFunctionName
  shortLabel: string
}

interface MouseButtonCardProps extends ButtonNames, ButtonRecord {
  id: ButtonKey
}

/** How often a button went down and up again. */
export const MouseButtonCard = memo(function MouseButtonCard({
  id,
  label,
  shortLabel,
  ...record
}: MouseButtonCardProps) {
  // A change of language alters none of the props, so memo would keep the old texts: the card has
  // to call this hook itself.
  useLanguage()
  const { downCount, upCount, isPressed, abnormalDoubleClick } = record
  return (
    <section className={css.card} data-button={id} data-pressed={isPressed}>
      <h2>{joined(getString(label), ' ', `(${shortLabel})`)}</h2>
      <output>
        <span>{downCount}</span>
        <small>{` / ${upCount}`}</small>
      </output>
      <p>{getString('按下 / 抬起')}</p>
      {abnormalDoubleClick > 0 && (
        <strong>
          <IconWarning />
          <span>{joined(getString('异常双击'), getString('：'), abnormalDoubleClick)}</span>
        </strong>
      )}
    </section>
  )
})
