import { isSameKey, type KeyIdentity } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { buttonsOfMatrix, type MouseButton } from './mouse-buttons'
import { type MouseBody, mouseDrawing } from './mouse-drawing'

interface ColourSet {
  back: string
  clor: string
  border: string
}

/** A button on the picture. */
export interface HotSpot {
  /** The button's code, and the count of earlier buttons with the same one. */
  value: number
  index: number
  /** Its top left corner. */
  x: number
  y: number
  /** The button's number. */
  order: string
  /** The source text of the button's name; empty for one that has only its number. */
  code: string
}

export interface MouseLayoutRecord {
  mouse_w: number
  mouse_h: number
  mouse_url: string
  mouselayout: HotSpot[]
  /** The whole diameter of a spot. */
  radius: number
  size: string
  active: ColourSet
  hover: ColourSet
  chose: ColourSet
  modifyBk: ColourSet
  disableBk: ColourSet
}

const spotColours = {
  active: { back: '#f9f9f9', clor: '#3e3e3e', border: '#989898' },
  hover: { back: '#f9f9f9', clor: '#3e3e3e', border: '#74ebd5' },
  chose: { back: '#71a4f1', clor: '#2b2b2b', border: '#ffffff' },
  modifyBk: { back: '#74ebd5', clor: '#3e3e3e', border: '#f9f9f9' },
  disableBk: { back: '#faff00', clor: '#3e3e3e', border: '#f9f9f9' },
}

const DIAMETER = 30
const SMALL_DIAMETER = 26

const usualBody: MouseBody = { width: 250, height: 440, waist: 0, thumb: 'left', sideKeys: 2, hasDpiButton: true }
const slimBody = { width: 236, height: 420, waist: -4 }
const wideBody = { width: 264, height: 440, waist: 6 }

/** The names that the catalog has for the looks of its mice. Any other name stands for the first. */
const bodies: Record<string, Partial<MouseBody>> = {
  KelvoranMouselayout5: slimBody,
  KelvoranMouselayout5_right: { ...slimBody, thumb: 'right' },
  KelvoranMouselayout5_Brosquel: { ...slimBody, waist: -8 },
  KelvoranMouselayout7: {},
  Crolvent_mouse_layout7: { waist: 4 },
  KelvoranMouselayout8: {},
  KelvoranMouselayout8_sniper: { waist: 6 },
  KelvoranMouselayout9: wideBody,
  KelvoranMouselayout10: wideBody,
  KelvoranMouselayout11: wideBody,
  Kelvoran_mouse_layout11_qv757: { ...wideBody, waist: 2 },
  Kelvoran_mouse_layout11_QV516: { ...wideBody, waist: 10 },
  QJ115Mouselayout12: wideBody,
  KelvoranMouselayout_QV312: { waist: -4 },
  KelvoranMouselayout_qv653: { waist: 2 },
  Kelvoran_mouse_kv6601_qj073_v53: { waist: -2 },
  Kelvoran_mouse_kv6601_qj073_qv581: { waist: 8 },
  Rennowit_mouse_qv272_2: wideBody,
  Rennowit_mouse_qv272_6: { ...wideBody, sideKeys: 6 },
  Rennowit_mouse_qv272_12: { ...wideBody, sideKeys: 12 },
}

const USUAL_SPOTS = 8
const spotCount = (name: string) => Number(/layout(\d+)/.exec(name)?.[1] ?? USUAL_SPOTS)

type Point = readonly [x: number, y: number]

/** The middles of the spots that every mouse has, in the order in which layouts count them. */
function usualSpots({ width, height, thumb }: MouseBody): [code: KeyCode, ...Point][] {
  const half = width / 2
  const thumbX = thumb === 'left' ? DIAMETER / 2 : width - DIAMETER / 2
  return [
    [KeyCode.Left, half * 0.48, height * 0.23],
    [KeyCode.Right, half * 1.52, height * 0.23],
    [KeyCode.Middle, half, height * 0.225],
    [KeyCode.Forward, thumbX, height * 0.45],
    [KeyCode.Back, thumbX, height * 0.585],
    [KeyCode.SCROLLUP, half, height * 0.13],
    [KeyCode.SCROLLDOWN, half, height * 0.32],
    [KeyCode.Dpi, half, height * 0.42],
  ]
}

const digits = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0].map(digit => KeyCode[`Digit${digit}` as 'Digit1'])

/** The two plates of keys that can be put on the side of a mouse have the digits 1 to 6 in common. */
const plates: Record<number, KeyIdentity[]> = {
  6: digits.slice(0, 6).map((original, i) => ({ original, index: i < 5 ? 0 : 1 })),
  12: [...digits, KeyCode.Minus, KeyCode.Equal].map((original, i) => ({ original, index: i < 5 ? 1 : 0 })),
}

const platePoint = ({ height }: MouseBody, place: number): Point => [
  28 + (place % 3) * 30,
  height * 0.42 + 24 + Math.floor(place / 3) * 33,
]

const pointBehind = ({ width, height }: MouseBody, place: number): Point => [width / 2, height * 0.52 + place * 38]

interface Place {
  button: MouseButton
  point: Point
}

const isShortOf = (places: Place[], button: KeyIdentity) => !places.some(place => isSameKey(place.button, button))

/** Where the buttons stand that the layout counts, without those that the mouse lacks. */
function placesOf(name: string, body: MouseBody, buttons: MouseButton[]): Place[] {
  const place = (key: KeyIdentity, point: Point): Place[] => {
    const button = buttons.find(other => isSameKey(other, key))
    return button ? [{ button, point }] : []
  }
  const usual = usualSpots(body)
  const plate = plates[body.sideKeys]
  if (plate) {
    const others = usual.filter(([code]) => code !== KeyCode.Forward && code !== KeyCode.Back)
    return [
      ...others.flatMap(([original, ...point]) => place({ original, index: 0 }, point)),
      ...plate.flatMap((key, i) => place(key, platePoint(body, i))),
    ]
  }
  const count = spotCount(name)
  const places = usual.slice(0, count).flatMap(([original, ...point]) => place({ original, index: 0 }, point))
  const others = buttons.filter(button => isShortOf(places, button)).slice(0, Math.max(0, count - usual.length))
  return [...places, ...others.map((button, i) => ({ button, point: pointBehind(body, i) }))]
}

/** What a mouse has whose matrix nobody told. */
const usualButtons: MouseButton[] = usualSpots(usualBody).map(([original]) => ({ original, index: 0, code: '' }))

/** The looks without buttons that the mouse lacks: nobody could choose them. */
function bodyOf(name: string, buttons: MouseButton[]): MouseBody {
  const body = { ...usualBody, ...bodies[name] }
  const has = (...codes: number[]) => buttons.some(({ original }) => codes.includes(original))
  const lacksThumbButtons = body.sideKeys === 2 && !has(KeyCode.Forward, KeyCode.Back)
  return { ...body, sideKeys: lacksThumbButtons ? 0 : body.sideKeys, hasDpiButton: has(KeyCode.Dpi) }
}

/** The picture of a mouse and the places of its buttons. Without a matrix it has the usual ones. */
export function mouseLayoutPicture(layoutName = '', matrix?: readonly number[]): MouseLayoutRecord {
  const name = Object.hasOwn(bodies, layoutName) ? layoutName : 'KelvoranMouselayout5'
  const buttons = matrix ? buttonsOfMatrix(matrix) : usualButtons
  const body = bodyOf(name, buttons)
  const radius = body.sideKeys > 2 ? SMALL_DIAMETER : DIAMETER
  const places = placesOf(name, body, buttons)
  return {
    mouse_w: body.width,
    mouse_h: body.height,
    mouse_url: mouseDrawing(body),
    mouselayout: places.map(({ button, point: [x, y] }, i) => ({
      value: button.original,
      index: button.index,
      x: x - radius / 2,
      y: y - radius / 2,
      order: `${i + 1}`,
      code: button.code,
    })),
    radius,
    size: '14px',
    ...spotColours,
  }
}

/** The buttons that the picture has no place for, numbered on from those that stand on it. */
export function buttonsBeside({ mouselayout: spots }: MouseLayoutRecord, matrix: readonly number[]) {
  const isOnPicture = (button: KeyIdentity) =>
    spots.some(({ value, index }) => isSameKey(button, { original: value, index }))
  return buttonsOfMatrix(matrix)
    .filter(button => !isOnPicture(button))
    .map(({ original, index, code }, i) => ({ value: original, index, code, order: `${spots.length + i + 1}` }))
}
