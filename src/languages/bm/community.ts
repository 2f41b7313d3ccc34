/*
 * Supplies the Malay wording for browsing shared works: sorting, searching, columns of the list,
 * and what to say when a list is empty.
 */
import type { Texts } from '../tables'

/**
 * Several keys share the value 'Nama' or 'Perihalan' because effects, pictures and files are keyed
 * apart. The empty lists for liked and shared works explain how works get there instead of just
 * reporting that none exist.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Makro',
  最新: 'Terbaharu',
  最热: 'Paling disukai',
  我的点赞: 'Saya suka',
  我的分享: 'Saya kongsi',
  静态灯光分享: 'Kesan statik',
  动态灯光分享: 'Kesan animasi',
  清除: 'Kosongkan',
  开始搜索: 'Cari sekarang',

  灯效图片: 'Kesan',
  社区_灯效名称: 'Nama',
  社区_灯光描述: 'Perihalan',
  社区_图片名称: 'Nama',
  社区_屏幕描述: 'Perihalan',
  文件名称: 'Nama',
  文件描述: 'Perihalan',
  时间: 'Dikongsi',
  下载量: 'Dimuat turun',
  赞: 'Suka',
  踩: 'Tidak suka',
  下载中: 'Memuat turun...',

  还没有人分享过: 'Belum ada apa-apa yang dikongsi di sini.',
  您还没有点赞过: 'Karya yang anda suka dipaparkan di sini.',
  您还没有分享过: 'Karya yang anda kongsi dipaparkan di sini. “Kongsi” ada dalam menu karya anda sendiri.',
  没有找到作品: 'Tiada hasil ditemui.',
  这一页没有适用于当前设备的作品: 'Tiada apa-apa untuk peranti ini pada halaman ini.',
  下载作品需要切换到IOT模式是否切换:
    'Karya yang dimuat turun disimpan oleh sokongan pemacu (IOT), program kecil pada komputer ini. Beralih sekarang?',
}

export default texts
