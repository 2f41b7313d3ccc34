/*
 * Gives the Spanish texts for browsing, searching, rating and downloading what users share. Empty
 * lists have their own sentences, depending on whether nothing was shared, liked or found.
 */
import type { Texts } from '../tables'

/**
 * Labels such as "Nombre" repeat under separate keys, so one place can be reworded alone.
 * Downloads are kept by the IOT service, hence the question about switching to it.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Macros',
  最新: 'Lo nuevo',
  最热: 'Lo más votado',
  我的点赞: 'Me gusta',
  我的分享: 'Mi contenido',
  静态灯光分享: 'Efectos fijos',
  动态灯光分享: 'Efectos animados',
  清除: 'Borrar',
  开始搜索: 'Buscar ahora',

  灯效图片: 'Efecto',
  社区_灯效名称: 'Nombre',
  社区_灯光描述: 'Descripción',
  社区_图片名称: 'Nombre',
  社区_屏幕描述: 'Descripción',
  文件名称: 'Nombre',
  文件描述: 'Descripción',
  时间: 'Fecha',
  下载量: 'Descargas',
  赞: 'Me gusta',
  踩: 'No me gusta',
  下载中: 'Descargando…',

  还没有人分享过: 'Aquí nadie ha compartido nada todavía.',
  您还没有点赞过: 'Aquí aparece lo que te gusta.',
  您还没有分享过: 'Aquí aparece lo que compartes. «Compartir» está en los menús de tus creaciones.',
  没有找到作品: 'No se encontró nada.',
  这一页没有适用于当前设备的作品: 'En esta página no hay nada para este dispositivo.',
  下载作品需要切换到IOT模式是否切换:
    'Las creaciones descargadas las guarda el servicio IOT, un pequeño programa de este equipo. ¿Quieres usarlo ahora?',
}

export default texts
