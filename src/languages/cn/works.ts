/**
 * Gives Chinese labels for the English action keys, plus one longer hint.
 */
export default {
  download: '下载',
  share: '分享',
  report: '举报',
  rename: '重命名',
  edit: '编辑',
  还没有保存的配置: '还没有保存的配置。要保存按键设置，请在“键盘设置”页面打开板载列表，保存其中一项。',
}
