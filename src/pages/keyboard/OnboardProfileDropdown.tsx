import { useState } from 'react'
import { fetchedDialog } from '@/kit/fetched'
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { getString, joined, withTexts } from '@/languages/strings'
import { appStore, type AppStore } from '@/store/app-store'
import { totalFnLayers } from '@/store/keys/fn-systems'

const SaveLayerDialog = fetchedDialog(() => withTexts(import('./SaveLayerDialog'), 'works'))

interface OnboardProfileDropdownProps {
  /** For the layers that keys have together with Fn. */
  isFn?: boolean
}

/** Profiles of a mouse whose catalog entry does not tell. */
const MOUSE_PROFILES = 8

function countProfiles(store: AppStore): number {
  const { layer, type } = store.getCurrentDevice().deviceType
  return layer ?? (type === 'mouse' ? MOUSE_PROFILES : 0)
}

/** The profiles that the device keeps itself; choosing one also makes the device use it. Each can be saved. */
export function OnboardProfileDropdown({ isFn = false }: OnboardProfileDropdownProps) {
  const [saving, setSaving] = useState<{ layer?: number }>()
  const field = isFn ? '板载_fn层' : '板载'
  const current = useStoreValue(store => store[field])
  const count = useStoreValue(isFn ? totalFnLayers : countProfiles)
  const canSave = useStoreValue(store => store.isUseIotSDK)
  const name = isFn ? getString('fn板载') : getString('板载')
  const options = Array.from({ length: count }, (_, id) => ({
    id,
    text: joined(name, ' ', id + 1),
    action: canSave ? { text: getString('保存为配置'), onClick: () => setSaving({ layer: id }) } : undefined,
  }))
  return (
    <>
      <SelectBox
        value={current}
        placeholder={name}
        options={options}
        onChange={profile => (appStore[field] = profile)}
      />
      {saving && <SaveLayerDialog isFn={isFn} layer={saving.layer} onClose={() => setSaving({})} />}
    </>
  )
}
