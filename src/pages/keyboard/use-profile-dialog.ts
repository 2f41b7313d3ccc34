import { useState } from 'react'
import { useStoreValue } from '@/kit/render-hooks'

/**
 * Whether a dialog is open that speaks of the profile in view, and what opens and closes it. Its user may switch the
 * profile on the keyboard meanwhile: that closes it, or another profile would get what was chosen.
 */
export function useProfileDialog(): [isOpen: boolean, setOpen: (isOpen: boolean) => void] {
  const profile = useStoreValue(store => store.getCurrentDevice().KB改键设置.显示按键层)
  const [opened, setOpened] = useState<{ profile?: number }>()
  const isOpen = opened !== undefined && opened.profile === profile
  // Neither is it open once its profile is back.
  if (opened && !isOpen) setOpened(undefined)
  return [isOpen, wanted => setOpened(wanted ? { profile } : undefined)]
}
