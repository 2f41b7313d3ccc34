/**
 * Reports how saving and loading configurations and works ended. Missing, damaged and unsuitable
 * configurations have separate messages, because the user can do something different about each. A
 * macro with unknown content blocks saving, since the configuration would lack what that macro
 * does.
 */
export default {
  保存成功: 'Saved',
  保存失败: 'It could not be saved',
  '请先切换到此板载配置，再保存': 'Switch the keyboard to this profile first, then save it',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'The device does not tell what one of its macros does. Put that macro on its key again, then save.',
  保存配置成功: 'The configuration is saved',
  配置不存在: 'This configuration no longer exists',
  配置已损坏: 'This configuration is damaged, or made by a newer version of this program',
  此配置不适用于当前设备: 'This configuration is for another kind of device',
  请先连接设备: 'Connect a device first',
  设备尚未读取完成: 'The device is still being read. Please try again in a moment.',
  作品已损坏: 'This work is damaged',
  找不到对应的屏幕图片: 'This work no longer exists',
  加载失败: 'It could not be loaded',
  请在灯光编辑页编辑后保存: 'Change the effect, then save it',
  请在画布编辑后保存: 'Change the picture, then save it',
}
