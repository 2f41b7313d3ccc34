/*
 * Polish texts for describing a lighting effect to an AI service, or pasting a JavaScript drawing
 * program, and for previewing and saving the result. They cover the waiting time, with a small
 * game to pass it, and the list of saved effects. The rest turns failures into sentences a user
 * can act on: no answer from the service, a program that breaks the rules, or one that draws
 * nothing.
 */
import type { Texts } from '../tables'

/**
 * Several keys are complete error messages, so they have to match the raised text exactly, spaces
 * included. The braces around "javascript" in one of them are literal JSON, not a placeholder like
 * {page}. Two keys and their values end in a colon and a space, leaving room for a detail: with
 * 300 added, the frame limit text ends in "klatek: 300". Frame time is counted in hundredths of a
 * second, so the range 1 to 255 means 10 ms to 2.55 s.
 */
export default {
  AI灯效: 'Efekty AI',
  'AI 灯效已生成完成，点击查看预览。': 'Efekt świetlny jest gotowy.',
  '打开 AI 灯效': 'Zobacz',

  创意输入: 'Twój pomysł',
  '例如：赛博霓虹、深海之光......': 'Neonowe miasto, głębia oceanu…',
  灵感描述: 'Opis',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Opisz efekt, na przykład: zielone i fioletowe fale, które płyną jak zorza polarna…',
  绘图程序: 'Program rysujący',
  '在此粘贴 JavaScript 灯效程序': 'Wklej tu program rysujący w JavaScripcie',
  使用自己的绘图程序: 'Użyj własnego programu rysującego',
  立即生成灯效: 'Utwórz efekt',
  'AI正在构思中...': 'Tworzenie…',
  保存中: 'Zapisywanie',
  灵感提示: 'Kilka pomysłów',
  极光般流动的绿色和紫色渐变: 'Zorza polarna w zieleni i fiolecie',
  从键盘中心扩散的蓝色波纹: 'Niebieskie kręgi rozchodzące się ze środka',
  忽明忽暗的红色和橙色火焰: 'Migoczący czerwono-pomarańczowy ogień',

  离线小恐龙游戏: 'Gra z dinozaurem',
  '生成中，先玩一局小恐龙吧（空格键开始）': 'Efekt powstaje. Może w tym czasie partyjka? Zacznij spacją.',
  查看生成灯效: 'Pokaż efekt',
  等待灵感降临: 'Czekamy na pomysł',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Opisz go po lewej, a tutaj zobaczysz go na klawiaturze.',
  在键盘上预览: 'Pokaż na klawiaturze',
  '此键盘只能保存一张图片，因此灯效不会动': 'Ta klawiatura przechowuje tylko jeden obraz, więc efekt się nie porusza',

  个人作品库: 'Moje efekty AI',
  暂无作品: 'Nic jeszcze nie zapisano',
  '跳至{page}页': 'Strona {page}',
  跳转页码: 'Przejdź do strony',
  未命名灯效: 'Efekt bez nazwy',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Usługa AI nie odpowiada. Spróbuj ponownie później.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Usługa AI nie przysłała efektu świetlnego. Spróbuj ponownie.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Żadnego z efektów przygotowanych przez usługę AI nie da się pokazać. Spróbuj opisać go inaczej.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Najpierw wklej program rysujący',
  请先描述想要的灯效: 'Najpierw opisz efekt',
  'LLM 没有返回可执行代码': 'Brak programu',
  'LLM 返回的代码过长，已拒绝执行': 'Program jest za długi: może mieć najwyżej 16 000 znaków',
  '检测到不允许的语法或全局能力: ': 'Program rysujący nie może zawierać: ',
  颜色值无效: 'Program podaje kolor, który nie jest liczbą',
  帧延迟无效: 'Program podaje czas klatki, który nie jest liczbą',
  '帧延迟必须在 1-255 cs 范围内': 'Klatka trwa od 1 do 255 setnych sekundy',
  'AI Canvas 灯效代码执行超时': 'Program działa zbyt długo',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Program niczego nie rysuje',
  '帧数超过限制: ': 'Program rysuje za dużo klatek: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Nie udało się uruchomić programu',
  'Canvas 灯效沙箱 Worker 错误': 'Nie udało się uruchomić programu',
  启用灯效: 'Włącz',
} satisfies Texts<'ai-effects'>
