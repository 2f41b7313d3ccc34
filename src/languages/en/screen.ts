export default {
  弹窗_屏幕设置画板提示文本:
    '1. Turn the mouse wheel to zoom. Hold the space bar and drag to move the picture.\n' +
    '2. A picture goes to the place that you choose. Two frames or more can be written as an animation.\n' +
    '3. The drawing is gone when the page is loaded anew, unless you save it to your works.\n' +
    '4. A keyboard takes pictures only through its cable. Plug it in first.',
  帧数超过最大限制: 'The screen has no room for so many frames ',
}
