/*
 * Asks the user to confirm macros before they are written, listing for each one the key that holds
 * it and the presses it would make. Owners and presses are turned into readable names by separate
 * lookups, because a macro can sit on a key or a mouse button and can press either. The answers of
 * the user go straight through to the question dialog.
 */
import { longKeyCodeToAction } from '@/device/codec/key-action-codec'
import { mouseFunctionOf, offeredFunctionOf } from '@/device/codec/key-action-tables'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { keyNameOf } from '@/keyboards/binding-text'
import { Question } from '@/kit/Question'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { codeOf } from '@/store/key-layers'
import type { KeyMacro } from '@/store/works/foreign-macros'
import css from './LocalConfigsPage.module.css'

/**
 * Line breaks in a key's name become spaces, so that it reads as one line in the list.
 */
const nameOf = (code: string) => keyNameOf(appStore, code).replaceAll('\n', ' ')

/**
 * Tries the most telling name first: the key's own, then a mouse function, then an offered
 * function, and at last the bare number, so that a row never lacks a heading.
 */
function ownerOf({ key }: KeyMacro): string {
  const code = codeOf(key)
  if (code) return nameOf(code)
  const button = mouseFunctionOf(key.original) ?? offeredFunctionOf(longKeyCodeToAction(key.original))
  return button ? getString(button) : String(key.original)
}

/** Some keys that no keyboard has any more are known by their number alone. */
const pressOf = ({ type, value }: KeyMacro['presses'][number]) =>
  type === 'keyboard' ? nameOf(hidCodeMapHtmlCode(value) ?? `HID ${value}`) : getString(mouseFunctionOf(value)!)

interface ForeignMacrosProps {
  macros: KeyMacro[]
  onClose: () => void
  onConfirm: () => void
}

/** Shows what keys would type by themselves, before a configuration of somebody else is applied. */
export const ForeignMacros = ({ macros, ...answers }: ForeignMacrosProps) => (
  <Question title={getString('他人的宏')} text={getString('核对他人的宏')} answer={getString('写入')} {...answers}>
    <dl className={css.macros} tabIndex={0}>
      {macros.map((macro, i) => (
        <div key={i}>
          <dt>{ownerOf(macro)}</dt>
          <dd>
            {macro.presses.map((press, at) => (
              <kbd key={at}>{pressOf(press)}</kbd>
            ))}
          </dd>
        </div>
      ))}
    </dl>
  </Question>
)
