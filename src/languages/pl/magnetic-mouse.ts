/*
 * Polish texts for a mouse whose left and right buttons have adjustable travel, Rapid Trigger and
 * vibration, and for calibrating that travel.
 */
import type { Texts } from '../tables'

/**
 * When the two buttons differ, the notes say that the setting of the last selected one is shown
 * and that a change applies to both. In calibration the order matters: the mouse learns the rest
 * position during the first two seconds, so pressing a button then would spoil the reading. {dot}
 * marks where the blue marker goes and must stay in the text.
 */
export default {
  鼠标磁轴_Tab全部左右: 'Oba przyciski',
  鼠标磁轴_Tab左键: 'Lewy',
  鼠标磁轴_Tab右键: 'Prawy',
  鼠标磁轴_读取当前配置: 'Odczytaj z myszy',
  鼠标磁轴_行程与测试区块: 'Skok',
  鼠标磁轴_行程测试说明: 'Pokazuje, jak głęboko wciśnięte są lewy i prawy przycisk.',
  鼠标磁轴_左右键行程不同提示:
    'Przyciski mają różny skok. Widać ustawienie ostatnio wybranego z nich. Zmiana obejmie oba.',
  鼠标磁轴_短按: 'Płytko',
  鼠标磁轴_长按: 'Głęboko',
  鼠标磁轴_按下: 'Nacisk',
  鼠标磁轴_抬起: 'Zwolnienie',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'Przycisk reaguje, gdy tylko zmieni kierunek: im mniejszy odstęp, tym szybciej.',
  鼠标磁轴_左右键快速触发不同提示:
    'Przyciski mają różne ustawienia Rapid Trigger. Widać ustawienie ostatnio wybranego z nich. Zmiana obejmie oba.',
  鼠标磁轴_快: 'Szybko',
  鼠标磁轴_慢: 'Wolno',
  鼠标磁轴_触觉反馈: 'Wibracje',
  鼠标磁轴_触觉强度关: 'Wył.',
  鼠标磁轴_触觉强度强: 'Mocne',
  鼠标磁轴_左右键触觉反馈不同提示:
    'Przyciski mają różną siłę wibracji. Widać ustawienie ostatnio wybranego z nich. Zmiana obejmie oba.',
  鼠标磁轴_间隔: 'Odstęp',
  鼠标磁轴_震动: 'Wibracje',
  鼠标行程校准_操作步骤:
    'Naciśnij „Rozpocznij” i przez dwie sekundy nie dotykaj obu przycisków: mysz zapamięta ich położenie spoczynkowe.\nWciśnij do końca najpierw lewy, potem prawy przycisk, aż oba znaczniki będą niebieskie {dot}\nGdy oba są niebieskie, naciśnij „Zakończ”.',
  鼠标行程校准_松开按键: 'Mysz zapamiętuje położenie spoczynkowe przycisków: jeszcze ich nie naciskaj.',
} satisfies Texts<'magnetic-mouse'>
