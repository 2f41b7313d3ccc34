/** A typed number as programs read it. Asian keyboards may type wide digits, Arabic and Persian ones their own. */
export const withPlainDigits = (text: string) =>
  text.normalize('NFKC').replace(/[\u0660-\u0669\u06f0-\u06f9]/g, digit => `${digit.charCodeAt(0) & 15}`)
