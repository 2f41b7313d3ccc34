import { useState } from 'react'
import IconDown from '~icons/mingcute/down-line'
import { DropDown } from '@/kit/DropDown'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import css from './OnboardProfileDropdown.module.css'

const labelOf = (profile: number) => `${getString('板载')} ${profile + 1}`

/** The profiles that the keyboard keeps itself; choosing one also makes the keyboard use it. */
export function OnboardProfileDropdown() {
  const [isOpen, setOpen] = useState(false)
  const current = useStoreValue(store => store.板载)
  const count = useStoreValue(store => store.getCurrentDevice()?.deviceType.layer ?? 0)
  const options = Array.from({ length: count }, (_, profile) => ({
    id: `${profile}`,
    label: labelOf(profile),
    isCurrent: profile === current,
  }))
  return (
    <DropDown
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      options={options}
      onSelect={id => (appStore.板载 = Number(id))}
    >
      <button type="button" className={css.box} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {labelOf(current)}
        <IconDown />
      </button>
    </DropDown>
  )
}
