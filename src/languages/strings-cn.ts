/** Chinese texts whose key is not the text itself; every other key is shown as it is. */
export default {
  _30天内不再提示: '30天内不再提示',
} as Record<string, string>
