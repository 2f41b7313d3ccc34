/*
 * Gives the Spanish texts for painting light effects frame by frame and sending them to the
 * keyboard.
 */
import type { Texts } from '../tables'

/**
 * "Cuentagotas" contains an invisible soft hyphen, which lets a narrow label break there; a plain
 * text search misses the word.
 */
const texts: Texts<'light-painting'> = {
  画笔颜色: 'Color',
  取色器: 'Cuenta­gotas',
  随机颜色: 'Aleatorio',
  清空当前帧: 'Vaciar frame',
  加帧: 'Añadir frame',
  减帧: 'Quitar frame',
  复制上一帧: 'Copiar previo',
  撤回: 'Deshacer',
  恢复: 'Rehacer',
  删除所有帧: 'Quitar todos',
  播放: 'Reproducir',
  停止播放: 'Detener',
  自动生成帧动画: 'Punto móvil',
  自动补帧: 'Estela',
  隐藏帧率: 'Ocultar duración',
  '按住并拖动，为按键上色': 'Arrastra sobre las teclas con el botón pulsado para pintarlas',
  写入设备: 'En el teclado',
  自定义层: 'Imagen',
  读取图片: 'Leer imagen',
  写入图片: 'Enviar imagen',
  写入动画: 'Enviar animación',
  保存到我的作品: 'Guardar creación',
  图片: 'Imagen',
  动画: 'Animación',
}

export default texts
