import type { Texts } from '../tables'

export default {
  社区宏分享: 'Makros',
  最新: 'Neueste',
  最热: 'Beliebteste',
  我的点赞: 'Von mir gemocht',
  我的分享: 'Von mir geteilt',
  静态灯光分享: 'Standbild-Effekte',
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
  赞: 'Gefällt mir',
  踩: 'Gefällt mir nicht',

  还没有人分享过: 'Hier hat noch niemand etwas geteilt.',
  您还没有点赞过: 'Hier steht, was Ihnen gefällt.',
  您还没有分享过: 'Hier steht, was Sie teilen. „Teilen“ finden Sie in den Menüs Ihrer eigenen Kreationen.',
  没有找到作品: 'Nichts gefunden.',
  下载作品需要切换到IOT模式是否切换:
    'Geladene Kreationen verwahrt der Treiberdienst (IOT), ein kleines Programm auf diesem Computer. Möchten Sie zu ihm wechseln?',
} satisfies Texts<'community'>
