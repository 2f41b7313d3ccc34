/*
 * Spanish labels for the lighting editor: effect names, brightness and speed scales, animation
 * frames and the notices about the IOT service.
 */
import type { Texts } from '../tables'

/**
 * Main effects and the sideLight ones have separate keys even where the word matches, as with
 * 'Apagado'. They differ on purpose elsewhere: LightSnake is 'Serpiente' but sideLightSnake is
 * 'Persecución'. Key spellings such as LightConverage are identifiers and stay as they are. With
 * count 50 the frame message reads "Una animación tiene como máximo 50 frames".
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'La iluminación no se puede cambiar mientras el teclado ahorra energía',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Una animación tiene como máximo {count} frames',
  帧: 'Frames',

  // Modes
  灯效: 'Efectos',
  颜色: 'Color',
  LightAlwaysOn: 'Fijo',
  LightOff: 'Apagado',
  LightBreath: 'Respiración',
  LightNeon: 'Neón',
  LightWave: 'Ola',
  LightRipple: 'Ondas',
  LightRaindrop: 'Lluvia',
  LightSnake: 'Serpiente',
  LightPressAction: 'Al pulsar',
  LightConverage: 'Convergencia',
  LightSineWave: 'Onda senoidal',
  LightKaleidoscope: 'Caleidoscopio',
  LightLineWave: 'Onda lineal',
  LightLaser: 'Láser',
  LightCircleWave: 'Onda circular',
  LightDazzing: 'Destello',
  LightUserPicture: 'Mi imagen',
  LightMusicFollow2: 'Música',
  LightScreenColor: 'Monitor',
  LightUserColor: 'Mi animación',
  sideLightWave: 'Flujo',
  sideLightSnake: 'Persecución',
  sideLightOff: 'Apagado',
  sideLightAlwaysOn: 'Fijo',
  sideLightBreath: 'Respiración',
  sideLightNeon: 'Neón',
  需要启用iot驱动: 'Se necesita el servicio IOT',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Con este efecto, la iluminación sigue la música o el monitor. De eso se encarga el servicio IOT, un pequeño programa de este equipo.',
  音乐律动只能在IOT模式下运行: 'La iluminación solo sigue la música con el servicio IOT.',

  帧时间: 'Duración',

  自定义色彩: 'Personalizado',
  灯光亮度: 'Brillo',
  暗: 'Tenue',
  亮: 'Intenso',
  灯光速度: 'Velocidad',
  慢: 'Lento',
  快: 'Rápido',
  灯光播放模式: 'Imagen',
  无: 'Ninguna',
}

export default texts
