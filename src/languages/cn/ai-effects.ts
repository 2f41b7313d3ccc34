/**
 * Shortens the key 启用灯效 to the label 启用; other keys need no entry.
 */
export default {
  启用灯效: '启用',
}
