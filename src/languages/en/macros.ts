export default {
  新的宏: 'New macro ',
  请先停止录制: 'Stop the recording first',
  宏循环次数超过最大限值65535: 'A macro can be played at most 65535 times in a row',
  宏循环次数不能小于1: 'A macro must be played at least once',
  没有对应的抬起事件: 'is never released',
  保存宏失败: ' the macro was not saved',
  宏已录满: 'The macro is full',

  // Playing macros from a key or button
  请选择宏: 'Pick a macro',
  还没有宏: 'There are no macros yet',
  播放方式: 'Playback',
  循环: 'Count',
  自动: 'On / off',
  按下: 'Hold',
  '每次按下，播放设定的次数': 'Each press plays it so many times.',
  '按一次开始播放，再按一次停止': 'One press starts it, the next one stops it.',
  '按住时播放，松开后停止': 'It plays for as long as the key is held down.',
}
