/*
 * Portuguese wording for keys that do more than one thing: dynamic keystroke with several depths,
 * hold and tap, toggle, and pairs of keys bound together. The dynamic keystroke strings name four
 * moments in a key's travel and, for each moment, what can happen up to the next one.
 */
import type { Texts } from '../tables'

/**
 * The two pair texts describe different results for the same gesture: in one the key pressed last
 * wins, in the other both take turns. Their keys begin alike, so take care to edit the right one.
 * The four moments run down, bottom, leaving bottom, up, and their texts only make sense in that
 * order.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Segurar / tocar',
  未选择按键: 'Nenhuma tecla',
  组合键最多可选择1个字符: 'Escolha uma tecla',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Pressiona teclas em várias profundidades',
  '请点击“+”设置何时触发': 'Clique em “+” para definir o acionamento',
  动态键程说明文本:
    'Um só toque na tecla pode acionar até quatro combinações.\nEscolha uma linha, as teclas dela e em que profundidade elas são pressionadas.\nPuxe a borda de um ponto para a direita para segurar as teclas por mais tempo (Shift + →).',
  按下到触发点: 'Ao descer, no ponto de atuação',
  按到底: 'Ao chegar ao fundo',
  离开底部: 'Ao sair do fundo',
  抬起到触发点: 'Ao subir, no ponto de atuação',
  无动作: 'nada',
  触发: 'pressionar uma vez',
  按住至下一点: 'segurar até o próximo ponto',
  按住并经过下一点: 'segurar além do próximo ponto',
  触发点设定: 'Ponto de atuação',
  设置按键起点和完全松开按键的触发点:
    'Até que profundidade a tecla precisa descer para o toque começar. Ele termina na mesma profundidade.',

  // Hold and tap
  按住: 'Segurar',
  单击: 'Tocar',
  单个按键实现2种功能: 'Uma tecla, duas funções',
  按住按键则按键持续触发: 'Tocar e segurar fazem coisas diferentes. Se um dos dois ficar vazio, vale a própria tecla.',
  调整按键时间: 'Duração mínima',
  调整触发按住键所需的时间: 'Quanto tempo a tecla precisa ficar pressionada para contar como segurada',

  // Toggle
  切换开关文本1: 'Um toque liga, o próximo desliga',
  切换开关文本2: 'As teclas ficam pressionadas, ou se repetem, até você pressionar esta tecla novamente.',

  // Pairs
  绑定2个选定的按键:
    'Escolha duas teclas no teclado acima. Com as duas pressionadas, só vale a que você pressionou por último.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Escolha duas teclas no teclado acima. Com as duas pressionadas, o teclado aciona uma de cada vez, alternando.',
  请选择按键1: 'Escolha a tecla 1',
  请选择按键2: 'Escolha a tecla 2',
  请选择不同的按键: 'Escolha duas teclas diferentes',
  请先恢复按键1: 'A tecla 1 já está vinculada. Restaure-a primeiro.',
  请先恢复按键2: 'A tecla 2 já está vinculada. Restaure-a primeiro.',
  当前按键已绑定SnapKey: 'Esta tecla está vinculada com SnapKey. Restaure-a primeiro.',
  当前按键已绑定MDS: 'Esta tecla está vinculada com MDS. Restaure-a primeiro.',
}

/**
 * `export default` can't carry a type annotation on a constant, so the table is declared first and
 * exported here with its declared type.
 */
export default texts
