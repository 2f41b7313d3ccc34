import { IotManagerController } from './iot-manager-controller'

/** The tables in which the IoT manager keeps what users save. */
export type DbTable =
  | 'screen'
  | 'screen_image_buffer'
  | 'config_new'
  | 'config_buffer_new'
  | 'light'
  | 'light_image_buffer'
  | 'macro'
  | 'macro_buffer'

const pathOf = (table: DbTable) => `iot_db/${table}`

/** Look-ups compare the bytes of keys, so equal values must always give equal ones. */
const encodeDbValue = (value: unknown) => new TextEncoder().encode(JSON.stringify(value))

function decodeDbValue(bytes: Uint8Array): unknown {
  try {
    return JSON.parse(new TextDecoder().decode(bytes))
  } catch {
    return undefined
  }
}

const manager = () => IotManagerController.getInstance()

export const insertDb = (table: DbTable, key: string, value: unknown) =>
  manager().insertDb(pathOf(table), encodeDbValue(key), encodeDbValue(value))

export const insertBufferToDB = (table: DbTable, key: string, buffer: Uint8Array) =>
  manager().insertDb(pathOf(table), encodeDbValue(key), buffer)

export const deleteItemFromDb = (table: DbTable, key: string) =>
  manager().deleteItemFromDb(pathOf(table), encodeDbValue(key))

export const getBufferFromDb = (table: DbTable, key: string) =>
  manager().getItemFromDb(pathOf(table), encodeDbValue(key))

/** Nothing for a key that was never stored, and for a value that can't be read. */
export async function getItemFromDb(table: DbTable, key: string): Promise<unknown> {
  const bytes = await getBufferFromDb(table, key)
  return bytes && decodeDbValue(bytes)
}

/** Nothing when the manager does not answer. */
export const getAllValuesFromDb = async (table: DbTable): Promise<unknown[] | undefined> =>
  (await manager().getAllValuesFromDb(pathOf(table)))?.map(decodeDbValue)
