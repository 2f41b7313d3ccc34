/*
 * French text for the notice that the window is too small, with tips for gaining room.
 */
import type { Texts } from '../tables'

/**
 * Using satisfies checks the entries while the export keeps its own inferred type. Both size
 * messages end in a colon, so the tips have to come after them.
 */
export default {
  窗口尺寸过小: 'La fenêtre est trop petite',
  当前窗口尺寸过小提示: 'Cette page a besoin d’au moins 1280 × 720 pixels.\n\nPour faire de la place :',
  窗口尺寸继续缩小提示:
    'La fenêtre a encore rétréci, et la page devient difficile à utiliser.\n\nPour faire de la place :',
  使用快捷键缩放提示: 'Appuyez sur {key} et - pour réduire l’affichage de la page',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Agrandissez la fenêtre ou déplacez-la sur un moniteur plus grand',
  当前尺寸: 'Taille actuelle',
  仍然继续: 'Continuer quand même',
  窗口过小警告: '⚠️ Tant que la fenêtre reste aussi petite, certaines fonctions risquent de mal s’afficher.',
} satisfies Texts<'window-size'>
