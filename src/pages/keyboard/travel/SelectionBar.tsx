/*
 * Shows how many keys are selected and offers buttons that select by dragging, select all or clear
 * the selection. Both the selection and the current way of selecting are in the store, so a click
 * only writes there and the bar is drawn from what comes back. While a preset gives the travels, a
 * sentence takes the place of the count and the buttons.
 */
import { ChoiceButton } from '@/kit/ChoiceButton'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { fetchedPart } from '@/kit/fetched'
import { useStoreValue } from '@/kit/render-hooks'
import { getString, joined, type TextKey, withTexts } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import type { 按键选择方式 } from '@/store/page-states'
import { hasPresetModes, hasPresetTravels } from '@/store/keys/preset-travels'
import { selectAll, selectedKeys, 取消选择 } from '@/store/keys/selection'
import { onceRead } from '../key-request'
import css from './travel.module.css'

const PresetModes = fetchedPart(() => withTexts(import('./PresetModes'), 'switch-checks'), null)

/**
 * Only a way with a change touches the selection when it is clicked; going back to 拖选 leaves the
 * selected keys as they are.
 */
const ways: { text: TextKey; way: 按键选择方式; change?: typeof selectAll }[] = [
  { text: '拖选', way: '拖选' },
  { text: '全选', way: '全选', change: selectAll },
]

/**
 * Clearing goes through here too, with 取消选择 as the change, and so ends in the way 拖选.
 */
function choose(way: 按键选择方式, change?: typeof selectAll): void {
  change?.(appStore)
  appStore.按键选择方式 = way
}

/** How many keys the settings below go to, and quick ways to choose them. A preset is for all. */
export function SelectionBar() {
  const hasModes = useStoreValue(hasPresetModes)
  // Having modes and being in a preset are separate questions: in the custom mode the modes are
  // drawn and the ways to select stay below them.
  const isPreset = useStoreValue(hasPresetTravels)
  return (
    <div className={css.selection}>
      {hasModes && <PresetModes />}
      {isPreset ? (
        <span>{getString('预设模式下无法单独选择按键')}</span>
      ) : (
        <WaysToSelect hint={hasModes ? '' : '点击或拖动选择键盘上的按键'} />
      )}
    </div>
  )
}

function WaysToSelect({ hint }: { hint: TextKey | '' }) {
  // A count of 0 does two things: the request is shown in place of the number, and the button that
  // clears is disabled.
  const count = useStoreValue(store => selectedKeys(store).length)
  const current = useStoreValue(store => store.按键选择方式)
  const request = useStoreValue(store => onceRead(store, hint))
  return (
    <>
      <span>{count ? joined(getString('已选按键'), ' ', count) : getString(request)}</span>
      <ChoiceGroup style={{ display: 'contents' }}>
        {ways.map(({ text, way, change }) => (
          <ChoiceButton key={text} isCurrent={way === current} onClick={() => choose(way, change)}>
            {getString(text)}
          </ChoiceButton>
        ))}
        <ChoiceButton disabled={!count} onClick={() => choose('拖选', 取消选择)}>
          {getString('取消选择')}
        </ChoiceButton>
      </ChoiceGroup>
    </>
  )
}
