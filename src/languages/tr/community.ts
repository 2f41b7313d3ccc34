/*
 * Gives the Turkish texts for the pages where users share, like and download each other's works.
 */
import type { Texts } from '../tables'

export default {
  社区宏分享: 'Makrolar',
  最新: 'En yeni',
  最热: 'En beğenilen',
  我的点赞: 'Beğen\u00ADdiklerim',
  我的分享: 'Paylaştık\u00ADlarım',
  静态灯光分享: 'Sabit efektler',
  动态灯光分享: 'Hareketli efektler',
  清除: 'Temizle',
  开始搜索: 'Ara',

  灯效图片: 'Efekt',
  社区_灯效名称: 'Ad',
  社区_灯光描述: 'Açıklama',
  社区_图片名称: 'Ad',
  社区_屏幕描述: 'Açıklama',
  文件名称: 'Ad',
  文件描述: 'Açıklama',
  时间: 'Tarih',
  下载量: 'İndirme',
  赞: 'Beğeni',
  踩: 'Beğenmeme',
  下载中: 'İndiriliyor…',

  还没有人分享过: 'Burada henüz kimse bir şey paylaşmadı.',
  您还没有点赞过: 'Beğendikleriniz burada görünür.',
  您还没有分享过: 'Paylaştıklarınız burada görünür. Paylaşmak için kendi çalışmalarınızın menüsünden “Paylaş”ı seçin.',
  没有找到作品: 'Sonuç bulunamadı.',
  这一页没有适用于当前设备的作品: 'Bu sayfada bu cihaz için bir şey yok.',
  下载作品需要切换到IOT模式是否切换:
    'İndirilen çalışmalar sürücü hizmetinde (IOT), yani bu bilgisayardaki küçük bir programda saklanır. Bu hizmete geçmek istiyor musunuz?',
} satisfies Texts<'community'>
