/*
 * Supplies the German labels and instructions for testing a keyboard and a mouse, including
 * counts, press and release events, and the pointer.
 */
import type { Texts } from '../tables'

/**
 * The double-click text sets its bound at less than 80 ms: a gap of 79 ms is suspicious, one of 80
 * ms is not. Both this figure and the one second for Esc are fixed in the wording and must agree
 * with the code that measures them.
 */
export default {
  键盘测试: 'Tastatur',
  重新测试: 'Neu beginnen',
  已测试按键: 'Getestete Tasten',
  按键次数: 'Anschläge',
  每分钟按键次数: 'Anschläge pro Minute',
  按键事件: 'Ereignisse',
  请按下键盘上的任意按键: 'Drücken Sie eine beliebige Taste',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Ohne Maus: Halten Sie Esc eine Sekunde lang, um den Test anzuhalten',
  按键按下: 'Gedrückt',
  按键抬起: 'Losgelassen',
  毫秒: 'ms',
  鼠标测试: 'Maus',
  '按下 / 抬起': 'Gedrückt / losgelassen',
  异常双击: 'Auffällige Doppelklicks',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Zwei Klicks im Abstand von weniger als 80 ms sind schneller als ein Finger: Der Schalter der Taste ist vielleicht abgenutzt.',
  滚轮: 'Mausrad',
  滚动滚轮进行测试: 'Drehen Sie das Rad nach oben und unten',
  指针位置: 'Zeigerposition',
  移动鼠标进行测试: 'Bewegen Sie die Maus',
  开始测试: 'Start',
  停止测试: 'Stopp',
  持续快速移动鼠标: 'Bewegen Sie die Maus schnell weiter',
  重新测量: 'Erneut messen',
} satisfies Texts<'testing'>
