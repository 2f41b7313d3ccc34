import { useState } from 'react'
import { keyNameOf } from '@/keyboards/binding-text'
import { Question } from '@/kit/Question'
import { fillIn, getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { isProfileReady } from '@/store/keys/key-layers'
import { 键 } from '@/store/page-states'
import {
  hasOwnFunction,
  hasOwnTravel,
  isResetButtonEnabled,
  keysToRestore,
  恢复按键_键盘设置页,
} from '@/store/keys/remap'
import { showSelectedTravel } from '@/store/keys/travel'
import { RestoreButton } from './RestoreButton'

const canRestore = (store: AppStore) => isProfileReady(store) && isResetButtonEnabled(store)

function restore(): void {
  恢复按键_键盘设置页(appStore)
  showSelectedTravel(appStore)
}

/** What a click would undo that its user may not think of: many keys, or what is set on another page. */
function lossOf(store: AppStore): string {
  const codes = keysToRestore(store)
  const { length: count } = codes
  const showsTravels = store.current键盘设置页SubpageIndex === 键.磁轴设置
  const isLost = showsTravels ? hasOwnFunction : hasOwnTravel
  const text = showsTravels ? '这些按键将失去您设置的功能：{keys}' : '这些按键将失去您设置的行程或快速触发：{keys}'
  // A key that leaves a pair frees the other one.
  const pairs = store.getCurrentDevice().磁轴.snapKeys.map(({ key1, key2 }) => [key1, key2])
  const partners = showsTravels ? pairs.filter(pair => pair.some(code => codes.includes(code))).flat() : []
  const changed = [...new Set([...codes, ...partners])].filter(code => isLost(store, code))
  const keys = changed.map(code => keyNameOf(store, code)).join(getString('，'))
  return [
    ...(count > 1 ? [fillIn(getString('将恢复{count}个按键的功能和行程'), { count })] : []),
    ...(keys ? [fillIn(getString(text), { keys })] : []),
  ].join('\n')
}

/** Gives the selected keys of the profile what they came with. */
export function RestoreKeys() {
  const [loss, setLoss] = useState('')
  const ask = () => {
    const text = lossOf(appStore)
    if (text) setLoss(text)
    else restore()
  }
  const name = getString('恢复按键')
  return (
    <>
      <RestoreButton isUsable={canRestore} onClick={ask} />
      {loss && <Question title={name} text={loss} answer={name} onClose={() => setLoss('')} onConfirm={restore} />}
    </>
  )
}
