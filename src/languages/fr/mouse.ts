/*
 * Supplies the French text for giving mouse buttons a function: a key, a macro, rapid repeated
 * presses, nothing at all, or an anti-recoil table that can be edited per weapon.
 */
import type { Texts } from '../tables'

/**
 * The wheel cannot be held down, so a macro that plays while held is refused for it. « fois » has
 * no plural form, so '{count} fois' reads correctly for 1 as for 5. The hint on disabled buttons
 * names yellow, so it depends on the colour used in the drawing. Unsaved changes to a weapon's
 * table must be saved or undone before a button is set, as one message tells the user.
 */
const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Bouton',
  // And before the digit that a button types.
  数字键: 'Touche',
  请先选择鼠标按键后设置: 'Choisissez d’abord un bouton de la souris',
  请选择需要设置的功能或按键: 'Choisissez d’abord une fonction ou une touche',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏:
    'La molette ne peut pas être maintenue : impossible de lui affecter cette macro',

  恢复鼠标按键: 'Restaurer',
  禁用鼠标按键: 'Désactiver',
  鼠标按键已禁用: 'Désactivé',

  // Keys that are pressed again and again
  火力键说明: 'Un seul appui sur le bouton active une touche ou un autre bouton plusieurs fois de suite.',
  连续按下的按键: 'Touche ou bouton',
  选择: 'Choisir',
  '{count}次': '{count} fois',
  禁用鼠标说明文本_1: 'Choisissez un bouton de la souris et désactivez-le. Il ne fera plus rien.',
  禁用鼠标说明文本_2: 'Les boutons désactivés sont en jaune sur le dessin.',

  // Recoil tables
  切换: 'Bascule',
  压枪方式: 'Mode',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Chaque arme a sa propre table anti-recul. Pour la modifier, cliquez sur « ··· » à côté de l’arme, puis sur « Modifier ».',
  枪械: 'Arme',
  尚未读取枪械数据: 'Les tables n’ont pas encore été lues.',
  请选择枪械: 'Choisissez une arme',
  重新读取: 'Relire',
  向右: 'Droite',
  向下: 'Bas',
  '没有子弹，请点击“添加”': 'Il n’y a pas encore de balle. Cliquez sur « Ajouter ».',
  请先选择有效的枪支: 'Choisissez d’abord une arme',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'La table de cette arme contient des modifications non enregistrées. Enregistrez-les ou annulez-les d’abord.',
  '开关压枪-持续': 'Anti-recul continu',
  '开关压枪-切换': 'Anti-recul à bascule',
  左右键均已校准: 'Les deux boutons sont calibrés',
  '未按到底：{buttons}。请重新校准': 'Pas enfoncé à fond : {buttons}. Recommencez le calibrage.',
  枪械数据读取失败: 'Impossible de lire les tables anti-recul de la souris. Réessayez.',
}

export default texts
