/*
 * Holds the Ukrainian wording for the lighting modes, colours, brightness, speed and animation
 * frames. Music and monitor effects are described as depending on the driver service, which
 * listens to the sound and watches the picture.
 */
import type { Texts } from '../tables'

/**
 * The frame limit puts {count} last on purpose of grammar: after a number, Ukrainian changes the
 * noun (1 кадр, 2 кадри, 5 кадрів), while “Кадрів … щонайбільше 2” and “… щонайбільше 5” both read
 * correctly. Moving the number before the noun would need several forms.
 */
const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'Підсвічування не можна змінити, поки клавіатура заощаджує заряд',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Кадрів в анімації може бути щонайбільше {count}',
  帧: 'Кадри',

  // Modes
  灯效: 'Режими',
  颜色: 'Колір',
  LightAlwaysOn: 'Постійне',
  LightOff: 'Вимкнено',
  LightBreath: 'Дихання',
  LightNeon: 'Неон',
  LightWave: 'Хвиля',
  LightRipple: 'Брижі',
  LightRaindrop: 'Краплі',
  LightSnake: 'Змійка',
  LightPressAction: 'Натискання',
  LightConverage: 'До центру',
  LightSineWave: 'Синусоїда',
  LightKaleidoscope: 'Калейдоскоп',
  LightLineWave: 'Лінії',
  LightLaser: 'Лазер',
  LightCircleWave: 'Кола',
  LightDazzing: 'Мерехтіння',
  LightUserPicture: 'Моє зображення',
  LightMusicFollow2: 'Музика',
  LightScreenColor: 'Монітор',
  LightUserColor: 'Моя анімація',
  sideLightWave: 'Потік',
  sideLightSnake: 'Біжучі вогні',
  sideLightOff: 'Вимкнено',
  sideLightAlwaysOn: 'Постійне',
  sideLightBreath: 'Дихання',
  sideLightNeon: 'Неон',
  需要启用iot驱动: 'Потрібна служба драйвера',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Для цього ефекту служба драйвера (IOT) – невелика програма на цьому комп’ютері – слухає музику та стежить за зображенням на моніторі.',
  音乐律动只能在IOT模式下运行: 'Підсвічування реагує на музику лише зі службою драйвера (IOT).',

  帧时间: 'Час кадру',

  自定义色彩: 'Власний колір',
  灯光亮度: 'Яскравість',
  暗: 'Темно',
  亮: 'Яскраво',
  灯光速度: 'Швидкість',
  慢: 'Повільно',
  快: 'Швидко',
  灯光播放模式: 'Зображення',
  无: 'Немає',
}

export default texts
