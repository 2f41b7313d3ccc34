/*
 * Decides whether values of unknown shape can be used as macro steps, key actions or key-press
 * settings; it changes and repairs nothing. isKeyConfig tests the fields that all actions share,
 * then hands the record to the entry of actionChecks for its type, and a macro's steps go on to
 * isMacroStep. Fields that no check names pass unseen.
 */
import { functionActionOf, gamepadActionTable } from '@/device/codec/key-action-tables'
import type { KeyConfig } from '@/device/core/key-config'
import type { MacroStep } from '@/device/core/macro'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { isFormerRestore } from './former-versions'
import { isAmount, isListOf, isMissingOr, isObject, isText } from './record-checks'

/** Tests of what keys do, and of how they are pressed, as it comes from files, servers and the storage. */

export function isMacroStep(step: unknown): step is MacroStep {
  if (!isObject(step)) return false
  if (step.type === 'delay') return isAmount(step.value)
  if (step.type === 'mouse_move') return Number.isFinite(step.dx) && Number.isFinite(step.dy)
  return (step.type === 'keyboard' || step.type === 'mouse_button') && Number.isInteger(step.value)
}

/**
 * Takes 0 to 255: 256 & 255 is 0 and -1 & 255 is 255, so both differ from what came in and fail.
 */
export const isByte = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) === (Number(value) & 255)

const isAction = (value: unknown) => isListOf(value, isByte) && value.length === 4

const hasAll = (value: Record<string, unknown>, isValid: (field: unknown) => boolean, ...fields: string[]) =>
  fields.every(field => isValid(value[field]))

/** A key above 255 is a whole action. */
const isCombo = (config: Record<string, unknown>) =>
  hasAll(config, isByte, 'skey', 'key2') && isAmount(config.key) && Number.isInteger(config.key)

/** The fields of every kind of key action besides those that name the key. */
const actionChecks: Record<KeyConfig['type'], (config: Record<string, unknown>) => boolean> = {
  // The second test lets through a `skey` above 255, which isCombo refuses: 300 in `original` and
  // `skey`, with 0 in `key` and `key2`.
  combo: config => isCombo(config) || isFormerRestore(config),
  forbidden: () => true,
  ConfigMouse: ({ key, value }) => isMissingOr(key, Number.isInteger) && isMissingOr(value, isAction),
  // A stored `value` goes before the action found by name, and a name that yields no four bytes is
  // refused.
  ConfigFunction: ({ key, value }) => isText(key) && isAction(value ?? functionActionOf(key)),
  ConfigMacro: config => isListOf(config.macro, isMacroStep) && isAmount(config.repeatCount),
  ConfigGamepad: ({ key, value }) => isAction(value ?? gamepadActionTable.get(String(key))),
  ConfigControlRecoil: config => isByte(config.gunIndex) && isListOf(config.bulletValue, isAmount),
  ConfigSnap: config => hasAll(config, isByte, 'number', 'keyCode'),
  ConfigMDS: config => hasAll(config, isByte, 'number', 'keyCode'),
  ConfigMT: config => hasAll(config, isByte, 'keyCode', 'keyCode2') && isAmount(config.time),
  ConfigUnknown: ({ value }) => isAction(value),
}

/**
 * hasOwn has to come before the lookup: a type such as 'toString' would otherwise find an
 * inherited function and call it as a check.
 */
export const isKeyConfig = (value: unknown): value is KeyConfig =>
  isObject(value) &&
  hasAll(value, Number.isInteger, 'original', 'index') &&
  Object.hasOwn(actionChecks, String(value.type)) &&
  actionChecks[value.type as KeyConfig['type']](value)

const options = ['normal', 'snap', 'dks', 'mt', 'tgl_hold', 'tgl_dots']
export const isMagnetismOption = (value: unknown) => options.includes(String(value))

const LONGEST_TRAVEL = 10
/**
 * A travel of 10 still passes, 10.1 does not, and a missing one does.
 */
const isTravel = (value: unknown) => isMissingOr(value, travel => isAmount(travel) && travel <= LONGEST_TRAVEL)

/**
 * isMagnetismMode tests each field named here, so adding a name brings that field under the same
 * limit.
 */
export const travelFields = [
  'travel',
  'liftTravel',
  'deadZoneTravel',
  'topDeadZoneTravel',
  'firePressTravel',
  'fireLiftTravel',
  'dynamicTravel',
] as const

export const isMagnetismMode = (value: unknown): value is MagnetismMode =>
  isObject(value) &&
  // A key that is a function of a mouse has a negative code.
  hasAll(value, field => isMissingOr(field, Number.isInteger), 'original', 'bindKeyOriginal') &&
  hasAll(value, isTravel, ...travelFields) &&
  hasAll(value, field => isMissingOr(field, isAmount), 'index', 'mt_time', 'bindKeyIndex') &&
  isMissingOr(value.triggerModes, triggers => isListOf(triggers, isByte))
