/*
 * Draws the key caps and travel cells of the advanced key pages from SVG templates. Each template
 * is loaded once, outside the components; useFigmaWidget gets it as onInit for an element's ref,
 * and onRefresh then writes the current text or state into the drawing. Cells that differ only in
 * their template come from shared make functions. Texts of changing length, as on the card of the
 * selected key and the places for combinations, are HTML labels that are sized to fit.
 */
import { useRef } from 'react'
import { keyNameOf } from '@/keyboards/binding-text'
import { widthOf } from '@/keyboards/key-drawing'
import { useMultilingualKeyText } from '@/kit/key-texts'
import { useHover, usePressedState } from '@/kit/pointer-hooks'
import { useStoreValue } from '@/kit/render-hooks'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  cell_动态键程功能按键,
  cell_磁轴_下压_最大值,
  cell_磁轴_下压_自定义值,
  cell_磁轴_抬起_最大值,
  cell_磁轴_抬起_自定义值,
  cell_高级键,
  cell_高级键_SnapKey_按键1,
  cell_高级键_SnapKey_按键2,
  cell_高级键_单击,
  cell_高级键_按住,
} from '@/templates/advanced-cells'
import { SvgDomUtils, writeAttribute } from '@/templates/svg-dom'
import { loadFigmaTemplate } from '@/templates/template-clone'
import css from './cells.module.css'
import { labelSize } from './label-size'

/** A travel that cannot be changed. */
function makeFullTravelCell(template: typeof cell_磁轴_下压_最大值) {
  // The loader answers under the names that it is given, so the parameter's own name is also the
  // one to read back.
  const factory = loadFigmaTemplate({ template }).template
  return function FullTravelCell({ text }: { text: string }) {
    const box = useRef<HTMLDivElement>(null)
    useFigmaWidget({
      ref: box,
      onInit: factory,
      onRefresh: ({ status }) => SvgDomUtils.setText(status.default.id.text, text),
    })
    return <div ref={box} className={css.travel} />
  }
}

/** A travel that a press on it lets the user change. */
function makeOwnTravelCell(template: typeof cell_磁轴_下压_自定义值) {
  const factory = loadFigmaTemplate({ template }).template
  return function OwnTravelCell({ text, onClick }: { text: string; onClick: () => void }) {
    const box = useRef<HTMLButtonElement>(null)
    const isHovered = useHover(box)
    const isPressed = usePressedState(box)
    useFigmaWidget({
      ref: box,
      onInit: factory,
      onRefresh(instance) {
        // Pressed is asked before hovered, because a mouse that presses the button is over it too.
        // The text is written after the choice, into the drawing that show returns.
        const { id } = instance.show(() => (isPressed ? 'press' : isHovered ? 'hover' : 'default'))!
        SvgDomUtils.setText(id.text, text)
      },
    })
    // The button has no HTML text of its own, so this label tells screen readers both its purpose
    // and the travel.
    const label = `${getString('触发点设定')} ${text}`
    return <button ref={box} type="button" className={css.travel} aria-label={label} onClick={onClick} />
  }
}

/**
 * Made once at module level: a component made during a render would be a new type each time, and
 * React would mount it afresh.
 */
export const PressCustomTravelCell = makeOwnTravelCell(cell_磁轴_下压_自定义值)
export const PressMaxTravelCell = makeFullTravelCell(cell_磁轴_下压_最大值)
export const LiftMaxTravelCell = makeFullTravelCell(cell_磁轴_抬起_最大值)
export const LiftCustomTravelCell = makeOwnTravelCell(cell_磁轴_抬起_自定义值)

const TOP_FACE = { width: 38, max: 14 }
/** Where a title would be smaller, neither key cap has one: captions stand below them. */
const SMALLEST_TITLE = 10

const titles = ['按住', '单击'] as const

/** The size at which both titles fit on their key caps. */
const titleSize = () => Math.min(...titles.map(title => TOP_FACE.width / widthOf(getString(title))), TOP_FACE.max)

/** A key cap that names one of two functions or keys. */
function makeNamedCell(template: typeof cell_高级键_按住, title?: (typeof titles)[number]) {
  const factory = loadFigmaTemplate({ template }).template
  return function NamedCell() {
    const box = useRef<HTMLDivElement>(null)
    useFigmaWidget({
      ref: box,
      onInit: factory,
      onRefresh({ status }) {
        // The caps for the two keys of a pair are made without a title and keep what their
        // template shows.
        if (!title) return
        // The wider title decides for both caps. If widthOf gives 2, 38 / 2 = 19 is cut to 14; if
        // it gives 4, 38 / 4 = 9.5 is below SMALLEST_TITLE, and both caps lose their titles
        // together.
        const size = titleSize()
        // Writes an empty text instead of returning early, so that a title from a language where
        // it did fit does not stay behind.
        SvgDomUtils.setText(status.default.id.title, size < SMALLEST_TITLE ? '' : getString(title))
        writeAttribute(status.default.id.title, 'font-size', size)
      },
    })
    return <div ref={box} className={css.named} />
  }
}

export const HoldCell = makeNamedCell(cell_高级键_按住, '按住')
export const TapCell = makeNamedCell(cell_高级键_单击, '单击')
export const FirstKeyCell = makeNamedCell(cell_高级键_SnapKey_按键1)
export const SecondKeyCell = makeNamedCell(cell_高级键_SnapKey_按键2)

const Label = ({ text, ...room }: { text: string; width: number; height: number; max: number }) => (
  <span className={css.label} style={{ fontSize: labelSize(text, room) }}>
    {text}
  </span>
)

const makeCard = loadFigmaTemplate({ cell_高级键 }).cell_高级键

/**
 * Only sets the flag in the store; the selection itself is not changed here.
 */
const inviteToKeyboard = () => (appStore.isHighlightKeyboard = true)

/** The key that is being set, as it is printed. A press asks for another one. */
export function AdvancedKeyCell() {
  const box = useRef<HTMLButtonElement>(null)
  const isHovered = useHover(box)
  const code = useStoreValue(store => store.当前选中按键_单键)
  const { multilingualKeyCodeToDisplayText_wrap: labels } = useMultilingualKeyText()
  useFigmaWidget({
    ref: box,
    onInit: makeCard,
    onRefresh: card => void card.show(() => (isHovered ? 'hover' : 'default')),
  })
  // A label that is missing or empty gives way to keyNameOf. Without a key, the invitation to
  // select one stands here, with a smaller largest size of 20 instead of 26.
  const text = code ? labels[code] || keyNameOf(appStore, code) : getString('未选择按键')
  return (
    <button ref={box} type="button" className={css.card} title={text} onClick={inviteToKeyboard}>
      <Label text={text} width={102} height={106} max={code ? 26 : 20} />
    </button>
  )
}

interface DksFunctionKeyCellProps {
  /** What the combination is for, for screen readers. */
  label: string
  codes: string[]
  isSelected: boolean
  disabled?: boolean
  onClick: () => void
}

const makeFrame = loadFigmaTemplate({ cell_动态键程功能按键 }).cell_动态键程功能按键

/** A place for keys: the one that is selected gets those that are picked or typed. */
export function DksFunctionKeyCell({ label, codes, isSelected, disabled, onClick }: DksFunctionKeyCellProps) {
  const box = useRef<HTMLButtonElement>(null)
  // A string pattern replaces just the first line break of a name, so that a name of two lines
  // fits into the row of names joined by plus signs.
  const names = useStoreValue(store => codes.map(code => keyNameOf(store, code).replace('\n', ' ')))
  useFigmaWidget({
    ref: box,
    onInit: makeFrame,
    // A disabled place is drawn as unselected even if it is the current one, since it can take no
    // keys yet.
    onRefresh: frame => void frame.show(() => (isSelected && !disabled ? 'selected' : 'unselected')),
  })
  // No codes give an empty string, which is falsy, so the hint takes its place.
  const text = names.join(' + ') || getString('未选择按键')
  return (
    <button
      ref={box}
      type="button"
      className={css.keys}
      aria-label={`${label}: ${text}`}
      aria-pressed={isSelected}
      disabled={disabled}
      onClick={onClick}
    >
      <Label text={text} width={108} height={32} max={16} />
    </button>
  )
}
