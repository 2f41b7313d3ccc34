export const laterTables = import.meta.glob<{ default: Record<string, string> }>(['./*.ts', '!./start.ts'])

/** Chinese texts whose key is not the text itself; every other key is shown as it is. */
export default {
  真8K: '2.4G 真 8K',

  // Keyboard settings
  组合键最多可选择3个字符: '最多可选择3个按键同时触发',
  禁用按键说明文本_1: '在上方键盘选择按键后点击“禁用按键”，该按键将不再起作用',
  禁用按键说明文本_2: '已禁用的按键会显示在右侧',
  禁用按键说明文本_3: '需要恢复时，选中该按键，再点击“恢复按键”',
  fn板载: 'Fn层',
  切换WASD: '切换 WASD 与方向键',
  切换WASD提示文本: '开启后，W、A、S、D 与方向键互换功能',
  RTStab_RT增稳算法: 'RT 增稳',
  tipText_动态键程: '动态键程',
  tipText_按住单击: '按住 / 单击',
  tipText_切换开关: '切换开关',

  // Functions that a key can have
  fn: 'Fn',
  'dpi+': 'DPI 加',
  'dpi-': 'DPI 减',
  dpi_loop: 'DPI 切换',
  Profile加: '配置加',
  Profile减: '配置减',
  profile_loop: '配置切换',
  '枪械切换(循环)': '枪械切换',

  // Devices and services
  '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后插拔设备重试':
    '设备初始化失败，请检查USB连接和设备，然后重新插拔设备',
  '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后插拔设备重新选择设备配对重试':
    '设备初始化失败，请检查USB连接和设备，然后重新插拔并重新选择设备',
  'IOT 连接意外断开, 尝试自动重连中...': 'IOT 连接意外断开，正在自动重连……',
  '插件异常, 请尝试重启驱动': '插件异常，请尝试重启驱动',

  // Magnetic switches
  确认应用: '确认',
} as Record<string, string>
