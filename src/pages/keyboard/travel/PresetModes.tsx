import type { MagnetismPreset } from '@/device/core/keyboard-settings'
import { ChoiceButton } from '@/kit/ChoiceButton'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 取消选择 } from '@/store/keys/selection'
import { modeIcons } from '@/templates/mode-icons'
import css from './travel.module.css'

const modes: { mode: MagnetismPreset; text: TextKey }[] = [
  { mode: 'comfort', text: '舒适模式' },
  { mode: 'sensitive', text: '灵敏模式' },
  { mode: 'gaming', text: '游戏模式' },
  { mode: 'custom', text: '自定义模式' },
]

/** A preset is for all keys; each key's own travels come back with the custom mode. */
function choose(mode: MagnetismPreset): void {
  取消选择(appStore)
  appStore.按键选择方式 = '拖选'
  appStore.getCurrentDevice().磁轴.磁轴键盘模式 = mode
}

function ModeButton({ mode, text, isCurrent }: { mode: MagnetismPreset; text: string; isCurrent: boolean }) {
  const Icon = modeIcons[mode]
  return (
    <ChoiceButton isCurrent={isCurrent} onClick={() => choose(mode)}>
      <Icon />
      {text}
    </ChoiceButton>
  )
}

/** The sets of travels of an older keyboard. They can be chosen on the keyboard itself too. */
export default function PresetModes() {
  const current = useStoreValue(store => store.getCurrentDevice().磁轴.磁轴键盘模式)
  return (
    <ChoiceGroup label={getString('预设模式')} className={css.modes} {...useClosedUntil()}>
      {modes.map(({ mode, text }) => (
        <ModeButton key={mode} mode={mode} text={getString(text)} isCurrent={mode === current} />
      ))}
    </ChoiceGroup>
  )
}
