/*
 * Provides the Portuguese texts for the actuation, Rapid Trigger, vibration and calibration of a
 * mouse's two main buttons. The keys are prefixed names instead of source sentences, so a key does
 * not show its full meaning and has to be read together with its text.
 */
import type { Texts } from '../tables'

/**
 * The three 不同提示 entries cover two buttons with unequal values: the value of the button last
 * chosen on its own is shown, and a change goes to both. The calibration steps are one string
 * split by \n, and {dot} marks a spot to be filled in the second step. "Desligada" is feminine
 * because it describes "Vibração".
 */
const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Ambos os botões',
  鼠标磁轴_Tab左键: 'Esquerdo',
  鼠标磁轴_Tab右键: 'Direito',
  鼠标磁轴_读取当前配置: 'Ler do mouse',
  鼠标磁轴_行程与测试区块: 'Atuação',
  鼠标磁轴_行程测试说明: 'Mostra até onde os botões esquerdo e direito estão pressionados.',
  鼠标磁轴_左右键行程不同提示:
    'Os dois botões têm pontos de atuação diferentes. Aqui aparece o do último botão escolhido individualmente. As alterações valem para os dois.',
  鼠标磁轴_短按: 'Raso',
  鼠标磁轴_长按: 'Fundo',
  鼠标磁轴_按下: 'Atuação',
  鼠标磁轴_抬起: 'Liberação',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'O botão responde ao mudar de direção. Quanto menor o intervalo, mais rápido.',
  鼠标磁轴_左右键快速触发不同提示:
    'Os dois botões têm ajustes diferentes de Rapid Trigger. Aqui aparece o do último botão escolhido individualmente. As alterações valem para os dois.',
  鼠标磁轴_快: 'Rápido',
  鼠标磁轴_慢: 'Lento',
  鼠标磁轴_触觉反馈: 'Vibração',
  鼠标磁轴_触觉强度关: 'Desligada',
  鼠标磁轴_触觉强度强: 'Forte',
  鼠标磁轴_左右键触觉反馈不同提示:
    'Os dois botões têm intensidades diferentes. Aqui aparece a do último botão escolhido individualmente. As alterações valem para os dois.',
  鼠标磁轴_间隔: 'Intervalo',
  鼠标磁轴_震动: 'Vibração',
  鼠标行程校准_操作步骤:
    'Clique em “Começar” e não toque em nenhum dos dois botões por dois segundos: o mouse aprende a posição de repouso deles.\nPressione até o fundo o botão esquerdo e o direito, um após o outro, até as duas marcas ficarem azuis {dot}\nQuando as duas marcas estiverem azuis, clique em “Concluir”.',
  鼠标行程校准_松开按键: 'O mouse está aprendendo a posição de repouso dos botões: não os pressione ainda.',
}

export default texts
