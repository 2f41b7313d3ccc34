/**
 * Words the drawing board for a device's screen, the writing of pictures and animations, and
 * extras such as clock, weather and system figures. The help text is one string joined from four
 * parts; the \n that ends the first three starts the next numbered point, so an added point needs
 * one too. The 16 MB limit is written out and does not follow the check, whereas {count} is filled
 * in: 30 gives "The screen has room for 30 frames only". The weather errors keep a silent service
 * apart from an unknown place, since the user has to act differently.
 */
export default {
  弹窗_屏幕设置画板提示文本:
    '1. Turn the mouse wheel to zoom. Hold the space bar and drag to move the picture.\n' +
    '2. A picture goes to the slot that you choose. Two frames or more can be written as an animation.\n' +
    '3. The drawing is gone when the page is reloaded, unless you save it to your works.\n' +
    '4. A keyboard takes pictures only through its cable. Plug it in first.',
  画板: 'Draw',
  '按住并拖动来绘制，滚动滚轮缩放': 'Press and drag to draw. Turn the mouse wheel to zoom.',
  还原画板: 'Show all',
  工具: 'Tools',
  画笔: 'Pen',
  画笔大小: 'Size of the pen',
  橡皮擦: 'Eraser',
  选择照片: 'Open picture',
  图片位置: 'Picture slot',
  预览动画: 'Play',
  生成动画至少需要两帧: 'An animation needs two frames or more',
  '动画帧数过多，只保留前面的帧': 'The screen has no room for all frames. Only the first ones were taken',
  '文件过大，最大支持16MB': 'The file is too large: it may have up to 16 MB',
  无法识别该GIF图请重新上传: 'This file could not be read as a picture. Choose another one.',
  保存图片成功: 'The picture is saved',
  保存图片失败: 'The picture could not be saved',
  保存动画成功: 'The animation is saved',
  保存动画失败: 'The animation could not be saved',
  尺寸: 'Size',
  还没有保存的图片: 'Nothing is saved yet. Draw something on the tab "Draw" and save it.',

  屏幕功能: 'More on the screen',
  同步时间: 'Set the clock',
  切换语言: 'Screen language',
  清除屏幕: 'Clear the screen',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'All pictures on the device will be deleted. This cannot be undone, and takes up to a minute.',
  同步系统信息: 'Show CPU, memory and network',
  当前灯效模式不支持系统信息同步: 'This cannot be shown while the lights follow music or the display',
  系统信息同步已处于开启状态: 'The figures are shown already',
  屏幕内容轮播: 'Show contents in turn',
  轮播间隔: 'Change every',
  应用轮播设置: 'Apply',

  同步天气: 'Show the weather',
  地区名称: 'Place',
  温度单位: 'Temperature in',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Weather now',
  查询中: 'Searching...',
  请输入地区名称: 'Enter a place',
  '天气服务没有回应，请检查网络后重试':
    'The weather service does not answer. Check your internet connection, then try again.',
  天气查询失败: 'There is no weather for this place. Check its name.',
  '帧数超过最大限制({count})': 'The screen has room for {count} frames only',
}
