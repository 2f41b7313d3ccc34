/*
 * Polish wording for the warning shown when the window is too small.
 */
import type { Texts } from '../tables'

/**
 * \n\n leaves a blank line before the lead-in to the tips. With "Ctrl" for {key}, the hint reads
 * "Naciśnij Ctrl i -, …".
 */
export default {
  窗口尺寸过小: 'Okno jest za małe',
  当前窗口尺寸过小提示: 'Ta strona potrzebuje co najmniej 1280 × 720 pikseli.\n\nMiejsce zyskasz tak:',
  窗口尺寸继续缩小提示: 'Okno jest teraz jeszcze mniejsze i trudno korzystać ze strony.\n\nZrób więcej miejsca:',
  使用快捷键缩放提示: 'Naciśnij {key} i -, aby pomniejszyć stronę',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Powiększ okno lub przenieś je na większy monitor',
  当前尺寸: 'Bieżący rozmiar',
  仍然继续: 'Kontynuuj mimo to',
  窗口过小警告: '⚠️ Niektóre funkcje mogą wyświetlać się nieprawidłowo, dopóki nie powiększysz okna.',
} satisfies Texts<'window-size'>
