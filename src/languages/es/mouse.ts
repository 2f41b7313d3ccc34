/*
 * Spanish texts for assigning functions to mouse buttons, including disabling them, repeated
 * presses and the recoil tables kept per weapon.
 */
import type { Texts } from '../tables'

/**
 * The count entry drops the Chinese measure word: with count 3 the result is just "3", so the
 * surrounding label has to say what is counted. Hints quote «Añadir» and «Editar», labels defined
 * in the macros and works tables, and must change along with them. The wheel message exists
 * because a wheel cannot be held, which rules out macros that play while held.
 */
const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Botón',
  // And before the digit that a button types.
  数字键: 'Tecla',
  请先选择鼠标按键后设置: 'Primero elige un botón del mouse',
  请选择需要设置的功能或按键: 'Primero elige una función o una tecla',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏:
    'La rueda no se puede mantener pulsada, así que no puede reproducir esta macro',

  恢复鼠标按键: 'Restablecer',
  禁用鼠标按键: 'Desactivar botón',
  鼠标按键已禁用: 'Desactivado',

  // Keys that are pressed again and again
  火力键说明: 'Una sola pulsación repite varias veces otra tecla u otro botón.',
  连续按下的按键: 'Tecla o botón',
  选择: 'Elegir',
  '{count}次': '{count}',
  禁用鼠标说明文本_1: 'Elige un botón del mouse y desactívalo. Ya no hará nada.',
  禁用鼠标说明文本_2: 'Los botones desactivados aparecen en amarillo en la imagen.',

  // Recoil tables
  切换: 'Alternar',
  压枪方式: 'Método',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Cada arma tiene su propia tabla. Para cambiarla, pulsa «···» junto al arma y después «Editar».',
  枪械: 'Arma',
  尚未读取枪械数据: 'Las tablas aún no se han leído.',
  请选择枪械: 'Elige un arma',
  重新读取: 'Volver a leer',
  向右: 'Derecha',
  向下: 'Abajo',
  '没有子弹，请点击“添加”': 'Aún no hay balas. Pulsa «Añadir».',
  请先选择有效的枪支: 'Primero elige un arma',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'La tabla de esta arma tiene cambios sin guardar. Guárdalos o cancélalos primero.',
  '开关压枪-持续': 'Retroceso, continuo',
  '开关压枪-切换': 'Retroceso, alternar',
  左右键均已校准: 'Los dos botones están calibrados',
  '未按到底：{buttons}。请重新校准': 'No se pulsó a fondo: {buttons}. Repite la calibración.',
  枪械数据读取失败: 'No se pudieron leer las tablas de retroceso del mouse. Inténtalo de nuevo.',
}

export default texts
