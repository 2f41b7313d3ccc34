/*
 * Supplies the Malay texts for the keyboard and mouse tests, with their counters and event names.
 */
import type { Texts } from '../tables'

/**
 * The 80 ms bound for an abnormal double click is written into both key and text: presses 60 ms
 * apart fall under it, presses 80 ms apart do not. Change it together with the check it describes.
 */
const texts: Texts<'testing'> = {
  键盘测试: 'Papan kekunci',
  重新测试: 'Mula semula',
  已测试按键: 'Kekunci diuji',
  按键次数: 'Kali ditekan',
  每分钟按键次数: 'Kali ditekan seminit',
  按键事件: 'Peristiwa',
  请按下键盘上的任意按键: 'Tekan mana-mana kekunci pada papan kekunci anda',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Tanpa tetikus: tahan Esc selama satu saat untuk menjeda ujian',
  按键按下: 'Ditekan',
  按键抬起: 'Dilepaskan',
  毫秒: 'ms',
  鼠标测试: 'Tetikus',
  '按下 / 抬起': 'Ditekan / dilepaskan',
  异常双击: 'Klik dua kali tidak normal',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Jari tidak mampu menekan dua kali dalam masa kurang daripada 80 ms: suis butang mungkin sudah haus.',
  滚轮: 'Roda',
  滚动滚轮进行测试: 'Putar roda ke atas dan ke bawah',
  指针位置: 'Kedudukan penuding',
  移动鼠标进行测试: 'Gerakkan tetikus',
  开始测试: 'Mula',
  停止测试: 'Henti',
  持续快速移动鼠标: 'Terus gerakkan tetikus dengan pantas',
  重新测量: 'Ukur semula',
}

export default texts
