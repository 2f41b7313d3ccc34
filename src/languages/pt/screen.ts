/*
 * Holds the Portuguese texts for drawing pictures and animations for a device's screen, and for
 * its clock, system data, weather and rotating contents. Titles, hints and results are separate
 * entries, so a term such as "quadro" or "slot" has to be kept the same across them by hand.
 */
import type { Texts } from '../tables'

/**
 * The first text is three lines joined with \n, so each sentence group starts on its own line. Two
 * entries deal with too many frames: one says that only the first ones were kept, the other names
 * the limit through {count}. "Cada um dura" and "Temperatura em" are unfinished phrases that the
 * value beside them completes, as in "Temperatura em °C".
 */
const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Gire a roda do mouse para ampliar ou reduzir. Segure a barra de espaço e arraste para mover a imagem.\n' +
    'O desenho se perde quando a página é recarregada, a não ser que você o salve nas suas criações.\n' +
    'Dois quadros ou mais podem ser enviados como animação.',
  '图片写入所选的位置。': 'A imagem vai para o slot que você escolher.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Um teclado só recebe imagens pelo cabo. Conecte-o primeiro.',
  画板: 'Desenhar',
  '按住并拖动来绘制，滚动滚轮缩放': 'Clique e arraste para desenhar. Gire a roda do mouse para ampliar ou reduzir.',
  还原画板: 'Mostrar tudo',
  工具: 'Ferramentas',
  画笔: 'Pincel',
  画笔大小: 'Tamanho do pincel',
  橡皮擦: 'Borracha',
  选择照片: 'Abrir imagem',
  图片位置: 'Slot',
  预览动画: 'Reproduzir',
  生成动画至少需要两帧: 'Uma animação precisa de pelo menos dois quadros',
  '动画帧数过多，只保留前面的帧': 'Não cabem todos os quadros na tela. Só os primeiros foram usados',
  '文件过大，最大支持16MB': 'O arquivo é grande demais: o limite é de 16 MB',
  无法识别该GIF图请重新上传: 'Não foi possível ler este arquivo como imagem. Escolha outro.',
  保存图片成功: 'Imagem salva',
  保存图片失败: 'Não foi possível salvar a imagem',
  保存动画成功: 'Animação salva',
  保存动画失败: 'Não foi possível salvar a animação',
  尺寸: 'Tamanho',
  还没有保存的图片: 'Nada salvo ainda. Desenhe algo na guia “Desenhar” e salve.',

  屏幕功能: 'Mais funções',
  同步时间: 'Acertar o relógio',
  切换语言: 'Chinês / inglês',
  清除屏幕: 'Limpar a tela',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Todas as imagens do dispositivo serão excluídas. Isso não pode ser desfeito e leva até um minuto.',
  同步系统信息: 'Mostrar CPU, memória e rede',
  当前灯效模式不支持系统信息同步: 'Indisponível enquanto a iluminação acompanha a música ou o monitor',
  系统信息同步已处于开启状态: 'Os dados já estão sendo mostrados',
  屏幕内容轮播: 'Alternar conteúdos',
  轮播间隔: 'Cada um dura',
  应用轮播设置: 'Aplicar',

  同步天气: 'Mostrar o clima',
  地区名称: 'Cidade',
  温度单位: 'Temperatura em',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Clima agora',
  查询中: 'Consultando…',
  请输入地区名称: 'Digite uma cidade',
  '天气服务没有回应，请检查网络后重试':
    'O serviço de clima não responde. Verifique sua conexão com a internet e tente novamente.',
  天气查询失败: 'Não há dados do clima para esta cidade. Verifique o nome.',
  '帧数超过最大限制({count})': 'Na tela cabem no máximo {count} quadros',
}

/**
 * The weather texts keep two failures apart: a service that does not answer points to the internet
 * connection, while a city without data points to the name that was typed.
 */
export default texts
