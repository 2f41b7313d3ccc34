/*
 * Portuguese wording for browsing what others have shared: sorting, search, table headings, votes
 * and downloads.
 */
import type { Texts } from '../tables'

/**
 * Each empty list has its own message, so "nobody has shared" isn't confused with "nothing found"
 * or with a page that has nothing for this device. Several keys share "Nome" or "Descrição" but
 * can be changed separately.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Macros',
  最新: 'Recentes',
  最热: 'Populares',
  我的点赞: 'Minhas curtidas',
  我的分享: 'Meus compartilhamentos',
  静态灯光分享: 'Efeitos estáticos',
  动态灯光分享: 'Efeitos animados',
  清除: 'Limpar',
  开始搜索: 'Pesquisar',

  灯效图片: 'Efeito',
  社区_灯效名称: 'Nome',
  社区_灯光描述: 'Descrição',
  社区_图片名称: 'Nome',
  社区_屏幕描述: 'Descrição',
  文件名称: 'Nome',
  文件描述: 'Descrição',
  时间: 'Data',
  下载量: 'Downloads',
  赞: 'Curtidas',
  踩: 'Descurtidas',
  下载中: 'Baixando…',

  还没有人分享过: 'Ninguém compartilhou nada aqui ainda.',
  您还没有点赞过: 'O que você curtir aparece aqui.',
  您还没有分享过: 'O que você compartilhar aparece aqui. “Compartilhar” fica nos menus das suas criações.',
  没有找到作品: 'Nada encontrado.',
  这一页没有适用于当前设备的作品: 'Não há nada para este dispositivo nesta página.',
  下载作品需要切换到IOT模式是否切换:
    'As criações baixadas são guardadas pelo serviço IOT, um pequeno programa neste computador. Quer ativá-lo?',
}

export default texts
