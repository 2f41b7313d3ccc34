/*
 * Keeps named tables of byte keys and values in memory and writes them all as one JSON text after
 * each change. The storage is read once, when the object is made, and later reads are answered
 * from memory.
 */
import type { SimulatedFlash } from '../devices/simulated-device'

type Table = Map<string, string>

/**
 * As text, equal bytes make equal keys, while a Map would tell two arrays apart by identity. The
 * bytes 1, 2, 3 become AQID.
 */
const encode = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64')
const decode = (text: string) => new Uint8Array(Buffer.from(text, 'base64'))

/** Tables of bytes by bytes in one stored text. A table's name is only a key, never a place on the disk. */
export class KeyValueTables {
  private readonly tables: Map<string, Table>

  constructor(private readonly storage: SimulatedFlash) {
    // Empty storage starts with no tables; text that isn't valid JSON makes the constructor throw.
    const stored: [string, [string, string][]][] = JSON.parse(storage.load() ?? '[]')
    this.tables = new Map(stored.map(([name, rows]) => [name, new Map(rows)]))
  }

  insert(name: string, key: Uint8Array, value: Uint8Array): void {
    const table = this.tables.get(name) ?? new Map<string, string>()
    this.tables.set(name, table.set(encode(key), encode(value)))
    this.save()
  }

  delete(name: string, key: Uint8Array): boolean {
    const deleted = this.tables.get(name)?.delete(encode(key)) ?? false
    // Nothing is written when the key wasn't there. A table that loses its last key stays, empty.
    if (deleted) this.save()
    return deleted
  }

  get(name: string, key: Uint8Array) {
    const value = this.tables.get(name)?.get(encode(key))
    return value === undefined ? undefined : decode(value)
  }

  keys(name: string) {
    return [...(this.tables.get(name)?.keys() ?? [])].map(decode)
  }

  values(name: string) {
    return [...(this.tables.get(name)?.values() ?? [])].map(decode)
  }

  private save(): void {
    this.storage.save(JSON.stringify([...this.tables].map(([name, rows]) => [name, [...rows]])))
  }
}
