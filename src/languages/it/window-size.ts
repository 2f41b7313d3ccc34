/*
 * Contains the Italian warning for a window that is too small, with ways to gain room.
 */
import type { Texts } from '../tables'

/**
 * Here satisfies checks the keys yet keeps the literal's inferred type. With {key} as Ctrl, the
 * hint begins “Premi Ctrl e -”.
 */
export default {
  窗口尺寸过小: 'La finestra è troppo piccola',
  当前窗口尺寸过小提示: 'Questa pagina richiede almeno 1280 × 720 pixel.\n\nPuoi fare spazio così:',
  窗口尺寸继续缩小提示:
    'La finestra è diventata ancora più piccola e la pagina è difficile da usare.\n\nPuoi fare spazio così:',
  使用快捷键缩放提示: 'Premi {key} e - per rimpicciolire la pagina',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Allarga la finestra o spostala su un monitor più grande',
  当前尺寸: 'Dimensioni attuali',
  仍然继续: 'Continua comunque',
  窗口过小警告: '⚠️ Finché la finestra non è più grande, alcune funzioni potrebbero non vedersi bene.',
} satisfies Texts<'window-size'>
