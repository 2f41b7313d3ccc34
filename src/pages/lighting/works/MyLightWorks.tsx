/*
 * Lists the light effects saved for the current device and lets the user write, edit or preview
 * them. A click on a picture opens the work, and the result is kept as state, which shows the
 * preview until it is closed.
 */
import { useState } from 'react'
import { LightPreview } from '@/keyboards/LightPreview'
import { PictureWorks } from '@/kit/PictureWorks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  handleEditLightWork,
  type LightWork,
  openLightWork,
  savedLightsFor,
  writeLightWork,
} from '@/store/works/light-works'
import { LightPicture } from './LightPicture'

/**
 * Asks for the device at each call, so the list belongs to the one that is current then.
 */
const savedLights = () => savedLightsFor(appStore.getCurrentDevice())

/** The light effects that the user has saved on this computer. */
export function MyLightWorks() {
  const [previewed, preview] = useState<LightWork>()
  return (
    <PictureWorks
      type="light"
      read={savedLights}
      nameTitle={getString('灯效名称')}
      startsEmpty
      emptyText={getString('还没有保存的灯效')}
      picture={work => <LightPicture work={work} onClick={async () => preview(await openLightWork(work))} />}
      onWrite={work => void writeLightWork(appStore, work)}
      onEdit={id => void handleEditLightWork(appStore, id)}
    >
      {previewed && <LightPreview {...previewed} onClose={() => preview(undefined)} />}
    </PictureWorks>
  )
}
