/*
 * Supplies the French text for device settings: sleep times, debounce, keyboard colour, power
 * saving, factory reset, and the choice between the IOT service and the browser as the way to
 * reach devices.
 */
import type { Texts } from '../tables'

/**
 * The two reset warnings differ because a keyboard loses key functions, travel and lighting while
 * a mouse loses buttons and anti-recoil tables; both state that saved configurations remain. The
 * sleep labels end in « après », so the time must follow them. Firmware updates and saved
 * configurations need the IOT service, and the text for switching it off has to name both, since
 * they become unavailable until it is on again.
 */
const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Veille en 2.4 GHz après',
  蓝牙休眠时间: 'Veille en Bluetooth après',
  蓝牙深度休眠时间: 'Veille profonde en Bluetooth après',
  按键去抖: 'Anti-rebond',
  按键去抖说明: 'Augmentez la valeur si un appui compte double.',
  键盘配色: 'Coloris',
  星耀白: 'Blanc étoile',
  利刃银: 'Lame d’argent',
  暮蝶粉: 'Rose crépuscule',
  自动识别系统: 'Détecter le système d’exploitation',
  自动识别系统说明: 'Le clavier s’adapte automatiquement à Windows et à macOS.',
  防误触保护: 'Protection contre les appuis accidentels',
  防误触模式说明: 'Ignore les touches simplement effleurées.',
  低功耗模式: 'Économie d’énergie',
  低功耗模式说明: 'La batterie dure plus longtemps.',
  低功耗模式提示文本:
    'La batterie dure plus longtemps, mais l’éclairage ne peut pas être modifié pendant ce temps. Activer ?',
  恢复出厂设置说明: 'Efface tout ce que vous avez réglé sur ce clavier.',
  恢复出厂设置提示文本:
    'Les profils, les fonctions des touches, les courses et l’éclairage de ce clavier reviendront tous à leur état d’origine. Les configurations enregistrées sont conservées.',
  设备已恢复出厂设置: 'L’appareil a retrouvé ses paramètres d’usine',
  恢复鼠标出厂设置说明: 'Efface tout ce que vous avez réglé sur cette souris.',
  恢复鼠标出厂设置提示文本:
    'Les profils, les boutons, les tables anti-recul et les autres réglages de cette souris reviendront tous à leur état d’origine. Les configurations enregistrées sont conservées.',
  立即恢复: 'Restaurer',
  正在恢复: 'Restauration…',

  // The way to the devices
  驱动支持: 'Service IOT',
  正在使用驱动支持:
    'Les appareils sont connectés par le service IOT, un petit programme installé sur cet ordinateur. Il met aussi à jour leur firmware et conserve vos configurations.',
  未使用驱动支持:
    'Les appareils sont connectés par le navigateur. La mise à jour du firmware et l’enregistrement des configurations nécessitent le service IOT, un petit programme à installer sur cet ordinateur.',
  启用IOT驱动: 'Activer',
  关闭IOT驱动: 'Désactiver',
  关闭IOT驱动提示文本:
    'Le navigateur connectera alors vos appareils, et vous demandera de les choisir à nouveau. La mise à jour du firmware et les configurations enregistrées seront indisponibles jusqu’à ce que vous réactiviez le service IOT.',
}

export default texts
