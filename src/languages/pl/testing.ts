/*
 * Polish wording for the keyboard and mouse tests: key counts and events, double clicks, wheel,
 * pointer position and report measurements.
 */
import type { Texts } from '../tables'

/**
 * The 80 ms limit is plain text in key and value, so a new threshold means editing both. Holding
 * Esc pauses here.
 */
export default {
  键盘测试: 'Klawiatura',
  重新测试: 'Od nowa',
  已测试按键: 'Sprawdzone klawisze',
  按键次数: 'Naciśnięcia',
  每分钟按键次数: 'Naciśnięcia na minutę',
  按键事件: 'Zdarzenia',
  请按下键盘上的任意按键: 'Naciśnij dowolny klawisz na klawiaturze',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Bez myszy: przytrzymaj Esc przez sekundę, aby wstrzymać test',
  按键按下: 'Naciśnięty',
  按键抬起: 'Zwolniony',
  毫秒: 'ms',
  鼠标测试: 'Mysz',
  '按下 / 抬起': 'Naciśnięcia / zwolnienia',
  异常双击: 'Błędne dwukliki',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Palec nie kliknie dwa razy w mniej niż 80 ms: przełącznik tego przycisku może być zużyty.',
  滚轮: 'Kółko',
  滚动滚轮进行测试: 'Obracaj kółko w górę i w dół',
  指针位置: 'Położenie wskaźnika',
  移动鼠标进行测试: 'Poruszaj myszą',
  开始测试: 'Start',
  停止测试: 'Stop',
  持续快速移动鼠标: 'Cały czas szybko poruszaj myszą',
  重新测量: 'Zmierz ponownie',
} satisfies Texts<'testing'>
