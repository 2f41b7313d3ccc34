/*
 * Gives the German wording for assigning and disabling mouse buttons, for keys that are pressed
 * repeatedly and for recoil tables. The prompts follow the order of an assignment: first a button
 * of the mouse, then a function or key. A macro that plays while held is turned down for the
 * wheel, because a wheel cannot be held down.
 */
import type { Texts } from '../tables'

/**
 * The value of '{count}次' is the bare placeholder, so a count of 3 shows as '3' without a word for
 * times. 按钮 and 数字键 end without a space, so the code that adds the number or digit also has to add
 * the gap. Quotes are needed around keys with a hyphen, comma or brace: 开关压枪-持续 without them would
 * not parse as a property name. „Hinzufügen“ and „Bearbeiten“ quote button labels and must stay
 * equal to them.
 */
export default {
  // Stands before the number of a button that has no name.
  按钮: 'Maustaste',
  // And before the digit that a button types.
  数字键: 'Taste',
  请先选择鼠标按键后设置: 'Wählen Sie zuerst eine Taste der Maus',
  请选择需要设置的功能或按键: 'Wählen Sie zuerst eine Funktion oder eine Taste',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏:
    'Das Mausrad lässt sich nicht gedrückt halten und kann dieses Makro nicht abspielen',

  恢复鼠标按键: 'Taste zurücksetzen',
  禁用鼠标按键: 'Taste deaktivieren',
  鼠标按键已禁用: 'Deaktiviert',

  // Keys that are pressed again and again
  火力键说明: 'Ein Druck auf die Maustaste drückt eine andere Taste immer wieder.',
  连续按下的按键: 'Taste',
  选择: 'Auswählen',
  '{count}次': '{count}',
  禁用鼠标说明文本_1: 'Wählen Sie eine Taste der Maus, und deaktivieren Sie sie. Sie hat dann keine Funktion mehr.',
  禁用鼠标说明文本_2: 'Deaktivierte Tasten sind auf dem Bild gelb.',

  // Recoil tables
  切换: 'Umschalten',
  压枪方式: 'Methode',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Jede Waffe hat ihre eigene Tabelle. Um sie zu ändern, klicken Sie neben der Waffe auf „···“ und dann auf „Bearbeiten“.',
  枪械: 'Waffe',
  尚未读取枪械数据: 'Die Tabellen wurden noch nicht gelesen.',
  请选择枪械: 'Wählen Sie eine Waffe',
  重新读取: 'Erneut lesen',
  向右: 'Nach rechts',
  向下: 'Nach unten',
  '没有子弹，请点击“添加”': 'Noch keine Schüsse. Klicken Sie auf „Hinzufügen“.',
  请先选择有效的枪支: 'Wählen Sie zuerst eine Waffe',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'Die Tabelle dieser Waffe hat ungespeicherte Änderungen. Speichern oder verwerfen Sie sie zuerst.',
  '开关压枪-持续': 'Rückstoß, dauerhaft',
  '开关压枪-切换': 'Rückstoß, umschaltbar',
  左右键均已校准: 'Beide Tasten sind kalibriert',
  '未按到底：{buttons}。请重新校准': 'Nicht ganz durchgedrückt: {buttons}. Kalibrieren Sie noch einmal.',
  枪械数据读取失败: 'Die Rückstoßtabellen der Maus konnten nicht gelesen werden. Bitte versuchen Sie es erneut.',
} satisfies Texts<'mouse'>
