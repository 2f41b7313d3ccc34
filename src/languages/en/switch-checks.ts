/**
 * Words the preset modes, key tests, travel calibration and dead zones of a keyboard. Calibration
 * has one text for the cable and one for wireless, because the page shows which keys are done only
 * over the cable. In the progress text the two slots stand in the opposite order to the key, so
 * they must be filled by name: done 12 and total 68 give "12 of 68 keys". "Finish" in the
 * instructions repeats the label 完成校准.
 */
export default {
  // Preset modes
  预设模式: 'Preset modes',
  舒适模式: 'Comfort',
  灵敏模式: 'Sensitive',
  游戏模式: 'Gaming',
  自定义模式: 'Custom',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Stops a held key from flickering on and off.\nHigher levels are steadier, but react a little later.',

  // Travel test
  行程测试: 'Travel test',
  行程: 'Travel',
  按键测试: 'Key test',
  输入值: 'Typed so far',
  按下键盘上的按键: 'Press keys on the keyboard',
  开启后显示按下的按键: 'Switch it on to see which keys are held',

  // Travel calibration
  行程校准弹窗标题: 'Travel calibration',
  行程校准提示文本_有线模式:
    'Press each key all the way down and let it go, one after another, until all are full. Then press "Finish".',
  行程校准提示文本_无线模式:
    'Press each key all the way down and let it go, one after another. Then press "Finish". Connect the cable to see which keys are done.',
  正在启动行程校准: 'Starting...',
  开始校准: 'Begin',
  完成校准: 'Finish',
  行程校准已完成: 'Calibration finished',
  '{total}个按键已校准{done}个': '{done} of {total} keys',
  '不用鼠标时，按住Esc一秒可完成校准': 'Without a mouse: hold Esc for a second to finish',

  // Dead zones
  按键底部死区设定: 'Dead zones',
  死区设定说明:
    'Movement in a dead zone is ignored. The top one keeps a light touch from pressing a key. The bottom one keeps a key steady while it is held down.',
  顶部死区为0时的提示文本: 'At 0, even a light touch may press the key.',
  底部死区为0时的提示文本: 'At 0, a key that is held down may chatter.',
  底部死区: 'Bottom',
  更换键盘轴体之后:
    'After changing switches, select their keys and say which switch they now have, so that their travel is measured correctly.',
}
