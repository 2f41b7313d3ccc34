/*
 * Supplies the Dutch texts for making a light effect from a description or a pasted script, for
 * the game offered during the wait, for the saved effects and for the errors on the way. Many
 * error keys are complete messages, with their spaces and punctuation, so a message reworded where
 * it arises no longer finds its Dutch text.
 */
import type { Texts } from '../tables'

/**
 * The limits are written into the sentences: 16000 characters for a script and 1 to 255 hundredths
 * of a second for a frame, so 0.01 to 2.55 seconds. Changing a limit means changing its text as
 * well. '检测到不允许的语法或全局能力: ' and '帧数超过限制: ' end in a space, in the key and in the value, which
 * leaves room for a detail behind them. Both Worker errors share one Dutch sentence, so the user's
 * message does not tell which of them occurred.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'AI-effecten',
  'AI 灯效已生成完成，点击查看预览。': 'Je lichteffect is klaar.',
  '打开 AI 灯效': 'Bekijken',

  创意输入: 'Jouw idee',
  '例如：赛博霓虹、深海之光......': 'Neonstad, diepzee…',
  灵感描述: 'Beschrijving',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Beschrijf het effect dat je wilt: groene en paarse golven die stromen als het noorderlicht…',
  绘图程序: 'Script',
  '在此粘贴 JavaScript 灯效程序': 'Plak hier een script in JavaScript',
  使用自己的绘图程序: 'Liever een eigen script gebruiken',
  立即生成灯效: 'Effect maken',
  'AI正在构思中...': 'Effect wordt gemaakt…',
  保存中: 'Opslaan…',
  灵感提示: 'Een paar ideeën',
  极光般流动的绿色和紫色渐变: 'Noorderlicht in groen en paars',
  从键盘中心扩散的蓝色波纹: 'Blauwe ringen die zich vanuit het midden verspreiden',
  忽明忽暗的红色和橙色火焰: 'Flakkerend vuur in rood en oranje',

  离线小恐龙游戏: 'Dinospel',
  '生成中，先玩一局小恐龙吧（空格键开始）': 'Je effect wordt gemaakt. Zin in een spelletje? Start met de spatiebalk.',
  查看生成灯效: 'Effect tonen',
  等待灵感降临: 'Wachten op je idee',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Beschrijf het links en zie het hier op je toetsenbord.',
  在键盘上预览: 'Op het toetsenbord tonen',
  '此键盘只能保存一张图片，因此灯效不会动': 'Dit toetsenbord bewaart maar één afbeelding, dus het effect beweegt niet',

  个人作品库: 'Mijn AI-effecten',
  暂无作品: 'Er is nog niets opgeslagen',
  '跳至{page}页': 'Pagina {page}',
  跳转页码: 'Naar pagina',
  未命名灯效: 'Naamloos effect',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'De AI-dienst reageert niet. Probeer het later opnieuw.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'De AI-dienst heeft geen lichteffect gestuurd. Probeer het opnieuw.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Geen van de effecten die de AI-dienst heeft gemaakt, kan worden getoond. Probeer het met andere woorden.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Plak eerst een script',
  请先描述想要的灯效: 'Beschrijf eerst het effect',
  'LLM 没有返回可执行代码': 'Er is geen script',
  'LLM 返回的代码过长，已拒绝执行': 'Het script is te lang: het mag maximaal 16000 tekens hebben',
  '检测到不允许的语法或全局能力: ': 'Dit mag niet in een script staan: ',
  颜色值无效: 'Het script gebruikt een kleur die geen getal is',
  帧延迟无效: 'Het script geeft een frame een duur die geen getal is',
  '帧延迟必须在 1-255 cs 范围内': 'Een frame duurt 1 tot 255 honderdste van een seconde',
  'AI Canvas 灯效代码执行超时': 'Het script doet er te lang over',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Het script tekent niets',
  '帧数超过限制: ': 'Het script tekent te veel frames: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Het script kon niet worden uitgevoerd',
  'Canvas 灯效沙箱 Worker 错误': 'Het script kon niet worden uitgevoerd',
  启用灯效: 'Inschakelen',
}

export default texts
