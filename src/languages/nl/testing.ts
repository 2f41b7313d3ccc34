/*
 * Dutch labels and hints for trying out a keyboard and a mouse, including key counts, unwanted
 * double clicks and pointer movement.
 */
import type { Texts } from '../tables'

/**
 * The double-click text states a limit of 80 ms between two presses: a gap of 60 ms falls under
 * it, one of 90 ms does not. The number is fixed in both key and text, so a new limit means
 * editing both.
 */
const texts: Texts<'testing'> = {
  键盘测试: 'Toetsenbord',
  重新测试: 'Opnieuw beginnen',
  已测试按键: 'Geteste toetsen',
  按键次数: 'Aanslagen',
  每分钟按键次数: 'Aanslagen per minuut',
  按键事件: 'Gebeurte\u00ADnissen',
  请按下键盘上的任意按键: 'Druk op een toets van je toetsenbord',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Zonder muis: houd Esc een seconde ingedrukt om de test te pauzeren',
  按键按下: 'Ingedrukt',
  按键抬起: 'Losgelaten',
  毫秒: 'ms',
  鼠标测试: 'Muis',
  '按下 / 抬起': 'Ingedrukt / losgelaten',
  异常双击: 'Ongewenste dubbelklikken',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Twee klikken binnen 80 ms is sneller dan een vinger kan: misschien is de switch van de knop versleten.',
  滚轮: 'Wiel',
  滚动滚轮进行测试: 'Draai het wiel omhoog en omlaag',
  指针位置: 'Positie van de aanwijzer',
  移动鼠标进行测试: 'Beweeg de muis',
  开始测试: 'Starten',
  停止测试: 'Stoppen',
  持续快速移动鼠标: 'Blijf de muis snel bewegen',
  重新测量: 'Opnieuw meten',
}

export default texts
