/*
 * Binds the volume in the record to the device's getter and setter as one field of a SettingGroup,
 * which then does the reading and writing and knows what is unsaved.
 */
import type { AudioProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { SettingGroup } from './settings/setting-group'
import type { SyncTask } from './sync-task'
import { fieldOf } from './settings/synced-setting'

/** Keeps the volume of the audio device in step with its record. */
export const audioSyncTask = (dev: AudioProtocol, dj: DJ): SyncTask => {
  const volume = fieldOf(
    () => dj.音频设置,
    'volume',
    () => dev.getVolume(),
    value => dev.setVolume(value),
  )
  const settings = new SettingGroup([volume], dj, dev)
  return {
    writeToAppState: () => settings.read(),
    async writeToDevice() {
      // Changed settings are read before edits are written.
      await settings.readChanged()
      await settings.write()
    },
    isUnsaved: () => settings.isUnsaved,
  }
}
