/*
 * Puts the macro page together: the list on one side, and the toolbar, the events and a hint in
 * the editor. The parts pass nothing to each other, but meet in the store and in macroEditor.
 */
import { useMultilingualKeyText } from '@/kit/key-texts'
import { useStoreValue } from '@/kit/render-hooks'
import { fillIn, getString } from '@/languages/strings'
import { EditorBar } from './EditorBar'
import { EventGrid } from './EventGrid'
import { macroEditor } from './macro-editor'
import css from './MacroPage.module.css'
import { MacroList } from './MacroList'
import { useRecorder } from './use-recorder'

/**
 * A press that is awaited counts as content, because the grid already shows a cell for it.
 */
const isEmpty = () => !macroEditor.events.length && !macroEditor.capture

/** Says how to record: in the place of the first event, and below the others. */
function Hint() {
  const names = useMultilingualKeyText().multilingualKeyCodeDisplayText
  const isAlone = useStoreValue(isEmpty)
  const hint = useStoreValue(() => {
    // Outside a recording, the hint is needed only while there is nothing to see; with events
    // there, the result is false and the paragraph stays empty.
    if (macroEditor.state !== 'start') return isEmpty() && getString('点击“开始录制”，然后按下按键或点击鼠标')
    // A recording may have no end key, and then the text doesn't promise one.
    const { endKey } = macroEditor
    if (!endKey) return getString('正在录制，请按下按键或点击鼠标')
    return fillIn(getString('正在录制，请按下按键或点击鼠标。按{key}停止'), { key: names[endKey] })
  })
  return (
    <p role="status" className={css.hint} data-alone={isAlone}>
      {hint}
    </p>
  )
}

export default function Page_宏编辑页() {
  useRecorder()
  return (
    <div className={css.page}>
      <MacroList />
      <section className={css.editor}>
        <EditorBar />
        <EventGrid />
        <Hint />
      </section>
    </div>
  )
}
