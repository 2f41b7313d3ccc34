import { clamp } from '@/common/clamp'
import { withPlainDigits } from '@/common/plain-digits'

/** How a field for one of the numbers of an event treats what is typed. */
export interface ValueRules {
  /** What stands in the field after a change. */
  fit: (text: string) => string
  /** The number that counts once the field is left. */
  valueOf: (text: string) => number
  /** One step up or down, by the wheel or the arrow keys. */
  step: (text: string, change: number) => string
}

const withinDelay = (value: number) => clamp(value, 1, 65535)
const withinMove = (value: number) => clamp(value, -127, 127)
const numberOf = (text: string) => parseInt(text, 10) || 0

export const delayRules: ValueRules = {
  fit(text) {
    const digits = withPlainDigits(text).replace(/\D/g, '')
    return digits && `${withinDelay(numberOf(digits))}`
  },
  valueOf: text => withinDelay(numberOf(text)),
  step: (text, change) => `${withinDelay(numberOf(text) + change)}`,
}

export const moveRules: ValueRules = {
  fit(text) {
    const typed = withPlainDigits(text).replace(/[^\d-]/g, '')
    const number = typed.startsWith('-') ? typed : typed.replaceAll('-', '')
    return number === '' || number === '-' ? number : `${withinMove(numberOf(number))}`
  },
  valueOf: text => withinMove(numberOf(text)),
  step: (text, change) => `${withinMove(numberOf(text) + change)}`,
}
