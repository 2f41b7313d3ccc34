interface PlacedKey {
  code: string
  x: number
  y: number
  width: number
  height: number
  /** The lines of its label, where the rows tell one. */
  label?: string[]
}

/** Rows of keys, each with its distance from the top. */
export type WrittenRow = [y: number, keys: string]

/**
 * Reads rows of keys: "Code" and "Code:width" stand side by side, "@x" names the place of what follows, and "=" a label
 * with "|" between its lines.
 */
export function placedKeys(rows: WrittenRow[], size: number, gap: number): PlacedKey[] {
  return rows.flatMap(([y, keys]) => {
    let x = 0
    return keys.split(' ').flatMap(word => {
      const [, place, code, width = size, label] = /^(?:@(\d+)|(\w+)(?::(\d+))?(?:=(.+))?)$/.exec(word)!
      if (place) x = Number(place)
      if (place) return []
      const key = { code, x, y, width: Number(width), height: size, label: label?.split('|') }
      x += key.width + gap
      return key
    })
  })
}
