import { useState } from 'react'
import { useStoreValue } from '@/kit/render-hooks'

/**
 * State that speaks of the profile in view, such as an open dialog or a number that is being typed. Its user may switch
 * the profile on the keyboard meanwhile: that takes it back, or another profile would get what was chosen.
 */
export function useOnProfile<T>(initial: T): [value: T, set: (value: T) => void] {
  const profile = useStoreValue(store => store.getCurrentDevice().KB改键设置.显示按键层)
  const [kept, keep] = useState({ profile, value: initial })
  const isMeant = kept.profile === profile
  if (!isMeant) keep({ profile, value: initial })
  return [isMeant ? kept.value : initial, value => keep({ profile, value })]
}
