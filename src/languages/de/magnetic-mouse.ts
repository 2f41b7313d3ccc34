/*
 * Holds the German labels and hints for the travel, rapid trigger and haptic settings of a mouse,
 * and for calibrating its two buttons. The prefix of a key tells the two groups apart: 鼠标磁轴_ for
 * the settings, 鼠标行程校准_ for the calibration. The three texts about differing buttons state one
 * rule: the button last chosen by itself is shown, and a change goes to both.
 */
import type { Texts } from '../tables'

/**
 * The calibration steps are one string in which two \n separate three steps, so a step must not
 * contain a break of its own. {dot} belongs to the second step, right after the mention of the
 * blue marks, and has to survive any rewording. „Beginnen“ and „Fertig“ must match the labels on
 * the calibration buttons.
 */
export default {
  鼠标磁轴_Tab全部左右: 'Beide Tasten',
  鼠标磁轴_Tab左键: 'Links',
  鼠标磁轴_Tab右键: 'Rechts',
  鼠标磁轴_读取当前配置: 'Maus auslesen',
  鼠标磁轴_行程与测试区块: 'Tastenhub',
  鼠标磁轴_行程测试说明: 'Zeigt, wie weit die linke und die rechte Taste gedrückt sind.',
  鼠标磁轴_左右键行程不同提示:
    'Die beiden Tasten haben unterschiedliche Hübe. Angezeigt wird die zuletzt einzeln gewählte Taste. Änderungen gelten für beide.',
  鼠标磁轴_短按: 'Flach',
  鼠标磁轴_长按: 'Tief',
  鼠标磁轴_按下: 'Drücken',
  鼠标磁轴_抬起: 'Loslassen',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'Eine Taste reagiert, sobald sie umkehrt: je kürzer der Abstand, desto früher.',
  鼠标磁轴_左右键快速触发不同提示:
    'Rapid Trigger ist für die beiden Tasten unterschiedlich eingestellt. Angezeigt wird die zuletzt einzeln gewählte Taste. Änderungen gelten für beide.',
  鼠标磁轴_快: 'Schnell',
  鼠标磁轴_慢: 'Langsam',
  鼠标磁轴_触觉反馈: 'Haptisches Feedback',
  鼠标磁轴_触觉强度关: 'Aus',
  鼠标磁轴_触觉强度强: 'Stark',
  鼠标磁轴_左右键触觉反馈不同提示:
    'Das Feedback der beiden Tasten ist unterschiedlich stark. Angezeigt wird die zuletzt einzeln gewählte Taste. Änderungen gelten für beide.',
  鼠标磁轴_间隔: 'Abstand',
  鼠标磁轴_震动: 'Haptik',
  鼠标行程校准_操作步骤:
    'Klicken Sie auf „Beginnen“, und lassen Sie beide Tasten zwei Sekunden lang los: Die Maus lernt deren Ruhelage.\nDrücken Sie die linke und die rechte Taste nacheinander ganz durch, bis beide Markierungen blau sind {dot}\nSind beide Markierungen blau, klicken Sie auf „Fertig“.',
  鼠标行程校准_松开按键: 'Die Maus lernt die Ruhelage ihrer Tasten: Drücken Sie sie noch nicht.',
} satisfies Texts<'magnetic-mouse'>
