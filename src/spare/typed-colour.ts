/** Reads what a user types: six digits, or three that stand for two each. What is no digit counts as 0. */
export function hexToRgb(text: string): { r: number; g: number; b: number } {
  const isShort = text.length === 3 || text.length === 4
  const digits = isShort ? [...text].map(digit => digit + digit).join('') : text
  const [r, g, b] = [0, 2, 4].map(at => parseInt(/^[\da-f]*/i.exec(digits.slice(at, at + 2))![0], 16) || 0)
  return { r, g, b }
}
