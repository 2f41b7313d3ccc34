import { DeviceLight } from '@/services/messages/iot_manager_pb'

/** The places of a keyboard's keys run down one column after another. */
const ROWS = 6
const COLUMNS = 21

const from = (colourAt: (column: number, row: number) => number[]) =>
  Array.from({ length: ROWS * COLUMNS }, (_, slot) => colourAt(Math.floor(slot / ROWS), slot % ROWS)).flat()

/** What the IoT manager has a keyboard show while it follows the music or the screen: here one moment of it. */
export const hostPictures: Partial<Record<DeviceLight, number[]>> = {
  [DeviceLight.MUSIC]: from((column, row) => (row >= column % 5 ? [255 - row * 50, row * 50, 0] : [0, 0, 40])),
  [DeviceLight.SCREEN]: from((column, row) => [column * 12, 60, 255 - row * 40]),
}
