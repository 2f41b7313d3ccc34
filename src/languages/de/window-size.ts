/*
 * Holds the German texts for a window that is too small, with the ways to gain room and the choice
 * to go on anyway.
 */
import type { Texts } from '../tables'

/**
 * Both main texts end in a colon and lead into the hints on making room. With 'Strg' for {key} the
 * zoom hint begins 'Drücken Sie Strg und -'; the minus is the key to press, not a dash.
 */
export default {
  窗口尺寸过小: 'Das Fenster ist zu klein',
  当前窗口尺寸过小提示: 'Diese Seite braucht mindestens 1280 × 720 Pixel.\n\nSo schaffen Sie Platz:',
  窗口尺寸继续缩小提示:
    'Das Fenster ist noch kleiner geworden. So lässt sich die Seite kaum bedienen.\n\nBitte schaffen Sie Platz:',
  使用快捷键缩放提示: 'Drücken Sie {key} und -, um die Seite kleiner anzuzeigen',
  Ctrl: 'Strg',
  切换到更大屏幕提示: 'Vergrößern Sie das Fenster, oder ziehen Sie es auf einen größeren Bildschirm',
  当前尺寸: 'Aktuelle Größe',
  仍然继续: 'Trotzdem fortfahren',
  窗口过小警告: '⚠️ Manche Funktionen werden erst in einem größeren Fenster richtig angezeigt.',
} satisfies Texts<'window-size'>
