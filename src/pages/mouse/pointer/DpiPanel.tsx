/*
 * Lists the DPI levels of the current device and lets the user switch, select, recolour and change
 * them, or reset them all. The panel reads how many levels there are, and the rows then read their
 * own level from the store by its index. Changes go back through the functions of the level store,
 * which can refuse a value or a switch; the user is then told why nothing happened. Resetting asks
 * first.
 */
import { useRef, useState } from 'react'
import { foreign } from '@/common/foreign-text'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { ColorSwatchButton } from '@/kit/ColorSwatchButton'
import { ResetButton } from '@/kit/PillButton'
import { Question } from '@/kit/Question'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { SvgSlider } from '@/kit/sliders'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString, joined } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  canSetLevels,
  isOn,
  levelsOf,
  resetLevels,
  selectLevel,
  setLevelColour,
  setLevelValue,
  switchLevel,
  tellLastLevel,
} from '@/store/mouse/dpi-levels'
import { dpiRangeOf, dpiStepAt } from '@/store/mouse/dpi-steps'
import { MouseNumberInput } from '../MouseNumberInput'
import css from './pointer.module.css'

/** Sensors for which a control keeps to the base step. */
const [SLIDER_SENSORS, FIELD_SENSORS] = [['SG8993'], ['SG8993', 'PAW8980']]

/**
 * Called anew in selectors and handlers, so that these work on the device that is current at that
 * moment. The reset question is the exception: it keeps the one it was asked for.
 */
const device = () => appStore.getCurrentDevice()

function LevelValue({ index, name }: { index: number; name: string }) {
  // There must be a level at this index, since its fields are taken apart at once. The row mounts
  // this part just for a level that is on.
  const { x, rgb } = useStoreValue(() => levelsOf(device())[index])
  const deviceType = useStoreReference(() => device().deviceType)
  /** A drag that the mouse can't follow is refused once, not with every move. */
  const hasRefused = useRef(false)
  // Slider and field share this range but not the step: a PAW8980 is in the list for the field
  // alone, so its field keeps to the base step while its slider does not; an SG8993 is in both
  // lists.
  const range = dpiRangeOf(deviceType)
  const take = (value: number) => {
    const isTaken = setLevelValue(device(), index, value)
    // With three refused moves in a row, the first tells the user and sets the flag, and the other
    // two stay silent. A value that is taken clears the flag, so a later refusal in the same drag
    // is told again.
    if (!isTaken && !hasRefused.current) tellLastLevel()
    hasRefused.current = !isTaken
  }
  return (
    <>
      <SvgSlider
        label={name}
        {...range}
        step={value => dpiStepAt(value, deviceType, SLIDER_SENSORS)}
        isLogarithmic
        value={x}
        str={`${x}`}
        showTextAlways
        onChange={(value, isFinal) => {
          // Has to come before the flag is cleared, because it sets the flag itself. The other way
          // round, a drag that ends on a refused value would leave it set, and the first refusal
          // of the next drag would go untold.
          take(value)
          if (isFinal) hasRefused.current = false
        }}
      />
      <MouseNumberInput
        label={name}
        value={x}
        range={range}
        step={value => dpiStepAt(value, deviceType, FIELD_SENSORS)}
        onChange={take}
      />
      <ColorSwatchButton
        label={`${getString('颜色')} ${name}`}
        color={rgb}
        onChange={colour => setLevelColour(device(), index, colour)}
      />
    </>
  )
}

function Level({ index }: { index: number }) {
  // A level that is off keeps its switch and its radio button, in grey, but loses slider, field
  // and colour, which start afresh when it is switched on again.
  const isUsed = useStoreValue(() => isOn(levelsOf(device())[index]))
  // The stored index counts from zero and the name from one: index 0 is shown as DPI1.
  const isCurrent = useStoreValue(() => device().鼠标设置.currentDpiIndex === index)
  const name = `DPI${index + 1}`
  return (
    <li>
      <ToggleSwitch label={name} value={isUsed} onChange={on => switchLevel(device(), index, on) || tellLastLevel()} />
      <RadioButtonWithLabel
        text={foreign(name)}
        isSelected={isCurrent}
        textColor={isUsed ? undefined : 'var(--color-text-grey)'}
        onClick={() => selectLevel(device(), index)}
      />
      {isUsed && <LevelValue index={index} name={name} />}
    </li>
  )
}

function ResetLevels({ disabled }: { disabled: boolean }) {
  // Holds the device for which the reset was asked, and by being set also keeps the question open.
  // A confirmed reset goes to that device, even if another has become the current one meanwhile.
  const [mouse, askFor] = useState<ReturnType<typeof device>>()
  return (
    <>
      <ResetButton
        text={getString('重置')}
        color="var(--color-highlight-2-text)"
        disabled={disabled}
        onClick={() => askFor(device())}
      />
      {mouse && (
        <Question
          title={getString('DPI调节')}
          text={getString('所有DPI档位都将恢复为出厂值')}
          answer={getString('重置')}
          onClose={() => askFor(undefined)}
          onConfirm={() => resetLevels(mouse)}
        />
      )}
    </>
  )
}

/** The speeds between which the mouse's own button switches. */
export function DpiPanel() {
  const count = useStoreValue(() => levelsOf(device()).length)
  // Serves as the key of the reset part. Another profile mounts that part anew, which drops the
  // remembered device and so closes a question still open about the former levels.
  const profile = useStoreValue(store => store.板载)
  return (
    <div className={css.levels} {...useClosedUntil(canSetLevels)}>
      <p>{getString('指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远')}</p>
      <p>{joined('*', getString('可通过输入框编辑或拖动滑块改变DPI值'))}</p>
      <ChoiceGroup role="radiogroup" label={getString('DPI调节')} choices="[role=radio]" rows="li">
        <ul>
          {Array.from({ length: count }, (_, index) => (
            <Level key={index} index={index} />
          ))}
        </ul>
      </ChoiceGroup>
      {/* Levels of another profile are another question. */}
      <ResetLevels key={profile} disabled={!count} />
    </div>
  )
}
