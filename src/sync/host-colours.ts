import { isHostLightingHeld } from '@/device/core/host-lighting'
import { IotManagerController } from '@/services/iot-manager-controller'
import { DeviceLight } from '@/services/numbers'
import { followsMusic, followsScreen } from '@/store/lights/light-support'
import type { DeviceSession } from './sync-task'

/** Something else is done with the light or the device: a write ends the colours by itself, this keeps them away. */
const isBusy = ({ record, isReading, isServed }: DeviceSession) =>
  isReading === true ||
  isServed === true ||
  record.session.isUnsaved() ||
  record.hostLight?.isDriven === true ||
  isHostLightingHeld(record.deviceType.devAddr)

function wantedBy({ record: { light } }: DeviceSession): DeviceLight {
  if (followsMusic(light.lightType)) return DeviceLight.MUSIC
  return followsScreen(light.lightType) ? DeviceLight.SCREEN : DeviceLight.OTHER
}

/** Tells the IoT manager which lights it is to drive. Devices behind one receiver share an interface. */
export function followHostColours(sessions: DeviceSession[]): void {
  for (const devAddr of new Set(sessions.map(({ record }) => record.deviceType.devAddr))) {
    const behind = sessions.filter(({ record }) => record.deviceType.devAddr === devAddr)
    const light = behind.some(isBusy) ? undefined : behind.map(wantedBy).find(light => light !== DeviceLight.OTHER)
    void IotManagerController.getInstance().controlDeviceLight(devAddr, light ?? DeviceLight.OTHER)
  }
}
