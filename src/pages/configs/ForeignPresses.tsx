import { longKeyCodeToAction } from '@/device/codec/key-action-codec'
import { mouseFunctionOf, offeredFunctionOf } from '@/device/codec/key-action-tables'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { keyNameOf } from '@/keyboards/binding-text'
import { Question } from '@/kit/Question'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import type { KeyPresses } from '@/store/works/foreign-presses'
import css from './LocalConfigsPage.module.css'

const LAST_KEY = 255

function nameOf(code: number, index = 0): string {
  const key = hidCodeMapHtmlCode(code, index)
  if (key) return keyNameOf(appStore, key).replaceAll('\n', ' ')
  // Some keys that no keyboard has any more are known by their number alone. Those of mouse buttons are negative.
  if (code >= 0 && code <= LAST_KEY) return `HID ${code}`
  return getString(mouseFunctionOf(code) ?? offeredFunctionOf(longKeyCodeToAction(code)) ?? '设备功能')
}

interface ForeignPressesProps {
  presses: KeyPresses[]
  onClose: () => void
  onConfirm: () => void
}

/** Shows what keys would press by themselves, before a configuration of somebody else is applied. */
export const ForeignPresses = ({ presses, ...answers }: ForeignPressesProps) => (
  <Question
    title={getString('他人设置的按键')}
    text={getString('核对他人的按键')}
    answer={getString('写入')}
    {...answers}
  >
    <dl className={css.presses} tabIndex={0}>
      {presses.map(({ key, codes }, i) => (
        <div key={i}>
          <dt>{nameOf(key.original, key.index)}</dt>
          <dd>
            {codes.map((code, at) => (
              <kbd key={at}>{nameOf(code)}</kbd>
            ))}
          </dd>
        </div>
      ))}
    </dl>
  </Question>
)
