import { clamp } from '@/common/clamp'
import { setFields } from '@/common/set-fields'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import {
  defaultMouseLevels,
  type MouseButtonSide,
  type MouseMagAxisLevels,
  type MouseMagAxisSettings,
} from '@/device/core/mouse-settings'

/** The buttons whose levels are edited. */
export type ButtonChoice = 'both' | MouseButtonSide

export const ranges = {
  press: { min: 2, max: 8 },
  release: { min: 1, max: 7 },
  interval: { min: 1, max: 5 },
  motor: { min: 0, max: 5 },
}

/** The defaults of a model: the general ones overlaid with what its catalog entry says. */
export const mouseMagAxisDefaults = (device: Pick<DeviceDescriptor, 'other'>): MouseMagAxisLevels => ({
  ...defaultMouseLevels,
  ...(device.other?.defaultMagAxis as Partial<MouseMagAxisLevels> | undefined),
})

/** Full travel, on the scale of the press and release levels. */
export const FULL_TRAVEL = 9

export const levelsOf = (axis: MouseMagAxisSettings, side: MouseButtonSide) => (side === 'left' ? axis.左键 : axis.右键)

export const sidesOf = (choice: ButtonChoice): MouseButtonSide[] => (choice === 'both' ? ['left', 'right'] : [choice])

/** With both buttons chosen, the one that was last chosen by itself stands for them. */
export const shownLevels = (axis: MouseMagAxisSettings, choice: ButtonChoice) =>
  levelsOf(axis, choice === 'both' ? axis.当前编辑按键 : choice)

export const isRapid = (axis: MouseMagAxisSettings, choice: ButtonChoice) =>
  sidesOf(choice).every(side => levelsOf(axis, side).快速触发使能 > 0)

export const areDifferent = (axis: MouseMagAxisSettings, choice: ButtonChoice, levels: (keyof MouseMagAxisLevels)[]) =>
  choice === 'both' && levels.some(level => axis.左键[level] !== axis.右键[level])

export function choose(axis: MouseMagAxisSettings, choice: ButtonChoice): ButtonChoice {
  if (choice !== 'both') axis.当前编辑按键 = choice
  return choice
}

/** What is chosen after a click on a button of the picture, which adds it or takes it out. One always stays. */
export function afterClick(choice: ButtonChoice, clicked: MouseButtonSide): ButtonChoice {
  if (choice === 'both') return clicked === 'left' ? 'right' : 'left'
  return choice === clicked ? choice : 'both'
}

/** A button must rise above the point where it acts to be released. */
export const highestRelease = (press: number) => clamp(press - 1, ranges.release.min, ranges.release.max)

export function change(axis: MouseMagAxisSettings, choice: ButtonChoice, edit: (levels: MouseMagAxisLevels) => void) {
  for (const side of sidesOf(choice)) edit(levelsOf(axis, side))
}

/** The record has the levels of one button twice. */
function mirror(axis: MouseMagAxisSettings): void {
  const side = axis.当前编辑按键
  const buttons = { 行程按键: side, 快速触发使能按键: side, 快速触发行程间隔按键: side, 马达震动按键: side }
  setFields(axis, buttons, levelsOf(axis, side))
}

export function setPress(axis: MouseMagAxisSettings, choice: ButtonChoice, press: number): void {
  change(axis, choice, levels => {
    levels.按下行程档位 = press
    levels.释放行程档位 = Math.min(levels.释放行程档位, highestRelease(press))
  })
  mirror(axis)
}

export function setRelease(axis: MouseMagAxisSettings, choice: ButtonChoice, release: number): void {
  change(axis, choice, levels => {
    levels.释放行程档位 = Math.min(release, highestRelease(levels.按下行程档位))
  })
  mirror(axis)
}
