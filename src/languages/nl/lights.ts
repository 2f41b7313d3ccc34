/*
 * Supplies the Dutch texts for the lighting settings: the names of the effects, brightness, speed
 * and the notes on effects that need the driver service. The effects are keyed by identifiers such
 * as LightWave, so a wrong key would put that identifier on the screen unless the lookup has a
 * fallback.
 */
import type { Texts } from '../tables'

const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'De verlichting kan niet worden gewijzigd zolang energiebesparing aanstaat',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Een animatie heeft maximaal {count} frames',
  帧: 'Frames',

  // Modes
  灯效: 'Effect',
  颜色: 'Kleur',
  LightAlwaysOn: 'Statisch',
  LightOff: 'Uit',
  LightBreath: 'Ademhaling',
  LightNeon: 'Neon',
  LightWave: 'Golf',
  LightRipple: 'Rimpeling',
  LightRaindrop: 'Regen\u00ADdruppels',
  LightSnake: 'Slang',
  LightPressAction: 'Reactief',
  LightConverage: 'Samenkomen',
  LightSineWave: 'Sinusgolf',
  LightKaleidoscope: 'Caleidoscoop',
  LightLineWave: 'Lijngolf',
  LightLaser: 'Laser',
  LightCircleWave: 'Cirkelgolf',
  LightDazzing: 'Schittering',
  LightUserPicture: 'Mijn afbeelding',
  LightMusicFollow2: 'Muziek',
  LightScreenColor: 'Beeld\u00ADscherm',
  LightUserColor: 'Mijn animatie',
  sideLightWave: 'Stromen',
  sideLightSnake: 'Looplicht',
  sideLightOff: 'Uit',
  sideLightAlwaysOn: 'Statisch',
  sideLightBreath: 'Ademhaling',
  sideLightNeon: 'Neon',
  需要启用iot驱动: 'Hiervoor is de driverservice nodig',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Dit effect volgt de muziek of het beeldscherm via de driverservice (IOT), een klein programma op deze computer.',
  音乐律动只能在IOT模式下运行: 'Alleen met de driverservice (IOT) kan de verlichting muziek volgen.',

  帧时间: 'Frametijd',

  自定义色彩: 'Eigen kleur',
  灯光亮度: 'Helderheid',
  暗: 'Donker',
  亮: 'Fel',
  灯光速度: 'Snelheid',
  慢: 'Langzaam',
  快: 'Snel',
  灯光播放模式: 'Afbeelding',
  无: 'Geen',
}

export default texts
