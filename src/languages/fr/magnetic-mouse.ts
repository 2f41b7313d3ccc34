/*
 * Supplies the French text for a mouse with adjustable button travel: press distance, Rapid
 * Trigger, haptic strength and calibration, for both buttons or one.
 */
import type { Texts } from '../tables'

/**
 * When the buttons differ, the setting shown comes from the button last chosen alone, yet a change
 * goes to both; three warnings say so in the same words. The calibration text is three lines split
 * by \n: leave the buttons alone for two seconds, press each fully, finish once both marks are
 * blue. {dot} belongs at the end of the second line.
 */
const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Les deux',
  鼠标磁轴_Tab左键: 'Gauche',
  鼠标磁轴_Tab右键: 'Droit',
  鼠标磁轴_读取当前配置: 'Lire les réglages',
  鼠标磁轴_行程与测试区块: 'Course',
  鼠标磁轴_行程测试说明: 'Montre à quel point les boutons gauche et droit sont enfoncés.',
  鼠标磁轴_左右键行程不同提示:
    'La course diffère d’un bouton à l’autre. Le réglage affiché est celui du dernier bouton choisi seul. Toute modification s’applique aux deux.',
  鼠标磁轴_短按: 'Courte',
  鼠标磁轴_长按: 'Longue',
  鼠标磁轴_按下: 'Appuyé',
  鼠标磁轴_抬起: 'Relâché',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'Un bouton réagit dès qu’il change de sens, d’autant plus tôt que l’intervalle est court.',
  鼠标磁轴_左右键快速触发不同提示:
    'Le Rapid Trigger diffère d’un bouton à l’autre. Le réglage affiché est celui du dernier bouton choisi seul. Toute modification s’applique aux deux.',
  鼠标磁轴_快: 'Rapide',
  鼠标磁轴_慢: 'Lent',
  鼠标磁轴_触觉反馈: 'Retour haptique',
  鼠标磁轴_触觉强度关: 'Arrêt',
  鼠标磁轴_触觉强度强: 'Fort',
  鼠标磁轴_左右键触觉反馈不同提示:
    'La force diffère d’un bouton à l’autre. Le réglage affiché est celui du dernier bouton choisi seul. Toute modification s’applique aux deux.',
  鼠标磁轴_间隔: 'Intervalle',
  鼠标磁轴_震动: 'Haptique',
  鼠标行程校准_操作步骤:
    'Cliquez sur « Commencer », puis ne touchez à aucun des deux boutons pendant deux secondes : la souris apprend leur position de repos.\nEnfoncez à fond le bouton gauche, puis le droit, jusqu’à ce que les deux repères soient bleus {dot}\nQuand les deux repères sont bleus, cliquez sur « Terminer ».',
  鼠标行程校准_松开按键: 'La souris apprend la position de repos de ses boutons : n’y touchez pas encore.',
}

/**
 * The table is the default export, so the importing module chooses its name.
 */
export default texts
