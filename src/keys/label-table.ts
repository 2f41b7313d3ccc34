/** Labels by key code. An empty label is a key without a text; a code that is missing has no label at all. */
export type KeyLabels = Readonly<Record<string, string>>

/** Reads rows like `Escape:Esc Tab`, where a code alone is its own label, ␠ a blank and ⏎ a line break in a label. */
export const labelRows = (rows: string): KeyLabels =>
  Object.fromEntries(
    rows
      .trim()
      .split(/\s+/)
      .map(entry => {
        const colon = entry.indexOf(':')
        const label = entry
          .slice(colon + 1)
          .replaceAll('␠', ' ')
          .replaceAll('⏎', '\n')
        return [colon < 0 ? entry : entry.slice(0, colon), label]
      }),
  )

export const letterCodes = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map(letter => `Key${letter}`)
export const digitCodes = [...'1234567890'].map(digit => `Digit${digit}`)

/** Labels for the keys from 1 to 0, separated by line breaks since some hold blanks. */
export const digitRow = (labels: string[]): KeyLabels =>
  Object.fromEntries(digitCodes.map((code, i) => [code, labels[i]]))

/** Keys that a keyboard may have twice, and the first key of each. */
const secondKeys: Record<string, string> = {
  ...Object.fromEntries(
    ['KeyB', 'KeyI', 'BracketLeft', 'BracketRight', 'ArrowLeft', 'ArrowRight', 'Space', 'Enter', 'Backspace'].map(
      code => [`${code}_index1`, code],
    ),
  ),
  AudioVolumeMute_2: 'AudioVolumeMute',
  AudioVolumeUp_2: 'AudioVolumeUp',
  AudioVolumeDown_2: 'AudioVolumeDown',
  MediaPlayPause_1: 'MediaPlayPause',
}

/** A second key reads as the first one does. */
export const withSecondKeys = (labels: KeyLabels): KeyLabels => ({
  ...labels,
  ...Object.fromEntries(
    Object.entries(secondKeys)
      .filter(([, first]) => first in labels)
      .map(([code, first]) => [code, labels[first]]),
  ),
})
