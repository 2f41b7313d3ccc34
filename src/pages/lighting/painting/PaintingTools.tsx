/*
 * Holds the pen settings and the tools that act on frames. The pen is three fields of
 * state_lightCustomizationPage, changed through setBrush. Each frame tool is an entry of one table
 * that says what it does and when it can be used; its button runs the action on the store and then
 * syncs the key colours. Changes to frames pass through a wrapper that fills the undo list first.
 */
import { setFields } from '@/common/set-fields'
import IconPicker from '~icons/mingcute/color-picker-line'
import IconRandom from '~icons/mingcute/random-line'
import { SpecialKeyCell } from '@/keyboards/SpecialKeyCell'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { ColorSwatchButton } from '@/kit/ColorSwatchButton'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import {
  addFrame,
  addUndoList,
  clearAllFrames,
  clearCurrentFrame,
  copyPreviousFrame,
  redo,
  removeCurrentFrame,
  syncCurrentFrameToKeyboardColors,
  undo,
} from '@/store/lights/light-editor'
import type { State_lightCustomizationPage } from '@/store/lights/light-editor-state'
import { frameToolIcons } from '@/templates/frame-tool-icons'
import css from './painting.module.css'

/**
 * The fields that setBrush may change. It gives both flags as false ahead of the new values, so {
 * isRandomColor: true } turns the picker off, and {} goes back to the plain pen colour.
 */
type Brush = Pick<State_lightCustomizationPage, 'penColor' | 'penColorPickerOn' | 'isRandomColor'>

/** A pen has one way to its colour at a time. */
const setBrush = (brush: Partial<Brush>) =>
  setFields(appStore.state_lightCustomizationPage, { penColorPickerOn: false, isRandomColor: false }, brush)

const hasFrames = ({ state_lightCustomizationPage: editor }: AppStore) => editor.totalFrames.length > 0

function BrushTools() {
  const { penColor, penColorPickerOn, isRandomColor } = useStoreValue<Brush>(
    ({ state_lightCustomizationPage: { penColor, penColorPickerOn, isRandomColor } }) => ({
      penColor,
      penColorPickerOn,
      isRandomColor,
    }),
  )
  // The picker needs painted keys to take a colour from. If it is on when the last frame goes, its
  // button stays enabled, so that it can still be turned off.
  const isPainted = useStoreValue(hasFrames)
  return (
    <div className={css.brush}>
      <label>
        <ColorSwatchButton
          label={getString('画笔颜色')}
          color={penColor}
          onClick={() => setBrush({})}
          onChange={penColor => setBrush({ penColor })}
        />
        {getString('画笔颜色')}
      </label>
      <button
        type="button"
        aria-pressed={penColorPickerOn}
        disabled={!isPainted && !penColorPickerOn}
        onClick={() => setBrush({ penColorPickerOn: !penColorPickerOn })}
      >
        <IconPicker />
        {getString('取色器')}
      </button>
      <button type="button" aria-pressed={isRandomColor} onClick={() => setBrush({ isRandomColor: !isRandomColor })}>
        <IconRandom />
        {getString('随机颜色')}
      </button>
    </div>
  )
}

/** A change that "undo" takes back. */
const change = (act: (store: AppStore) => void) => (store: AppStore) => {
  // Must come before the action, or the list would get the state after the change and "undo" would
  // have nothing to go back to.
  addUndoList(store)
  act(store)
}

/**
 * The names are used three times: as keys here, as the type of the SpecialKeyCell and to find the
 * icon in frameToolIcons. The actions for undo and redo are not wrapped in `change`, as they would
 * then add steps to the very list they walk through.
 */
const tools = {
  清空当前帧: { act: change(clearCurrentFrame), isUsable: hasFrames },
  加帧: { act: change(addFrame), isUsable: () => true },
  减帧: { act: change(removeCurrentFrame), isUsable: hasFrames },
  复制上一帧: {
    act: change(copyPreviousFrame),
    // The first frame, index 0, has none before it to copy; index 1 is the first that does.
    isUsable: (store: AppStore) => store.state_lightCustomizationPage.currentIndex > 0,
  },
  撤回: { act: undo, isUsable: (store: AppStore) => store.state_lightCustomizationPage.undoList.length > 0 },
  恢复: { act: redo, isUsable: (store: AppStore) => store.state_lightCustomizationPage.redoList.length > 0 },
  删除所有帧: { act: change(clearAllFrames), isUsable: hasFrames },
}

type Tool = keyof typeof tools

/**
 * A picture gets no tools that add, remove or copy frames. The order here is the order of the
 * buttons.
 */
const pictureTools: Tool[] = ['清空当前帧', '撤回', '恢复']
const animationTools: Tool[] = ['清空当前帧', '加帧', '减帧', '复制上一帧', '撤回', '恢复', '删除所有帧']

function FrameTool({ name }: { name: Tool }) {
  const { act, isUsable } = tools[name]
  // The condition of the tool serves as the selector, so the button follows the store.
  const isEnabled = useStoreValue(isUsable)
  const run = () => {
    act(appStore)
    // A tool can change the current frame or make another one current, so the key colours are
    // brought in line after each run, undo and redo included.
    syncCurrentFrameToKeyboardColors(appStore)
  }
  return <SpecialKeyCell type={name} icon={frameToolIcons[name]} disabled={!isEnabled} onClick={run} />
}

/** The pen, and what can be done with frames. */
export const PaintingTools = ({ isAnimated }: { isAnimated: boolean }) => (
  <div className={css.tools}>
    <BrushTools />
    <ChoiceGroup className={css.frameTools}>
      {(isAnimated ? animationTools : pictureTools).map(name => (
        <FrameTool key={name} name={name} />
      ))}
    </ChoiceGroup>
  </div>
)
