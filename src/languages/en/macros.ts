/**
 * Words the recording, editing and playing of macros. A device plays its own copy of a macro, so
 * after an edit it goes on with the old one until the macro is put on the key again. The save
 * messages therefore cover an outdated device, a browser that keeps no data, and both at once.
 * "New macro " ends in a space so that something can follow it; the label 新建宏 does not. The limits
 * 65535, 1 and 20 are written out and do not follow a change of the checks. Repeat, Toggle and
 * Hold match the three explanations below them, in that order.
 */
export default {
  新的宏: 'New macro ',
  宏循环次数超过最大限值65535: 'A macro can be played at most 65535 times in a row',
  宏循环次数不能小于1: 'A macro must be played at least once',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Never released: {keys}. Delete the marked press too, then save.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Saved. The device plays the old version until you put the macro on its key or button again.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'You can use this macro until you close the page. To keep it, allow cookies and site data for this page in the settings of the browser.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'The device plays the old version until you put the macro on its key or button again. This browser keeps nothing for this page, so the macro is lost when you close it.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'The driver support could not keep its copy of the macro yet. It tries again by itself later.',

  // The editor
  新建宏: 'New macro',
  重命名: 'Rename',
  宏名称最多20个字符: 'The name of a macro has at most 20 characters',
  宏名称不能为空: 'A macro needs a name',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'The device goes on playing it until you give its key or button another function.',
  开始录制: 'Record',
  停止录制: 'Stop',
  单次录入: 'Add one press',
  固定延迟: 'Fixed delay',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Press "Record", then type and click',
  '正在录制，请按下按键或点击鼠标': 'Recording: type and click',
  '正在录制，请按下按键或点击鼠标。按{key}停止': 'Recording: type and click. {key} stops it',
  请按下按键或点击鼠标: 'Press a key or click',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'To play a macro from a key, open "Keyboard", choose the key, then "Macros".',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'To play a macro from a mouse, open "Buttons", choose the button, then "Macros".',
  按下事件: 'press',
  抬起事件: 'release',
  延迟: 'Delay',
  添加: 'Add',
  修改: 'Change',
  坐标: 'Pointer move',

  // Playing macros from a key or button
  请选择宏: 'Pick a macro',
  编辑宏: 'Edit macros',
  '还没有宏，请点击“编辑宏”创建': 'There are no macros yet. Make one with "Edit macros".',
  播放方式: 'Playback',
  循环: 'Repeat',
  自动: 'Toggle',
  按下: 'Hold',
  '每次按下，播放设定的次数': 'Each press plays it this many times.',
  '按一次开始播放，再按一次停止': 'One press starts it, the next one stops it.',
  '按住时播放，松开后停止': 'It plays for as long as the key is held down.',
}
