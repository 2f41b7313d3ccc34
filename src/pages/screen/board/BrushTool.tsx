/*
 * Draws the button of one drawing tool and, while the parent says it is open, the choice of brush
 * sizes above it. The parent owns the open state; a press outside or the focus leaving the box
 * merely calls onClose. A chosen size goes straight to the pen in the store, and the pressed
 * button is read back from there.
 */
import { useLayoutEffect, useRef } from 'react'
import { setFields } from '@/common/set-fields'
import { SpecialKeyCell } from '@/keyboards/SpecialKeyCell'
import { usePressOutside } from '@/kit/pointer-hooks'
import { useStoreValue } from '@/kit/render-hooks'
import { isFocusLeaving } from '@/kit/step-focus'
import { placeTooltip } from '@/kit/tooltip-place'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { drawingBoardOf } from '@/store/screen/drawing-board'
import { boardToolIcons } from '@/templates/board-tool-icons'
import css from './tools.module.css'

/** Pixels of the button for each size of the brush. */
const sizes = [8, 11, 14]

/** Stands above its tool, and above whatever cuts the tools off. */
function BrushSizes() {
  const box = useRef<HTMLDivElement>(null)
  const chosen = useStoreValue(store => drawingBoardOf(store).pen.size)
  // The popover has to be shown before it is measured, since a hidden one has no width or height.
  // A layout effect runs before the browser paints, so the popover isn't seen at its unplaced
  // position.
  useLayoutEffect(() => {
    const element = box.current!
    element.showPopover()
    const trigger = element.parentElement!.getBoundingClientRect()
    const size = { width: element.offsetWidth, height: element.offsetHeight }
    const { left, top } = placeTooltip('top', trigger, size, { width: innerWidth, height: innerHeight })
    setFields(element.style, { left: `${left}px`, top: `${top}px` })
  }, [])
  // A size is an index that counts the cells on either side of the centre: 0, 1 and 2 give 1 × 1,
  // 3 × 3 and 5 × 5.
  return (
    <div ref={box} popover="manual" className={css.sizes} role="group" aria-label={getString('画笔大小')}>
      {sizes.map((pixels, size) => (
        <button
          key={size}
          type="button"
          aria-label={`${2 * size + 1} × ${2 * size + 1}`}
          aria-pressed={size === chosen}
          style={{ width: pixels, height: pixels }}
          onClick={() => drawingBoardOf(appStore).setPen({ size })}
        />
      ))}
    </div>
  )
}

interface BrushToolProps {
  name: '画笔' | '橡皮擦'
  isCurrent: boolean
  /** Its sizes are shown. */
  isOpen: boolean
  onClick: () => void
  onClose: () => void
}

export function BrushTool({ name, isCurrent, isOpen, onClick, onClose }: BrushToolProps) {
  const box = useRef<HTMLDivElement>(null)
  usePressOutside(box, isOpen, onClose)
  return (
    <div ref={box} onBlur={event => isOpen && isFocusLeaving(event) && onClose()}>
      <SpecialKeyCell type={name} icon={boardToolIcons[name]} isCurrent={isCurrent} onClick={onClick} />
      {isOpen && <BrushSizes />}
    </div>
  )
}
