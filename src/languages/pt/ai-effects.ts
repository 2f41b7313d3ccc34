/*
 * Portuguese wording for lighting effects made by an AI service or by a drawing program the user
 * pastes in. It covers the input, the waiting time with its little game, the preview and the list
 * of results, and then the ways a request or a program can fail. Several failures share one text
 * because the user can do the same about them.
 */
import type { Texts } from '../tables'

/**
 * Keys must match to the character, including the mix of Chinese and ASCII commas and colons, or a
 * lookup finds nothing. The braces in the key about the server's answer are part of a sample of
 * JSON, not a placeholder; {page} is one, so 3 gives "Página 3". Texts ending in a colon and a
 * space leave room for a detail after them. A frame lasts 1 to 255 hundredths of a second, so 2.55
 * seconds at most.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'Efeitos com IA',
  'AI 灯效已生成完成，点击查看预览。': 'Seu efeito está pronto.',
  '打开 AI 灯效': 'Ver efeito',

  创意输入: 'Sua ideia',
  '例如：赛博霓虹、深海之光......': 'Cidade neon, fundo do mar…',
  灵感描述: 'Descrição',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Descreva o efeito que você quer: ondas verdes e roxas que fluem como uma aurora boreal…',
  绘图程序: 'Programa de desenho',
  '在此粘贴 JavaScript 灯效程序': 'Cole aqui um programa de desenho em JavaScript',
  使用自己的绘图程序: 'Usar um programa de desenho',
  立即生成灯效: 'Criar o efeito',
  'AI正在构思中...': 'Criando…',
  保存中: 'Salvando',
  灵感提示: 'Algumas ideias',
  极光般流动的绿色和紫色渐变: 'Aurora boreal em verde e roxo',
  从键盘中心扩散的蓝色波纹: 'Anéis azuis que se espalham a partir do centro',
  忽明忽暗的红色和橙色火焰: 'Fogo tremulante em vermelho e laranja',

  离线小恐龙游戏: 'Jogo do dinossauro',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Seu efeito está sendo criado. Que tal jogar enquanto isso? Pressione a barra de espaço para começar.',
  查看生成灯效: 'Mostrar o efeito',
  等待灵感降临: 'À espera de uma ideia',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Descreva sua ideia à esquerda e veja-a aqui no seu teclado.',
  在键盘上预览: 'Mostrar no teclado',
  '此键盘只能保存一张图片，因此灯效不会动': 'Este teclado guarda uma única imagem, por isso o efeito não se move',

  个人作品库: 'Meus efeitos com IA',
  暂无作品: 'Nada salvo ainda',
  '跳至{page}页': 'Página {page}',
  跳转页码: 'Ir para a página',
  未命名灯效: 'Efeito sem nome',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'O serviço de IA não responde. Tente novamente mais tarde.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'O serviço de IA não enviou nenhum efeito. Tente novamente.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Nenhum dos efeitos que o serviço de IA criou pode ser mostrado. Tente com outras palavras.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Cole primeiro um programa de desenho',
  请先描述想要的灯效: 'Descreva o efeito primeiro',
  'LLM 没有返回可执行代码': 'Não há programa para executar',
  'LLM 返回的代码过长，已拒绝执行': 'O programa é longo demais: o limite é de 16 mil caracteres',
  '检测到不允许的语法或全局能力: ': 'Um programa de desenho não pode conter isto: ',
  颜色值无效: 'O programa usa uma cor que não é um número',
  帧延迟无效: 'O programa mostra um quadro por um tempo que não é um número',
  '帧延迟必须在 1-255 cs 范围内': 'Um quadro dura de 1 a 255 centésimos de segundo',
  'AI Canvas 灯效代码执行超时': 'O programa demora demais',
  '代码执行完成，但没有生成任何 Canvas 帧': 'O programa não desenha nada',
  '帧数超过限制: ': 'O programa desenha quadros demais: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Não foi possível executar o programa',
  'Canvas 灯效沙箱 Worker 错误': 'Não foi possível executar o programa',
  启用灯效: 'Ativar',
}

export default texts
