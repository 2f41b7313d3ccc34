/*
 * Gives the Spanish texts for keys that do more than one thing: several actions along the travel,
 * long and short presses, toggles and linked pairs. The two kinds of pair differ in what happens
 * while both keys are held: one lets the last press win, the other alternates between them.
 */
import type { Texts } from '../tables'

/**
 * The names of travel points begin with a capital and the actions with a small letter, so that
 * they can be read together, as in "Al llegar al fondo: una pulsación". A pair needs two different
 * keys that are not linked yet, which is why there are messages for equal keys and for keys to be
 * restored first.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Pulsación larga / corta',
  未选择按键: 'Sin tecla',
  组合键最多可选择1个字符: 'Elige una tecla',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Pulsa teclas en varios puntos del recorrido',
  '请点击“+”设置何时触发': 'Pulsa «+» para elegir cuándo actúan',
  动态键程说明文本:
    'Una sola pulsación puede activar hasta cuatro combinaciones.\nElige una fila, sus teclas y los puntos del recorrido en los que se pulsan.\nArrastra el extremo de un punto hacia la derecha para mantenerlas más tiempo (Shift + →).',
  按下到触发点: 'Al bajar hasta el punto de actuación',
  按到底: 'Al llegar al fondo',
  离开底部: 'Al separarse del fondo',
  抬起到触发点: 'Al subir hasta el punto de actuación',
  无动作: 'nada',
  触发: 'una pulsación',
  按住至下一点: 'pulsada hasta el siguiente punto',
  按住并经过下一点: 'pulsada más allá del siguiente punto',
  触发点设定: 'Punto de actuación',
  设置按键起点和完全松开按键的触发点: 'Profundidad a la que empieza y termina la pulsación de la tecla.',

  // Hold and tap
  按住: 'Larga',
  单击: 'Corta',
  单个按键实现2种功能: 'Una tecla, dos funciones',
  按住按键则按键持续触发: 'Asigna una tecla a cada pulsación. La que quede vacía pulsa la propia tecla.',
  调整按键时间: 'Tiempo mínimo',
  调整触发按住键所需的时间: 'A partir de cuándo cuenta como larga',

  // Toggle
  切换开关文本1: 'Se activa con una pulsación y se desactiva con la siguiente',
  切换开关文本2: 'Las teclas se mantienen o se repiten hasta que vuelves a pulsar esta tecla.',

  // Pairs
  绑定2个选定的按键:
    'Elige dos teclas en el teclado de arriba. Mientras ambas están pulsadas, solo cuenta la última que pulsaste.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Elige dos teclas en el teclado de arriba. Mientras ambas están pulsadas, el teclado las va alternando.',
  请选择按键1: 'Elige la tecla 1',
  请选择按键2: 'Elige la tecla 2',
  请选择不同的按键: 'Elige dos teclas distintas',
  请先恢复按键1: 'La tecla 1 ya está vinculada. Restablécela primero.',
  请先恢复按键2: 'La tecla 2 ya está vinculada. Restablécela primero.',
  当前按键已绑定SnapKey: 'Esta tecla está vinculada con SnapKey. Restablécela primero.',
  当前按键已绑定MDS: 'Esta tecla está vinculada con MDS. Restablécela primero.',
}

/**
 * The table is a constant first because an export default expression has no place for a type
 * annotation.
 */
export default texts
