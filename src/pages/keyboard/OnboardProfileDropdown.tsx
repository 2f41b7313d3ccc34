import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { totalFnLayers } from '@/store/fn-systems'

interface OnboardProfileDropdownProps {
  /** For the layers that keys have together with Fn. */
  isFn?: boolean
  /** Saves a profile on this computer; without it the list offers none. */
  onSave?: (profile: number, isFn: boolean) => void
}

/** The profiles that the keyboard keeps itself; choosing one also makes the keyboard use it. */
export function OnboardProfileDropdown({ isFn = false, onSave }: OnboardProfileDropdownProps) {
  const field = isFn ? '板载_fn层' : '板载'
  const current = useStoreValue(store => store[field])
  const count = useStoreValue(store =>
    isFn ? totalFnLayers(store) : (store.getCurrentDevice()?.deviceType.layer ?? 0),
  )
  const canSave = useStoreValue(store => store.isUseIotSDK)
  const name = isFn ? getString('fn板载') : getString('板载')
  const options = Array.from({ length: count }, (_, id) => ({
    id,
    text: `${name} ${id + 1}`,
    action: canSave && onSave ? { text: getString('保存'), onClick: () => onSave(id, isFn) } : undefined,
  }))
  return <SelectBox value={current} options={options} onChange={profile => (appStore[field] = profile)} />
}
