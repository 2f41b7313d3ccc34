/*
 * Italian texts for the lighting page: effect names for the keys and the side lights, brightness
 * and speed, and the notice that music and monitor effects need the IOT service.
 */
import type { Texts } from '../tables'

const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'Con il risparmio energetico attivo non si possono cambiare le luci',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Un’animazione ha al massimo {count} frame',
  帧: 'Frame',

  // Modes
  灯效: 'Effetto',
  颜色: 'Colore',
  LightAlwaysOn: 'Fisso',
  LightOff: 'Spento',
  LightBreath: 'Respiro',
  LightNeon: 'Neon',
  LightWave: 'Onda',
  LightRipple: 'Increspatura',
  LightRaindrop: 'Pioggia',
  LightSnake: 'Serpente',
  LightPressAction: 'Al tocco',
  LightConverage: 'Convergenza',
  LightSineWave: 'Sinusoide',
  LightKaleidoscope: 'Caleido\u00ADscopio',
  LightLineWave: 'Onda lineare',
  LightLaser: 'Laser',
  LightCircleWave: 'Onda circolare',
  LightDazzing: 'Bagliore',
  LightUserPicture: 'La mia immagine',
  LightMusicFollow2: 'Musica',
  LightScreenColor: 'Monitor',
  LightUserColor: 'La mia animazione',
  sideLightWave: 'Flusso',
  sideLightSnake: 'Inseguimento',
  sideLightOff: 'Spento',
  sideLightAlwaysOn: 'Fisso',
  sideLightBreath: 'Respiro',
  sideLightNeon: 'Neon',
  需要启用iot驱动: 'Richiede il servizio IOT',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Questo effetto segue la musica o il monitor tramite il servizio IOT, un piccolo programma su questo computer.',
  音乐律动只能在IOT模式下运行: 'Le luci seguono la musica solo con il servizio IOT.',

  帧时间: 'Durata',

  自定义色彩: 'Colore a scelta',
  灯光亮度: 'Luminosità',
  暗: 'Bassa',
  亮: 'Alta',
  灯光速度: 'Velocità',
  慢: 'Lenta',
  快: 'Veloce',
  灯光播放模式: 'Immagine',
  无: 'Nessuna',
}

export default texts
