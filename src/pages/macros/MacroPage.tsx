import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { EditorBar } from './EditorBar'
import { EventGrid } from './EventGrid'
import { macroEditor } from './macro-editor'
import css from './MacroPage.module.css'
import { MacroList } from './MacroList'
import { useRecorder } from './use-recorder'

function EmptyHint() {
  const hint = useStoreValue(() => {
    if (macroEditor.events.length || macroEditor.capture) return undefined
    return macroEditor.state === 'start' ? '正在录制，请按下按键或点击鼠标' : '点击“开始录制”，然后按下按键或点击鼠标'
  })
  return hint && <p className={css.hint}>{getString(hint)}</p>
}

export default function Page_宏编辑页() {
  useRecorder()
  return (
    <div className={css.page}>
      <MacroList />
      <section className={css.editor}>
        <EditorBar />
        <EventGrid />
        <EmptyHint />
      </section>
    </div>
  )
}
