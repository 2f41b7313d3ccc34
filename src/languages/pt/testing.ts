/*
 * Holds the Portuguese texts for the keyboard and mouse tests.
 */
import type { Texts } from '../tables'

/**
 * "Pressionada" and "Solta" are feminine for "tecla", while "Pressionado / solto" is masculine for
 * "botão", so these entries cannot stand in for each other. The double-click text states a limit
 * of under 80 ms: two clicks 60 ms apart fall under it, two at exactly 80 ms do not.
 */
const texts: Texts<'testing'> = {
  键盘测试: 'Teclado',
  重新测试: 'Recomeçar',
  已测试按键: 'Teclas testadas',
  按键次数: 'Toques',
  每分钟按键次数: 'Toques por minuto',
  按键事件: 'Eventos',
  请按下键盘上的任意按键: 'Pressione qualquer tecla do teclado',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Sem mouse: segure Esc por um segundo para pausar o teste',
  按键按下: 'Pressionada',
  按键抬起: 'Solta',
  毫秒: 'ms',
  鼠标测试: 'Mouse',
  '按下 / 抬起': 'Pressionado / solto',
  异常双击: 'Cliques duplos anormais',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Dois cliques em menos de 80 ms são rápidos demais para um dedo: o switch do botão pode estar gasto.',
  滚轮: 'Roda',
  滚动滚轮进行测试: 'Gire a roda para cima e para baixo',
  指针位置: 'Posição do ponteiro',
  移动鼠标进行测试: 'Mova o mouse',
  开始测试: 'Iniciar',
  停止测试: 'Parar',
  持续快速移动鼠标: 'Continue movendo o mouse rapidamente',
  重新测量: 'Medir novamente',
}

export default texts
