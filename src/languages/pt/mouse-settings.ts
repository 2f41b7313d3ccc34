/*
 * Holds the Portuguese texts for the mouse's sensor, DPI, performance and light settings. Long
 * Chinese sentences serve as keys with their punctuation left out, which lets them stand as
 * property names without quotes.
 */
import type { Texts } from '../tables'

/**
 * The DPI text explains the value as points per inch: at 800 DPI, moving the mouse 2 inches moves
 * the pointer 1600 points. The hint about editing DPI also warns that switching a level on selects
 * it and restores its factory value, so a typed value does not survive that step. "min" is an
 * abbreviation and fits one minute as well as several.
 */
const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Quantas vezes por segundo o mouse informa sua posição. Com uma taxa maior, o ponteiro se move com mais suavidade, mas isso gasta mais bateria e mais processamento.',
  鼠标高级设置: 'Avançado',
  击杀模式: 'Modo competitivo',
  击鲨竞技模式提示文本:
    'O sensor lê a superfície com mais frequência. Os movimentos rápidos ficam mais precisos, mas isso gasta mais bateria.',
  DPI调节: 'DPI',
  角度调节: 'Ângulo',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: quantos pontos o ponteiro percorre a cada polegada de movimento do mouse. Quanto maior, mais longe ele vai.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Digite um valor ou arraste o controle deslizante. O ponto seleciona um nível. Ativá-lo também o seleciona e restaura o valor de fábrica.',
  至少需要一个DPI: 'Pelo menos um nível de DPI precisa ficar ativado',
  请开启DPI后设置: 'Ative primeiro este nível de DPI',
  所有DPI档位都将恢复为出厂值: 'Todos os níveis de DPI voltarão aos valores de fábrica.',
  传感器角度说明:
    'Se o ponteiro desvia para cima ou para baixo quando você move o mouse para o lado, gire o sensor de acordo com a sua pegada.',

  // Performance
  防抖延迟: 'Debounce',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Aumente o valor se um só clique valer por dois. Quanto maior, mais estável.',
  滚轮模拟: 'Roda',
  按键消抖: 'Botões',
  可任意设置屏幕倒计时: 'Quanto dura a contagem regressiva na tela do mouse.',
  屏幕倒计时: 'Contagem regressiva',
  传感器: 'Sensor',
  静默高度: 'Distância de elevação',
  直线修正说明: 'Endireita os movimentos quase retos.',
  波纹修正说明: 'Suaviza o tremor do ponteiro com DPI alto.',
  真8K说明: 'Envia a posição 8000 vezes por segundo também sem o cabo, o que gasta mais bateria.',
  休眠: 'Repouso',
  分钟: 'min',

  // Lights
  灯光开关: 'Iluminação',
  读取设备配置: 'Ler do mouse',
  音乐律动和光影只能在IOT模式下运行: 'A iluminação só acompanha a música e o monitor com o serviço IOT.',
}

/**
 * The 8000 reports per second named for 真8K come to one every 0.125 ms, which is why the text
 * mentions the battery.
 */
export default texts
