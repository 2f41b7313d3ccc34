/**
 * Explains the settings of a mouse: report rate, DPI levels, sensor, debounce, sleep and lights.
 * Some long keys are whole Chinese sentences without punctuation, which lets them stand unquoted
 * as property names; a lookup still has to match them character for character. The DPI texts
 * promise rules that the page must keep: one level stays on, a level is switched on before it is
 * set, and switching it on brings back its factory value.
 */
export default {
  鼠标回报率提示文本:
    'How often per second the mouse tells where it is. A higher rate moves the pointer more smoothly, but needs more battery and computing power.',
  鼠标高级设置: 'Advanced',
  击杀模式: 'Competition mode',
  击鲨竞技模式提示文本:
    'The sensor looks at the desk more often. This makes fast moves more exact, but needs more battery.',
  DPI调节: 'DPI',
  角度调节: 'Angle',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'The higher the DPI, the farther the pointer moves.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Type a value or drag its slider. The dot chooses a level. Switching one on does too, and restores its factory value.',
  至少需要一个DPI: 'One DPI level has to stay on',
  请开启DPI后设置: 'Switch this DPI level on first',
  所有DPI档位都将恢复为出厂值: 'All DPI levels return to the values that the mouse came with.',
  传感器角度说明:
    'If the pointer drifts up or down when you move the mouse sideways, set the angle at which you hold it.',

  // Performance
  防抖延迟: 'Debounce',
  设置消抖可以优化按键连击问题数值越大越稳定: 'If one press clicks twice, raise the value.',
  滚轮模拟: 'Wheel',
  按键消抖: 'Buttons',
  可任意设置屏幕倒计时: 'How long the countdown on the screen of the mouse takes.',
  屏幕倒计时: 'Countdown',
  传感器: 'Sensor',
  静默高度: 'Lift-off distance',
  直线修正说明: 'Makes nearly straight moves straight.',
  波纹修正说明: 'Smooths the trembling of the pointer at a high DPI.',
  真8K说明: 'Reports 8000 times a second also without the cable, which needs more battery.',
  休眠: 'Sleep',
  分钟: 'min',

  // Lights
  灯光开关: 'Light',
  读取设备配置: 'Read from mouse',
  音乐律动和光影只能在IOT模式下运行: 'Lights follow music and the display only with the driver support (IOT).',
}
