/** Chinese texts whose key is not the text itself; every other key is shown as it is. */
export default {
  // Local services
  下载驱动支持_提示文本:
    '本页面通过本机的驱动支持（IOT）连接设备，但它没有响应。请启动驱动支持；如果尚未安装，请先安装，然后刷新本页面。',
  IOTPrompt_Windows: 'Windows 版驱动支持',
  IOTPrompt_Mac: 'macOS 版驱动支持',
  _30天内不再提示: '30天内不再提示',
  未检测到IOT_欢迎页: '未检测到驱动支持（IOT）',
  IOT安装说明: '连接设备需要在本机安装驱动支持（IOT）。请按以下步骤安装：',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: '下载完成后，点击打开“iot_vXXX.exe”开始安装',
  安装时报错缺失VCRUNTIME140dll:
    '如果安装时提示缺少 VCRUNTIME140.dll，请先安装 Microsoft Visual C++ 运行库，再重新安装',

  // Window size
  当前窗口尺寸过小提示: '当前窗口尺寸过小（最小要求：1280x720）\n\n请使用以下方式调整：',
  窗口尺寸继续缩小提示: '窗口尺寸继续缩小，可能影响使用体验\n\n请调整窗口大小：',
  使用快捷键缩放提示: '按 Ctrl + "-" 缩小页面缩放比例',
  切换到更大屏幕提示: '切换到更大的显示器或调整窗口大小',
  窗口过小警告: '⚠️ 窗口尺寸过小可能导致部分功能无法正常显示，建议调整窗口大小以获得最佳体验',

  // Keyboard settings
  组合键最多可选择3个字符: '最多可选择3个按键同时触发',
  禁用按键说明文本_1: '在上方键盘选择按键后点击“禁用按键”，该按键将不再起作用',
  禁用按键说明文本_2: '已禁用的按键会显示在右侧',
  禁用按键说明文本_3: '需要恢复时，在右侧选中按键，再点击“恢复按键”',
  按键底部死区设定: '死区设定',
  死区设定说明: '按键在死区内的移动会被忽略。顶部死区可避免轻触误触发，底部死区让按到底的按键保持稳定。',
  顶部死区为0时的提示文本: '为 0 时，轻触也可能触发按键',
  底部死区为0时的提示文本: '为 0 时，按到底的按键可能抖动',
  更换键盘轴体之后: '更换键盘轴体之后，请选中对应的按键并指定其轴体，以便准确测量行程',
  tipText_动态键程: '动态键程',
  tipText_按住单击: '按住 / 单击',
  tipText_切换开关: '切换开关',

  // Functions that a key can have
  fn: 'Fn',

  // Firmware
  固件升级说明: '新固件修复问题并带来新功能。升级时设备必须用USB线连接，整个过程需要一到两分钟。',
  固件升级功能需要切换到IOT模式是否切换: '固件升级功能需要切换到IOT模式，是否切换？',
  固件升级提示文本: '您的设备有新固件。升级完成之前，请勿断开设备，并保持本窗口打开且位于最前。',
  固件升级进度条文本: '正在写入固件，请勿断开设备，并保持本窗口位于最前',
  '固件升级失败!(升级失败请插拔重试)': '固件升级失败，请插拔设备后重试。',

  // Recovery page
  救援模式提示文本1: '您的设备可以恢复',
  救援模式提示文本2:
    '设备正在等待新固件，通常是因为上次升级中断。\n输入设备型号的ID，即可重新获取并写入固件，之后设备恢复正常使用。',

  // Accounts
  session错误: '登录状态已过期，请重新登录',
  本地DB错误: '浏览器存储空间已满，无法保存登录状态',
  'the user name has been registered': '该用户名已被注册',
  'the mailbox has been registered': '该邮箱已被注册',
  'user already exists': '用户已存在',
  'user not found': '用户不存在',
  'verification failed': '验证码错误或已过期',
  'invalid request body': '填写的内容有误',
  'the user name or password is incorrect': '邮箱或密码错误',
  'the old password is incorrect': '旧密码错误',
  'session missing': '请重新登录',
  'session invalid': '登录状态已过期，请重新登录',
  'session company mismatch': '该账号不属于当前版本，请重新登录',
  'request origin is not allowed': '服务器不接受来自本页面的请求',
  'request body too large': '内容过大',
  'too many requests from this IP': '请求过于频繁，请稍后再试',
  'too many register requests': '注册过于频繁，请稍后再试',
  'too many login requests': '登录过于频繁，请稍后再试',
  'too many verify code requests': '获取验证码过于频繁，请稍后再试',
  'too many password reset attempts': '重置密码过于频繁，请稍后再试',
  'too many authenticated user requests': '请求过于频繁，请稍后再试',
} as Record<string, string>
