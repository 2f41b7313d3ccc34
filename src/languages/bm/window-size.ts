/*
 * Supplies the Malay texts for a window that is too small. Both main messages end in a colon after
 * a blank line, because the hints on zooming out and enlarging the window are meant to follow
 * them.
 */
import type { Texts } from '../tables'

export default {
  窗口尺寸过小: 'Tetingkap terlalu kecil',
  当前窗口尺寸过小提示:
    'Halaman ini memerlukan sekurang-kurangnya 1280 × 720 piksel.\n\nUntuk mendapatkan lebih ruang:',
  窗口尺寸继续缩小提示: 'Tetingkap semakin kecil, jadi halaman ini sukar digunakan.\n\nUntuk mendapatkan lebih ruang:',
  使用快捷键缩放提示: 'Tekan {key} dan - untuk mengecilkan paparan halaman',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Besarkan tetingkap atau alihkannya ke skrin yang lebih besar',
  当前尺寸: 'Saiz semasa',
  仍然继续: 'Teruskan juga',
  窗口过小警告: '⚠️ Sesetengah fungsi mungkin tidak dipaparkan dengan betul sehingga tetingkap dibesarkan.',
} satisfies Texts<'window-size'>
