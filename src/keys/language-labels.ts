/*
 * Lists per language only what differs from English, for makeTable to put together. It lays the
 * labels over the English ones, then those for the keys if they are asked for, fills in the second
 * keys and at last removes the codes that a language lacks. Signs and names that several languages
 * share are kept in constants, and in each spread a later entry wins over an earlier one.
 */
import type { KeyboardLanguage } from '@/device/core/catalog-types'
import { numpadSigns } from './key-labels'
import { digitRow, type KeyLabels, labelRows } from './label-table'

/** What sets a language's labels apart from the English ones. */
interface LabelDifferences {
  /**
   * Used for both forms, so a label here also replaces an English one that has a line break.
   */
  labels?: KeyLabels
  /** What stands on the keys in place of these labels, which are for running text. */
  onKeys?: KeyLabels
  /**
   * Codes without a label in either form. They are removed after the second keys are filled in, so
   * a second key can be named here too.
   */
  lacks?: string[]
  /**
   * Codes that are removed only from the table for key caps.
   */
  lacksOnKeys?: string[]
}

/**
 * Every language with a label for KeyB would otherwise get the same one for its second B.
 */
const noSecondB = ['KeyB_index1']
/**
 * Powersave starts out with an empty label in every language. Given under onKeys, this text shows
 * on the key while the one-line label stays empty.
 */
const saving = { Powersave: 'PwrSave' }

/**
 * KeyM is left out because the tables that use this disagree about its label.
 */
const azerty = labelRows(`KeyA:Q KeyQ:A KeyW:Z KeyZ:W Semicolon:M`)
const qwertz = labelRows(`KeyY:Z KeyZ:Y BracketLeft:Ü Semicolon:Ö Quote:Ä`)

/**
 * Shared by turkishQ and frenchA, which both add their own Semicolon and digits.
 */
const turkishSigns = {
  ...labelRows(`KeyQ:Q@ KeyE:E€ BracketLeft:Ğ⋅⋅ BracketRight:Ü~ Comma:Ö Period:Ç Backquote:"é`),
  Slash: '. :',
}

/**
 * Running text has all the signs of a key, the key itself fewer: Digit5 is "5%½" in one line and
 * "5 %" on the key. The codes under lacks go entirely, where other languages keep an empty label
 * for Powersave, Search and Win_l.
 */
const turkishQ: LabelDifferences = {
  labels: {
    ...turkishSigns,
    ...digitRow(['1!>', "2'£", '3^#', '4+$', '5%½', '6 &', '7/{', '8([', '9)]', '0=}']),
    ...labelRows(`
      KeyI:ı Quote:i Backslash:| Minus:?*\\ Equal:-_| IntlBackslash:<>| CapsLock:Caps ControlLeft:Ctrl
      ControlRight:Ctrl ShiftLeft:Shift ShiftRight:Shift AltLeft:Alt AltRight:AltGr Semicolon:Ş␠,,`),
  },
  onKeys: {
    ...digitRow(['1 !', "2 '", '3 ^', '4 +', '5 %', '6 &', '7 /', '8 (', '9 )', '0 =']),
    ...labelRows(`
      KeyQ:Q KeyE:E BracketLeft:Ğ BracketRight:Ü Semicolon:Ş Minus:?␠* Equal:-␠_ Backquote:"␠é IntlBackslash:<␠>
      PrintScreen:Prt⏎Sc ScrollLock:Scr⏎Lk PageUp:Pg⏎Up PageDown:Pg⏎Dn`),
  },
  lacks: [...noSecondB, 'Powersave', 'Search', 'Win_l'],
}

const frenchNames = labelRows(`
  Sleep:Veille WakeUp:Réveil Escape:Échap Insert:Inser Home:Début Delete:Suppr End:Fin`)

/**
 * On the keys End goes back to its English name, though running text says Fin. Names that onKeys
 * doesn't mention, such as Échap, are the same in both.
 */
const french: LabelDifferences = {
  labels: {
    ...azerty,
    ...frenchNames,
    ...labelRows(`
      KeyM:,? Minus:°␠) Equal:=␠+ BracketLeft:¨␠^ BracketRight:£␠$ Backslash:µ␠* Quote:%␠ù Backquote:² Comma:,␠;
      Period:/␠: Slash:§␠! IntlBackslash:>␠< PageUp:Pgpr PageDown:Pgsv MetaRight:r_Win Space:Espace`),
  },
  onKeys: { End: 'End', PageUp: 'PgUp', PageDown: 'PgSv', ...saving },
  lacks: noSecondB,
}

const frenchOffice = {
  ...labelRows(`
    Power:Alim Help:Aide Undo:Annuler Cut:Couper Copy:Copier Paste:Coller AudioVolumeMute:Muet AudioVolumeUp:Son␠+
    AudioVolumeDown:Son␠-`),
}

/**
 * The sign comes first and the digit second, with a single blank between them that overEachOther
 * turns into a line break.
 */
const accented = ['& 1', 'é 2', '" 3', "' 4", '( 5', '- 6', 'è 7', '_ 8', 'ç 9', 'à 0']
const twoSigns = {
  ...digitRow(accented),
  ...labelRows(`
    Minus:)␠° Equal:=␠+ BracketLeft:^␠¨ BracketRight:$␠£ Backslash:*␠µ Quote:ù␠% Comma:;␠. IntlBackslash:<␠>`),
}
/**
 * With a string as its pattern, replace changes only the first blank. Each label in twoSigns has
 * exactly one, so "é 2" becomes é above 2.
 */
const overEachOther = (labels: KeyLabels) =>
  Object.fromEntries(Object.entries(labels).map(([code, label]) => [code, label.replace(' ', '\n')]))

/**
 * These names appear on the keys only; in running text Enter and Space keep their English labels.
 * Period and Slash are missing because frenchQ and frenchW have different signs there.
 */
const frenchOnKeys = {
  ...overEachOther(twoSigns),
  ...labelRows(`
    Enter:Entrée Backspace:Retour Space:Espace Powersave:Éco ContextMenu:Menu MediaPlayPause:Lecture
    MediaTrackNext:Suivante MediaTrackPrevious:Précédente MediaStop:Arrêt Eject:Éjecter MediaSelect:Média
    LaunchMail:Courriel LaunchCalculator:Calcul BrowserSearch:Rechercher BrowserHome:Accueil BrowserBack:Précédent
    BrowserForward:Suivant BrowserStop:Arrêter BrowserRefresh:Rafraîchir BrowserFavorites:Favoris CapsLock:Verr⏎Maj
    NumLock:Verr⏎Num PrintScreen:Imp⏎Éc ScrollLock:Arrêt⏎Déf`),
}

/**
 * G and D mark the left and right one of a pair of keys. Period and Slash aren't part of twoSigns,
 * so their labels with a line break are written out under onKeys.
 */
const frenchQ: LabelDifferences = {
  labels: {
    ...azerty,
    ...frenchNames,
    ...frenchOffice,
    ...twoSigns,
    ...labelRows(`
      KeyM:, Backquote:² Period::␠. Slash:!␠/ PageUp:Précéd PageDown:Suivant ControlLeft:Ctrl␠G ShiftLeft:Maj␠G
      AltLeft:Alt␠G ControlRight:Ctrl␠D ShiftRight:Maj␠D AltRight:Alt␠D`),
  },
  onKeys: { ...frenchOnKeys, Period: ':\n.', Slash: '!\n/' },
  lacks: noSecondB,
}

/**
 * Differs from frenchQ in KeyM, Period, Slash and the page keys, and keeps the English labels of
 * Control and Shift.
 */
const frenchW: LabelDifferences = {
  labels: {
    ...azerty,
    ...frenchNames,
    ...frenchOffice,
    ...twoSigns,
    ...labelRows(`KeyM:,? Backquote:² Period::␠/ Slash:!␠§ PageUp:PgPr PageDown:PgSv MetaRight:r_Win`),
  },
  onKeys: { ...frenchOnKeys, Period: ':\n/', Slash: '!\n§', MetaRight: 'R_Win' },
  lacks: noSecondB,
}

/**
 * Has no onKeys, since the one-line table serves for the keys as well; labels for them would never
 * be read.
 */
const frenchA: LabelDifferences = {
  labels: {
    ...turkishSigns,
    ...frenchNames,
    ...frenchOffice,
    ...digitRow(['1!>', '2＇£', '3＾#', '4+$', '5%½', '6 &', '7/{', '8([', '9)]', '0=}']),
    ...labelRows(`KeyW:Z Minus:？*\\ Equal:-|␠– Semicolon:Ş AltLeft:Alt AltRight:AltGr`),
  },
  lacks: noSecondB,
}

/**
 * The signs of the number pad come first so that the German decimal comma can replace the point.
 * They also take "Num" off the keys, so NumpadDivide is "/" in both forms. Long words such as
 * Rückgängig are cut short for the keys.
 */
const german: LabelDifferences = {
  labels: {
    ...numpadSigns,
    ...qwertz,
    ...labelRows(`
      Minus:ß Equal:´ BracketRight:+ Backslash:# Backquote:^ Slash:- IntlBackslash:< IntlRo:# NumpadDecimal:,
      NumpadEnter:Enter Space:Leertaste Backspace:Rück PrintScreen:Druck ScrollLock:Rollen Insert:Einfg Home:Pos1
      PageUp:Bild↑ Delete:Entf End:Ende PageDown:Bild↓ ControlLeft:L-Strg ControlRight:R-Strg ContextMenu:Menü
      Undo:Rückgängig Cut:Ausschnei Copy:Kopieren Paste:Einfügen AltRight:Alt␠Gr`),
  },
  onKeys: { Backspace: 'Rück\nTast', Undo: 'Rückg.', Cut: 'Ausschn.', Powersave: 'Energiesp.' },
}

/**
 * Unlike german, this keeps Num on the number pad. Some digits have three signs, as in '2 " ²',
 * and look the same in running text and on the key.
 */
const germanB: LabelDifferences = {
  labels: {
    ...qwertz,
    ...digitRow(['1!', '2 " ²', '3§', '4$', '5%', '6 &', '7 /{', '8 ( [', '9 )]', '0 =}']),
    ...labelRows(`
      KeyM:M␠µ Minus:ß␠?\\ Equal:´␠\` Comma:,␠; Slash:-␠_ IntlBackslash:<␠|␠> KeyQ:Q@ KeyE:E€ BracketRight:+*~
      Backslash:#‘ IntlRo:#‘ Period:.: Backquote:^° ControlLeft:Strg ControlRight:Strg ShiftLeft:Shift
      ShiftRight:Shift AltLeft:Alt AltRight:AltGr`),
  },
  onKeys: saving,
}

/**
 * A code without a label, such as PrintScreen, gets its full name back in place of the short
 * English one, and onKeys then breaks it in two. "Lang3:" gives an empty label, which is still a
 * label in running text; on the keys all four Lang codes are removed.
 */
const japanese: LabelDifferences = {
  labels: {
    ...numpadSigns,
    ...labelRows(`
      Equal:^ BracketLeft:@ BracketRight:[ Backslash:] Quote:: Backquote:E/J IntlRo:\\ NumpadEnter:Enter PrintScreen
      ScrollLock Insert Delete PageUp PageDown CapsLock NumLock Sleep:スリープ WakeUp:ウェイク Power:電源 Convert:変換
      NonConvert:無変換 Lang1:英数 Lang2:かな Lang3: Lang4: AudioVolumeMute:ミュート AudioVolumeUp:音量+ AudioVolumeDown:音量-
      MediaPlayPause:再生 MediaStop:停止 MediaTrackNext:次へ MediaTrackPrevious:前へ Eject:取り出し MediaSelect:メディア
      LaunchMail:メール LaunchCalculator:電卓 BrowserSearch:検索 BrowserHome:ホーム BrowserBack:戻る BrowserForward:進む
      BrowserStop:中止 BrowserRefresh:更新 BrowserFavorites:お気に入り`),
  },
  onKeys: {
    ...labelRows(`
      PrintScreen:Print⏎Screen ScrollLock:Scroll⏎Lock CapsLock:Caps⏎Lock NumLock:Num⏎Lock PageUp:Page⏎Up
      PageDown:Page⏎Down`),
  },
  lacksOnKeys: ['Lang1', 'Lang2', 'Lang3', 'Lang4'],
}

/**
 * Letters have the Latin sign and then the Cyrillic one. An entry is cut at its first colon only,
 * so "Semicolon:;:Ж" reads ";:Ж". Without onKeys both forms share these labels, and CAPS replaces
 * the two lines that English has on that key.
 */
const Russian: LabelDifferences = {
  labels: labelRows(`
    KeyQ:Qй KeyW:WЦ KeyE:EУ KeyR:RК KeyT:TЕ KeyY:YН KeyU:UГ KeyI:IШ KeyO:OЩ KeyP:PЗ BracketLeft:[{Х BracketRight:]}Ъ
    KeyA:AФ KeyS:SЫ KeyD:DВ KeyF:FА KeyG:GП KeyH:HР KeyJ:JО KeyK:KЛ KeyL:LД Semicolon:;:Ж Quote:'"Э KeyZ:ZЯ KeyX:XЧ
    KeyC:CС KeyV:VМ KeyB:BИ KeyN:NТ KeyM:MЬ Comma:,<Б Period:.>Ю Slash:/? Backquote:\`~Ё Minus:-_ Equal:=+
    Backslash:\\| IntlBackslash:\\| Fn:FN Escape:ESC Enter:ENTER Backspace:BACK Tab:TAB Space:SPACE CapsLock:CAPS
    NumLock:NUM ControlLeft:CTRL ControlRight:CTRL ShiftLeft:SHIFT ShiftRight:SHIFT AltLeft:ALT AltRight:ALT
    MetaLeft:WIN MetaRight:WIN ContextMenu:MENU Insert:INS Delete:DEL End:END Home:HM PageUp:PU PageDown:PD
    PrintScreen:PS ScrollLock:SL Pause:PAUSE`),
  lacks: noSecondB,
}

/**
 * The type asks for an entry for every KeyboardLanguage, so a new language doesn't compile until
 * it has one. SelectAll is taken out of the English base, so it has a label only where an entry
 * here gives one: on the keys for english, in both forms for englishQV787.
 */
export const languageLabels: Record<KeyboardLanguage, LabelDifferences> = {
  english: { onKeys: { ...saving, SelectAll: 'Select\nAll' } },
  englishUK: { labels: { IntlRo: '#', Backslash: '#~' }, onKeys: saving },
  englishISO: { labels: { Backslash: '#~' }, onKeys: saving },
  englishQV787: { labels: labelRows(`Undo:M1 Cut:M2 SelectAll:M3 Paste:M4 Copy:M5`), onKeys: saving },
  turkishQ,
  french,
  frenchQ,
  frenchW,
  frenchA,
  german,
  germanB,
  japanese,
  Russian,
}
