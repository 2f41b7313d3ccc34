/**
 * The tables of texts, one file each in the folder of every language: `start` has what the start needs, the others load
 * with their pages. English names all texts there are.
 */
export interface EnglishTables {
  start: typeof import('./en/start').default
  account: typeof import('./en/account').default
  'advanced-keys': typeof import('./en/advanced-keys').default
  'ai-effects': typeof import('./en/ai-effects').default
  assistant: typeof import('./en/assistant').default
  community: typeof import('./en/community').default
  'driver-support': typeof import('./en/driver-support').default
  firmware: typeof import('./en/firmware').default
  'fn-layer': typeof import('./en/fn-layer').default
  'light-painting': typeof import('./en/light-painting').default
  'light-sync': typeof import('./en/light-sync').default
  lights: typeof import('./en/lights').default
  macros: typeof import('./en/macros').default
  'magnetic-mouse': typeof import('./en/magnetic-mouse').default
  mouse: typeof import('./en/mouse').default
  'mouse-settings': typeof import('./en/mouse-settings').default
  program: typeof import('./en/program').default
  screen: typeof import('./en/screen').default
  settings: typeof import('./en/settings').default
  sharing: typeof import('./en/sharing').default
  'switch-checks': typeof import('./en/switch-checks').default
  tabs: typeof import('./en/tabs').default
  testing: typeof import('./en/testing').default
  'window-size': typeof import('./en/window-size').default
  works: typeof import('./en/works').default
}

export type TableName = keyof EnglishTables

/** A table in another language: without one of its texts it doesn't compile. */
export type Texts<Name extends TableName> = Readonly<Record<keyof EnglishTables[Name], string>>
