/*
 * Supplies the German texts for lighting effects made from a description by an AI service or from
 * the user's own script. They follow the work from the idea, through the wait with its small game,
 * to the preview and the saved collection. The errors fall into two groups: the service did not
 * answer or sent nothing usable, or a script was refused, failed or drew nothing. Many of these
 * keys are whole error messages, so they must match the raised message character for character.
 */
import type { Texts } from '../tables'

/**
 * Two keys end in a colon and a space, and so do their texts, because a detail is to follow, such
 * as the number of frames. Trimming the space from either key would break the lookup. “16.000” is
 * sixteen thousand in German notation. The frame duration is in hundredths of a second, so 1 to
 * 255 means 0.01 to 2.55 seconds.
 */
export default {
  AI灯效: 'KI-Effekte',
  'AI 灯效已生成完成，点击查看预览。': 'Ihr Lichteffekt ist fertig.',
  '打开 AI 灯效': 'Ansehen',

  创意输入: 'Ihre Idee',
  '例如：赛博霓虹、深海之光......': 'Neonstadt, Tiefsee …',
  灵感描述: 'Beschreibung',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Beschreiben Sie den gewünschten Effekt: grüne und violette Wellen, die wie Nordlichter fließen …',
  绘图程序: 'Skript',
  '在此粘贴 JavaScript 灯效程序': 'Fügen Sie hier ein Skript in JavaScript ein',
  使用自己的绘图程序: 'Eigenes Skript verwenden',
  立即生成灯效: 'Effekt erstellen',
  'AI正在构思中...': 'Wird erstellt …',
  保存中: 'Wird gespeichert',
  灵感提示: 'Einige Ideen',
  极光般流动的绿色和紫色渐变: 'Nordlichter in Grün und Violett',
  从键盘中心扩散的蓝色波纹: 'Blaue Ringe, die sich von der Mitte ausbreiten',
  忽明忽暗的红色和橙色火焰: 'Ein flackerndes Feuer in Rot und Orange',

  离线小恐龙游戏: 'Dinosaurierspiel',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Ihr Effekt wird erstellt. Wie wäre es solange mit einem Spiel? Die Leertaste startet es.',
  查看生成灯效: 'Effekt anzeigen',
  等待灵感降临: 'Warten auf eine Idee',
  '在左侧输入你的想法，AI将为你渲染灯效':
    'Beschreiben Sie links Ihre Idee, und sehen Sie hier, wie sie auf Ihrer Tastatur aussieht.',
  在键盘上预览: 'Auf der Tastatur anzeigen',
  '此键盘只能保存一张图片，因此灯效不会动':
    'Diese Tastatur speichert nur ein einzelnes Bild, darum bewegt sich der Effekt nicht',

  个人作品库: 'Meine KI-Effekte',
  暂无作品: 'Noch nichts gespeichert',
  '跳至{page}页': 'Seite {page}',
  跳转页码: 'Zu Seite gehen',
  未命名灯效: 'Unbenannter Effekt',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Der KI-Dienst antwortet nicht. Bitte versuchen Sie es später erneut.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Der KI-Dienst hat keinen Lichteffekt gesendet. Bitte versuchen Sie es erneut.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Keiner der Effekte, die der KI-Dienst erstellt hat, lässt sich anzeigen. Bitte versuchen Sie es mit anderen Worten.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Fügen Sie zuerst ein Skript ein',
  请先描述想要的灯效: 'Beschreiben Sie zuerst den Effekt',
  'LLM 没有返回可执行代码': 'Das Skript ist leer',
  'LLM 返回的代码过长，已拒绝执行': 'Das Skript ist zu lang: Es darf höchstens 16.000 Zeichen haben',
  '检测到不允许的语法或全局能力: ': 'In einem Skript nicht erlaubt: ',
  颜色值无效: 'Das Skript verwendet eine Farbe, die keine Zahl ist',
  帧延迟无效: 'Das Skript verwendet eine Frame-Dauer, die keine Zahl ist',
  '帧延迟必须在 1-255 cs 范围内': 'Ein Frame dauert 1 bis 255 Hundertstelsekunden',
  'AI Canvas 灯效代码执行超时': 'Das Skript braucht zu lange',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Das Skript zeichnet nichts',
  '帧数超过限制: ': 'Das Skript zeichnet zu viele Frames: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Das Skript konnte nicht ausgeführt werden',
  'Canvas 灯效沙箱 Worker 错误': 'Das Skript konnte nicht ausgeführt werden',
  启用灯效: 'Aktivieren',
} satisfies Texts<'ai-effects'>
