/*
 * Offers two lists of functions and keeps what is picked in the store. usePicks ties the picks to
 * the selected button and gives back the name of the current one, which both lists compare with
 * their own names to mark a cell. A click on the marked cell passes null in place of its value,
 * which takes the pick back.
 */
import { useEffect, useRef } from 'react'
import { foreign } from '@/common/foreign-text'
import { mouseFunctionOf, mouseFunctions, mouseFunctionTable } from '@/device/codec/key-action-tables'
import { SpecialKeyCell } from '@/keyboards/SpecialKeyCell'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { getString, type TextKey } from '@/languages/strings'
import { PickList } from '@/pages/keyboard/remap/KeyChoices'
import { appStore } from '@/store/app-store'
import { pickFunction } from '@/store/keys/selection'
import { functionsFor, showFunction } from '@/store/mouse/mouse-picks'
import { buttonFunctionIcons } from '@/templates/function-icons'
import { functionIcons } from '@/templates/icons'
import { MouseForm } from './MouseForm'
import css from './remap.module.css'
import { usePicksOfButton } from './use-mouse-buttons'

/**
 * For a name in both tables the icon of buttonFunctionIcons wins.
 */
const icons = { ...functionIcons, ...buttonFunctionIcons }

/** The picks follow the selection only while the tab is open: it opens without any. */
function usePicks() {
  const isLoading = useStoreValue(store => store.isLoading)
  // False only until the first call below, which therefore skips showFunction; later calls go
  // through it.
  const isOpen = useRef(false)
  usePicksOfButton(store => {
    if (isOpen.current) showFunction(store)
    isOpen.current = true
  })
  // Clears the picks at the opening if nothing is loading, and again once a load has ended.
  useEffect(() => {
    if (!isLoading) pickFunction(appStore, null)
    requestRedraw()
  }, [isLoading])
  // The picks lie in the store and would outlast the tab without this.
  useEffect(() => () => pickFunction(appStore, null), [])
  const name = useStoreValue(store => store.改键_选中的特殊按键)
  const button = useStoreValue(store => store.改键_选中的鼠标按键)
  // The name of a special key goes before that of a mouse button when both are set.
  return name ?? mouseFunctionOf(button)
}

interface WordCellProps {
  word: TextKey
  isCurrent: boolean
  onClick: () => void
}

/** Shows its name in place of an icon, which only Chinese is short enough for. */
const WordCell = ({ word, isCurrent, onClick }: WordCellProps) => (
  <button type="button" className={css.word} aria-pressed={isCurrent} onClick={onClick}>
    {word}
  </button>
)

/** Gives the selected button a function of the computer, of the mouse, or of another button. */
export function FunctionPanel() {
  const picked = usePicks()
  const functions = useStoreValue(functionsFor)
  // 系统睡眠 is written out only where getString gives back the very same text, as it does when the
  // text shown is the Chinese key itself; elsewhere it gets an icon cell like the others.
  return (
    <MouseForm picked={picked && getString(foreign(picked))} hint={getString('请选择功能')}>
      <PickList title={getString('功能')} columns={10}>
        {functions.map(name =>
          name === '系统睡眠' && getString(name) === name ? (
            <WordCell
              key={name}
              word={name}
              isCurrent={name === picked}
              onClick={() => pickFunction(appStore, name === picked ? null : name)}
            />
          ) : (
            <SpecialKeyCell
              key={name}
              type={name}
              icon={icons[name]}
              isCurrent={name === picked}
              onClick={() => pickFunction(appStore, name === picked ? null : name)}
            />
          ),
        )}
      </PickList>
      <PickList title={getString('鼠标功能')} columns={10}>
        {mouseFunctions.map(name => (
          <SpecialKeyCell
            key={name}
            type={name}
            icon={icons[name]}
            isCurrent={name === picked}
            onClick={() => pickFunction(appStore, null, name === picked ? null : mouseFunctionTable[name])}
          />
        ))}
      </PickList>
    </MouseForm>
  )
}
