/*
 * Italian labels for the painting editor, where the user colours keys frame by frame and sends the
 * result to the keyboard.
 */
import type { Texts } from '../tables'

/**
 * 撤回 and 恢复 are a pair, undo and redo, so « Ripeti » must not become a word for restoring
 * defaults.
 */
const texts: Texts<'light-painting'> = {
  画笔颜色: 'Colore',
  取色器: 'Contagocce',
  随机颜色: 'Casuale',
  清空当前帧: 'Svuota frame',
  加帧: 'Aggiungi frame',
  减帧: 'Rimuovi frame',
  复制上一帧: 'Copia precedente',
  撤回: 'Annulla',
  恢复: 'Ripeti',
  删除所有帧: 'Rimuovi tutti',
  播放: 'Riproduci',
  停止播放: 'Ferma',
  自动生成帧动画: 'Punto mobile',
  自动补帧: 'Scia',
  隐藏帧率: 'Nascondi durate',
  '按住并拖动，为按键上色': 'Tieni premuto e trascina sui tasti per colorarli',
  写入设备: 'Sulla tastiera',
  自定义层: 'Immagine',
  读取图片: 'Leggi immagine',
  写入图片: 'Invia immagine',
  写入动画: 'Invia animazione',
  保存到我的作品: 'Salva creazione',
  图片: 'Immagine',
  动画: 'Animazione',
}

export default texts
