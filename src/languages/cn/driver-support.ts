/**
 * Gives the Chinese wording for driver support prompts whose keys are codes or lack punctuation,
 * such as iot_vXXXexe for the file iot_vXXX.exe.
 */
export default {
  下载驱动支持_提示文本:
    '本页面通过驱动支持（IOT，在本机运行的小程序）连接设备，但它没有响应。请启动驱动支持；如果尚未安装，请先安装，然后刷新本页面。',
  IOTPrompt_Windows: 'Windows 版驱动支持',
  IOTPrompt_Mac: 'macOS 版驱动支持',
  _30天内不再提示: '30天内不再提示',
  未检测到IOT_欢迎页: '未检测到驱动支持（IOT）',
  IOT安装说明: '本页面通过驱动支持（IOT，在本机运行的小程序）连接设备。请按以下步骤安装：',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: '下载完成后，点击打开“iot_vXXX.exe”开始安装',
  安装时报错缺失VCRUNTIME140dll:
    '如果安装时提示缺少 VCRUNTIME140.dll，请先安装 Microsoft Visual C++ 运行库，再重新安装',
}
