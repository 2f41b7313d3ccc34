/*
 * Supplies the Dutch texts for keys with special behaviour: several combinations in one keystroke,
 * tapping versus holding, toggles and pairs of keys. A text is found by its Chinese key, and a key
 * that has neither a text nor a fallback is shown as it stands, so the keys have to stay exact to
 * the character.
 */
import type { Texts } from '../tables'

/**
 * The two texts whose keys start with 绑定2个选定的按键 describe different behaviour: under the shorter
 * key only the last key pressed counts, under the longer one the two keys alternate. The \n in
 * 动态键程说明文本 makes three lines, which say what the function does, how to set it up and how to hold
 * keys longer.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Vasthouden / tikken',
  未选择按键: 'Nog geen toets',
  组合键最多可选择1个字符: 'Kies één toets',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Meerdere toetsen in één aanslag',
  '请点击“+”设置何时触发': 'Klik op een “+” om het moment te kiezen',
  动态键程说明文本:
    'Met één aanslag kun je tot vier toetscombinaties activeren.\nKies een rij, kies de toetsen en stel in op welke punten van de aanslag ze worden ingedrukt.\nSleep het uiteinde van een punt naar rechts om de toetsen langer vast te houden (Shift + →).',
  按下到触发点: 'Ingedrukt tot het schakelpunt',
  按到底: 'Helemaal ingedrukt',
  离开底部: 'Komt los van de bodem',
  抬起到触发点: 'Losgelaten tot het schakelpunt',
  无动作: 'niets',
  触发: 'één keer ingedrukt',
  按住至下一点: 'vastgehouden tot het volgende punt',
  按住并经过下一点: 'vastgehouden voorbij het volgende punt',
  触发点设定: 'Schakelpunt',
  设置按键起点和完全松开按键的触发点: 'Op deze diepte begint de aanslag, en op dezelfde diepte eindigt hij weer.',

  // Hold and tap
  按住: 'Vasthouden',
  单击: 'Tikken',
  单个按键实现2种功能: 'Eén toets, twee functies',
  按住按键则按键持续触发: 'Tikken en vasthouden doen elk iets anders. Laat je er een leeg, dan geldt de toets zelf.',
  调整按键时间: 'Vasthoudtijd',
  调整触发按住键所需的时间: 'Na hoeveel tijd een druk als vasthouden telt',

  // Toggle
  切换开关文本1: 'Eén druk is aan, de volgende is uit',
  切换开关文本2:
    'De toetsen blijven ingedrukt of worden steeds opnieuw ingedrukt, tot je nog een keer op deze toets drukt.',

  // Pairs
  绑定2个选定的按键:
    'Kies hierboven twee toetsen op het toetsenbord. Zijn ze allebei ingedrukt, dan telt alleen de laatste.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Kies hierboven twee toetsen op het toetsenbord. Zijn ze allebei ingedrukt, dan wisselen ze elkaar af.',
  请选择按键1: 'Kies toets 1',
  请选择按键2: 'Kies toets 2',
  请选择不同的按键: 'Kies twee verschillende toetsen',
  请先恢复按键1: 'Toets 1 is al in gebruik. Herstel die eerst.',
  请先恢复按键2: 'Toets 2 is al in gebruik. Herstel die eerst.',
  当前按键已绑定SnapKey: 'Deze toets wordt al gebruikt voor SnapKey. Herstel die eerst.',
  当前按键已绑定MDS: 'Deze toets wordt al gebruikt voor MDS. Herstel die eerst.',
}

export default texts
