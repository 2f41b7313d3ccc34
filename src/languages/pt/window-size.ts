/*
 * Supplies the Portuguese warning for a window that is too small, with the ways to make room.
 */
import type { Texts } from '../tables'

/**
 * satisfies checks the table but keeps the type inferred from the literal. The first two long
 * texts end in "Como resolver:", so the hints have to follow them. With Ctrl for {key}, the zoom
 * hint reads "Pressione Ctrl e - para diminuir o zoom".
 */
export default {
  窗口尺寸过小: 'A janela está pequena demais',
  当前窗口尺寸过小提示: 'Esta página precisa de pelo menos 1280 × 720 pixels.\n\nComo resolver:',
  窗口尺寸继续缩小提示: 'A janela ficou ainda menor, e assim fica difícil usar a página.\n\nComo resolver:',
  使用快捷键缩放提示: 'Pressione {key} e - para diminuir o zoom',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Aumente a janela ou mova-a para um monitor maior',
  当前尺寸: 'Tamanho atual',
  仍然继续: 'Continuar mesmo assim',
  窗口过小警告: '⚠️ Em uma janela tão pequena, algumas funções podem não aparecer direito.',
} satisfies Texts<'window-size'>
