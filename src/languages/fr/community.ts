/*
 * Supplies French labels, sort and filter names, and empty-list messages for browsing the macros,
 * lighting effects and pictures that users share.
 */
import type { Texts } from '../tables'

/**
 * « Partager » is quoted from a menu and must match the label there. « Téléch. » is the shortened
 * download count, while « Téléchargement… » reports a download in progress.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Macros',
  最新: 'Récents',
  最热: 'Populaires',
  我的点赞: 'Mes j’aime',
  我的分享: 'Mes partages',
  静态灯光分享: 'Effets fixes',
  动态灯光分享: 'Effets animés',
  清除: 'Effacer',
  开始搜索: 'Rechercher',

  灯效图片: 'Effet',
  社区_灯效名称: 'Nom',
  社区_灯光描述: 'Description',
  社区_图片名称: 'Nom',
  社区_屏幕描述: 'Description',
  文件名称: 'Nom',
  文件描述: 'Description',
  时间: 'Date',
  下载量: 'Téléch.',
  赞: 'J’aime',
  踩: 'Je n’aime pas',
  下载中: 'Téléchargement…',

  还没有人分享过: 'Personne n’a encore rien partagé ici.',
  您还没有点赞过: 'Ce que vous aimez apparaîtra ici.',
  您还没有分享过: 'Ce que vous partagez apparaîtra ici. « Partager » se trouve dans les menus de vos créations.',
  没有找到作品: 'Aucun résultat.',
  这一页没有适用于当前设备的作品: 'Il n’y a rien pour cet appareil sur cette page.',
  下载作品需要切换到IOT模式是否切换:
    'Les créations téléchargées sont conservées par le service IOT, un petit programme installé sur cet ordinateur. Activer ce service ?',
}

export default texts
