/**
 * Supplies the English texts for getting, updating and installing the driver support, and for
 * devices that this version does not know. Outdated driver support has two texts, because the web
 * page asks for an update while the desktop program brings it with its own next version. The
 * installation steps only work in order: download, open, Next, Install, Finish, reload; the button
 * names are those of the installer. The first step quotes the value of 下载驱动支持 and must follow it.
 * _30天内不再提示 starts with an underscore because a property name without quotes cannot start with a
 * digit followed by letters.
 */
export default {
  驱动支持更新: 'Update driver support',
  下载驱动支持: 'Get driver support',
  当前IOT版本过低:
    'The driver support (IOT), the small program through which this page reaches your devices, is too old for this version. Please update it.',
  当前IOT版本过低_桌面版:
    'There is newer driver support (IOT), the small program through which your devices are reached. It comes with the next version of this program: check for that.',
  下载驱动支持_提示文本:
    'This page reaches your devices through the driver support (IOT), a small program on this computer, which does not answer. Start it, or install it first, then reload this page.',
  '驱动支持由您的设备厂商提供下载。': 'Driver support is offered by the maker of your device.',
  IOTPrompt_Windows: 'Driver support for Windows',
  IOTPrompt_Mac: 'Driver support for macOS',
  此版本不支持该设备: 'This device is too new',
  此版本不支持该设备_提示文本:
    'This version does not know it yet. The newer web edition does: open it to set your device up.',
  不再提示: 'Do not ask again',
  打开网页版: 'Open web edition',
  关闭设备兼容性提示: 'Turn off the device compatibility prompt',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'When a device is found that this version does not know, you will no longer be led to the web edition. Turn the prompt off?',
  确认关闭: 'Turn off',
  下载开始: 'Download started',
  _30天内不再提示: 'Do not ask again for 30 days',
  未检测到IOT_欢迎页: 'Driver support (IOT) not found',
  IOT安装说明:
    'This page reaches your devices through the driver support (IOT), a small program on this computer. This is how to install it:',
  步骤: 'Step',
  下载内容: 'Downloads',
  'IOT安装指引步骤{step}截图': 'Installation, picture of step {step}',
  下载运行库: 'Runtime libraries',
  VC_redistx86exe32位: '32-bit',
  VC_redistx64exe64位: '64-bit',
  开始安装IOT: 'Install now',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'In the window "Get driver support", download the file for your operating system.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Open the downloaded program iot_vXXX.exe.',
  点击Next进行下一步: 'Press Next.',
  点击Install进行安装: 'Press Install.',
  点击Finish完成安装: 'Press Finish.',
  完成以后刷新网页即可进入驱动: 'Reload this page.',
  安装时报错缺失VCRUNTIME140dll:
    'If the installation reports that VCRUNTIME140.dll is missing, install the Microsoft Visual C++ runtime first, then try again.',
}
