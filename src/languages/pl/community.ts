/*
 * Polish labels for browsing, searching, rating and downloading works that users share, with a
 * message for each kind of empty list.
 */
import type { Texts } from '../tables'

/**
 * Equal values such as "Nazwa" stay under separate keys, so one column can be reworded without
 * touching the others. The empty page text speaks of this page only, as other pages may still hold
 * works for the device.
 */
export default {
  社区宏分享: 'Makra',
  最新: 'Najnowsze',
  最热: 'Popularne',
  我的点赞: 'Polubione',
  我的分享: 'Moje',
  静态灯光分享: 'Efekty statyczne',
  动态灯光分享: 'Efekty animowane',
  清除: 'Wyczyść',
  开始搜索: 'Szukaj',

  灯效图片: 'Efekt',
  社区_灯效名称: 'Nazwa',
  社区_灯光描述: 'Opis',
  社区_图片名称: 'Nazwa',
  社区_屏幕描述: 'Opis',
  文件名称: 'Nazwa',
  文件描述: 'Opis',
  时间: 'Data',
  下载量: 'Pobrania',
  赞: 'Lubię',
  踩: 'Nie lubię',
  下载中: 'Pobieranie…',

  还没有人分享过: 'Nikt jeszcze niczego tu nie udostępnił.',
  您还没有点赞过: 'Tu znajdziesz to, co polubisz.',
  您还没有分享过: 'Tu znajdziesz to, co udostępnisz. Polecenie „Udostępnij” jest w menu Twoich prac.',
  没有找到作品: 'Niczego nie znaleziono.',
  这一页没有适用于当前设备的作品: 'Na tej stronie nie ma nic dla tego urządzenia.',
  下载作品需要切换到IOT模式是否切换:
    'Pobrane prace przechowuje usługa sterownika (IOT), mały program na tym komputerze. Przejść na nią?',
} satisfies Texts<'community'>
