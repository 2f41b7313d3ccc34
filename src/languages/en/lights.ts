export default {
  灯光: 'Effects',
  灯光编辑: 'Paint',
  灯带: 'Light strip',
  我的作品: 'My works',

  灯光亮度: 'Brightness',
  暗: 'Dark',
  亮: 'Bright',
  灯光速度: 'Speed',
  慢: 'Slow',
  快: 'Fast',
  灯光播放模式: 'Play mode',
  无: 'None',
}
