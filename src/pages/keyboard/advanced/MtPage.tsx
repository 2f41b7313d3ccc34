/*
 * Edits the two combinations of a key, one for holding and one for tapping, and the time that a
 * hold needs. All three values live in state_高级键_按住单击, while the component itself remembers only
 * which place is current. The places table ties each place to its store list, its drawing, its
 * pick handler and the place that follows, so picks and typed keys both go by the current entry.
 */
import { useCallback, useState } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { SvgSlider } from '@/kit/sliders'
import { getString } from '@/languages/strings'
import {
  handleClick_组合键_按住单击_单击,
  handleClick_组合键_按住单击_按住,
  mostKeysOf,
  typedInto,
  同步到界面_高级键_按住单击,
  同步到设备_高级键_按住单击,
} from '@/store/keys/advanced-keys'
import { appStore } from '@/store/app-store'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { AdvancedKeyShell } from './AdvancedKeyShell'
import css from './advanced.module.css'
import { confirmKey } from './confirm'
import { AdvancedKeyCell, DksFunctionKeyCell, HoldCell, TapCell } from './KeyCells'
import { useAdvancedPage, useTypedKeys } from './use-advanced-page'

/**
 * Each next names the other place, so moving on switches back and forth. The list names must match
 * fields of the store's state, which type and the page index by them.
 */
const places = {
  按住: { list: '按住组合键', Icon: HoldCell, pick: handleClick_组合键_按住单击_按住, next: '单击' },
  单击: { list: '单击组合键', Icon: TapCell, pick: handleClick_组合键_按住单击_单击, next: '按住' },
} as const

type Place = keyof typeof places

function confirm(): void {
  if (confirmKey(appStore, 同步到设备_高级键_按住单击)) reset_键盘状态_UI层(appStore)
}

function HoldTime() {
  const time = useStoreValue(store => store.state_高级键_按住单击.按键时间)
  return (
    <div className={css.time}>
      <p>
        <b>{getString('调整按键时间')}</b>
        {getString('调整触发按住键所需的时间')}
      </p>
      <SvgSlider
        min={10}
        max={1000}
        step={10}
        value={time}
        label={getString('调整按键时间')}
        onChange={value => (appStore.state_高级键_按住单击.按键时间 = value)}
      />
      <span>{`${time} ms`}</span>
    </div>
  )
}

/** A key that does one thing when it is held, and another when it is tapped. */
export function MtPage() {
  const selected = useAdvancedPage('按住单击', 同步到界面_高级键_按住单击)
  const [place, setPlace] = useState<Place>('按住')
  const page = useStoreValue(store => store.state_高级键_按住单击)
  const [lastSelected, setLastSelected] = useState(selected)
  // Another key starts at the hold place again. Setting state while rendering makes React repeat
  // the render before it draws the children, and lastSelected keeps that from going on forever.
  if (selected !== lastSelected) {
    setLastSelected(selected)
    setPlace('按住')
  }
  const { list, pick, next } = places[place]
  // State and limit are read when a key is typed, so they are those of that moment and not of the
  // last render.
  const type = (code: string) => {
    const { state_高级键_按住单击: state } = appStore
    state[list] = typedInto(state[list], code, mostKeysOf(appStore))
  }
  useTypedKeys(selected !== null, type, () => setPlace(next))
  const chooseKeysFor = (chosen: Place) => {
    setPlace(chosen)
    appStore.isHighlightKeyCells = true
  }
  // The handlers in places are fixed, so this function changes only with the place, and the
  // memoized key grid is spared other redraws.
  const onPick = useCallback((code: string) => pick(appStore, code), [pick])
  return (
    <AdvancedKeyShell
      picked={page[list]}
      canConfirm={selected !== null && page.按住组合键.length + page.单击组合键.length > 0}
      onPick={onPick}
      onConfirm={confirm}
    >
      <div className={css.key}>
        <AdvancedKeyCell />
        <p>
          <b>{getString('单个按键实现2种功能')}</b>
          {getString('按住按键则按键持续触发')}
        </p>
        {(['按住', '单击'] as const).map(name => {
          // The list of the place being drawn, unlike the outer one of the current place: both
          // combinations are visible at once.
          const { Icon, list: own } = places[name]
          return (
            <div key={name} className={css.place}>
              <Icon />
              <span>{getString(name)}</span>
              <DksFunctionKeyCell
                label={getString(name)}
                codes={page[own]}
                isSelected={name === place}
                disabled={!selected}
                onClick={() => chooseKeysFor(name)}
              />
            </div>
          )
        })}
      </div>
      <HoldTime />
    </AdvancedKeyShell>
  )
}
