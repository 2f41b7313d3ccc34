import { hasPresetTravels } from '@/keyboards/key-selection'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import type { 按键选择方式 } from '@/store/page-states'
import { selectAll, selectedKeys, 取消选择 } from '@/store/selection'
import css from './travel.module.css'

const ways: { text: string; way: 按键选择方式; change?: typeof selectAll }[] = [
  { text: '拖选', way: '拖选' },
  { text: '全选', way: '全选', change: selectAll },
]

function choose(way: 按键选择方式, change?: typeof selectAll): void {
  change?.(appStore)
  appStore.按键选择方式 = way
}

function leavePreset(): void {
  appStore.getCurrentDevice()!.磁轴.磁轴键盘模式 = 'custom'
  choose('拖选', 取消选择)
}

/** Says why no key can be chosen, and lets that be changed. */
const PresetBar = () => (
  <div className={css.selection}>
    <span>{getString('预设模式下无法单独选择按键')}</span>
    <button type="button" onClick={leavePreset}>
      {getString('自定义模式')}
    </button>
  </div>
)

/** How many keys the settings below go to, and quick ways to choose them. */
export function SelectionBar() {
  return useStoreValue(hasPresetTravels) ? <PresetBar /> : <WaysToSelect />
}

function WaysToSelect() {
  const count = useStoreValue(store => selectedKeys(store).length)
  const current = useStoreValue(store => store.按键选择方式)
  return (
    <div className={css.selection}>
      <span>{count ? `${getString('已选按键')} ${count}` : getString('点击或拖动选择键盘上的按键')}</span>
      {ways.map(({ text, way, change }) => (
        <button key={text} type="button" aria-pressed={way === current} onClick={() => choose(way, change)}>
          {getString(text)}
        </button>
      ))}
      <button type="button" disabled={!count} onClick={() => choose('拖选', 取消选择)}>
        {getString('取消选择')}
      </button>
    </div>
  )
}
