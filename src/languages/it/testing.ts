/*
 * Gives the Italian texts for trying out a keyboard and a mouse, including key counts, wheel,
 * pointer and abnormal double clicks.
 */
import type { Texts } from '../tables'

/**
 * The 80 ms limit is literal in key and value, so it must be kept equal to the real threshold:
 * presses 60 ms apart fit the message, 80 ms do not.
 */
const texts: Texts<'testing'> = {
  键盘测试: 'Tastiera',
  重新测试: 'Ricomincia',
  已测试按键: 'Tasti provati',
  按键次数: 'Pressioni',
  每分钟按键次数: 'Pressioni al minuto',
  按键事件: 'Eventi',
  请按下键盘上的任意按键: 'Premi un tasto qualsiasi della tastiera',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Senza mouse: tieni premuto Esc per un secondo per sospendere il test',
  按键按下: 'Premuto',
  按键抬起: 'Rilasciato',
  毫秒: 'ms',
  鼠标测试: 'Mouse',
  '按下 / 抬起': 'Premuto / rilasciato',
  异常双击: 'Doppi clic anomali',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Due pressioni a meno di 80 ms l’una dall’altra sono più veloci di un dito: lo switch del pulsante potrebbe essere usurato.',
  滚轮: 'Rotellina',
  滚动滚轮进行测试: 'Gira la rotellina in su e in giù',
  指针位置: 'Posizione del puntatore',
  移动鼠标进行测试: 'Muovi il mouse',
  开始测试: 'Avvia',
  停止测试: 'Ferma',
  持续快速移动鼠标: 'Continua a muovere il mouse velocemente',
  重新测量: 'Misura di nuovo',
}

export default texts
