/*
 * Supplies the Malay wording for painting lights key by key, frame by frame.
 */
import type { Texts } from '../tables'

/**
 * Here 撤回 is undo and 恢复 is redo ('Buat asal', 'Buat semula'). The values are short labels, apart
 * from the hint about dragging over keys.
 */
const texts: Texts<'light-painting'> = {
  画笔颜色: 'Warna',
  取色器: 'Ambil',
  随机颜色: 'Rawak',
  清空当前帧: 'Kosongkan bingkai',
  加帧: 'Tambah bingkai',
  减帧: 'Buang bingkai',
  复制上一帧: 'Salin sebelumnya',
  撤回: 'Buat asal',
  恢复: 'Buat semula',
  删除所有帧: 'Buang semua',
  播放: 'Main',
  停止播放: 'Henti',
  自动生成帧动画: 'Titik bergerak',
  自动补帧: 'Jejak memanjang',
  隐藏帧率: 'Sembunyi masa',
  '按住并拖动，为按键上色': 'Klik dan seret pada kekunci untuk mewarnakannya',
  写入设备: 'Pada papan kekunci',
  自定义层: 'Gambar',
  读取图片: 'Baca gambar',
  写入图片: 'Hantar gambar',
  写入动画: 'Hantar animasi',
  保存到我的作品: 'Simpan ke karya saya',
  图片: 'Gambar',
  动画: 'Animasi',
}

export default texts
