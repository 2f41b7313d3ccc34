/**
 * Names the light effects and their controls in English. Spaces inside the two frame texts leave
 * room for a number: "An animation has at most 50 frames".
 */
export default {
  灯光: 'Effects',
  灯光编辑: 'Paint',
  灯带: 'Light strip',
  我的作品: 'My works',

  省电模式下无法设置灯效: 'The lights cannot be changed while the keyboard saves power',
  '帧数超过最大帧数,最多只能添加': 'An animation has at most ',
  帧: ' frames',

  帧时间: 'Time',

  炫彩: 'Colourful',
  自定义色彩: 'Own colour',
  灯光亮度: 'Brightness',
  暗: 'Dark',
  亮: 'Bright',
  灯光速度: 'Speed',
  慢: 'Slow',
  快: 'Fast',
  灯光播放模式: 'Play mode',
  无: 'None',
}
