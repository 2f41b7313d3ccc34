import type { Fault } from '@/simulator/devices/firmware'
import { randomFrom } from './random-edits.test-support'

/** Later seeds also get answers that belong to another question, or come late. */
export const LAST_WITH_TRUE_ANSWERS = 700_000
/** Seeds after it get several late answers in a row, as by a radio that is disturbed. */
const LAST_WITH_SINGLE_DELAYS = 820_000

/** So many answers are right for each that is not. */
const BY_CABLE = 200
const BY_RADIO = 50
const BETWEEN_DISTURBANCES = 120

/** How many milliseconds later than usual a device answers by radio. */
export type DelayAnswer = (milliseconds: number) => void

/**
 * Makes some of the answers wrong. By cable one may be that to the question before, what another program has asked, or nothing but
 * zeros; by radio it comes late.
 */
export function wrongAnswers(seed: number, delay?: DelayAnswer) {
  // What people do must not depend on that.
  const { below, next, pick } = randomFrom(seed + 1)
  const questions: Uint8Array[] = []
  let lateOnes = 0
  const isLate = () => {
    if (seed <= LAST_WITH_SINGLE_DELAYS) return below(BY_RADIO) === 0
    if (lateOnes === 0 && below(BETWEEN_DISTURBANCES) === 0) lateOnes = 3 + below(6)
    return lateOnes > 0 && lateOnes-- > 0
  }
  return (report: Uint8Array, isByCable = !delay): Fault | undefined => {
    if (seed <= LAST_WITH_TRUE_ANSWERS) return undefined
    if (!isByCable) {
      delay?.(isLate() ? 150 + 1450 * next() : 0)
      return undefined
    }
    if (report[0] < 128) return undefined
    questions.push(report.slice())
    if (below(BY_CABLE)) return undefined
    return pick<Fault>(['drop', 'answer zeros', { answerTo: pick(questions) }])
  }
}
