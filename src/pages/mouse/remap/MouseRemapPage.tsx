/*
 * Lays out the page where a mouse button is selected, given a function and restored. MouseArea
 * writes the selection to the store, the tabs beside it collect picks for that button, and
 * ApplyButton hands them to applyPicks. These parts pass each other no props: they meet in the
 * store and read the selection there. The picture and the tabs stay behind a shield until the
 * profile is ready.
 */
import { useLayoutEffect, useState } from 'react'
import type { KeyIdentity } from '@/device/core/key-config'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { Shield } from '@/kit/Shield'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { OnboardProfileDropdown } from '@/pages/keyboard/OnboardProfileDropdown'
import { RestoreButton } from '@/pages/keyboard/RestoreButton'
import { type AppStore, appStore } from '@/store/app-store'
import { isProfileReady } from '@/store/keys/key-layers'
import { dropPicks } from '@/store/keys/selection'
import { applyPicks, configOfButton, hasPick } from '@/store/mouse/mouse-picks'
import { forgetGun } from '@/store/mouse/recoil-editor'
import { currentLayer, selectButton, selectedButton, 恢复改键_鼠标 } from '@/store/mouse/mouse-remap'
import { ButtonSpot, coloursOf } from '../picture/ButtonSpot'
import { MouseButtonPicture } from '../picture/MouseButtonPicture'
import { UnsavedAlert } from '../recoil/RecoilPanel'
import { MouseFunctionTabs } from './MouseFunctionTabs'
import css from './remap.module.css'
import { useMouseButtons } from './use-mouse-buttons'

/**
 * A button is known by its value and its index together; both have to match for it to be shown as
 * selected.
 */
const select = ({ value: original, index }: { value: number; index: number }) =>
  selectButton(appStore, { original, index })

/** The mouse, and below it the buttons that have no place on its picture. A click selects one. */
function MouseArea() {
  const layout = useStoreValue(store => store.getCurrentDevice().deviceType.mouseLayout)
  // Empty while there is no current layer, so that the picture can be drawn before it is read.
  const configs = useStoreValue(store => currentLayer(store)?.configs) ?? []
  // Without a selection both fields are undefined and match no button.
  const selected = useStoreValue(selectedButton) ?? ({} as Partial<KeyIdentity>)
  const { beside, picture } = useMouseButtons()
  return (
    <ChoiceGroup label={getString('鼠标按键')} className={css.mouse}>
      <div className={css.picture}>
        <MouseButtonPicture
          layout={layout}
          configs={configs}
          value={selected.original}
          index={selected.index}
          isLight
          onClick={select}
        />
      </div>
      <div className={css.beside} style={coloursOf(picture)} data-scrolls>
        {beside.map(button => (
          <ButtonSpot
            key={button.order}
            spot={button}
            configs={configs}
            isSelected={button.value === selected.original && button.index === selected.index}
            isBeside
            onClick={() => select(button)}
          />
        ))}
      </div>
    </ChoiceGroup>
  )
}

function ApplyButton() {
  // Set when applyPicks returns false; a later click that succeeds or closing the alert takes it
  // back.
  const [isAlerted, setAlerted] = useState(false)
  // Needs a ready profile, a selected button and a current layer. Whether anything is picked is
  // passed on apart from this, as isReady, and does not disable the button.
  const isUsable = useStoreValue(
    store => isProfileReady(store) && Boolean(selectedButton(store) && currentLayer(store)),
  )
  return (
    <>
      <StandardButton
        text={getString('应用')}
        h={35}
        isReady={useStoreValue(hasPick)}
        disabled={!isUsable}
        onClick={() => setAlerted(!applyPicks(appStore))}
      />
      {isAlerted && <UnsavedAlert onClose={() => setAlerted(false)} />}
    </>
  )
}

/**
 * A button without a configuration has nothing to restore.
 */
const canRestore = (store: AppStore) => isProfileReady(store) && configOfButton(store) !== undefined

/** The other picks follow the button by themselves. */
function restore(): void {
  // The order matters: only after the restoring does configOfButton tell whether the button still
  // has a configuration. The gun is forgotten only if it has none.
  恢复改键_鼠标(appStore)
  if (!configOfButton(appStore)) forgetGun(appStore)
}

/** Gives the buttons of a mouse other functions. */
export default function Mouse_改键设置() {
  // Raises the shield below. The bar lies outside that shield, which is why canRestore and
  // ApplyButton check the profile themselves.
  const isReady = useStoreValue(isProfileReady)
  // The button stays selected: its user may only have gone to record a macro for it.
  useLayoutEffect(() => () => dropPicks(appStore), [])
  return (
    <div className={css.page}>
      <div className={css.bar}>
        <OnboardProfileDropdown />
        <RestoreButton text="恢复鼠标按键" isUsable={canRestore} onClick={restore} />
        <ApplyButton />
      </div>
      <Shield className={css.content} isUp={!isReady}>
        <MouseArea />
        <MouseFunctionTabs />
      </Shield>
    </div>
  )
}
