/** English texts by their Chinese source text, grouped by feature. Every text that the application shows is here. */
export default {
  // General
  确认: 'Confirm',
  取消: 'Cancel',
  关闭: 'Close',
  下载: 'Download',
  请稍候: 'Please wait',

  // Frame and menus
  键盘设置: 'Keyboard',
  正在读取设备: 'Reading...',
  自动识别: 'Automatic',
  隐藏: 'Hide',
  最大化: 'Maximise',
  页面运行出错: 'This page has stopped working',
  '为避免继续影响使用，请尝试重新加载页面或重启应用。': 'Reload the page or restart the application before you go on.',
  重新加载: 'Reload',

  // Welcome page
  连接您的键盘: 'Connect your keyboard',
  '点击按钮，在浏览器弹出的列表中选中您的键盘':
    'Press the button and pick your keyboard in the list that the browser shows.',
  选择键盘: 'Choose keyboard',
  用USB线把键盘连接到这台电脑: 'Connect the keyboard to this computer with its USB cable',
  关闭其他正在使用键盘的配置软件: 'Close other configuration programs that use the keyboard',
  '只需选择一次，以后会自动连接': 'You choose it only once; later it connects by itself',
  此浏览器无法连接键盘: 'This browser cannot reach keyboards',
  请使用最新版本的Chrome或Edge浏览器打开本页面: 'Open this page in a current version of Chrome or Edge.',
  正在等待键盘: 'Waiting for your keyboard',
  键盘连接后会自动显示在这里: 'It appears here as soon as it is connected.',
  检查驱动支持: 'Check driver support',
  '驱动支持（IOT）已安装并正在运行': 'Make sure that the driver support (IOT) is installed and running',
  正在连接设备: 'Connecting your device',

  // Local services
  'IOT 连接意外断开, 尝试自动重连中...': 'The link to the driver support was lost. Reconnecting...',
  正在尝试重启IOT: 'Restarting the driver support...',
  '插件异常, 请尝试重启驱动': 'The driver support does not answer. Please restart it.',
  驱动支持更新: 'Update driver support',
  下载驱动支持: 'Get driver support',
  当前IOT版本过低: 'The driver support (IOT) on this computer is too old for this version. Please update it.',
  下载驱动支持_提示文本:
    'This page reaches your devices through the driver support (IOT) on this computer, which does not answer. Start it, or install it first, then reload this page.',
  IOTPrompt_Windows: 'Driver support for Windows',
  IOTPrompt_Mac: 'Driver support for macOS',
  下载开始: 'Download started',
  _30天内不再提示: 'Do not ask again for 30 days',
  当前IOT版本为最新无需升级: 'The driver support is up to date',
  未检测到IOT或IOT版本过低: 'The driver support is missing or too old',
  未检测到IOT_欢迎页: 'Driver support (IOT) not found',
  IOT安装说明: 'Devices are reached through the driver support (IOT) on this computer. This is how to install it:',
  步骤: 'Step',
  上一页: 'Back',
  下一页: 'Next',
  开始安装IOT: 'Install now',
  在下载驱动支持弹窗中点击下载对应操作系统的文件: 'Download the file for your operating system.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Open the downloaded program iot_vXXX.exe.',
  点击Next进行下一步: 'Press Next.',
  点击Install进行安装: 'Press Install.',
  点击Finish完成安装: 'Press Finish.',
  完成以后刷新网页即可进入驱动: 'Reload this page.',
  安装时报错缺失VCRUNTIME140dll:
    'If the installation reports that VCRUNTIME140.dll is missing, install the Microsoft Visual C++ runtime first, then try again.',

  // Window size
  窗口尺寸过小: 'The window is too small',
  当前窗口尺寸过小提示: 'This page needs at least 1280 × 720 pixels.\n\nYou can make room like this:',
  窗口尺寸继续缩小提示: 'The window has become smaller still, which makes the page hard to use.\n\nPlease make room:',
  使用快捷键缩放提示: 'Press Ctrl and - to show the page smaller',
  切换到更大屏幕提示: 'Enlarge the window or move it to a larger screen',
  当前尺寸: 'Current size',
  仍然继续: 'Continue anyway',
  窗口过小警告: '⚠️ Some functions may not be shown properly until the window is larger.',

  // Devices
  '设备ID读取失败,请检查设备是否支持新版驱动':
    'The device could not be identified. Please check that this version supports it.',
  当前选择的接收器未检测到已配对的设备请查看设备是否离线或未连接:
    'The receiver finds no paired device. Please check that the device is switched on.',
  当前选择的蓝牙设备未检测到已配对的设备请查看设备是否离线或未连接:
    'The Bluetooth device does not answer. Please check that it is switched on.',
  '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后插拔设备重试':
    'The device could not be read. Check the USB connection, then unplug the device and plug it in again',
  '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后插拔设备重新选择设备配对重试':
    'The device could not be read. Check the USB connection, unplug the device, plug it in and choose it again',
  设备: 'device ',
  名称: 'name',

  // Keys
  Fn按键无法修改: 'The Fn key cannot be changed',
  '键盘已断开，最后的修改未写入键盘': 'The keyboard was disconnected before it took the last change',
  '键盘未接受此修改，已恢复原设置': 'The keyboard refused the change; it is undone',
  增加: 'Increase',
  减少: 'Decrease',

  // Functions that a key can have
  fn: 'Fn',
  上一曲: 'Previous track',
  下一曲: 'Next track',
  播放暂停: 'Play / pause',
  停止: 'Stop',
  静音: 'Mute',
  音量加: 'Volume up',
  音量减: 'Volume down',
  播放器: 'Media player',
  计算器: 'Calculator',
  邮件: 'E-mail',
  我的电脑: 'My computer',
  搜索: 'Search',
  主页: 'Home page',
  亮度加: 'Brightness up',
  亮度减: 'Brightness down',
  刷新: 'Refresh',
  鼠标左键: 'Left button',
  鼠标右键: 'Right button',
  鼠标滚轮点击: 'Wheel click',
  鼠标前进: 'Forward',
  鼠标后退: 'Back',
  滚轮向上: 'Scroll up',
  滚轮向下: 'Scroll down',
} as Record<string, string>
