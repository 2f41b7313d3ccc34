/*
 * Draws the keys with their present functions and handles selection by click or drag. For each key
 * it looks up config, magnetic setting and snap pair, from which the label, tooltip and travel
 * badge follow. The selection lives here until the parent hands down a different one, and
 * callbacks report each change. A ref carries the newest selection between redraws, as drag events
 * can outrun them.
 */
import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { isSameKey, type KeyConfig } from '@/device/core/key-config'
import type { KeyPair, MagneticKeySetting } from '@/device/core/magnetic-types'
import { numToUiColor } from '@/device/codec/colours'
import { keyDisplayNames, keyDisplayNamesOneLine } from '@/keys/key-labels'
import type { KeyPosition } from '../key-positions'
import { getString } from '@/languages/strings'
import { identityOf } from '@/store/keys/key-layers'
import type { 按键选择方式 } from '@/store/page-states'
import { resolveKeyLabel, systemKey } from '@/keyboards/key-label'
import css from './key-grids.module.css'
import { KeyTravelBadge } from './KeyTravelBadge'
import { extentOf, placeOf, ScaledLayoutBox } from './ScaledLayoutBox'
import { useRelease } from './use-release'

interface SelectableKeyGridProps {
  layouts: readonly KeyPosition[]
  configs: readonly KeyConfig[]
  magnetismModes?: readonly MagneticKeySetting[]
  snapKeys?: readonly KeyPair[]
  /** Keys that are shown as belonging to the system. */
  needDisableKeys?: readonly string[]
  selectMethod: 按键选择方式 | '禁选'
  currentSelectedKey?: readonly string[]
  needShowMagnetismInfo?: boolean
  axisList?: readonly string[]
  axisColorList?: Readonly<Record<string, number>>
  style?: CSSProperties
  onSingleSelect?: (code?: string) => void
  onMultiSelect?: (codes: string[]) => void
}

const unknownSwitch = '#CFCFCF'

const toggled = (codes: readonly string[], code: string) =>
  codes.includes(code) ? codes.filter(other => other !== code) : [...codes, code]

/** The grid's own selection, until it is handed another one. */
function useSelection(given: readonly string[]) {
  // Comparing the joined codes instead of the array lets a parent pass a fresh but equal array on
  // each render without resetting the selection.
  const name = given.join()
  const [own, setOwn] = useState({ name, codes: given })
  const select = (codes: readonly string[]) => setOwn({ name, codes })
  // Given A, toggling B stores A and B under the name "A". Once the parent hands down A and B, the
  // name becomes "A,B", no longer matches, and the given list counts again.
  return [own.name === name ? own.codes : given, select] as const
}

function functionOf(key: KeyPosition, props: SelectableKeyGridProps) {
  const { code, value, index = 0 } = key
  const identity = { original: value, index }
  // A name without an identity is compared as original 0, index 0, instead of failing.
  const isKey = (name: string) => isSameKey(identityOf(name) ?? { original: 0, index: 0 }, identity)
  const config = props.configs.find(other => isSameKey(other, identity))
  const setting = props.magnetismModes?.find(({ 按键 }) => isKey(按键))
  const pair = props.snapKeys?.find(({ key1, key2 }) => isKey(key1) || isKey(key2))
  // Belonging to the system outranks whatever is configured for the key.
  const label = props.needDisableKeys?.includes(code) ? systemKey : resolveKeyLabel(value, config, setting, pair)
  return { label, setting, isFixed: config?.type === 'ConfigUnknown' }
}

/** Shows what each key does, and lets keys be selected one by one or by dragging over them. */
export function SelectableKeyGrid(props: SelectableKeyGridProps) {
  const { layouts, selectMethod, currentSelectedKey = [], axisList = [], axisColorList } = props
  const [selection, setSelection] = useSelection(currentSelectedKey)
  const [isDragging, setDragging] = useState(false)
  const [hovered, setHovered] = useState<string>()
  // Selecting all is a drag mode too: it begins with every key, and presses then take single ones
  // out.
  const isDragMode = selectMethod === '拖选' || selectMethod === '全选'
  // A fast drag reaches several keys before the page draws again.
  const latest = useRef(selection)
  // A layout effect runs before the browser paints, so the ref matches what is drawn by the time
  // the user can act on it.
  useLayoutEffect(() => void (latest.current = selection))
  useRelease(() => setDragging(false))
  // This runs on mount and when the method changes. It only reports the codes; the keys show as
  // selected once the parent passes them back in `currentSelectedKey`.
  useEffect(() => {
    if (selectMethod === '全选') props.onMultiSelect?.(layouts.map(({ code }) => code))
  }, [selectMethod])

  function toggle(code: string): void {
    const codes = toggled(latest.current, code)
    // The ref is written before the state, so a second key entered before the redraw adds to this
    // selection instead of replacing it.
    latest.current = codes
    setSelection(codes)
    props.onMultiSelect?.(codes)
  }

  function selectOne(code: string): void {
    // Clicking the selected key clears the selection and reports undefined; any other key replaces
    // what was selected.
    const next = selection.includes(code) ? undefined : code
    setSelection(next ? [next] : [])
    props.onSingleSelect?.(next)
  }

  return (
    <ScaledLayoutBox {...extentOf(layouts)} style={props.style}>
      {layouts.map(key => {
        const { code } = key
        const { label, setting, isFixed } = functionOf(key, props)
        // Undefined stands for a missing setting, list or switch and leads to the grey fallback; a
        // colour of 0 is kept as black.
        const color = setting && axisColorList?.[setting.轴体]
        return (
          <div
            key={code}
            className={css.key}
            data-code={code}
            data-mode={label.mode}
            data-reacts={selectMethod !== '禁选' && label.mode !== '系统按键'}
            data-active={selection.includes(code)}
            style={placeOf(key)}
            onClick={() => selectMethod === '单选' && !isFixed && selectOne(code)}
            onPointerDown={() => {
              // A fixed key returns before dragging is set, so no drag can begin on it.
              if (!isDragMode || isFixed) return
              setDragging(true)
              toggle(code)
            }}
            onPointerEnter={() => {
              // Hovering is tracked during a drag as well, though the tip stays hidden, so it can
              // appear as soon as the button is released.
              setHovered(code)
              // Dragging toggles rather than adds: passing over a key a second time takes it out
              // again.
              if (isDragging) toggle(code)
            }}
            onPointerLeave={() => setHovered(undefined)}
          >
            {keyDisplayNames[code]}
            {props.needShowMagnetismInfo && (
              <KeyTravelBadge
                setting={setting}
                marker={axisList.indexOf(setting?.轴体 ?? '') + 1}
                color={color === undefined ? unknownSwitch : numToUiColor(color)}
              />
            )}
            {hovered === code && !isDragging && label.text && (
              <div className={css.tip} role="tooltip">
                <b>{keyDisplayNamesOneLine[code]}</b>
                {getString(label.text)}
              </div>
            )}
          </div>
        )
      })}
    </ScaledLayoutBox>
  )
}
