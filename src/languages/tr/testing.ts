/*
 * Carries the Turkish wording for testing a keyboard's keys and a mouse's buttons, wheel and
 * movement.
 */
import type { Texts } from '../tables'

/**
 * The double-click text applies below 80 ms: two presses 60 ms apart are suspicious, while 120 ms
 * is not. The figure stands in both key and value.
 */
export default {
  键盘测试: 'Klavye',
  重新测试: 'Baştan başla',
  已测试按键: 'Test edilen tuşlar',
  按键次数: 'Basma sayısı',
  每分钟按键次数: 'Dakika başına basma',
  按键事件: 'Olaylar',
  请按下键盘上的任意按键: 'Klavyenizde herhangi bir tuşa basın',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Fare yoksa: Testi duraklatmak için Esc tuşunu bir saniye basılı tutun',
  按键按下: 'Basıldı',
  按键抬起: 'Bırakıldı',
  毫秒: 'ms',
  鼠标测试: 'Fare',
  '按下 / 抬起': 'Basıldı / bırakıldı',
  异常双击: 'Anormal çift tıklamalar',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    '80 ms’den kısa arayla iki basış bir parmak için fazla hızlıdır: Düğmenin switch’i aşınmış olabilir.',
  滚轮: 'Tekerlek',
  滚动滚轮进行测试: 'Tekerleği yukarı ve aşağı çevirin',
  指针位置: 'İşaretçi konumu',
  移动鼠标进行测试: 'Fareyi hareket ettirin',
  开始测试: 'Başlat',
  停止测试: 'Durdur',
  持续快速移动鼠标: 'Fareyi hızla hareket ettirmeyi sürdürün',
  重新测量: 'Yeniden ölç',
} satisfies Texts<'testing'>
