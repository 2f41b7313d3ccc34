/**
 * Holds the English texts for keys with more than one function: dynamic keystroke, hold and tap,
 * toggle and key pairs. For the dynamic keystroke, some labels name a point of the stroke and
 * others what happens there, such as 'held until the next point'. The pair texts both ask for two
 * different keys but promise different results: with A down and D pressed after it, one counts D
 * alone, the other presses A and D in turn. A key that is already bound must be restored before it
 * can join a pair, and the messages name the binding that holds it.
 */
export default {
  按住_单击: 'Hold / tap',
  未选择按键: 'No key yet',
  组合键最多可选择1个字符: 'Pick one key',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'One stroke, up to four actions',
  '请点击“+”设置何时触发': 'Click a "+" to set when the keys are pressed',
  动态键程说明文本:
    'One stroke of the key can press up to four combinations.\nChoose a row, pick its keys, and set the points of the stroke at which they are pressed.\nPull the end of a point to the right to hold the keys for longer (Shift + →).',
  按下到触发点: 'Pressed to the trigger point',
  按到底: 'Pressed to the bottom',
  离开底部: 'Leaves the bottom',
  抬起到触发点: 'Released to the trigger point',
  无动作: 'nothing',
  触发: 'pressed once',
  按住至下一点: 'held until the next point',
  按住并经过下一点: 'held beyond the next point',
  触发点设定: 'Trigger point',
  设置按键起点和完全松开按键的触发点: 'How deep the key must be for its stroke to begin. It ends at the same depth.',

  // Hold and tap
  按住: 'Hold',
  单击: 'Tap',
  单个按键实现2种功能: 'One key, two functions',
  按住按键则按键持续触发: 'A tap and a hold do different things. One left empty presses the key itself.',
  调整按键时间: 'Hold time',
  调整触发按住键所需的时间: 'How long the key must be down to count as held',

  // Toggle
  切换开关文本1: 'On with one press, off with the next',
  切换开关文本2: 'The keys stay held down, or are pressed again and again, until you press this key once more.',

  // Pairs
  绑定2个选定的按键: 'Choose two keys on the keyboard above. While both are down, only the one pressed last counts.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Choose two keys on the keyboard above. While both are down, the keyboard presses them in turn.',
  请选择按键1: 'Choose key 1',
  请选择按键2: 'Choose key 2',
  请选择不同的按键: 'Choose two different keys',
  请先恢复按键1: 'Key 1 is bound already. Restore it first.',
  请先恢复按键2: 'Key 2 is bound already. Restore it first.',
  当前按键已绑定SnapKey: 'This key is bound with SnapKey. Restore it first.',
  当前按键已绑定MDS: 'This key is bound with MDS. Restore it first.',
}
