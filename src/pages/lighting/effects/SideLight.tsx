import { foreign } from '@/common/foreign-text'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { chooseMode } from '@/store/lights/light-modes'
import { LightPanel } from './LightPanel'

/** The modes of the light strip at the side. Some are called otherwise than those of the keys. */
export function SideLight() {
  const hasServices = useStoreValue(store => store.isUseIotSDK)
  const names = useStoreValue(store => store.getCurrentDevice().deviceType.other?.sideLightEffectDisplayNames)
  return (
    <LightPanel
      light="sideLight"
      titleOf={mode => names?.[mode] ?? getString(foreign(`side${mode}`), getString(foreign(mode)))}
      isUsable={mode => hasServices || mode !== 'LightMusicFollow2'}
      onChoose={mode => chooseMode(appStore, 'sideLight', mode)}
    >
      {!hasServices && <p>{getString('音乐律动只能在IOT模式下运行')}</p>}
    </LightPanel>
  )
}
