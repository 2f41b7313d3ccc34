/*
 * Shows the menu around a cell, with its items on three sides. It is a manual popover, which the
 * browser doesn't close by itself: a choice or Escape closes it at once, and a press outside lets
 * it fade first. As long as it is mounted, a loop over animation frames keeps the items beside the
 * cell.
 */
import { type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { usePressOutside } from '@/kit/pointer-hooks'
import { stepFocus } from '@/kit/step-focus'
import { useKeyListener } from '@/kit/use-key-listener'
import { getString } from '@/languages/strings'
import css from './cells.module.css'
import { type MenuSide, opensToTheLeft, placeItem } from './menu-place'

/**
 * In milliseconds: how long the menu stays mounted after data-leaving is set.
 */
const FADE_TIME = 200

interface CellMenuProps {
  /** The menu stands around it, and stays there while it moves. */
  cell: RefObject<HTMLElement | null>
  onClose: () => void
  onAdd: (kind: 'key' | 'position') => void
  onChange: () => void
  onDelete: () => void
}

/** Moves the items to their places; less than half a pixel is not worth it. */
function follow(cell: HTMLElement, items: Iterable<HTMLElement>): void {
  const box = cell.getBoundingClientRect()
  const view = { width: window.innerWidth, height: window.innerHeight }
  for (const item of items) {
    const size = { width: item.offsetWidth, height: item.offsetHeight }
    const { left, top } = placeItem(item.dataset.side as MenuSide, box, size, view)
    // offsetLeft is a whole number, so a place of 100.4 against 100 is left alone, while 101 is
    // written. This spares style changes in frames where nothing moved.
    if (Math.abs(left - item.offsetLeft) > 0.5) item.style.left = `${left}px`
    if (Math.abs(top - item.offsetTop) > 0.5) item.style.top = `${top}px`
    const choices = item.querySelector('div')
    // Only the item for adding has a list of choices inside; the others are done once placed.
    if (!choices) continue
    const choicesSize = { width: choices.offsetWidth, height: choices.offsetHeight }
    // Uses the place just worked out, together with the item's size, to see on which side the
    // choices fit.
    item.toggleAttribute('data-flipped', opensToTheLeft({ left, top, ...size }, choicesSize, view))
  }
}

export function CellMenu({ cell, onClose, onAdd, onChange, onDelete }: CellMenuProps) {
  const menu = useRef<HTMLDivElement>(null)
  const [isLeaving, setLeaving] = useState(false)
  const buttons = () => Array.from(menu.current!.querySelectorAll('button'))
  const leave = () => {
    setLeaving(true)
    setTimeout(onClose, FADE_TIME)
  }
  const leaveToCell = () => {
    // The focus moves while the menu still exists; closing first would remove the focused button
    // and lose the focus.
    cell.current!.querySelector('button')!.focus()
    onClose()
  }
  /** At once: the press that a choice asks for may follow at any moment. */
  const choose = (act: () => void) => () => {
    onClose()
    act()
  }
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape') leaveToCell()
    else stepFocus(event, buttons())
  }
  // Switched off once the menu is leaving, so that a second press outside doesn't start another
  // timer.
  usePressOutside(cell, !isLeaving, leave)
  useKeyListener({ isLayer: true, preventDefault: false, onKeyDown })
  // Above everything else, and not cut off by the grid.
  useLayoutEffect(() => {
    // A popover can't take the focus before it is shown, so the order matters.
    menu.current!.showPopover()
    // The items get their places only in the next effect, so the page must not scroll to where
    // this button is now.
    buttons()[0].focus({ preventScroll: true })
  }, [])
  // Ends together with the menu: a frame may come before other effects are undone.
  useLayoutEffect(() => {
    let frame = 0
    const step = () => {
      follow(cell.current!, menu.current!.children as HTMLCollectionOf<HTMLElement>)
      frame = requestAnimationFrame(step)
    }
    // The first step runs directly, so the items are in place before the first paint. Each step
    // then stores the id of the next request, which is the one that the cleanup has to cancel.
    step()
    return () => cancelAnimationFrame(frame)
  }, [])
  return (
    <div ref={menu} role="menu" popover="manual" className={css.menu} data-leaving={isLeaving}>
      <div data-side="top">
        <button type="button" role="menuitem" aria-haspopup>
          {getString('添加')}
        </button>
        <div>
          <button type="button" role="menuitem" onClick={choose(() => onAdd('key'))}>
            {getString('按键')}
          </button>
          <button type="button" role="menuitem" onClick={choose(() => onAdd('position'))}>
            {getString('坐标')}
          </button>
        </div>
      </div>
      <button type="button" role="menuitem" data-side="right" onClick={choose(onChange)}>
        {getString('修改')}
      </button>
      <button type="button" role="menuitem" data-side="bottom" onClick={choose(onDelete)}>
        {getString('删除')}
      </button>
    </div>
  )
}
