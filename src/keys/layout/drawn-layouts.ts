/*
 * Holds pictures of keyboards written out by hand, in pixels, and finds them by layout name. Each
 * row is a y and a string of codes with optional positions, widths and labels; placedKeys turns
 * the rows into boxes, which become layout entries, and then the whole is measured. The pictures
 * are built once on load and handed out as the stored objects, so a caller that changes one
 * changes it for later callers too.
 */
import { digits, home, lower, upper } from './grid-key'
import type { KeyMappingUiInfo, LayoutEntry } from './keyboard-layout'
import { placedKeys, type WrittenRow } from './written-rows'

const KEY = 40

function drawn(rows: WrittenRow[], gap = 6): KeyMappingUiInfo {
  // Codes become the keys of an object, so a code written twice in one picture would keep only its
  // last place. A key without a label gets no `displayText` at all.
  const entries = placedKeys(rows, KEY, gap).map(({ code, label, ...box }): [string, LayoutEntry] => [
    code,
    { ...box, type: 'key', ...(label && { displayText: label }) },
  ])
  return sized(Object.fromEntries(entries))
}

function sized(layout: Record<string, LayoutEntry>): KeyMappingUiInfo {
  const entries = Object.values(layout)
  return {
    width: Math.max(...entries.map(entry => entry.x + entry.width)),
    height: Math.max(...entries.map(entry => entry.y + entry.height)),
    layout,
  }
}

/**
 * The gaps between the groups come from the written positions: F4 ends at 81 + 3 × 46 + 40 = 259,
 * and F5 begins at 287.
 */
const functions = 'Escape @81 F1 F2 F3 F4 @287 F5 F6 F7 F8 @493 F9 F10 F11 F12'
const tab = `Tab:64 ${upper}`
const caps = `CapsLock:72=Caps|Lock ${home}`
const modifiers = 'ControlLeft:52=Ctrl MetaLeft:52=Win AltLeft:52=Alt'
const arrows = 'ArrowLeft=← ArrowDown=↓ ArrowRight=→'

/**
 * ArrowRight stands below the edit keys at 699, so the widths before it have to add up: 174 + 318
 * + 54 + 61 + 92 = 699, gaps included.
 */
const qv050 = drawn([
  [0, `${functions} @699 Delete`],
  [55, `Backquote ${digits} Backspace:88=Back|Space @699 Home`],
  [101, `${tab} Backslash:64 @699 PageUp`],
  [147, `${caps} Enter:102 @699 PageDown`],
  [193, `ShiftLeft:100 ${lower} ShiftRight:81 ArrowUp=↑`],
  [239, `${modifiers} Space:312 Fn:48 ControlRight:55=Ctrl ${arrows}`],
])

const qv216 = drawn([
  [0, 'Escape @70 F1 F2 F3 F4 @264 F5 F6 F7 F8 @458 F9 F10 F11 F12 @652 Delete Home'],
  [56, `Backquote ${digits} Backspace:87=Back|Space @698 Insert`],
  [102, `${tab} Backslash:64 @698 PageUp`],
  [148, `${caps} Enter:101 @698 PageDown`],
  [194, `ShiftLeft:100=L-Shift ${lower} ShiftRight:80 ArrowUp=↑`],
  [240, `${modifiers} Space:312 Fn:48 ContextMenu:54=Menu ${arrows}`],
])

/** The left half of a keyboard. */
const qv223 = drawn([
  [0, 'Escape Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7'],
  [46, 'Tab:64 KeyQ KeyW KeyE KeyR KeyT KeyY'],
  [92, 'CapsLock:72=Caps|Lock KeyA KeyS KeyD KeyF KeyG KeyH'],
  [138, 'ShiftLeft:86 KeyZ KeyX KeyC KeyV KeyB KeyN'],
  [184, 'ControlLeft:52=Ctrl Win_l:51=Win AltLeft:51=Alt Space:190'],
])

const kb837 = drawn([
  [0, `${functions} @695 Delete`],
  [55, `Backquote ${digits} Backspace:90=BackSpace @695 Insert`],
  [101, `${tab} Backslash:66 @695 PageUp`],
  [147, `${caps} Enter:104`],
  [193, `ShiftLeft:100 ${lower} ShiftRight:77 ArrowUp=↑`],
  [239, `${modifiers} Space:286 AltRight:60=Alt Fn:65 ${arrows}`],
])

const european = drawn([
  [0, `Escape ${digits} Backspace:86 @690 Delete`],
  [46, `${tab} @630 Enter:54 @690 Insert`],
  [92, `${caps} R_IntlBackslash=#~ @690 PageUp`],
  [138, `ShiftLeft:48 IntlBackslash=\\ ${lower} ShiftRight:78 ArrowUp=↑ PageDown`],
  [184, `${modifiers} Space:280 AltRight=Alt Fn AI ${arrows}`],
])
// Enter reaches from y = 46 to 46 + 86 = 132, where the row at 92 ends as well. The size measured
// before still holds, since the lowest keys end at 224.
european.layout.Enter.height = 86

const shiftedDigits = '1! 2@ 3# 4$ 5% 6^ 7& 8* 9( 0) -_ =+'.split(' ')
const labelledDigits = digits.split(' ').map((code, i) => `${code}=${shiftedDigits[i]}`)
/**
 * The three parts meet to form a square: x runs from 795 over 811 and 829 to 845, which is 50 wide
 * like the height.
 */
const knob = { y: 49, height: 50, type: 'knob' } as const

/** Its matrix has a function row that the keyboard lacks; `first` is the key before the digits. */
function withoutFunctionRow(first: string): KeyMappingUiInfo {
  // Labels are put in by replacing text of the shared rows; if the wording there changes, a
  // replacement finds nothing and its label is silently lost. The last four rows are the block on
  // the right, which stands 10 lower than the typing keys.
  const rows: WrittenRow[] = [
    [0, `${first} ${labelledDigits.join(' ')} Backspace:88`],
    [48, `${tab.replace('Left', 'Left=[{').replace('Right', 'Right=]}')} Backslash:64`],
    [96, `${caps.replace('Semicolon Quote', `Semicolon=;: Quote='"`)} Enter:104`],
    [144, `ShiftLeft:104 ${lower.replace('Comma Period Slash', 'Comma=,< Period=.> Slash=/?')} ShiftRight:120`],
    [192, `${modifiers} Space:292 AltRight:52=Alt Fn:52 ContextMenu:52=Menu ControlRight:52=Ctrl`],
    [10, '@747 Insert @852 Home PageUp'],
    [58, '@747 Delete @852 End PageDown'],
    [154, '@852 ArrowUp=↑'],
    [202, `@804 ${arrows}`],
  ]
  return sized({
    ...drawn(rows, 8).layout,
    AudioVolumeDown: { ...knob, x: 795, width: 16, displayText: ['Vol-'] },
    AudioVolumeMute: { ...knob, x: 811, width: 18, displayText: ['Mute'] },
    AudioVolumeUp: { ...knob, x: 829, width: 16, displayText: ['Vol+'] },
  })
}

/** Backspace stands below the row of digits, which has two keys more. */
const hhkb = drawn([
  [0, `Escape ${digits} Backslash Backquote`],
  [46, `${tab.replace('64', '63')} Backspace:63`],
  [92, `${caps.replace('72', '75')} Enter:97`],
  [138, `ShiftLeft:98 ${lower} ShiftRight:74 Fn`],
  [184, '@69 ControlLeft AltLeft:63 Space:270 AltRight:63 ControlRight'],
])

const layouts: Record<string, KeyMappingUiInfo> = {
  '59_hhkb': hhkb,
  kv6602_qj017_qj023_qv050_a_3m_1k_1k: qv050,
  kv5088_qj058_qv216_3m_8k_8k: qv216,
  qv223_qv155_ui_info: qv223,
  qj022_kb_837_ui_info: kb837,
  kv5088_0001_qj021_qv122_uk_3m_8k_8k: european,
  kv6609_qj014_qv029_pro_3m_8k: withoutFunctionRow('Escape_index1=Esc'),
  kv6609_qj014_qv681_pro_3m_8k: withoutFunctionRow('Backquote'),
}

/** Tables are named like the key layouts of the catalog: "87_qv023" is that of "Common87_QV023". */
export const layoutNameOf = (keyLayout = '') => keyLayout.replace(/^Common/, '').toLowerCase()

/** The picture of a keyboard that doesn't look as its matrix would have it. */
export const drawnLayout = (name: string): KeyMappingUiInfo | undefined => layouts[name]
