/*
 * Supplies the Dutch texts for browsing shared macros and light effects: the lists, the search,
 * the columns and the notes shown when a list is empty.
 */
import type { Texts } from '../tables'

/**
 * Six keys lead to just Naam or Beschrijving. They stay separate because each is looked up under
 * its own name, so merging them would break those lookups.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Macro’s',
  最新: 'Nieuwste',
  最热: 'Populair',
  我的点赞: 'Mijn likes',
  我的分享: 'Door mij gedeeld',
  静态灯光分享: 'Statische effecten',
  动态灯光分享: 'Bewegende effecten',
  清除: 'Wissen',
  开始搜索: 'Nu zoeken',

  灯效图片: 'Effect',
  社区_灯效名称: 'Naam',
  社区_灯光描述: 'Beschrijving',
  社区_图片名称: 'Naam',
  社区_屏幕描述: 'Beschrijving',
  文件名称: 'Naam',
  文件描述: 'Beschrijving',
  时间: 'Gedeeld',
  下载量: 'Downloads',
  赞: 'Likes',
  踩: 'Dislikes',
  下载中: 'Downloaden…',

  还没有人分享过: 'Hier heeft nog niemand iets gedeeld.',
  您还没有点赞过: 'Wat je liket, komt hier te staan.',
  您还没有分享过: 'Wat je deelt, komt hier te staan. “Delen” vind je in de menu’s van je eigen creaties.',
  没有找到作品: 'Er is niets gevonden.',
  这一页没有适用于当前设备的作品: 'Op deze pagina staat niets voor dit apparaat.',
  下载作品需要切换到IOT模式是否切换:
    'Downloads worden bewaard door de driverservice (IOT), een klein programma op deze computer. Wil je daarnaar overschakelen?',
}

export default texts
