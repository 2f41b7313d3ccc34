import { franc } from 'franc-min'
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
  arb: 'ar',
  fra: 'fr',
  deu: 'de',
  spa: 'es',
  nld: 'nl',
  tur: 'tr',
  jpn: 'jp',
  pol: 'pl',
  ita: 'it',
  por: 'pt',
}

/** The language that a text seems to be in; for one that is too short to tell, that of the browser. */
export function pickReplyLanguage(text: string): string {
  const language = franc(text, { minLength: 3, only: Object.keys(codes) })
  return codes[language] ?? browserLanguageCode()
}
