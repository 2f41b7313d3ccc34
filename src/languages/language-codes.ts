interface Language {
  /** What edition configurations call it. */
  names: string[]
  displayName: string
  localeTag: string
}

const table = {
  cn: { names: ['中文简体'], displayName: '中文简体', localeTag: 'zh-cn' },
  tw: { names: ['中文繁体'], displayName: '中文繁體', localeTag: 'zh-tw' },
  jp: { names: ['日文', '日语'], displayName: '日本語', localeTag: 'ja' },
  en: { names: ['英语'], displayName: 'English', localeTag: 'en' },
  kr: { names: ['韩语'], displayName: '한국어', localeTag: 'ko' },
  ru: { names: ['俄语'], displayName: 'Русский', localeTag: 'ru' },
  vn: { names: ['越南语'], displayName: 'Tiếng Việt', localeTag: 'vi' },
  ua: { names: ['乌克兰语'], displayName: 'Українська', localeTag: 'uk' },
  fa: { names: ['波斯语'], displayName: 'فارسی', localeTag: 'fa' },
  ar: { names: ['阿拉伯语'], displayName: 'العربية', localeTag: 'ar' },
  fr: { names: ['法语'], displayName: 'Français', localeTag: 'fr' },
  de: { names: ['德语'], displayName: 'Deutsch', localeTag: 'de' },
  es: { names: ['西班牙语'], displayName: 'Español', localeTag: 'es' },
  nl: { names: ['荷兰语'], displayName: 'Nederlands', localeTag: 'nl' },
  tr: { names: ['土耳其语'], displayName: 'Turkish', localeTag: 'tr' },
  pl: { names: ['波兰语'], displayName: 'Polski', localeTag: 'pl' },
  it: { names: ['意大利语'], displayName: 'Italiano', localeTag: 'it' },
  pt: { names: ['葡萄牙语'], displayName: 'Português', localeTag: 'pt' },
  bm: { names: ['马来西亚语'], displayName: 'Malay', localeTag: 'bm' },
} satisfies Record<string, Language>

export type LanguageCode = keyof typeof table

const languages: Record<string, Language> = table

/** What edition configurations call a language; none for a code that there is not. */
export const namesOfLanguage = (code: string): string[] => languages[code]?.names ?? []

export const languageNameToCode = (name: string): string =>
  Object.keys(languages).find(code => namesOfLanguage(code).includes(name)) ?? 'cn'

export const languageDisplayName = (code: string): string => (languages[code] ?? languages.cn).displayName

export const languageCodeToLocaleTag = (code: string): string => (languages[code] ?? languages.cn).localeTag

const primarySubtag = (tag: string) => tag.split('-')[0]

/** The language for a locale of the operating system; English for one that has no table. */
export function localeToLanguageCode(locale = ''): string {
  const tag = locale.toLowerCase().replace('_', '-')
  if (tag === 'zh-tw' || tag === 'zh-hant-tw') return 'tw'
  // The tag of the Malay table belongs to another language.
  const codes = Object.keys(languages).filter(code => code !== 'bm')
  return codes.find(code => primarySubtag(languages[code].localeTag) === primarySubtag(tag)) ?? 'en'
}

/** The language for a browser's locale, where Hong Kong counts as traditional Chinese. */
export function browserLanguageCode(language: string = navigator.language): string {
  const code = localeToLanguageCode(language)
  return code === 'cn' && /-(tw|hk)\b/i.test(language) ? 'tw' : code
}
