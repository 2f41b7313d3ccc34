/*
 * Names the lighting modes in French, with a separate set for the side lights, along with the
 * brightness, speed and colour controls. It also holds notices for when power saving, the frame
 * limit or the need for the IOT service stands in the way.
 */
import type { Texts } from '../tables'

/**
 * « Lente » and « Rapide » agree with « Vitesse », « Faible » and « Forte » with « Luminosité »,
 * so a new noun may need new endings. LightSnake is « Serpent » but sideLightSnake is « Chenillard
 * ».
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'L’éclairage ne peut pas être modifié en mode « Économie d’énergie »',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Une animation compte au plus {count} frames',
  帧: 'Frames',

  // Modes
  灯效: 'Modes',
  颜色: 'Couleur',
  LightAlwaysOn: 'Fixe',
  LightOff: 'Éteint',
  LightBreath: 'Respiration',
  LightNeon: 'Néon',
  LightWave: 'Vague',
  LightRipple: 'Ondes',
  LightRaindrop: 'Pluie',
  LightSnake: 'Serpent',
  LightPressAction: 'À l’appui',
  LightConverage: 'Convergence',
  LightSineWave: 'Sinusoïde',
  LightKaleidoscope: 'Kaléidoscope',
  LightLineWave: 'Lignes',
  LightLaser: 'Laser',
  LightCircleWave: 'Cercles',
  LightDazzing: 'Éclats',
  LightUserPicture: 'Mon image',
  LightMusicFollow2: 'Musique',
  LightScreenColor: 'Moniteur',
  LightUserColor: 'Mon animation',
  sideLightWave: 'Flux',
  sideLightSnake: 'Chenillard',
  sideLightOff: 'Éteint',
  sideLightAlwaysOn: 'Fixe',
  sideLightBreath: 'Respiration',
  sideLightNeon: 'Néon',
  需要启用iot驱动: 'Le service IOT est nécessaire',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Pour cet effet, le service IOT, un petit programme installé sur cet ordinateur, écoute la musique et observe le moniteur.',
  音乐律动只能在IOT模式下运行: 'L’éclairage ne suit la musique qu’avec le service IOT.',

  帧时间: 'Durée',

  自定义色彩: 'Couleur au choix',
  灯光亮度: 'Luminosité',
  暗: 'Faible',
  亮: 'Forte',
  灯光速度: 'Vitesse',
  慢: 'Lente',
  快: 'Rapide',
  灯光播放模式: 'Image',
  无: 'Aucune',
}

export default texts
