import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'

/** The profiles that the keyboard keeps itself; choosing one also makes the keyboard use it. */
export function OnboardProfileDropdown() {
  const current = useStoreValue(store => store.板载)
  const count = useStoreValue(store => store.getCurrentDevice()?.deviceType.layer ?? 0)
  const options = Array.from({ length: count }, (_, id) => ({ id, text: `${getString('板载')} ${id + 1}` }))
  return <SelectBox value={current} options={options} onChange={profile => (appStore.板载 = profile)} />
}
