export default {
  灯光亮度: 'Brightness',
  暗: 'Dark',
  亮: 'Bright',
  灯光速度: 'Speed',
  慢: 'Slow',
  快: 'Fast',
  灯光播放模式: 'Play mode',
  无: 'None',
}
