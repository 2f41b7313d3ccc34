/*
 * Draws one selectable switch type as a button whose face is a template instead of JSX children.
 * Hovering and selection pick the template's state, and the refresh then writes colour, number and
 * name into it. The button itself carries the name and the pressed state for assistive technology.
 */
import { useRef } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import { useHover } from '@/kit/pointer-hooks'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import { shownLanguage } from '@/languages/strings'
import { cell_磁轴轴体 } from '@/templates/cells'
import { SvgDomUtils, writeAttribute } from '@/templates/svg-dom'
import { loadFigmaTemplate } from '@/templates/template-clone'
import css from './key-cells.module.css'

interface SwitchTypeCellProps {
  /** 0xRRGGBB */
  color: number
  /** The switch's number on the keyboard's badges. */
  number: number
  displayText: string
  isSelected: boolean
  onClick: () => void
}

const template = loadFigmaTemplate({ cell_磁轴轴体 }).cell_磁轴轴体

export function SwitchTypeCell({ color, number, displayText, isSelected, onClick }: SwitchTypeCellProps) {
  const box = useRef<HTMLButtonElement>(null)
  const isHovered = useHover(box)
  useFigmaWidget({
    ref: box,
    onInit: template,
    onRefresh(instance) {
      // Selection wins over hovering, so a selected cell stays in 'press' under the pointer. The
      // elements to write to come from what show returns, so it has to run first.
      const state = isSelected ? 'press' : isHovered ? 'hover' : 'default'
      const { id } = instance.show(() => state)!
      SvgDomUtils.svg_fillRect(id.fill, numToUiColor(color))
      SvgDomUtils.setText(id.number, `${number}`)
      SvgDomUtils.setText(id.name, displayText)
      writeAttribute(id.name, 'font-size', ['cn', 'tw'].includes(shownLanguage()) ? 16 : 13)
    },
  })
  return (
    <button
      ref={box}
      type="button"
      className={css.switch}
      aria-label={displayText}
      aria-pressed={isSelected}
      onClick={onClick}
    />
  )
}
