/*
 * Supplies the Russian wording for the lighting pages under the same keys as the Portuguese lights
 * table, so an entry added to one belongs in the other as well.
 */
import type { Texts } from '../tables'

/**
 * The frame limit puts {count} at the end because a Russian noun changes with the number before
 * it: 1 кадр, 3 кадра, 5 кадров. With "Кадров" at the front, one sentence serves all limits.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'Пока клавиатура экономит заряд, изменить подсветку нельзя',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Кадров в анимации может быть не больше {count}',
  帧: 'Кадры',

  // Modes
  灯效: 'Режимы',
  颜色: 'Цвет',
  LightAlwaysOn: 'Статичный',
  LightOff: 'Выключено',
  LightBreath: 'Дыхание',
  LightNeon: 'Неон',
  LightWave: 'Волна',
  LightRipple: 'Рябь',
  LightRaindrop: 'Капли дождя',
  LightSnake: 'Змейка',
  LightPressAction: 'По нажатию',
  LightConverage: 'Схождение',
  LightSineWave: 'Синусоида',
  LightKaleidoscope: 'Калейдоскоп',
  LightLineWave: 'Прямая волна',
  LightLaser: 'Лазер',
  LightCircleWave: 'Круги',
  LightDazzing: 'Сияние',
  LightUserPicture: 'Моя картинка',
  LightMusicFollow2: 'Музыка',
  LightScreenColor: 'Цвета монитора',
  LightUserColor: 'Моя анимация',
  sideLightWave: 'Поток',
  sideLightSnake: 'Бегущий огонь',
  sideLightOff: 'Выключено',
  sideLightAlwaysOn: 'Статичный',
  sideLightBreath: 'Дыхание',
  sideLightNeon: 'Неон',
  需要启用iot驱动: 'Нужна служба IOT',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'За музыкой и монитором следит служба IOT — небольшая программа на этом компьютере.',
  音乐律动只能在IOT模式下运行: 'Для подсветки под музыку нужна служба IOT.',

  帧时间: 'Время кадра',

  自定义色彩: 'Свой цвет',
  灯光亮度: 'Яркость',
  暗: 'Темно',
  亮: 'Ярко',
  灯光速度: 'Скорость',
  慢: 'Медленно',
  快: 'Быстро',
  灯光播放模式: 'Картинка',
  无: 'Нет',
}

/**
 * As in Portuguese, LightWave and sideLightWave differ ("Волна" and "Поток") although both are
 * waves by their keys. "Темно" and "Ярко" are adverbs that name the two ends of the brightness
 * range, as "Медленно" and "Быстро" do for speed.
 */
export default texts
