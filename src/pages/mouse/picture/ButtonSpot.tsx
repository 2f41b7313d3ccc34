import { type CSSProperties, type PointerEvent, useState } from 'react'
import { foreign } from '@/common/foreign-text'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import { macroText } from '@/keyboards/binding-text'
import { resolveKeyLabel } from '@/keyboards/key-label'
import { getString, joined, type ShownText, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { ButtonTip, type TipPlace } from './ButtonTip'
import type { HotSpot, MouseLayoutRecord } from './mouse-layouts'
import css from './picture.module.css'

type Spot = Omit<HotSpot, 'x' | 'y'>

const keyOf = ({ value, index }: Spot): KeyIdentity => ({ original: value, index })

/** A button by its name, or by its number if it has no name. One that types a digit must not look like a number. */
export function buttonName({ code, order }: Spot): string {
  if (!code) return joined(getString('按钮'), ' ', order)
  return /^\d$/.test(code) ? joined(getString('数字键'), ' ', code) : getString(foreign(code))
}

const GUN = '_枪械'
const DISABLED: TextKey = '禁用按键'

const configOf = (spot: Spot, configs: KeyConfig[]) => configs.find(other => isSameKey(other, keyOf(spot)))

/** The label of what a button does instead of its own function. It may be empty. */
function changeOf(spot: Spot, configs: KeyConfig[]): ShownText | undefined {
  const { mode, text } = resolveKeyLabel(spot.value, configOf(spot, configs))
  return mode === '常规' ? undefined : text
}

/** What a button does instead of its own function, in words; none for its own. */
export function changeText(spot: Spot, configs: KeyConfig[]): string | undefined {
  const config = configOf(spot, configs)
  if (config?.type === 'ConfigMacro') return macroText(appStore, config)
  const change = changeOf(spot, configs)
  if (!change) return undefined
  if (change === DISABLED) return getString('鼠标按键已禁用')
  const [method, gun] = change.split(GUN)
  return gun ? joined(getString(foreign(method)), ' (', getString('枪械'), ' ', gun, ')') : getString(change)
}

const colourSets = ['active', 'hover', 'chose', 'modifyBk', 'disableBk'] as const

/** A button by its number on the picture, and by its name: "Back" alone could be anything. */
export const numberedName = (spot: Spot) =>
  spot.code ? `${spot.order}${getString('，')}${buttonName(spot)}` : buttonName(spot)

/** The button with what it does instead of its own function. */
const spokenButton = (spot: Spot, change?: string) =>
  change ? `${numberedName(spot)}${getString('：')}${change}` : numberedName(spot)

/** The colours of a layout, for the spots inside. */
export const coloursOf = (layout: MouseLayoutRecord) =>
  Object.fromEntries(
    colourSets.flatMap(set => Object.entries(layout[set]).map(([name, colour]) => [`--${set}-${name}`, colour])),
  ) as CSSProperties

interface ButtonSpotProps {
  spot: Spot
  configs: KeyConfig[]
  isSelected: boolean
  onClick?: () => void
  /** It has no place on the picture, and shows its name behind its number. */
  isBeside?: boolean
  style?: CSSProperties
}

/** A button of the mouse in the colours of what it does, which its tooltip tells. */
export function ButtonSpot({ spot, configs, isSelected, onClick, isBeside, style }: ButtonSpotProps) {
  const [tip, setTip] = useState<Pick<TipPlace, 'x' | 'y'>>()
  const change = changeOf(spot, configs)
  const look = isSelected ? 'chose' : change === undefined ? 'active' : change === DISABLED ? 'disableBk' : 'modifyBk'
  const told = changeText(spot, configs)
  // What the button shows by itself would only cover its neighbours.
  const hint = told ?? (isBeside ? undefined : buttonName(spot))
  return (
    <>
      <button
        type="button"
        className={`${css.button} ${isBeside ? css.pill : css.spot}`}
        data-look={look}
        data-button={spot.order}
        aria-label={spokenButton(spot, told)}
        aria-pressed={isSelected}
        onPointerEnter={({ clientX: x, clientY: y }: PointerEvent) => setTip({ x, y })}
        onPointerLeave={() => setTip(undefined)}
        onClick={onClick}
        style={style}
      >
        {isBeside ? numberedName(spot) : spot.order}
      </button>
      {tip && hint && <ButtonTip {...tip} text={hint} />}
    </>
  )
}
