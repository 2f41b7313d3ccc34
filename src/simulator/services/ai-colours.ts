/**
 * Colours that the simulated AI service knows: all in English and Chinese, in other languages those of the ideas that the
 * program offers.
 */
const names: [pattern: RegExp, colour: number][] = [
  [
    /(?<!\p{L})(red|rot|rouge|roj[oa]|ross[aeio]|rood|vermelh[ao]|merah|kırmızı|đỏ)(?!\p{L})|czerwon|красн|червон|أحمر|حمراء|قرمز|赤|红|紅|빨간/iu,
    0xff0000,
  ],
  [
    /(?<!\p{L})(orange|oranje|naranja|laranja|arancione|jingga|turuncu|cam)(?!\p{L})|pomarańcz|оранжев|помаранчев|برتقالي|نارنجی|橙|橘|オレンジ|주황/iu,
    0xff8000,
  ],
  [/\byellow\b|黄/i, 0xffff00],
  [
    /(?<!\p{L})(green|grün|groen|verde|verte?|hijau|yeşil|xanh lục)(?!\p{L})|ziele|зелен|أخضر|سبز|绿|綠|緑|초록/iu,
    0x00ff00,
  ],
  [/\b(cyan|turquoise)\b|青(?![いの])/i, 0x00ffff],
  [
    /(?<!\p{L})(blue|blaue?s?|blauwe?|bleus?|blu|azu(l|is|les)|biru|mavi|xanh dương)(?!\p{L})|niebieski|син[єіийя]|أزرق|زرقاء|آبی|蓝|藍|青[いの]|파란/iu,
    0x0000ff,
  ],
  [
    /(?<!\p{L})(purple|violett?e?|viola|paars|morado|roxo|ungu|mor|tím)(?!\p{L})|fiole|фиолет|фіолет|بنفسج|بنفش|紫|보라/iu,
    0x8000ff,
  ],
  [/\bpink\b|粉/i, 0xff60b0],
  [/\bwhite\b|白/i, 0xffffff],
]

/**
 * The words in the bounded group must stand alone, so "behalf" doesn't count; the alternatives
 * after it match inside longer words too.
 */
const half = /(?<!\p{L})(half|halbe|mitad|metà|metade|helft|połow|separuh|yarıya|nửa)|наполовин|نصف|半|절반/iu

/**
 * The order is that of `names`, not of the text: "blue and red" gives red first. A colour named
 * twice comes once.
 */
export const coloursIn = (text: string): number[] =>
  names.filter(([pattern]) => pattern.test(text)).map(([, colour]) => colour)

/**
 * A word for half wins over a figure. Otherwise the first figure counts, unlimited: "250 %" gives
 * 250, and no figure gives undefined.
 */
export function percentIn(text: string): number | undefined {
  const [, figure] = /(\d+)\s?%/.exec(text) ?? []
  return half.test(text) ? 50 : figure === undefined ? undefined : Number(figure)
}

/**
 * Blue would be just "ff" without the padding; it must become "0000ff".
 */
export const hexOf = (colour: number) => colour.toString(16).padStart(6, '0')
