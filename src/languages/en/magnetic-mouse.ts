/**
 * Labels travel, rapid trigger, haptics and calibration for the left and right mouse button. The
 * prefix in the keys keeps short words such as 快 and 慢 apart from the same words in lights.ts.
 * Three hints about differing buttons share one wording, so reword them together. In the
 * calibration steps \n starts a new line, and {dot} is a slot that must survive any rewording.
 */
export default {
  鼠标磁轴_Tab全部左右: 'Both buttons',
  鼠标磁轴_Tab左键: 'Left',
  鼠标磁轴_Tab右键: 'Right',
  鼠标磁轴_读取当前配置: 'Read from mouse',
  鼠标磁轴_行程与测试区块: 'Travel',
  鼠标磁轴_行程测试说明: 'Shows how far the left and the right button are pressed.',
  鼠标磁轴_左右键行程不同提示:
    'The two buttons differ. Shown are the values of the one that you last chose alone. A change applies to both.',
  鼠标磁轴_短按: 'Shallow',
  鼠标磁轴_长按: 'Deep',
  鼠标磁轴_按下: 'Press',
  鼠标磁轴_抬起: 'Release',
  鼠标磁轴_快速触发简短: 'Rapid trigger',
  鼠标磁轴_快速触发说明: 'The button responds as soon as it changes direction.',
  鼠标磁轴_左右键快速触发不同提示:
    'The two buttons differ. Shown are the values of the one that you last chose alone. A change applies to both.',
  鼠标磁轴_快: 'Fast',
  鼠标磁轴_慢: 'Slow',
  鼠标磁轴_触觉反馈: 'Haptic feedback',
  鼠标磁轴_触觉强度关: 'Off',
  鼠标磁轴_触觉强度强: 'Strong',
  鼠标磁轴_左右键触觉反馈不同提示:
    'The two buttons differ. Shown are the values of the one that you last chose alone. A change applies to both.',
  鼠标磁轴_间隔: 'Interval',
  鼠标磁轴_震动: 'Haptics',
  鼠标行程校准_操作步骤:
    'Press "Begin", then keep your fingers off both buttons for two seconds: the mouse learns where they rest.\nPress the left and the right button all the way down, one after the other, until both marks are blue {dot}\nWhen both marks are blue, press "Finish".',
  鼠标行程校准_松开按键: 'The mouse learns where its buttons rest: do not press them yet.',
}
