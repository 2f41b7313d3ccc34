/*
 * French texts for keys with special behaviour: several actions along one stroke, hold versus tap,
 * toggles, and pairs of keys that influence each other.
 */
import type { Texts } from '../tables'

/**
 * Apostrophes are the curly ’ because a straight one would end the single-quoted string. The two
 * 绑定2个选定的按键 entries share a beginning but describe opposite results: pressing A, then D while A is
 * held, leaves just D active in the first, and alternates both in the second. The hold delay
 * splits the two functions: set to 200 ms, a key released after 150 ms counts as 'Court'.
 * Lower-case values such as 'un appui' are fragments meant to sit inside a longer line.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Appui long / court',
  未选择按键: 'Aucune touche',
  组合键最多可选择1个字符: 'Choisissez une touche',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Plusieurs touches en une seule frappe',
  '请点击“+”设置何时触发': 'Cliquez sur « + » pour placer un appui',
  动态键程说明文本:
    'Une seule frappe de la touche peut activer jusqu’à quatre combinaisons.\nChoisissez une ligne, ses touches, puis les points de la course où elles sont activées.\nTirez le bout d’un point vers la droite pour maintenir les touches plus longtemps (Shift + →).',
  按下到触发点: 'Enfoncée jusqu’au point de déclenchement',
  按到底: 'Enfoncée à fond',
  离开底部: 'Quitte le fond',
  抬起到触发点: 'Remontée au point de déclenchement',
  无动作: 'rien',
  触发: 'un appui',
  按住至下一点: 'maintien jusqu’au point suivant',
  按住并经过下一点: 'maintien au-delà du point suivant',
  触发点设定: 'Point de déclenchement',
  设置按键起点和完全松开按键的触发点:
    'Profondeur à laquelle la frappe de la touche commence. Elle se termine à la même profondeur.',

  // Hold and tap
  按住: 'Long',
  单击: 'Court',
  单个按键实现2种功能: 'Une touche, deux fonctions',
  按住按键则按键持续触发: 'L’une à l’appui long, l’autre à l’appui court. Case vide : la touche elle-même.',
  调整按键时间: 'Appui long après',
  调整触发按住键所需的时间: 'Avant, l’appui est court',

  // Toggle
  切换开关文本1: 'Un appui active, le suivant désactive',
  切换开关文本2:
    'Les touches restent maintenues, ou se répètent sans arrêt, jusqu’à ce que vous appuyiez de nouveau sur cette touche.',

  // Pairs
  绑定2个选定的按键:
    'Choisissez deux touches sur le clavier ci-dessus. Quand les deux sont enfoncées, seule la dernière compte.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Choisissez deux touches sur le clavier ci-dessus. Quand les deux sont enfoncées, le clavier les active tour à tour.',
  请选择按键1: 'Choisissez la touche 1',
  请选择按键2: 'Choisissez la touche 2',
  请选择不同的按键: 'Choisissez deux touches différentes',
  请先恢复按键1: 'La touche 1 est déjà liée. Restaurez-la d’abord.',
  请先恢复按键2: 'La touche 2 est déjà liée. Restaurez-la d’abord.',
  当前按键已绑定SnapKey: 'Cette touche est liée par SnapKey. Restaurez-la d’abord.',
  当前按键已绑定MDS: 'Cette touche est liée par MDS. Restaurez-la d’abord.',
}

export default texts
