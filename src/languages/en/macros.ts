export default {
  新的宏: 'New macro ',
  请先停止录制: 'Stop the recording first',
  宏循环次数超过最大限值65535: 'A macro can be played at most 65535 times in a row',
  宏循环次数不能小于1: 'A macro must be played at least once',
  没有对应的抬起事件: 'is never released',
  保存宏失败: ' the macro was not saved',
  宏已录满: 'The macro is full',
}
