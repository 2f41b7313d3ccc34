/*
 * Supplies the German texts for keys that do more than type one character: dynamic keystroke, hold
 * and tap, toggle, and pairs of keys. Each kind has a short summary and texts for its settings.
 * The pair texts also cover refusals, since a key already linked must be reset before it can be
 * used again.
 */
import type { Texts } from '../tables'

/**
 * In a dynamic keystroke, four points of the stroke can start a combination, and the lower-case
 * fragments say how long it lasts from there. For hold and tap, the set time itself already counts
 * as holding: at 200 ms, a press of 150 ms is a tap and one of 200 ms is a hold. The two pair
 * texts have keys with the same beginning but opposite results: the last key wins, or both
 * alternate.
 */
export default {
  按住_单击: 'Halten / Tippen',
  未选择按键: 'Noch keine Taste',
  组合键最多可选择1个字符: 'Wählen Sie eine Taste',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Löst je nach Hub andere Tasten aus',
  '请点击“+”设置何时触发': 'Mit „+“ legen Sie den Zeitpunkt fest',
  动态键程说明文本:
    'Ein Anschlag der Taste kann bis zu vier Kombinationen auslösen.\nWählen Sie eine Zeile und deren Tasten, und legen Sie fest, an welchen Punkten des Anschlags sie gedrückt werden.\nZiehen Sie das Ende eines Punkts nach rechts, um die Tasten länger zu halten (Shift + →).',
  按下到触发点: 'Bis zum Auslösepunkt gedrückt',
  按到底: 'Ganz durchgedrückt',
  离开底部: 'Verlässt den tiefsten Punkt',
  抬起到触发点: 'Bis zum Auslösepunkt losgelassen',
  无动作: 'nichts',
  触发: 'einmal gedrückt',
  按住至下一点: 'bis zum nächsten Punkt gehalten',
  按住并经过下一点: 'über den nächsten Punkt hinaus gehalten',
  触发点设定: 'Auslösepunkt',
  设置按键起点和完全松开按键的触发点:
    'Wie tief die Taste gedrückt sein muss, damit ihr Anschlag beginnt. Er endet in derselben Tiefe.',

  // Hold and tap
  按住: 'Halten',
  单击: 'Tippen',
  单个按键实现2种功能: 'Eine Taste, zwei Funktionen',
  按住按键则按键持续触发: 'Tippen und Halten bewirken Verschiedenes. Bleibt eines leer, gilt dafür die Taste selbst.',
  调整按键时间: 'Haltezeit',
  调整触发按住键所需的时间: 'Ab dieser Zeit gilt die Taste als gehalten',

  // Toggle
  切换开关文本1: 'Einmal drücken: ein. Noch einmal: aus.',
  切换开关文本2: 'Die Tasten bleiben gedrückt oder werden immer wieder gedrückt, bis Sie diese Taste erneut drücken.',

  // Pairs
  绑定2个选定的按键:
    'Wählen Sie oben zwei Tasten auf der Tastatur. Sind beide gedrückt, zählt nur die zuletzt gedrückte.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Wählen Sie oben zwei Tasten auf der Tastatur. Sind beide gedrückt, drückt die Tastatur sie abwechselnd.',
  请选择按键1: 'Wählen Sie Taste 1',
  请选择按键2: 'Wählen Sie Taste 2',
  请选择不同的按键: 'Wählen Sie zwei verschiedene Tasten',
  请先恢复按键1: 'Taste 1 ist bereits verknüpft. Setzen Sie sie zuerst zurück.',
  请先恢复按键2: 'Taste 2 ist bereits verknüpft. Setzen Sie sie zuerst zurück.',
  当前按键已绑定SnapKey: 'Diese Taste ist mit SnapKey verknüpft. Setzen Sie sie zuerst zurück.',
  当前按键已绑定MDS: 'Diese Taste ist mit MDS verknüpft. Setzen Sie sie zuerst zurück.',
} satisfies Texts<'advanced-keys'>
