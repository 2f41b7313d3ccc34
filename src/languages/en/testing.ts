/**
 * Labels a keyboard test that counts keys and presses and lists events.
 */
export default {
  键盘测试: 'Keyboard',
  重新测试: 'Start again',
  已测试按键: 'Keys tested',
  按键次数: 'Presses',
  每分钟按键次数: 'Presses per minute',
  按键事件: 'Events',
  请按下键盘上的任意按键: 'Press any key on your keyboard',
  按键按下: 'Pressed',
  按键抬起: 'Released',
  毫秒: 'ms',
}
