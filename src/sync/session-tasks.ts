/*
 * Builds the list of tasks that a session runs for one device: those of its kind, with the state
 * task in front and the firmware upgrade task behind. Keyboard tasks are imported statically, the
 * other kinds load their modules on demand. Such a load can fail, and the promise then rejects;
 * the session manager tells the user and sets up no session.
 */
import type {
  AudioProtocol,
  DeviceProtocol,
  KeyboardProtocol,
  MouseProtocol,
  Pan1080MouseProtocol,
  ReceiverProtocol,
} from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { withTexts } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { DeviceStateTask } from './device-state-task'
import { FirmwareUpgradeTask } from './firmware-upgrade-task'
import { KeyConfigSyncTask } from './keys/key-config-sync-task'
import { KeyboardSettingsSyncTask } from './settings/keyboard-settings-task'
import type { SyncTask } from './sync-task'

/** Keyboards are the usual devices; what only others need is fetched with the first of them. */
async function tasksOfKind(dev: DeviceProtocol, record: DJ, store: AppStore): Promise<SyncTask[]> {
  switch (dev.type) {
    case 'keyboard': {
      const keyboard = dev as KeyboardProtocol
      return [new KeyConfigSyncTask(keyboard, record), new KeyboardSettingsSyncTask(keyboard, record, store)]
    }
    case 'mouse':
    case 'mousePan1080': {
      const { MouseSyncTask } = await withTexts(import('./mouse/mouse-sync-task'), 'mouse')
      return [new MouseSyncTask(dev as MouseProtocol | Pan1080MouseProtocol, record, store)]
    }
    case 'audio': {
      const { audioSyncTask } = await import('./audio-sync-task')
      return [audioSyncTask(dev as AudioProtocol, record)]
    }
    case 'dongle': {
      const { receiverScreenTask } = await import('./screen/receiver-screen-task')
      return [receiverScreenTask(dev as ReceiverProtocol, record, store)]
    }
  }
}

/**
 * The order also matters between sessions: when a device leaves, the manager pairs its tasks by
 * index with those of the same device on another connection, for yieldTo().
 */
export async function tasksFor(dev: DeviceProtocol, record: DJ, store: AppStore): Promise<SyncTask[]> {
  // Awaited first, because the state task is handed this finished list.
  const tasks = await tasksOfKind(dev, record, store)
  // This one comes first: what the others write before a reset would be gone with it.
  return [new DeviceStateTask(dev, record, store, tasks), ...tasks, new FirmwareUpgradeTask(dev, record, store)]
}
