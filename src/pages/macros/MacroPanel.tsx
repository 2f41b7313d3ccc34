/*
 * Lets the user pick a macro for a key or button and choose how it plays. The page supplies the
 * Form around it; the choices themselves live in the store as the picked macro, which the panel
 * reads back after each change. On confirmation, followSavedMacro has to agree before the page's
 * onConfirm runs. When the panel goes away, the pick is cleared.
 */
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { MacroGridView } from '@/kit/Grids'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import type { MacroRecord, PlayMode } from '@/store/macros/macro-events'
import { macrosOf } from '@/store/macros/macro-list'
import { HomePage } from '@/store/page-states'
import { followSavedMacro, pickedMacro, pickMacro, setPickedLoops } from '@/store/macros/picked-macro'
import css from './MacroPanel.module.css'

/**
 * Each mode is the value that the macro stores as its type, so changing one changes what is
 * written to the store. Only text and hint are shown, both as keys for getString.
 */
const modes = [
  { mode: '循环次数', text: '循环', hint: '每次按下，播放设定的次数' },
  { mode: '使用指派按键切换开/关播放', text: '自动', hint: '按一次开始播放，再按一次停止' },
  { mode: '按下播放', text: '按下', hint: '按住时播放，松开后停止' },
] as const

/** All but the events, which may be thousands. */
const settingsOf = ({ id, name, type, loopTime }: Partial<MacroRecord> = {}) => ({ id, name, type, loopTime })

/**
 * Without an id, this takes the selection back. Either way, the highlight in the store is switched
 * off.
 */
function pick(id?: string): void {
  pickMacro(appStore, id)
  appStore.改键_显示高亮 = false
}

/**
 * A click on the macro that is already picked unpicks it, by passing no id.
 */
const MacroChoice = ({ macros, picked }: { macros: MacroRecord[]; picked?: string }) => (
  <MacroGridView label={getString('宏设置')}>
    {macros.map(({ id, name }) => (
      <button
        key={id}
        type="button"
        className={css.macro}
        title={name}
        aria-pressed={id === picked}
        onClick={() => pick(id === picked ? undefined : id)}
      >
        {name}
      </button>
    ))}
  </MacroGridView>
)

interface PlaybackProps {
  /**
   * Missing while no macro is picked, which disables all modes and the number of loops.
   */
  type?: PlayMode
  loopTime: number
  mayPlay?: (mode: PlayMode) => boolean
}

/** How the key plays the picked macro. */
function Playback({ type, loopTime, mayPlay = () => true }: PlaybackProps) {
  // Without a type no mode matches, and the line for the hint stays empty.
  const hint = modes.find(({ mode }) => mode === type)?.hint
  // Asks mayPlay first: if it refuses, the type stays as it was. A picked macro can be relied on
  // here, since the buttons are disabled as long as there is no type.
  const setType = (mode: PlayMode) => mayPlay(mode) && (pickedMacro(appStore)!.type = mode)
  return (
    <>
      <ChoiceGroup label={getString('播放方式')} className={css.modes} choices="[aria-pressed]">
        {modes.map(({ mode, text }) => (
          <SvgStateButton
            key={mode}
            type="选项"
            text={getString(text)}
            w={76}
            h={32}
            isCurrent={mode === type}
            disabled={!type}
            onClick={() => setType(mode)}
          />
        ))}
        <NumberStepperInput
          label={getString('循环')}
          value={loopTime}
          disabled={type !== '循环次数'}
          onChange={loops => setPickedLoops(appStore, loops)}
        />
      </ChoiceGroup>
      <p className={css.hint}>{hint && getString(hint)}</p>
    </>
  )
}

const EditorButton = () => (
  <SvgStateButton
    type="选项"
    text={getString('编辑宏')}
    onClick={() => void (appStore.currentHomePageIndex = HomePage.宏编辑页)}
  />
)

interface FormProps {
  /** What is picked so far, in words. */
  picked?: string
  hint?: string
  /** Buttons that serve without a selection too. */
  tools?: ReactNode
  /**
   * Runs the panel's own check first, not the page's onConfirm directly.
   */
  onConfirm: () => void
  children: ReactNode
}

interface MacroPanelProps {
  /** The page's frame around choices: it says what they are for, closes them while that is missing, and confirms. */
  Form: ComponentType<FormProps>
  /** Lets the selected key or button play the picked macro. */
  onConfirm?: () => void
  /** Tells the user of a way of playing that the button can't do. */
  mayPlay?: (mode: PlayMode) => boolean
}

export function MacroPanel({ Form, onConfirm, mayPlay }: MacroPanelProps) {
  const macros = useStoreReference(macrosOf)
  // With nothing picked, all of these are undefined, and loopTime falls back to 1 so that the
  // number field has something to show.
  const { id, name, type, loopTime = 1 } = useStoreValue(store => settingsOf(pickedMacro(store)))
  // The effect does nothing at first; only its cleanup clears the pick. Without it, the macro
  // would still be picked when a panel is opened for another key.
  useEffect(() => () => pickMacro(appStore), [])
  const confirm = () => {
    // If followSavedMacro answers no, the page hears nothing of the click.
    if (followSavedMacro(appStore)) onConfirm?.()
  }
  return (
    <Form picked={name} hint={getString('请选择宏')} tools={<EditorButton />} onConfirm={confirm}>
      {macros.length ? (
        <div className={css.panel}>
          <section>
            <h3>{getString('宏设置')}</h3>
            <MacroChoice macros={macros} picked={id} />
          </section>
          <section>
            <h3>{getString('播放方式')}</h3>
            <Playback type={type} loopTime={loopTime} mayPlay={mayPlay} />
          </section>
        </div>
      ) : (
        <p className={css.hint}>{getString('还没有宏，请点击“编辑宏”创建')}</p>
      )}
    </Form>
  )
}
