import { useState } from 'react'
import { tell } from '@/device/core/subjects'
import { useStoreValue } from '@/kit/render-hooks'
import { SettingRow } from '@/kit/SettingRow'
import { StandardButton } from '@/kit/StateButton'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { Question } from '@/kit/Question'
import { quietButton } from '@/kit/quiet-button'

interface FactoryResetProps {
  hint: TextKey
  /** Tells what would be lost. */
  question: TextKey
}

export function FactoryReset({ hint, question }: FactoryResetProps) {
  const [isAsking, setAsking] = useState(false)
  const isRunning = useStoreValue(store => store.getCurrentDevice().isBeingReset)
  return (
    <SettingRow name={getString('恢复出厂设置')} hint={getString(hint)}>
      <StandardButton
        text={isRunning ? getString('正在恢复') : getString('立即恢复')}
        disabled={isRunning}
        w={150}
        h={35}
        {...quietButton}
        onClick={() => setAsking(true)}
      />
      {isAsking && (
        <Question
          title={getString('恢复出厂设置')}
          text={getString(question)}
          answer={getString('立即恢复')}
          onClose={() => setAsking(false)}
          onConfirm={() => 恢复出厂设置(appStore, () => tell('success', '设备已恢复出厂设置'))}
        />
      )}
    </SettingRow>
  )
}
