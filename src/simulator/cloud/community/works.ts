/*
 * Makes sample works of five sorts: keyboard lights, screen pictures, key layouts, mouse buttons
 * and macros. A painting gives a colour for a place and a time, so the same one can be sampled key
 * by key for a keyboard or drawn pixel by pixel into an image file. Layouts, mouse buttons and
 * macros start as tables of key names, which become records of HID codes and then JSON.
 * madeUpWorks calls the makers of each sort and joins their results into one list, in which the
 * payloads are deflated, apart from one that cannot be unpacked.
 */
import { deflateRawSync } from 'node:zlib'
import { encodeGif } from '@/device/codec/gif-writer'
import { jsonImageSourceSeparator } from '@/device/codec/screen-pictures'
import { htmlCodeMapHIDCode } from '@/device/core/key-codes'
import { KeyCode } from '@/device/core/special-key-code'
import { pngOf } from '../../devices/png-writer'
import { lightPaintings, paint, type Painting, screenPaintings } from './paintings'

/** A made-up work as it is shared, apart from who shared it and when. */
export interface MadeUpWork {
  title: string
  description: string
  kind: string
  /**
   * Holds pixels only for screen pictures. Keyboard lights and layouts keep the low 16 bits of the
   * device id here with a height of 0, and mouse and macro works have 0 for both.
   */
  width: number
  height: number
  payload: Uint8Array
}

/**
 * Raw deflate has no zlib header or checksum, so a reader has to inflate it as raw data too. A
 * string is packed as its UTF-8 bytes.
 */
const packed = (work: Uint8Array | string) => deflateRawSync(work)
const packedRecord = (record: object) => packed(JSON.stringify(record))

const FRAMES = 8
/**
 * Runs 0, 0.125 and so on up to 0.875. Time 1 is left out, so a painting that repeats after 1
 * loops without showing its first frame twice.
 */
const times = Array.from({ length: FRAMES }, (_, i) => i / FRAMES)

async function pictureFile(
  painting: Painting,
  width: number,
  height: number,
  isAnimated: boolean,
): Promise<Uint8Array> {
  if (!isAnimated) {
    // The shifted values are not masked, because Uint8Array.from keeps only the low eight bits:
    // 0x2b2b2b >> 8 is 0x2b2b and is stored as 0x2b.
    const colours = [...paint(painting, width, height, 0.4)].flatMap(pixel => [pixel >> 16, pixel >> 8, pixel])
    return pngOf({ width, height, frames: [Uint8Array.from(colours)] }, 0)
  }
  const frames = times.map(time => ({ pixels: paint(painting, width, height, time), delay: 120 }))
  return encodeGif(width, height, frames)
}

/** Keys as they stand in the rows of most keyboards. */
const rows = [
  'Escape F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrintScreen ScrollLock Pause',
  'Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace Insert Home PageUp NumLock NumpadDivide NumpadMultiply NumpadSubtract',
  'Tab KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash Delete End PageDown Numpad7 Numpad8 Numpad9 NumpadAdd',
  'CapsLock KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote Enter Numpad4 Numpad5 Numpad6',
  'ShiftLeft KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight ArrowUp Numpad1 Numpad2 Numpad3 NumpadEnter',
  'ControlLeft MetaLeft AltLeft Space AltRight Fn ContextMenu ControlRight ArrowLeft ArrowDown ArrowRight Numpad0 NumpadDecimal',
].map(row => row.split(' '))

/**
 * Each row is stretched over the whole width, however many keys it has: of the 16 in the first
 * row, Escape is sampled at x = 0 and Pause at 15/16. A still has a single frame, at time 0.
 */
const framesOf = (painting: Painting, isAnimated: boolean, delay: number) =>
  (isAnimated ? times : [0]).map(time => ({
    delay,
    allKey: rows.flatMap((row, y) =>
      row.map((key, x) => ({ key, rgb: painting(x / row.length, y / rows.length, time) })),
    ),
  }))

/** Its picture shows the keys with the case between them. */
async function lightPayload(painting: Painting, isAnimated: boolean, delay: number): Promise<Uint8Array> {
  // Divides the picture into 16 by 6 cells and gives each key one colour, taken at the cell's top
  // left corner. At x = 0.3 the column is 4.8, still on the key, so the painting is asked at 4/16;
  // at x = 0.31 it is 4.96, past 0.82, and the case shows.
  const keys: Painting = (x, y, time) => {
    const [column, row] = [x * 16, y * 6]
    return column % 1 > 0.82 || row % 1 > 0.78 ? 0x2b2b2b : painting(Math.floor(column) / 16, Math.floor(row) / 6, time)
  }
  // Base64 lets the binary picture follow the JSON in one string, with the separator marking where
  // the frames end.
  const picture = Buffer.from(await pictureFile(keys, 100, 33, isAnimated)).toString('base64')
  return packed(`${JSON.stringify(framesOf(painting, isAnimated, delay))}${jsonImageSourceSeparator}${picture}`)
}

/**
 * Every key of the painting table is required, so a painting added there does not compile until it
 * has a title and a description here.
 */
type Names<Paintings> = Record<keyof Paintings, [title: string, description: string]>

const lightNames: Names<typeof lightPaintings> = {
  rainbow: ['Rainbow', 'Every colour, from left to right'],
  ocean: ['深海', '蓝色的海浪'],
  sunset: ['Sunset', 'Warm red over violet'],
  heart: ['心跳', '送给喜欢的人'],
  rain: ['Green rain', 'Like in the film'],
  ring: ['Golden ring', 'Begins in the middle'],
  squares: ['蓝白格子', '简洁'],
  embers: [
    'Embers for long evenings by the fire with friends',
    'A camp fire that has nearly gone out, with glowing pieces of wood',
  ],
}

/**
 * Goes by the title, so it has to stay equal to the one that lightNames gives to squares.
 */
const isDamaged = (title: string) => title === '蓝白格子'
/** Nobody can unpack it. */
const damaged = Uint8Array.from([7, 7, 7, 7])

/** No two payloads are the same: the server would take them for one. */
async function lightWorks(deviceId: number, model: number): Promise<MadeUpWork[]> {
  const works: MadeUpWork[] = []
  // The stills of all paintings come before the animations, and both use the same titles, so only
  // the kind tells such a pair apart.
  for (const isAnimated of [false, true]) {
    for (const name of Object.keys(lightPaintings) as (keyof typeof lightPaintings)[]) {
      const [title, description] = lightNames[name]
      // The delay of 120 + model goes into the JSON of the frames, which makes the same painting
      // differ between keyboards: 120 for the first, 121 for the second. The damaged payload
      // replaces only the still; the animation under that title can be unpacked.
      works.push({
        title,
        description,
        kind: isAnimated ? 'keyboard_light_gif' : 'keyboard_light_png',
        width: deviceId & 0xffff,
        height: 0,
        payload:
          isDamaged(title) && !isAnimated ? damaged : await lightPayload(lightPaintings[name], isAnimated, 120 + model),
      })
    }
  }
  return works
}

const screenNames: Names<typeof screenPaintings> = {
  sea: ['Evening at the sea', 'The sun goes down'],
  planet: ['行星', '带光环的行星'],
  hills: ['Hills', 'Somewhere in the country'],
  smile: ['微笑', '每天好心情'],
  rainbow: ['Rainbow', ''],
  ring: ['Sun rise', 'A ring of light'],
  squares: ['Blue squares', 'Simple'],
  heart: ['Heart', 'For a good friend'],
}

/** Half of them move. */
const screenWorks = (width: number, height: number): Promise<MadeUpWork[]> =>
  Promise.all(
    Object.entries(screenPaintings).map(async ([name, painting], i) => {
      const [title, description] = screenNames[name as keyof typeof screenPaintings]
      // Depends on the position in screenPaintings, so a painting inserted there switches all
      // later ones between GIF and PNG.
      const isAnimated = i % 2 === 0
      const payload = packed(await pictureFile(painting, width, height, isAnimated))
      return { title, description, kind: isAnimated ? 'GIF' : 'PNG', width, height, payload }
    }),
  )

/** More frames than any screen has room for. */
async function endlessAnimation(): Promise<MadeUpWork> {
  const [width, height] = [16, 16]
  // Time starts again every 30 frames, so the painting runs through ten times: frame 30 looks like
  // frame 0.
  const frames = Array.from({ length: 300 }, (_, i) => ({
    pixels: paint(lightPaintings.ring, width, height, (i % 30) / 30),
    delay: 50,
  }))
  const payload = packed(await encodeGif(width, height, frames))
  return { title: '300 frames', description: 'A very long animation', kind: 'GIF', width, height, payload }
}

/** A key that types another one: both by their codes. */
const remapped = (from: string, to: string) => ({
  type: 'combo',
  original: htmlCodeMapHIDCode(from),
  index: 0,
  skey: 0,
  key: htmlCodeMapHIDCode(to),
  key2: 0,
})

/**
 * In each pair the first key is the one pressed and the second is what it types. A pair works in
 * one direction only, so keys that change places, as in QWERTZ, need two.
 */
const keyboardLayers: [string, string, [string, string][]][] = [
  ['Caps Lock as Control', 'For those who type a lot', [['CapsLock', 'ControlLeft']]],
  [
    'Letters in another order',
    'For those who like to learn',
    [
      ['KeyE', 'KeyF'],
      ['KeyR', 'KeyP'],
      ['KeyT', 'KeyG'],
      ['KeyS', 'KeyR'],
      ['KeyD', 'KeyS'],
    ],
  ],
  [
    'ESDF',
    'WASD moved to the right',
    [
      ['KeyE', 'KeyW'],
      ['KeyS', 'KeyA'],
      ['KeyD', 'KeyS'],
      ['KeyF', 'KeyD'],
    ],
  ],
  [
    '方向键代替WASD',
    '左手玩家',
    [
      ['ArrowUp', 'KeyW'],
      ['ArrowLeft', 'KeyA'],
      ['ArrowDown', 'KeyS'],
      ['ArrowRight', 'KeyD'],
    ],
  ],
  ['No Windows key', 'Types Control instead', [['MetaLeft', 'ControlLeft']]],
  ['Escape on Caps Lock', '', [['CapsLock', 'Escape']]],
  [
    'QWERTZ',
    'Y and Z change places',
    [
      ['KeyY', 'KeyZ'],
      ['KeyZ', 'KeyY'],
    ],
  ],
  [
    'Page keys for reading',
    'Home and End turn pages',
    [
      ['Home', 'PageUp'],
      ['End', 'PageDown'],
    ],
  ],
  [
    '射击游戏',
    '蹲下和静步互换',
    [
      ['ControlLeft', 'ShiftLeft'],
      ['ShiftLeft', 'ControlLeft'],
    ],
  ],
  ['Right Alt as Enter', 'Within reach of the thumb', [['AltRight', 'Enter']]],
  ['Delete beside Enter', '', [['Backslash', 'Delete']]],
  ['Quiet keys', 'Insert does what Delete does', [['Insert', 'Delete']]],
]

/**
 * The title serves as both localId and name, so titles have to differ within a table for the ids
 * to differ.
 */
const layerRecord = (name: string, value: object[], displayName: string) => ({
  localId: name,
  name,
  value,
  configValuesForAllSonProfiles: [],
  reportRate: 0,
  fn: false,
  deviceType: { company: '', id: 0, displayName, name: '' },
  isShared: true,
})

/** A key that types by itself. Who takes it over is asked first. */
const greeting = () => ({
  ...remapped('CapsLock', 'CapsLock'),
  type: 'ConfigMacro',
  macro: typed('good game'),
  macroType: 'repeat_times',
  repeatCount: 1,
})

function keyboardConfigs(deviceId: number): MadeUpWork[] {
  const layers = keyboardLayers.map(([title, description, keys]) => ({
    title,
    description,
    value: keys.map(([from, to]) => remapped(from, to)),
  }))
  // The greeting is added apart from the table because its value is a macro, which a pair of keys
  // cannot express.
  return [...layers, { title: 'Polite', description: 'Caps Lock types "good game"', value: [greeting()] }].map(
    ({ title, description, value }) => ({
      title,
      description,
      kind: 'config',
      width: deviceId & 0xffff,
      height: 0,
      payload: packedRecord(layerRecord(title, value, 'Keyboard')),
    }),
  )
}

/**
 * After title and description come the key for the forward button and then the key for the back
 * button.
 */
const sideButtons: [string, string, string, string][] = [
  ['Copy and paste', 'On the side buttons', 'KeyC', 'KeyV'],
  ['Grenades', 'G and 4 under the thumb', 'KeyG', 'Digit4'],
  ['翻页', '侧键翻页', 'PageUp', 'PageDown'],
  ['Volume', '', 'F11', 'F12'],
  ['Reload and use', 'R and E', 'KeyR', 'KeyE'],
  ['Undo', 'Z and Y', 'KeyZ', 'KeyY'],
  ['切换武器', '数字1和2', 'Digit1', 'Digit2'],
  ['Jump and crouch', 'Blank and C', 'Space', 'KeyC'],
  ['Map and bag', 'M and B', 'KeyM', 'KeyB'],
  ['Enter and Escape', 'For dialogs', 'Enter', 'Escape'],
  ['Home and End', 'For long documents', 'Home', 'End'],
]

const mouseConfigs = (): MadeUpWork[] =>
  sideButtons.map(([title, description, forward, back]) => {
    // Mouse buttons have codes of their own, so remapped only supplies the key's side. The spread
    // has to come first, or the key's code would overwrite the button in original.
    const button = (original: KeyCode, key: string) => ({ ...remapped(key, key), original })
    const value = [button(KeyCode.Forward, forward), button(KeyCode.Back, back)]
    const payload = packedRecord(layerRecord(title, value, 'Mouse'))
    return { title, description, kind: 'config_mouse', width: 0, height: 0, payload }
  })

/**
 * Takes letters and blanks only: a digit 4 would become "Key4", which is no key code. Each
 * character gives four steps, press, wait, release and wait, so "help" makes 16. The release in
 * between is what makes two equal characters in a row count as two presses.
 */
const typed = (text: string) =>
  Array.from(text.toUpperCase()).flatMap(letter => {
    const value = htmlCodeMapHIDCode(letter === ' ' ? 'Space' : `Key${letter}`)
    return [
      { type: 'keyboard', action: 'down', value },
      { type: 'delay', value: 20 },
      { type: 'keyboard', action: 'up', value },
      { type: 'delay', value: 30 },
    ]
  })

const macroTexts: [string, string, string][] = [
  ['Good game', 'Types "good game"', 'good game'],
  ['Well played', 'Types "well played"', 'well played'],
  ['谢谢', '输入 thanks', 'thanks'],
  ['Double jump', 'Two blanks', '  '],
  ['Help', 'Calls your team', 'help'],
  ['连招一', 'QWER', 'qwer'],
  ['连招二', 'RQEW', 'rqew'],
  ['Attack', 'Types "attack now"', 'attack now'],
  ['Fall back', 'Types "fall back"', 'fall back'],
  ['Hello', 'For the beginning', 'hello'],
  ['Good luck', 'Have fun', 'good luck'],
  ['No mana', '', 'no mana'],
]

const macros = (): MadeUpWork[] =>
  macroTexts.map(([title, description, text]) => {
    // The macro sits in an object under value, whereas layerRecord puts an array of key records
    // there.
    const value = { macro: typed(text), macroType: 'repeat_times', repeatCount: 1 }
    const payload = packedRecord({ localId: title, name: title, value })
    return { title, description, kind: 'macro', width: 0, height: 0, payload }
  })

/** Works for these keyboards, and pictures for screens of these sizes. */
export async function madeUpWorks(
  keyboardIds: number[],
  screens: [width: number, height: number][],
): Promise<MadeUpWork[]> {
  // map also passes the index, which lightWorks takes as its model number; a change to its
  // parameters has to keep that in mind. Promise.all returns the results in the order given here,
  // whichever is ready first.
  const pictures = [...keyboardIds.map(lightWorks), ...screens.map(size => screenWorks(...size))]
  // Layouts are made for the first keyboard only. Without any keyboards there are no lights, and
  // the layouts get a width of 0.
  return [
    ...(await Promise.all(pictures)).flat(),
    await endlessAnimation(),
    ...keyboardConfigs(keyboardIds[0]),
    ...mouseConfigs(),
    ...macros(),
  ]
}
