/*
 * Spanish texts for device settings: sleep times, debounce, keyboard colour, system detection,
 * power saving, factory reset and the IOT service. Factory reset has separate keyboard and mouse
 * wording because the lost settings differ; both say that saved configurations are kept.
 */
import type { Texts } from '../tables'

/**
 * The sleep labels end in 'tras' and need a duration after them, as in "Reposo con Bluetooth tras
 * 5 min". The two descriptions of the IOT service are counterparts, one for access through it and
 * one for access through the browser, so a feature added to one belongs in the other as well.
 */
const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Reposo con 2.4 GHz tras',
  蓝牙休眠时间: 'Reposo con Bluetooth tras',
  蓝牙深度休眠时间: 'Reposo profundo con Bluetooth tras',
  按键去抖: 'Antirrebote',
  按键去抖说明: 'Súbelo si una pulsación escribe dos veces.',
  键盘配色: 'Color del teclado',
  星耀白: 'Blanco estelar',
  利刃银: 'Plata acero',
  暮蝶粉: 'Rosa ocaso',
  自动识别系统: 'Detectar el sistema operativo',
  自动识别系统说明: 'El teclado se adapta automáticamente a Windows y macOS.',
  防误触保护: 'Protección contra roces',
  防误触模式说明: 'Ignora las teclas que solo se rozan.',
  低功耗模式: 'Modo de bajo consumo',
  低功耗模式说明: 'La batería dura más.',
  低功耗模式提示文本: 'La batería dura más, pero mientras tanto la iluminación no se puede cambiar. ¿Activarlo?',
  恢复出厂设置说明: 'Restablece todo lo que has ajustado en este teclado.',
  恢复出厂设置提示文本:
    'Todos los perfiles, funciones de teclas, recorridos y luces de este teclado quedarán como cuando era nuevo. Las configuraciones guardadas se conservan.',
  设备已恢复出厂设置: 'El dispositivo ha vuelto a los ajustes de fábrica',
  恢复鼠标出厂设置说明: 'Restablece todo lo que has ajustado en este mouse.',
  恢复鼠标出厂设置提示文本:
    'Todos los perfiles, botones, tablas de retroceso y demás ajustes de este mouse quedarán como cuando era nuevo. Las configuraciones guardadas se conservan.',
  立即恢复: 'Restablecer',
  正在恢复: 'Restableciendo…',

  // The way to the devices
  驱动支持: 'Servicio IOT',
  正在使用驱动支持:
    'Accedes a los dispositivos a través del servicio IOT, un pequeño programa de este equipo. También actualiza el firmware y guarda tus configuraciones.',
  未使用驱动支持:
    'Accedes a los dispositivos a través del navegador. Para actualizar el firmware y guardar configuraciones hace falta el servicio IOT, un pequeño programa de este equipo.',
  启用IOT驱动: 'Activar',
  关闭IOT驱动: 'Desactivar',
  关闭IOT驱动提示文本:
    'Si lo desactivas, el navegador conectará tus dispositivos y te pedirá que vuelvas a elegirlos. Las actualizaciones de firmware y las configuraciones guardadas no estarán disponibles hasta que vuelvas a activar el servicio IOT.',
}

export default texts
