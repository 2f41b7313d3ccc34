/*
 * Italian texts for the community pages, where users browse, search, like and download shared
 * macros, effects and images.
 */
import type { Texts } from '../tables'

/**
 * Several keys share « Nome » or « Descrizione », yet stay separate so that one column can be
 * reworded alone. The empty states are not interchangeable: the one about this device speaks of
 * the current page, since other pages may still hold suitable works.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Macro',
  最新: 'Recenti',
  最热: 'Popolari',
  我的点赞: 'Mi piacciono',
  我的分享: 'Condivisi da me',
  静态灯光分享: 'Effetti statici',
  动态灯光分享: 'Effetti animati',
  清除: 'Cancella',
  开始搜索: 'Cerca ora',

  灯效图片: 'Effetto',
  社区_灯效名称: 'Nome',
  社区_灯光描述: 'Descrizione',
  社区_图片名称: 'Nome',
  社区_屏幕描述: 'Descrizione',
  文件名称: 'Nome',
  文件描述: 'Descrizione',
  时间: 'Data',
  下载量: 'Download',
  赞: 'Mi piace',
  踩: 'Non mi piace',
  下载中: 'Download in corso…',

  还没有人分享过: 'Qui nessuno ha ancora condiviso niente.',
  您还没有点赞过: 'Qui trovi le creazioni a cui metti “Mi piace”.',
  您还没有分享过: 'Qui trovi ciò che condividi. Per farlo, scegli “Condividi” nel menu di una tua creazione.',
  没有找到作品: 'Nessun risultato.',
  这一页没有适用于当前设备的作品: 'In questa pagina non c’è niente per questo dispositivo.',
  下载作品需要切换到IOT模式是否切换:
    'Le creazioni scaricate sono conservate dal servizio IOT, un piccolo programma su questo computer. Vuoi passare al servizio IOT?',
}

export default texts
