/*
 * Spanish texts for the keyboard and mouse tests, with their counters, prompts and units.
 */
import type { Texts } from '../tables'

/**
 * The double-click hint fixes its limit at 80 ms in both key and value: by its wording a gap of 60
 * ms is suspicious and one of exactly 80 ms is not.
 */
const texts: Texts<'testing'> = {
  键盘测试: 'Teclado',
  重新测试: 'Empezar de nuevo',
  已测试按键: 'Teclas probadas',
  按键次数: 'Pulsaciones',
  每分钟按键次数: 'Pulsaciones por minuto',
  按键事件: 'Eventos',
  请按下键盘上的任意按键: 'Pulsa cualquier tecla del teclado',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Sin mouse: mantén pulsada Esc un segundo para pausar la prueba',
  按键按下: 'Pulsada',
  按键抬起: 'Soltada',
  毫秒: 'ms',
  鼠标测试: 'Mouse',
  '按下 / 抬起': 'Pulsado / soltado',
  异常双击: 'Dobles clics anómalos',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Dos pulsaciones con menos de 80 ms de diferencia son más rápidas que un dedo: quizá el switch del botón esté gastado.',
  滚轮: 'Rueda',
  滚动滚轮进行测试: 'Gira la rueda arriba y abajo',
  指针位置: 'Posición del puntero',
  移动鼠标进行测试: 'Mueve el mouse',
  开始测试: 'Iniciar',
  停止测试: 'Detener',
  持续快速移动鼠标: 'Mueve el mouse deprisa y sin parar',
  重新测量: 'Volver a medir',
}

export default texts
