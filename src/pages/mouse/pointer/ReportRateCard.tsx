/*
 * Offers the report rates that the store lists for the current device as a radio group, and writes
 * the chosen one back to that device. A stored rate that is not in the list gets a further button,
 * selected and without a click handler, so that the group still shows what is set.
 */
import { foreign } from '@/common/foreign-text'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { useStoreValue } from '@/kit/render-hooks'
import { SettingsCard } from '@/kit/SettingsCard'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { reportRateOptionList } from '@/store/report-rates'
import css from '../settings.module.css'

const choose = (rate: number) => void (appStore.getCurrentDevice().其他设置.reportRate = rate)

/** How often the mouse tells where it is. Some are faster by radio, and keep on their cable what was chosen there. */
export function ReportRateCard() {
  const rates = useStoreValue(reportRateOptionList)
  const rate = useStoreValue(store => store.getCurrentDevice().其他设置.reportRate)
  // Matters just for a rate outside the list: with 4000 stored and 1000 as the highest choice, the
  // further button reads "4000 Hz (2.4 GHz)" on the cable and "4000 Hz" otherwise.
  const isOnCable = useStoreValue(store => store.getCurrentDevice().deviceType.connect === 'usb')
  // Without choices there is no card, even if the device has a rate stored.
  if (!rates.length) return null
  return (
    <SettingsCard title={getString('回报率')} showQ titletooltip={[getString('鼠标回报率提示文本')]}>
      <ChoiceGroup role="radiogroup" label={getString('回报率')} className={css.rates}>
        {rates.map(choice => (
          <RadioButtonWithLabel
            key={choice}
            text={foreign(`${choice} Hz`)}
            isSelected={choice === rate}
            onClick={() => choose(choice)}
          />
        ))}
        {!rates.includes(rate) && (
          <RadioButtonWithLabel
            text={foreign(`${rate} Hz${isOnCable ? ' (2.4 GHz)' : ''}`)}
            isSelected
            style={{ gridColumn: 'span 2' }}
          />
        )}
      </ChoiceGroup>
    </SettingsCard>
  )
}
