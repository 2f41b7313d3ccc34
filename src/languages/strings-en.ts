/** English texts by their Chinese source text, grouped by feature. Every text that the application shows is here. */
export default {
  // General
  确认: 'Confirm',
  取消: 'Cancel',
  关闭: 'Close',
  下载: 'Download',
  请稍候: 'Please wait',

  // Frame and menus
  键盘设置: 'Keyboard settings',
  自动识别: 'Automatic',
  页面运行出错: 'This page has stopped working',
  '为避免继续影响使用，请尝试重新加载页面或重启应用。':
    'Please reload the page or restart the application before you go on.',
  重新加载: 'Reload',

  // Keys
  Fn按键无法修改: 'The Fn key cannot be changed',
} as Record<string, string>
