/*
 * Turns a layer number into either an open name dialog or an error message. An obstacle is looked
 * for on each render; one that is found keeps the dialog hidden, is told to the user and closes
 * the request.
 */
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
  const ofProfile = isMouse ? '包括按键功能和回报率，不包括DPI。' : '包括按键设置和回报率，不包括灯光、Fn层和其他设置。'
  // Layer 0 is a real layer, so only undefined counts as closed.
  const obstacle = layer === undefined ? undefined : obstacleToSaving(appStore, isFn, layer)
  useEffect(() => {
    if (!obstacle) return
    tell('error', obstacle)
    onClose()
  }, [obstacle])
  const save = (name: string) => {
    onClose()
    // Set before the call, since handleSaveConfig gets no layer among its arguments.
    appStore.layerToShare = layer
    void handleSaveConfig(appStore, name, isFn)
  }
  return (
    <SaveToMyWorksDialog
      type={isFn ? 'fnConfig' : 'config'}
      visible={layer !== undefined && !obstacle}
      hint={getString(isFn ? '只包括这个Fn层的按键功能。' : ofProfile)}
      onClose={onClose}
      onSave={save}
    />
  )
}
