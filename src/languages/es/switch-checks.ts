/*
 * Spanish texts for key-switch modes, the travel test, travel calibration and dead zones.
 * Calibration has two instructions: by cable the user watches keys fill up, while without it the
 * text asks to plug in to see progress.
 */
import type { Texts } from '../tables'

/**
 * Placeholders are matched by name, not position, so word order is free: the key puts {total}
 * first, but with done 12 and total 68 the Spanish reads "12 de 68 teclas". The instructions quote
 * «Finalizar», the value of 完成校准.
 */
const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Modos predefinidos',
  舒适模式: 'Cómodo',
  灵敏模式: 'Sensible',
  游戏模式: 'Juego',
  自定义模式: 'Personalizado',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Evita que una tecla mantenida se active y desactive sin parar.\nLos niveles altos son más estables, pero reaccionan un poco más tarde.',

  // Travel test
  行程测试: 'Prueba de recorrido',
  行程: 'Recorrido',
  按键测试: 'Prueba de teclas',
  输入值: 'Texto escrito',
  按下键盘上的按键: 'Pulsa teclas del teclado',
  开启后显示按下的按键: 'Actívala para ver qué teclas están pulsadas',

  // Travel calibration
  行程校准弹窗标题: 'Calibración del recorrido',
  行程校准提示文本_有线模式:
    'Pulsa cada tecla a fondo y suéltala, una tras otra, hasta que todas estén llenas. Después pulsa «Finalizar».',
  行程校准提示文本_无线模式:
    'Pulsa cada tecla a fondo y suéltala, una tras otra. Después pulsa «Finalizar». Conecta el cable para ver qué teclas ya están listas.',
  正在启动行程校准: 'Iniciando…',
  开始校准: 'Empezar',
  完成校准: 'Finalizar',
  行程校准已完成: 'Calibración finalizada',
  '{total}个按键已校准{done}个': '{done} de {total} teclas',
  '不用鼠标时，按住Esc一秒可完成校准': 'Sin mouse: mantén pulsada Esc un segundo para finalizar',

  // Dead zones
  按键底部死区设定: 'Zonas muertas',
  死区设定说明:
    'En una zona muerta no se tiene en cuenta el movimiento. La superior evita que un roce pulse la tecla. La inferior mantiene estable la tecla mientras está pulsada.',
  顶部死区为0时的提示文本: 'Con 0, hasta un roce puede pulsar la tecla.',
  底部死区为0时的提示文本: 'Con 0, una tecla mantenida puede soltarse sola.',
  底部死区: 'Inferior',
  更换键盘轴体之后:
    'Si has cambiado los switches, elige sus teclas e indica cuál llevan ahora, para que el recorrido se mida bien.',
}

export default texts
