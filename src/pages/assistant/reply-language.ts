import { franc } from 'franc-all'
import { browserLanguageCode } from '@/languages/language-codes'

/** Codes of language tables by the detector's names. */
const codes: Record<string, string> = {
  cmn: 'cn',
  eng: 'en',
  kor: 'kr',
  rus: 'ru',
  vie: 'vn',
  ukr: 'ua',
  pes: 'fa',
  zlm: 'bm',
  uig: 'ar',
  arb: 'ar',
  fra: 'fr',
  crs: 'fr',
  deu: 'de',
  gsw: 'de',
  nds: 'de',
  spa: 'es',
  nld: 'nl',
  tur: 'tr',
  jpn: 'jp',
}

/** The language that a text seems to be in; for one that is too short to tell, that of the browser. */
export function pickReplyLanguage(text: string): string {
  const language = franc(text, { minLength: 3, only: Object.keys(codes) })
  return codes[language] ?? browserLanguageCode()
}
