/*
 * Dutch warnings for a browser window smaller than a page needs, with tips for making room.
 */
import type { Texts } from '../tables'

/**
 * Two texts end in a blank line and a colon, leading into the tips on zooming out and enlarging
 * the window. With Ctrl for {key}, the first tip starts "Druk op Ctrl en -".
 */
export default {
  窗口尺寸过小: 'Het venster is te klein',
  当前窗口尺寸过小提示: 'Deze pagina heeft minstens 1280 × 720 pixels nodig.\n\nZo maak je ruimte:',
  窗口尺寸继续缩小提示:
    'Het venster is nog kleiner geworden, waardoor de pagina lastig te gebruiken is.\n\nMaak wat ruimte:',
  使用快捷键缩放提示: 'Druk op {key} en - om de pagina kleiner weer te geven',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Maak het venster groter of verplaats het naar een groter beeldscherm',
  当前尺寸: 'Huidige grootte',
  仍然继续: 'Toch doorgaan',
  窗口过小警告: '⚠️ Zolang het venster niet groter is, worden sommige functies misschien niet goed weergegeven.',
} satisfies Texts<'window-size'>
