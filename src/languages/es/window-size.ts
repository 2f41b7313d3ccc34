/*
 * Spanish texts for the warning shown when the window is smaller than 1280 × 720 pixels.
 */
import type { Texts } from '../tables'

/**
 * satisfies checks the literal but keeps its own inferred type. With key set to Ctrl the shortcut
 * tip reads "Pulsa Ctrl y - para reducir la página".
 */
export default {
  窗口尺寸过小: 'La ventana es demasiado pequeña',
  当前窗口尺寸过小提示: 'Esta página necesita al menos 1280 × 720 píxeles.\n\nPuedes hacer sitio así:',
  窗口尺寸继续缩小提示: 'La ventana es ahora aún más pequeña, y así cuesta usar la página.\n\nPuedes hacer sitio así:',
  使用快捷键缩放提示: 'Pulsa {key} y - para reducir la página',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Agranda la ventana o llévala a un monitor más grande',
  当前尺寸: 'Tamaño actual',
  仍然继续: 'Continuar de todos modos',
  窗口过小警告: '⚠️ Puede que algunas funciones no se vean bien hasta que la ventana sea más grande.',
} satisfies Texts<'window-size'>
