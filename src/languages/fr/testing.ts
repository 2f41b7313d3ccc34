/*
 * French labels for the keyboard test and the mouse test, including press counts, pointer position
 * and the warning about abnormal double clicks.
 */
import type { Texts } from '../tables'

/**
 * The 80 ms limit is plain text in both key and value, not a placeholder, so it does not follow a
 * change of the real threshold. Two presses 50 ms apart fall under it.
 */
const texts: Texts<'testing'> = {
  键盘测试: 'Clavier',
  重新测试: 'Recommencer',
  已测试按键: 'Touches testées',
  按键次数: 'Appuis',
  每分钟按键次数: 'Appuis par minute',
  按键事件: 'Événements',
  请按下键盘上的任意按键: 'Appuyez sur n’importe quelle touche',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Sans souris : maintenez Échap une seconde pour suspendre le test',
  按键按下: 'Enfoncée',
  按键抬起: 'Relâchée',
  毫秒: 'ms',
  鼠标测试: 'Souris',
  '按下 / 抬起': 'Appuis / relâchements',
  异常双击: 'Doubles clics anormaux',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Deux appuis à moins de 80 ms d’écart, c’est plus rapide qu’un doigt : le switch du bouton est peut-être usé.',
  滚轮: 'Molette',
  滚动滚轮进行测试: 'Tournez la molette dans les deux sens',
  指针位置: 'Position du pointeur',
  移动鼠标进行测试: 'Déplacez la souris',
  开始测试: 'Démarrer',
  停止测试: 'Arrêter',
  持续快速移动鼠标: 'Déplacez la souris vite et sans arrêt',
  重新测量: 'Nouvelle mesure',
}

export default texts
