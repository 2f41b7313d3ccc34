/*
 * Italian texts for making keyboard lighting effects with AI or from a pasted JavaScript drawing
 * script. They follow the user from the idea through the waiting time, with its small dinosaur
 * game, to the preview and the collection of effects. The last group turns technical failures of
 * the service or the script into plain advice.
 */
import type { Texts } from '../tables'

/**
 * Two error keys end in a colon and a space, which belong to the key, so trimming them changes the
 * entry's name. Their values end the same way to leave room for a detail, such as the forbidden
 * word or the frame count. A frame may last 1 to 255 hundredths of a second, so 255 means 2.55
 * seconds. The limit of 16000 characters appears in the Italian text but not in its key, so a
 * changed limit has to be corrected here by hand. Both Worker failures share one text because the
 * user can do nothing different about them.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'Effetti IA',
  'AI 灯效已生成完成，点击查看预览。': 'Il tuo effetto è pronto.',
  '打开 AI 灯效': 'Guardalo',

  创意输入: 'La tua idea',
  '例如：赛博霓虹、深海之光......': 'Città al neon, mare profondo…',
  灵感描述: 'Descrizione',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Descrivi l’effetto che vuoi: onde verdi e viola che scorrono come un’aurora boreale…',
  绘图程序: 'Script di disegno',
  '在此粘贴 JavaScript 灯效程序': 'Incolla qui uno script di disegno in JavaScript',
  使用自己的绘图程序: 'Usa uno script di disegno',
  立即生成灯效: 'Crea l’effetto',
  'AI正在构思中...': 'Creazione…',
  保存中: 'Salvataggio',
  灵感提示: 'Qualche idea',
  极光般流动的绿色和紫色渐变: 'Aurora boreale verde e viola',
  从键盘中心扩散的蓝色波纹: 'Cerchi blu che si allargano dal centro',
  忽明忽暗的红色和橙色火焰: 'Un fuoco tremolante rosso e arancione',

  离线小恐龙游戏: 'Gioco del dinosauro',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Il tuo effetto è in preparazione. Intanto, una partita? Si comincia con la barra spaziatrice.',
  查看生成灯效: 'Mostra l’effetto',
  等待灵感降临: 'In attesa di un’idea',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Descrivila a sinistra e guardala qui sulla tua tastiera.',
  在键盘上预览: 'Mostra sulla tastiera',
  '此键盘只能保存一张图片，因此灯效不会动': 'Questa tastiera salva una sola immagine, perciò l’effetto non si muove',

  个人作品库: 'I miei effetti IA',
  暂无作品: 'Non c’è ancora niente di salvato',
  '跳至{page}页': 'Pagina {page}',
  跳转页码: 'Vai alla pagina',
  未命名灯效: 'Effetto senza nome',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Il servizio IA non risponde. Riprova più tardi.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Il servizio IA non ha inviato nessun effetto. Riprova.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Nessuno degli effetti creati dall’IA funziona. Prova con un’altra descrizione.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Prima incolla uno script di disegno',
  请先描述想要的灯效: 'Prima descrivi l’effetto',
  'LLM 没有返回可执行代码': 'Lo script è vuoto',
  'LLM 返回的代码过长，已拒绝执行': 'Lo script è troppo lungo: può avere al massimo 16000 caratteri',
  '检测到不允许的语法或全局能力: ': 'In uno script di disegno non è consentito: ',
  颜色值无效: 'Lo script usa un colore che non è un numero',
  帧延迟无效: 'Lo script dà a un frame una durata che non è un numero',
  '帧延迟必须在 1-255 cs 范围内': 'Un frame dura da 1 a 255 centesimi di secondo',
  'AI Canvas 灯效代码执行超时': 'Lo script impiega troppo tempo',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Lo script non disegna niente',
  '帧数超过限制: ': 'Lo script disegna troppi frame: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Impossibile eseguire lo script',
  'Canvas 灯效沙箱 Worker 错误': 'Impossibile eseguire lo script',
  启用灯效: 'Attiva',
}

export default texts
