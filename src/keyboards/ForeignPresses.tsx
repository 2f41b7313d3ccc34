import { foreign } from '@/common/foreign-text'
import { longKeyCodeToAction } from '@/device/codec/key-action-codec'
import { mouseFunctionOf, offeredFunctionOf } from '@/device/codec/key-action-tables'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { Question } from '@/kit/Question'
import { getString, joined, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import type { KeyPresses, Press } from '@/store/works/foreign-presses'
import { keyNameOf } from './binding-text'
import css from './foreign-presses.module.css'

const LAST_KEY = 255

function nameOf(code: Press, index = 0): string {
  if (code === 'pointer') return getString('坐标')
  const key = hidCodeMapHtmlCode(code, index)
  if (key) return keyNameOf(appStore, key).replaceAll('\n', ' ')
  // Some keys that no keyboard has any more are known by their number alone. Those of mouse buttons are negative.
  if (code >= 0 && code <= LAST_KEY) return `HID ${code}`
  const name = mouseFunctionOf(code) ?? offeredFunctionOf(longKeyCodeToAction(code))
  return getString(name ? foreign(name) : '设备功能')
}

const texts = {
  config: { title: '他人设置的按键', text: '核对他人的按键', answer: '写入' },
  macro: { title: '他人的宏', text: '核对他人的宏', answer: '下载' },
} satisfies Record<string, Record<string, TextKey>>

function playbackText({ mode, times }: NonNullable<KeyPresses['playback']>): string {
  if (mode === '循环次数') return joined(getString('循环'), getString('：'), times)
  return getString(mode === '按下播放' ? '按住时播放，松开后停止' : '按一次开始播放，再按一次停止')
}

interface ForeignPressesProps {
  kind: keyof typeof texts
  /** A macro has no key yet. */
  presses: (Pick<KeyPresses, 'codes'> & Partial<KeyPresses>)[]
  onClose: () => void
  onConfirm: () => void
}

/** Shows what a work of somebody else would press by itself, before it is taken over. Its texts are in "works" and "macros". */
export function ForeignPresses({ kind, presses, ...answers }: ForeignPressesProps) {
  const { title, text, answer } = texts[kind]
  return (
    <Question title={getString(title)} text={getString(text)} answer={getString(answer)} {...answers}>
      <dl className={css.presses} tabIndex={0}>
        {presses.map(({ key, codes, playback }, i) => (
          <div key={i}>
            {key && <dt>{nameOf(key.original, key.index)}</dt>}
            <dd>
              {codes.map((code, at) => (
                <kbd key={at}>{nameOf(code)}</kbd>
              ))}
              {playback && <small>{playbackText(playback)}</small>}
            </dd>
          </div>
        ))}
      </dl>
    </Question>
  )
}
