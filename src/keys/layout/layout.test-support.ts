import type { KeyMappingUiInfo, LayoutEntry } from './keyboard-layout'

const cross = (a: LayoutEntry, b: LayoutEntry) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height

/** The pairs of keys that lie over each other. */
export const overlapsOf = ({ layout }: KeyMappingUiInfo): string[] =>
  Object.entries(layout).flatMap(([code, a], i, all) =>
    all.slice(i + 1).flatMap(([other, b]) => (cross(a, b) ? `${code} and ${other}` : [])),
  )
