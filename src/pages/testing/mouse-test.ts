/** The buttons that every browser tells apart, by the numbers that it gives them. */
export const buttonKeys = ['left', 'middle', 'right', 'button4', 'button5'] as const

export type ButtonKey = (typeof buttonKeys)[number]

export interface ButtonRecord {
  downCount: number
  upCount: number
  isPressed: boolean
  /** Presses that came too soon after the one before for a finger. */
  abnormalDoubleClick: number
  /** When it was last pressed, in milliseconds. */
  pressedAt?: number
}

export interface MouseTest {
  buttons: Record<ButtonKey, ButtonRecord>
  lastPressedButton?: ButtonKey
}

/** Milliseconds between two presses of a finger; a worn switch bounces sooner. */
export const SHORTEST_DOUBLE_CLICK = 80

const unused: ButtonRecord = { downCount: 0, upCount: 0, isPressed: false, abnormalDoubleClick: 0 }

export const newMouseTest: MouseTest = {
  buttons: { left: unused, middle: unused, right: unused, button4: unused, button5: unused },
}

export function withPress({ buttons }: MouseTest, key: ButtonKey, time: number): MouseTest {
  const { pressedAt = -Infinity, ...button } = buttons[key]
  const pressed = {
    ...button,
    downCount: button.downCount + 1,
    isPressed: true,
    abnormalDoubleClick: button.abnormalDoubleClick + Number(time - pressedAt < SHORTEST_DOUBLE_CLICK),
    pressedAt: time,
  }
  return { buttons: { ...buttons, [key]: pressed }, lastPressedButton: key }
}

/** A button that was let go elsewhere has been counted when the page lost it. */
export function withRelease(test: MouseTest, key: ButtonKey): MouseTest {
  const button = test.buttons[key]
  if (!button.isPressed) return test
  const released = { ...button, upCount: button.upCount + 1, isPressed: false }
  return { ...test, buttons: { ...test.buttons, [key]: released } }
}

/** Nobody tells the page of buttons that are released in another window. */
export const withAllReleased = (test: MouseTest) => buttonKeys.reduce(withRelease, test)

export interface WheelTurn {
  /** Where the wheel's mark stands on its track, from 0 at the top to 1. */
  place: number
  /** Direction of the last turn, for as long as it lights up. */
  highlight?: 'up' | 'down'
}

export const newWheelTurn: WheelTurn = { place: 0.5 }

/** A notch of most wheels is 100 pixels, and moves the mark by a fifteenth of its track. */
const TRACK = 1500

export function withTurn({ place, highlight }: WheelTurn, deltaY: number): WheelTurn {
  const direction = deltaY < 0 ? 'up' : 'down'
  return {
    place: Math.min(1, Math.max(0, place + deltaY / TRACK)),
    highlight: deltaY ? direction : highlight,
  }
}
