/**
 * Covers giving functions to mouse buttons, repeated presses and recoil tables. 按钮 and 数字键 are
 * halves of a label and read "Button 6" or "Key 6" once the number follows. {count} and {buttons}
 * are filled in later, so a count of 3 shows "3 times". The wheel message turns down macros with
 * the playback "Hold" from macros.ts, because a wheel step has no release that could stop them.
 * Unsaved changes to a gun's table have to be settled before a button is set.
 */
export default {
  // Stands before the number of a button that has no name.
  按钮: 'Button',
  // And before the digit that a button types.
  数字键: 'Key',
  请先选择鼠标按键后设置: 'First choose a button of the mouse',
  请选择需要设置的功能或按键: 'Pick a function or a key first',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏: 'The wheel cannot be held, so it cannot play this macro',

  恢复鼠标按键: 'Restore button',
  禁用鼠标按键: 'Disable button',
  鼠标按键已禁用: 'Disabled',

  // Keys that are pressed again and again
  火力键说明: 'One press of the button presses another key or button again and again.',
  连续按下的按键: 'Key or button',
  选择: 'Choose',
  '{count}次': '{count} times',
  禁用鼠标说明文本_1: 'Choose a button on the mouse and disable it. It then does nothing.',
  禁用鼠标说明文本_2: 'Disabled buttons are yellow on the picture.',

  // Recoil tables
  切换: 'Toggle',
  压枪方式: 'Method',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Each gun has a table of its own. To change it, press "..." beside the gun, then "Edit".',
  枪械: 'Gun',
  尚未读取枪械数据: 'The tables have not been read yet.',
  请选择枪械: 'Pick a gun',
  重新读取: 'Read again',
  向右: 'Right',
  向下: 'Down',
  '没有子弹，请点击“添加”': 'There are no bullets yet. Press "Add".',
  请先选择有效的枪支: 'Pick a gun first',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'The table of this gun has changes that are not saved. Save or cancel them first.',
  '开关压枪-持续': 'Recoil, kept on',
  '开关压枪-切换': 'Recoil, toggled',
  左右键均已校准: 'Both buttons are calibrated',
  '未按到底：{buttons}。请重新校准': 'Not pressed all the way: {buttons}. Calibrate again.',
  枪械数据读取失败: 'The recoil tables could not be read from the mouse. Please try again.',
}
