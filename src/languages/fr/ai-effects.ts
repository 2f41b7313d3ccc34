/*
 * Supplies the French wording for making a keyboard light effect with AI: describing it or pasting
 * a JavaScript drawing program, waiting, previewing, and keeping the result. The import is type
 * only and vanishes when compiled, so at run time the module just builds one object of strings and
 * exports it.
 */
import type { Texts } from '../tables'

/**
 * A value that ends in a colon and a space is a prefix for text joined after it, so the trailing
 * space must stay. The limit of 16 000 characters stands in the French but not in its key, so it
 * has to be changed here by hand if the limit changes. Frame times are in hundredths of a second:
 * 255 is 2.55 s. « Décrivez-la » takes its feminine from « une idée » in the entry before it, so
 * those two strings change together.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'Effets IA',
  'AI 灯效已生成完成，点击查看预览。': 'Votre effet lumineux est prêt.',
  '打开 AI 灯效': 'Voir l’effet',

  创意输入: 'Votre idée',
  '例如：赛博霓虹、深海之光......': 'Ville au néon, abysses…',
  灵感描述: 'Description',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Décrivez l’effet voulu : des vagues vertes et violettes qui ondulent comme une aurore boréale…',
  绘图程序: 'Programme de dessin',
  '在此粘贴 JavaScript 灯效程序': 'Collez ici un programme de dessin en JavaScript',
  使用自己的绘图程序: 'Utiliser un programme de dessin',
  立即生成灯效: 'Créer l’effet',
  'AI正在构思中...': 'Création…',
  保存中: 'Enregistrement…',
  灵感提示: 'Quelques idées',
  极光般流动的绿色和紫色渐变: 'Aurore boréale verte et violette',
  从键盘中心扩散的蓝色波纹: 'Cercles bleus qui partent du centre',
  忽明忽暗的红色和橙色火焰: 'Feu vacillant rouge et orange',

  离线小恐龙游戏: 'Jeu du dinosaure',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Votre effet est en cours de création. Une partie en attendant ? La barre d’espace la lance.',
  查看生成灯效: 'Afficher l’effet',
  等待灵感降临: 'En attente d’une idée',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Décrivez-la à gauche, et voyez-la ici sur votre clavier.',
  在键盘上预览: 'Afficher sur le clavier',
  '此键盘只能保存一张图片，因此灯效不会动': 'Ce clavier ne garde qu’une seule image, l’effet ne bouge donc pas',

  个人作品库: 'Mes effets IA',
  暂无作品: 'Rien d’enregistré pour l’instant',
  '跳至{page}页': 'Page {page}',
  跳转页码: 'Aller à la page',
  未命名灯效: 'Effet sans nom',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Le service d’IA ne répond pas. Réessayez plus tard.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Le service d’IA n’a pas envoyé d’effet. Réessayez.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Aucun des effets créés par le service d’IA ne peut être affiché. Essayez une autre description.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Collez d’abord un programme de dessin',
  请先描述想要的灯效: 'Décrivez d’abord l’effet',
  'LLM 没有返回可执行代码': 'Il n’y a pas de programme',
  'LLM 返回的代码过长，已拒绝执行': 'Le programme est trop long : il est limité à 16 000 caractères',
  '检测到不允许的语法或全局能力: ': 'Un programme de dessin ne peut pas contenir ceci : ',
  颜色值无效: 'Le programme utilise une couleur qui n’est pas un nombre',
  帧延迟无效: 'Le programme donne à une frame une durée qui n’est pas un nombre',
  '帧延迟必须在 1-255 cs 范围内': 'Une frame dure de 1 à 255 centièmes de seconde',
  'AI Canvas 灯效代码执行超时': 'Le programme prend trop de temps',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Le programme ne dessine rien',
  '帧数超过限制: ': 'Le programme dessine trop de frames : ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Impossible d’exécuter le programme',
  'Canvas 灯效沙箱 Worker 错误': 'Impossible d’exécuter le programme',
  启用灯效: 'Activer',
}

export default texts
