import { useEffect } from 'react'
import { tell } from '@/device/core/subjects'
import { SaveToMyWorksDialog } from '@/kit/SaveToMyWorksDialog'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { handleSaveConfig, obstacleToSaving } from '@/store/works/configurations'

interface SaveLayerDialogProps {
  isFn: boolean
  /** Open while there is one. */
  layer?: number
  onClose: () => void
}

/** Asks for a name and keeps what the keys do on one layer among the user's configurations. */
export default function SaveLayerDialog({ isFn, layer, onClose }: SaveLayerDialogProps) {
  const isMouse = appStore.getCurrentDevice().deviceType.type === 'mouse'
  const obstacle = layer === undefined ? undefined : obstacleToSaving(appStore, isFn, layer)
  useEffect(() => {
    if (!obstacle) return
    tell('error', obstacle)
    onClose()
  }, [obstacle])
  const save = (name: string) => {
    onClose()
    appStore.layerToShare = layer
    void handleSaveConfig(appStore, name, isFn)
  }
  return (
    <SaveToMyWorksDialog
      type={isFn ? 'fnConfig' : 'config'}
      visible={layer !== undefined && !obstacle}
      hint={isMouse ? getString('包括按键功能和回报率，不包括DPI。') : undefined}
      onClose={onClose}
      onSave={save}
    />
  )
}
