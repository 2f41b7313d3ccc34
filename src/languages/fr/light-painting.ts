/*
 * Supplies short French labels for painting keys frame by frame and sending the result to the
 * keyboard.
 */
import type { Texts } from '../tables'

/**
 * « Vider » empties the current frame, « Supprimer » removes a frame, and « Tout effacer » removes
 * them all.
 */
const texts: Texts<'light-painting'> = {
  画笔颜色: 'Couleur',
  取色器: 'Pipette',
  随机颜色: 'Au hasard',
  清空当前帧: 'Vider',
  加帧: 'Ajouter',
  减帧: 'Supprimer',
  复制上一帧: 'Copier préc.',
  撤回: 'Annuler',
  恢复: 'Rétablir',
  删除所有帧: 'Tout effacer',
  播放: 'Lire',
  停止播放: 'Arrêter',
  自动生成帧动画: 'Point mobile',
  自动补帧: 'Traînée',
  隐藏帧率: 'Masquer les durées',
  '按住并拖动，为按键上色': 'Cliquez et faites glisser sur les touches pour les peindre',
  写入设备: 'Sur le clavier',
  自定义层: 'Image',
  读取图片: 'Récupérer l’image',
  写入图片: 'Envoyer l’image',
  写入动画: 'Envoyer l’animation',
  保存到我的作品: 'Enregistrer',
  图片: 'Image',
  动画: 'Animation',
}

export default texts
