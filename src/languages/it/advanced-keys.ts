/*
 * Italian texts for keys that do more than send one character: dynamic keystrokes along the
 * travel, hold and tap, toggles, and pairs of keys. Short labels name the choices, and longer
 * sentences explain how a key then behaves.
 */
import type { Texts } from '../tables'

/**
 * The four travel points run in the order of one press: down to the actuation point, reaching the
 * bottom, leaving it, and back up. An action « premuti fino al punto successivo » set on the first
 * point therefore holds the keys until the bottom is reached. The text for the minimum time starts
 * in lower case because it continues the label « Tempo minimo ». The two pair descriptions have
 * similar keys but opposite results: in one the last key pressed counts, in the other the keyboard
 * alternates both.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Pressione lunga\u00A0/\u00A0breve',
  未选择按键: 'Nessun tasto',
  组合键最多可选择1个字符: 'Scegli un tasto',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Preme tasti in vari punti della corsa',
  '请点击“+”设置何时触发': 'Con “+” scegli quando premere i tasti',
  动态键程说明文本:
    'Una sola pressione può attivare fino a quattro combinazioni.\nScegli una riga, i suoi tasti e i punti della corsa in cui vengono premuti.\nTrascina verso destra l’estremità di un punto per tenerli premuti più a lungo (Shift + →).',
  按下到触发点: 'Discesa al punto di attuazione',
  按到底: 'Arrivo in fondo',
  离开底部: 'Distacco dal fondo',
  抬起到触发点: 'Risalita al punto di attuazione',
  无动作: 'niente',
  触发: 'premuti una volta',
  按住至下一点: 'premuti fino al punto successivo',
  按住并经过下一点: 'premuti oltre il punto successivo',
  触发点设定: 'Punto di attuazione',
  设置按键起点和完全松开按键的触发点:
    'La pressione inizia quando il tasto scende sotto questo punto e finisce quando lo supera risalendo.',

  // Hold and tap
  按住: 'Lunga',
  单击: 'Breve',
  单个按键实现2种功能: 'Un tasto, due funzioni',
  按住按键则按键持续触发:
    'Una pressione lunga fa una cosa, una breve un’altra. Quella lasciata vuota ha l’effetto normale del tasto.',
  调整按键时间: 'Tempo minimo',
  调整触发按住键所需的时间: 'perché la pressione conti come lunga',

  // Toggle
  切换开关文本1: 'Si attiva con una pressione, si disattiva con la successiva',
  切换开关文本2: 'I tasti restano premuti, o vengono premuti di continuo, finché non premi di nuovo questo tasto.',

  // Pairs
  绑定2个选定的按键: 'Scegli due tasti sulla tastiera qui sopra. Quando sono premuti entrambi, conta solo l’ultimo.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Scegli due tasti sulla tastiera qui sopra. Quando sono premuti entrambi, la tastiera li alterna.',
  请选择按键1: 'Scegli il tasto 1',
  请选择按键2: 'Scegli il tasto 2',
  请选择不同的按键: 'Scegli due tasti diversi',
  请先恢复按键1: 'Il tasto 1 fa già parte di una coppia. Prima ripristinalo.',
  请先恢复按键2: 'Il tasto 2 fa già parte di una coppia. Prima ripristinalo.',
  当前按键已绑定SnapKey: 'Questo tasto usa già SnapKey. Prima ripristinalo.',
  当前按键已绑定MDS: 'Questo tasto usa già MDS. Prima ripristinalo.',
}

export default texts
