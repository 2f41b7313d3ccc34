/*
 * Supplies the German texts for browsing, searching and downloading works shared by others.
 */
import type { Texts } from '../tables'

/**
 * Empty results have separate texts: nothing shared yet, nothing liked, nothing shared by the
 * user, nothing found, or nothing on this page for the device. The last one concerns a single
 * page, so other pages may still have matches.
 */
export default {
  社区宏分享: 'Makros',
  最新: 'Neueste',
  最热: 'Beliebteste',
  我的点赞: 'Meine Likes',
  我的分享: 'Von mir geteilt',
  静态灯光分享: 'Statische Effekte',
  动态灯光分享: 'Animierte Effekte',
  清除: 'Leeren',
  开始搜索: 'Jetzt suchen',

  灯效图片: 'Effekt',
  社区_灯效名称: 'Name',
  社区_灯光描述: 'Beschreibung',
  社区_图片名称: 'Name',
  社区_屏幕描述: 'Beschreibung',
  文件名称: 'Name',
  文件描述: 'Beschreibung',
  时间: 'Geteilt',
  下载量: 'Downloads',
  赞: 'Likes',
  踩: 'Dislikes',
  下载中: 'Wird heruntergeladen …',

  还没有人分享过: 'Hier hat noch niemand etwas geteilt.',
  您还没有点赞过: 'Hier finden Sie, was Ihnen gefällt.',
  您还没有分享过: 'Hier finden Sie, was Sie geteilt haben. „Teilen“ steht in den Menüs Ihrer eigenen Kreationen.',
  没有找到作品: 'Nichts gefunden.',
  这一页没有适用于当前设备的作品: 'Auf dieser Seite ist nichts für dieses Gerät.',
  下载作品需要切换到IOT模式是否切换:
    'Heruntergeladene Kreationen speichert der Treiberdienst (IOT), ein kleines Programm auf diesem Computer. Möchten Sie zum Treiberdienst wechseln?',
} satisfies Texts<'community'>
