/*
 * Portuguese wording for painting keyboard lights frame by frame.
 */
import type { Texts } from '../tables'

/**
 * 撤回 and 恢复 are a pair here, undo and redo. The labels are kept short, so a longer translation may
 * not fit beside its neighbours.
 */
const texts: Texts<'light-painting'> = {
  画笔颜色: 'Cor',
  取色器: 'Conta-gotas',
  随机颜色: 'Aleatória',
  清空当前帧: 'Limpar quadro',
  加帧: 'Novo quadro',
  减帧: 'Remover quadro',
  复制上一帧: 'Copiar anterior',
  撤回: 'Desfazer',
  恢复: 'Refazer',
  删除所有帧: 'Remover todos',
  播放: 'Reproduzir',
  停止播放: 'Parar',
  自动生成帧动画: 'Ponto móvel',
  自动补帧: 'Rastro crescente',
  隐藏帧率: 'Ocultar tempos',
  '按住并拖动，为按键上色': 'Clique e arraste sobre as teclas para pintá-las',
  写入设备: 'No teclado',
  自定义层: 'Imagem',
  读取图片: 'Ler imagem',
  写入图片: 'Enviar imagem',
  写入动画: 'Enviar animação',
  保存到我的作品: 'Salvar nas minhas criações',
  图片: 'Imagem',
  动画: 'Animação',
}

export default texts
