/*
 * Spanish texts for the mouse settings page, covering polling rate, DPI levels, sensor
 * corrections, debounce, sleep and lighting. Several entries are short explanations that name the
 * cost of a setting, usually battery life, next to its benefit.
 */
import type { Texts } from '../tables'

/**
 * Long Chinese keys need no quotes while they contain just letters and digits and don't start with
 * a digit; adding punctuation to one would require quoting it. The DPI help describes a side
 * effect users would not expect: switching a level on also selects it and restores its factory
 * value.
 */
const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Cuántas veces por segundo envía el mouse su posición. Con una tasa más alta, el puntero se mueve con más fluidez, pero se gastan más batería y más recursos del equipo.',
  鼠标高级设置: 'Avanzado',
  击杀模式: 'Modo combate',
  击鲨竞技模式提示文本:
    'El sensor lee la superficie más a menudo. Los movimientos rápidos son más precisos, pero se gasta más batería.',
  DPI调节: 'DPI',
  角度调节: 'Ángulo',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: cuántos puntos avanza el puntero por cada pulgada que mueves el mouse. Cuanto más alto, más rápido va.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Escribe un valor o arrastra su control deslizante. El punto elige un nivel. Activarlo también lo elige y restablece su valor de fábrica.',
  至少需要一个DPI: 'Al menos un nivel de DPI tiene que quedar activado',
  请开启DPI后设置: 'Primero activa este nivel de DPI',
  所有DPI档位都将恢复为出厂值: 'Todos los niveles de DPI volverán a sus valores de fábrica.',
  传感器角度说明:
    'Si el puntero se desvía hacia arriba o hacia abajo al mover el mouse de lado, gira el sensor según tu agarre.',

  // Performance
  防抖延迟: 'Antirrebote',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Sube el valor si una pulsación hace clic dos veces. Cuanto más alto, más estable.',
  滚轮模拟: 'Rueda',
  按键消抖: 'Botones',
  可任意设置屏幕倒计时: 'Cuánto dura la cuenta atrás en la pantalla del mouse.',
  屏幕倒计时: 'Cuenta atrás',
  传感器: 'Sensor',
  静默高度: 'Altura de despegue',
  直线修正说明: 'Endereza los movimientos casi rectos.',
  波纹修正说明: 'Suaviza el temblor del puntero con DPI altos.',
  真8K说明: 'Envía la posición 8000 veces por segundo también sin cable, lo que gasta más batería.',
  休眠: 'Reposo',
  分钟: 'min',

  // Lights
  灯光开关: 'Iluminación',
  读取设备配置: 'Leer del mouse',
  音乐律动和光影只能在IOT模式下运行: 'La iluminación solo sigue la música y el monitor con el servicio IOT.',
}

export default texts
