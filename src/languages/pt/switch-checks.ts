/*
 * Provides the Portuguese texts for switch presets, the travel and key tests, calibration and dead
 * zones. The calibration hints name the button “Concluir”, so they have to change together with
 * 完成校准.
 */
import type { Texts } from '../tables'

/**
 * '{total}个按键已校准{done}个' gives the total first, but the Portuguese puts {done} first: 12 of 68
 * reads "12 de 68 teclas". This works only when placeholders are filled by name, not by position.
 * The soft hyphen in "Personalizado" allows a break after "Persona". With a cable the calibration
 * text can ask for all keys to look full; the wireless one tells the user to connect the cable to
 * see that progress.
 */
const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Modos prontos',
  舒适模式: 'Conforto',
  灵敏模式: 'Sensível',
  游戏模式: 'Jogos',
  自定义模式: 'Persona\u00ADlizado',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Evita que uma tecla pressionada fique ligando e desligando.\nNíveis mais altos são mais estáveis, mas reagem um pouco mais tarde.',

  // Travel test
  行程测试: 'Teste de profundidade',
  行程: 'Profundidade',
  按键测试: 'Teste de teclas',
  输入值: 'Texto digitado',
  按下键盘上的按键: 'Pressione teclas no teclado',
  开启后显示按下的按键: 'Ative para ver quais teclas estão pressionadas',

  // Travel calibration
  行程校准弹窗标题: 'Calibração',
  行程校准提示文本_有线模式:
    'Pressione cada tecla até o fundo e solte, uma após a outra, até todas estarem cheias. Depois, clique em “Concluir”.',
  行程校准提示文本_无线模式:
    'Pressione cada tecla até o fundo e solte, uma após a outra. Depois, clique em “Concluir”. Conecte o cabo para ver quais teclas já estão prontas.',
  正在启动行程校准: 'Iniciando…',
  开始校准: 'Começar',
  完成校准: 'Concluir',
  行程校准已完成: 'Calibração concluída',
  '{total}个按键已校准{done}个': '{done} de {total} teclas',
  '不用鼠标时，按住Esc一秒可完成校准': 'Sem mouse: segure Esc por um segundo para concluir',

  // Dead zones
  按键底部死区设定: 'Zonas mortas',
  死区设定说明:
    'O movimento em uma zona morta é ignorado. A superior evita que um toque leve acione a tecla. A inferior mantém a tecla estável enquanto está pressionada.',
  顶部死区为0时的提示文本: 'Em 0, até um toque leve pode acionar a tecla.',
  底部死区为0时的提示文本: 'Em 0, uma tecla mantida pressionada pode oscilar.',
  底部死区: 'Inferior',
  更换键盘轴体之后:
    'Se você trocou switches, escolha as teclas e indique qual switch elas têm agora, para que a profundidade seja medida corretamente.',
}

export default texts
