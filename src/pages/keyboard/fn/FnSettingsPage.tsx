/*
 * Shows the page on which keys of the Fn layer are remapped for a chosen host system. Mounting it
 * switches the shared store to the Fn layer, and the keyboard, the dropdown and the tabs then work
 * on that store; unmounting switches it back. Until the layer is ready, shields cover the keyboard
 * and the tabs. Where the system has no Fn layer, a text takes the place of the tabs, but the
 * choice of system stays, since it is the way out of that state.
 */
import { useLayoutEffect } from 'react'
import { remappedKeys, stillKeys } from '@/keyboards/keyboard-uses'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { Shield } from '@/kit/Shield'
import { getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import {
  currentSystem,
  fnSystemsOf,
  type HostSystem,
  isFnLayerReady,
  setFnSystem,
  totalFnLayers,
} from '@/store/keys/fn-systems'
import { 键 } from '@/store/page-states'
import { canRestoreFnKey, 恢复按键_Fn层设置页 } from '@/store/keys/remap'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { AwaitedKeys } from '../AwaitedKeys'
import css from '../KeyboardSettingsPage.module.css'
import { OnboardProfileDropdown } from '../OnboardProfileDropdown'
import { RemapHighlight } from '../RemapHighlight'
import { RemapTabPanel } from '../remap/RemapTabPanel'
import { RestoreButton } from '../RestoreButton'
import { openSubpage } from '../subpages'
import { ClearFunctionPanel } from './ClearFunctionPanel'
import fnCss from './fn.module.css'

const systemNames: Record<HostSystem, string> = { win: 'Windows', mac: 'macOS', ios: 'iOS', android: 'Android' }

const clearedKeys = { text: '清空功能' as const, Panel: ClearFunctionPanel }

/** From here on selecting and remapping keys goes to the Fn layer, until the page is left. */
function openFnLayer(): () => void {
  appStore.isFnLayer = true
  openSubpage(appStore, 键.自定义按键)
  // Comes after the flag and the sub-page are set, so that the redraw finds both; the page renders
  // nothing until it sees the flag.
  requestRedraw()
  return () => {
    appStore.isFnLayer = false
    // A key selected on the Fn layer must not stay selected for the pages that work on the normal
    // layer.
    reset_键盘状态_UI层(appStore)
  }
}

function SystemChoice() {
  const current = useStoreValue(currentSystem)
  const systems = useStoreValue(fnSystemsOf)
  // The current system is listed even if the keyboard has no layer for it, so that the box can
  // show its value. With systems win and mac, a current ios gives three options, while a current
  // mac gives two, as the Set drops the duplicate.
  const shown = [...new Set<HostSystem>([...systems, current])]
  const choose = (chosen: HostSystem) => {
    // An option that is listed just for being current isn't found here, so choosing it changes
    // nothing.
    const system = systems.find(own => own === chosen)
    if (system) setFnSystem(appStore, system)
  }
  return (
    <>
      <SelectBox
        label={getString('系统')}
        value={current}
        options={shown.map(id => ({ id, text: systemNames[id] }))}
        onChange={choose}
      />
      <p className={fnCss.hint}>{getString('选择系统后，键盘也会切换到该系统')}</p>
    </>
  )
}

/**
 * The key itself is looked at only once the layer is ready.
 */
const canRestore = (store: AppStore) => isFnLayerReady(store) && canRestoreFnKey(store)
const restore = () => 恢复按键_Fn层设置页(appStore)

export default function Page_Fn设置页() {
  const isOpen = useStoreValue(store => store.isFnLayer)
  const hasLayer = useStoreValue(totalFnLayers) > 0
  const isReady = useStoreValue(isFnLayerReady)
  useLayoutEffect(openFnLayer, [])
  // The first render ends here, as the layout effect has yet to set the flag. This keeps the
  // panels below from mounting before the store is on the Fn layer. The hooks stand above it
  // because React needs the same ones in every render.
  if (!isOpen) return null
  return (
    <div className={css.page}>
      <Shield className={css.keyboard} isUp={!isReady}>
        <KeyboardView {...(hasLayer ? remappedKeys : stillKeys)} />
        {hasLayer && !isReady && <AwaitedKeys />}
      </Shield>
      <RemapHighlight>
        <div className={css.bar}>
          {hasLayer && <OnboardProfileDropdown isFn />}
          <SystemChoice />
          <RestoreButton isUsable={canRestore} onClick={restore} />
        </div>
        {hasLayer ? (
          <Shield className={css.settings} isUp={!isReady}>
            <RemapTabPanel last={clearedKeys} />
          </Shield>
        ) : (
          <p className={fnCss.missing}>{getString('键盘没有适用于此系统的Fn层，请选择其他系统')}</p>
        )}
      </RemapHighlight>
    </div>
  )
}
