import type { DJ } from '@/device/core/device-state-model'
import { stateChanged, stateChangedSubject, tell } from '@/device/core/subjects'
import { type AppStore, appStore } from '@/store/app-store'
import { deviceNameOf } from '@/store/device-names'
import { DevicePainter } from './device-painter'
import type { PlayMode } from './painters/figures'
import { LightSyncPainter } from './painters/light-sync-painter'
import { ScreenGridPainter } from './painters/screen-grid-painter'
import { previewArea, type Region } from './region/region'
import { RhythmSyncController } from './services/rhythm-sync-controller'
import { ScreenSyncController } from './services/screen-sync-controller'
import { SoundSettings } from './services/sound-settings'
import type { PlayStatus } from './services/sync-controller'
import {
  type DeviceMode,
  lightSyncDeviceModes,
  lightSyncDeviceVisibility,
  type SyncMode,
  syncModes,
} from './stored-choices'

/** A keyboard that takes colours from the computer. */
export interface LightSyncDeviceEntry {
  id: string
  name: string
  /** It takes part, and its region shows. */
  visible: boolean
  mode: DeviceMode
  devicePath: string
  type: 'kvDevice'
  painter: DevicePainter
  /** Whether its device object takes colours. */
  supportSendSyncColor: boolean
}

export const deviceKeyOf = ({ id, devicePath, name }: Pick<LightSyncDeviceEntry, 'id' | 'devicePath' | 'name'>) =>
  id && devicePath ? `${id}_${devicePath}` : name

/** Shown in place of the sound, whatever kind of file it is. */
export const FILE = 'file'

const isEligible = ({ isOnline, deviceType }: DJ) =>
  isOnline && deviceType.type === 'keyboard' && deviceType.supportsLightSync === true

/**
 * The keyboards that follow music and display, and what they follow. Everything but the colours outlives the page: who
 * comes back finds the regions, the figure and the file as they were.
 */
export class LightSync {
  devices: LightSyncDeviceEntry[] = []
  selectedDeviceId = ''
  /** The figure that the sound makes, or the file shown instead. */
  presetId: PlayMode | typeof FILE = 'spectrum'
  file?: File
  private isFileShown = false
  /** The page explains what Windows has to be told first. */
  win11DynamicLightingEnabled = false

  readonly surfaces = {
    rhythm: new LightSyncPainter(previewArea.width, previewArea.height),
    screen: new ScreenGridPainter(),
  }
  readonly rhythm = new RhythmSyncController((...sound) => this.surfaces.rhythm.drawFigure(...sound))
  readonly screen = new ScreenSyncController(colours => this.surfaces.screen.drawScreen(colours))
  readonly sound = new SoundSettings(this.rhythm)

  /** Where keyboards looked that are gone. */
  private readonly regions = new Map<string, Region>()
  /** What was playing when the last device left and took the page with it. */
  private interrupted: SyncMode[] = []

  constructor(private readonly store: AppStore) {
    this.rhythm.onStatus = () => {
      if (this.rhythm.playStatus === 'started') void this.sound.read()
      this.follow()
    }
    this.screen.onStatus = () => this.follow()
  }

  /** The page is there. */
  open(): void {
    this.refreshDevices()
    stateChangedSubject.subscribe(this.refreshDevices)
    for (const mode of this.interrupted.splice(0)) if (!this.isPlaying(mode)) this.toggle(mode)
  }

  /** All keyboards show their own light again. */
  close(): void {
    stateChangedSubject.unsubscribe(this.refreshDevices)
    this.interrupted = this.store.getCurrentDevice().isOnline ? [] : syncModes.filter(this.isPlaying)
    this.rhythm.stop()
    this.screen.stop()
    this.stopFile()
  }

  get selectedDevice(): LightSyncDeviceEntry | undefined {
    return this.devices.find(entry => deviceKeyOf(entry) === this.selectedDeviceId)
  }

  /** What the preview shows. */
  get selectedMode(): SyncMode {
    return this.selectedDevice?.mode === 'screen' ? 'screen' : 'rhythm'
  }

  /** The devices whose regions the preview of a mode shows. */
  devicesIn = (mode: SyncMode) =>
    this.devices.filter(entry => entry.visible && [mode, 'not-selected'].includes(entry.mode))

  statusOf(mode: SyncMode): PlayStatus {
    if (mode === 'screen') return this.screen.playStatus
    return this.isFileShown ? 'started' : this.rhythm.playStatus
  }

  setSelectedDeviceId(key: string): void {
    this.selectedDeviceId = key
  }

  toggleDeviceVisible(key: string): void {
    this.changeDevice(key, entry => {
      entry.visible = !entry.visible
      lightSyncDeviceVisibility.save(key, entry.visible)
    })
  }

  setDeviceMode(key: string, mode: SyncMode): void {
    this.changeDevice(key, entry => {
      entry.mode = mode
      lightSyncDeviceModes.save(key, mode)
    })
  }

  setPresetId(id: PlayMode): void {
    this.presetId = id
    this.rhythm.playMode = id
    // First, so that the keyboards don't return to their own light in between.
    if (this.isFileShown) void this.rhythm.startPluginIfNotStarted()
    // Also one that is still being opened: the later choice counts.
    this.stopFile()
  }

  /** The selected keyboard has no mode yet: the next start gives it that whose settings are in view. */
  get startsSelected(): boolean {
    const { selectedDevice: device, selectedMode } = this
    return device?.mode === 'not-selected' && device.supportSendSyncColor && !this.isPlaying(selectedMode)
  }

  /** Starts or stops what the selected keyboard follows. */
  control(): void {
    const { selectedDevice, selectedMode } = this
    if (selectedDevice && this.startsSelected) this.setDeviceMode(deviceKeyOf(selectedDevice), selectedMode)
    this.toggle(selectedMode)
  }

  private toggle(mode: SyncMode): void {
    if (mode === 'screen') this.screen.control()
    else if (this.presetId !== FILE) this.rhythm.control()
    else if (this.isFileShown) this.stopFile()
    else void this.showFile(this.file!)
  }

  async showFile(file: File): Promise<void> {
    const { rhythm: painter } = this.surfaces
    const draw = file.type.startsWith('video/')
      ? painter.drawVideo
      : file.type === 'image/gif'
        ? painter.drawGif
        : painter.drawImage
    try {
      if (!(await draw(file))) return
    } catch {
      return tell('error', 'lightSync_file_damaged')
    }
    const { startsSelected } = this
    this.file = file
    this.presetId = FILE
    this.isFileShown = true
    this.rhythm.stop()
    if (startsSelected) this.setDeviceMode(this.selectedDeviceId, 'rhythm')
    this.follow()
    // A large file opens long after the press that chose it.
    stateChanged('at once')
  }

  private stopFile(): void {
    this.surfaces.rhythm.stopDraw()
    this.isFileShown = false
    this.follow()
  }

  private changeDevice(key: string, change: (entry: LightSyncDeviceEntry) => void): void {
    const entry = this.devices.find(device => deviceKeyOf(device) === key)
    if (!entry) return
    change(entry)
    this.follow()
  }

  private readonly refreshDevices = (): void => {
    const { deviceDic } = this.store
    const keys = Object.keys(deviceDic)
      .filter(key => isEligible(deviceDic[key]))
      .toSorted()
    const devices = keys.map((key, place) => this.entryOf(key, deviceDic[key], place))
    for (const gone of this.devices.filter(({ painter }) => !devices.some(entry => entry.painter === painter))) {
      this.regions.set(deviceKeyOf(gone), gone.painter.region)
      gone.painter.destroy()
    }
    this.devices = devices
    if (!this.selectedDevice && devices.length) {
      const current = devices.find(entry => deviceKeyOf(entry) === this.store.getCurrentDeviceIdAddr())
      this.selectedDeviceId = deviceKeyOf(current ?? devices[0])
    }
    this.follow()
  }

  private entryOf(storeKey: string, device: DJ, index: number): LightSyncDeviceEntry {
    const { id, devAddr } = device.deviceType
    const place = { id: `${id}`, devicePath: devAddr ?? '', name: storeKey }
    const key = deviceKeyOf(place)
    const previous = this.devices.find(entry => deviceKeyOf(entry) === key)
    const isSame = previous?.painter.device === device
    const { store } = this
    return {
      ...place,
      /** Some have none of their own, but one in the language in use. */
      get name() {
        return deviceNameOf(store, device.deviceType) || storeKey
      },
      visible: previous?.visible ?? lightSyncDeviceVisibility.get(key) ?? true,
      mode: previous?.mode ?? lightSyncDeviceModes.get(key) ?? 'not-selected',
      type: 'kvDevice',
      // Back before anybody noticed that it was gone, a keyboard has another record, and looks where it did.
      painter: isSame
        ? previous.painter
        : new DevicePainter(device, index, previous?.painter.region ?? this.regions.get(key)),
      supportSendSyncColor: device.hostLight !== undefined,
    }
  }

  private isPlaying = (mode: SyncMode) => this.statusOf(mode) !== 'stopped'

  /** Everybody follows what they should by now. */
  private follow(): void {
    for (const mode of syncModes) if (!this.isPlaying(mode)) this.surfaces[mode].blank()
    for (const { visible, mode, painter } of this.devices) {
      if (visible && mode !== 'not-selected' && this.isPlaying(mode)) painter.follow(this.surfaces[mode])
      else painter.stopUpdate()
    }
  }
}

export const lightSync = new LightSync(appStore)
