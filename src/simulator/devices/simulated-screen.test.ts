/*
 * Checks that a simulated screen turns the reports it takes into picture files, and finds its last
 * picture again after a restart. Each call of start() makes a new screen over the same temporary
 * folder, which is what a restart amounts to here. The steps of the test build on each other's
 * files, so their order matters.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { inflateSync } from 'node:zlib'
import { expect, it } from 'vitest'
import { screenCommands as commands } from '@/device/families/screen-commands'
import { screenFiles } from './screen-files'
import { SimulatedScreen } from './simulated-screen'

const folder = join(mkdtempSync(join(tmpdir(), 'screen-')), 'pictures')
const start = (order: 'col' | 'row' = 'col') => new SimulatedScreen({ w: 3, h: 2 }, screenFiles(folder), order)

/** Frames that fill the last two columns, in 16-bit colours. */
function write(screen: SimulatedScreen, layer: number, ...frames: number[][]): void {
  // Left 1, top 0, right 3 and bottom 2 as low bytes, then their four high bytes.
  const box = [1, 0, 3, 2, 0, 0, 0, 0]
  // The 8 after the delay of 40 is the length of a frame: four pixels of two bytes.
  screen.take(Uint8Array.of(commands.GETTFTLCDDATA, layer, frames.length, 40, 8, 0, 0, 0, ...box, 0, 0))
  frames.forEach((frame, i) =>
    screen.take(Uint8Array.of(commands.SETTFTLCDDATA, frames.length > 1 ? i : layer, 0, 0, 0, 0, 8, 0, ...frame)),
  )
}

const [RED, GREEN, BLUE, WHITE] = [
  [0xf8, 0],
  [7, 0xe0],
  [0, 0x1f],
  [0xff, 0xff],
]
const frame = [RED, GREEN, BLUE, WHITE].flat()

/** The rows of a PNG file with one frame, each behind its mark. */
function rowsOf(name: string): string[] {
  const file = readFileSync(join(folder, name))
  // In a PNG file the length of a chunk stands in the four bytes before its name, and its data
  // follows the name.
  const at = file.indexOf('IDAT')
  const rows = inflateSync(file.subarray(at + 4, at + 4 + file.readUInt32BE(at - 4)))
  // A row is one filter byte and three pixels of three bytes, so the second row starts at 10 and
  // its pixels at 11.
  return [rows.subarray(1, 10), rows.subarray(11, 20)].map(row => row.toString('hex'))
}

it('keeps its pictures over a restart, in files that any program opens, until it is emptied', () => {
  write(start(), 1, frame)
  // Column by column, red and green fill the middle column, blue and white the right one; the left
  // stays black.
  expect(rowsOf('picture-2.png')).toEqual(['000000ff00000000ff', '00000000ff00ffffff'])
  write(start('row'), 0, frame)
  expect(rowsOf('picture-1.png')).toEqual(['000000ff000000ff00', '0000000000ffffffff'])
  write(start(), 0, frame, frame.toReversed())
  expect(readdirSync(folder)).toEqual(['animation.png', 'picture-1.png', 'picture-2.png', 'shown.json'])

  const restarted = start()
  expect(restarted.shown).toMatchObject({ delay: 40, frames: [frame, frame.toReversed()] })
  restarted.erase()
  expect([existsSync(folder), start().shown]).toEqual([false, undefined])
})
