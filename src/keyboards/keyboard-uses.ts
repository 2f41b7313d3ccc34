import { appStore } from '@/store/app-store'
import { canRemap, canSetTravel, hasSwitch, toggleKey } from './key-selection'
import { assignmentLook, paintedLook, pairLook, switchLook, travelLook } from './key-looks'
import type { KeyboardUse } from './KeyboardKeys'

const toggle = (code: string) => toggleKey(appStore, code)

/** Keys that are selected to get another function; those that have one tell it. */
export const remappedKeys: KeyboardUse = {
  look: assignmentLook,
  takes: canRemap,
  onPress: toggle,
  onDrag: toggle,
  hasTips: true,
}

/** Keys that get functions which only a key with a switch has. */
export const advancedKeys: KeyboardUse = { look: assignmentLook, takes: hasSwitch, onPress: toggle, hasTips: true }

/** Keys with a switch that are bound to each other, which are all marked. */
export const pairedKeys: KeyboardUse = { ...advancedKeys, look: pairLook }

/** The tips say why some keys show no travels. */
export const travelKeys: KeyboardUse = {
  look: travelLook,
  takes: canSetTravel,
  onPress: toggle,
  onDrag: toggle,
  hasTips: true,
}

export const switchKeys: KeyboardUse = { ...travelKeys, look: switchLook }

/** Pictures without anything to press. */
export const stillKeys: KeyboardUse = {}
export const lights: KeyboardUse = { face: 'lights' }
export const paintedLights: KeyboardUse = { face: 'lights', look: paintedLook }
