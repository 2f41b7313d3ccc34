/**
 * Warns about a window that is too small and suggests remedies. {key} takes a key name such as the
 * entry Ctrl, giving "Press Ctrl and - to show the page smaller"; 1280 × 720 is fixed in the text.
 */
export default {
  窗口尺寸过小: 'The window is too small',
  当前窗口尺寸过小提示: 'This page needs at least 1280 × 720 pixels.\n\nYou can make room like this:',
  窗口尺寸继续缩小提示: 'The window has become smaller still, which makes the page hard to use.\n\nPlease make room:',
  使用快捷键缩放提示: 'Press {key} and - to show the page smaller',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Enlarge the window or move it to a larger display',
  当前尺寸: 'Current size',
  仍然继续: 'Continue anyway',
  窗口过小警告: '⚠️ Some functions may not be shown properly until the window is larger.',
}
