/*
 * Gives the Spanish texts for making light effects from a description or from a pasted drawing
 * program, with a small game for the waiting time and a library for the results. The failures
 * follow the same path: the service may not answer, may send no program, or the program may be
 * refused, fail, run too long or draw nothing.
 */
import type { Texts } from '../tables'

/**
 * Many keys are full error messages, with mixed Chinese and ASCII punctuation that must be kept
 * exactly. Two of them end in a colon and a space, as do their texts, because a detail follows:
 * "El programa dibuja demasiados frames: 300". Messages about the program do not mention the AI,
 * even where the key says LLM, so they also fit a program that the user pasted. The frame time is
 * in hundredths of a second: the highest value, 255, is 2.55 seconds.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'Efectos con IA',
  'AI 灯效已生成完成，点击查看预览。': 'Tu efecto está listo.',
  '打开 AI 灯效': 'Verlo',

  创意输入: 'Tu idea',
  '例如：赛博霓虹、深海之光......': 'Ciudad de neón, fondo del mar…',
  灵感描述: 'Descripción',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Describe el efecto que quieres: ondas verdes y moradas que fluyen como una aurora boreal…',
  绘图程序: 'Programa de dibujo',
  '在此粘贴 JavaScript 灯效程序': 'Pega aquí un programa de dibujo en JavaScript',
  使用自己的绘图程序: 'Usar un programa de dibujo',
  立即生成灯效: 'Crear el efecto',
  'AI正在构思中...': 'Creando…',
  保存中: 'Guardando',
  灵感提示: 'Algunas ideas',
  极光般流动的绿色和紫色渐变: 'Aurora boreal en verde y morado',
  从键盘中心扩散的蓝色波纹: 'Anillos azules que salen del centro',
  忽明忽暗的红色和橙色火焰: 'Fuego parpadeante en rojo y naranja',

  离线小恐龙游戏: 'Juego del dinosaurio',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Tu efecto se está creando. ¿Una partida mientras tanto? Empieza con la barra espaciadora.',
  查看生成灯效: 'Ver el efecto',
  等待灵感降临: 'Esperando una idea',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Descríbela a la izquierda y mírala aquí en tu teclado.',
  在键盘上预览: 'Mostrar en el teclado',
  '此键盘只能保存一张图片，因此灯效不会动': 'Este teclado guarda una sola imagen, por eso el efecto no se mueve',

  个人作品库: 'Mis efectos con IA',
  暂无作品: 'Aún no hay nada guardado',
  '跳至{page}页': 'Página {page}',
  跳转页码: 'Ir a la página',
  未命名灯效: 'Efecto sin nombre',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'El servicio de IA no responde. Inténtalo más tarde.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'El servicio de IA no ha enviado ningún efecto. Inténtalo de nuevo.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Ninguno de los efectos que creó el servicio de IA se puede mostrar. Prueba con otras palabras.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Primero pega un programa de dibujo',
  请先描述想要的灯效: 'Primero describe el efecto',
  'LLM 没有返回可执行代码': 'No hay ningún programa',
  'LLM 返回的代码过长，已拒绝执行': 'El programa es demasiado largo: el máximo son 16 000 caracteres',
  '检测到不允许的语法或全局能力: ': 'Un programa de dibujo no puede contener esto: ',
  颜色值无效: 'El programa usa un color que no es un número',
  帧延迟无效: 'El programa muestra un frame durante un tiempo que no es un número',
  '帧延迟必须在 1-255 cs 范围内': 'Un frame dura de 1 a 255 centésimas de segundo',
  'AI Canvas 灯效代码执行超时': 'El programa tarda demasiado',
  '代码执行完成，但没有生成任何 Canvas 帧': 'El programa no dibuja nada',
  '帧数超过限制: ': 'El programa dibuja demasiados frames: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'No se pudo ejecutar el programa',
  'Canvas 灯效沙箱 Worker 错误': 'No se pudo ejecutar el programa',
  启用灯效: 'Activar',
}

export default texts
