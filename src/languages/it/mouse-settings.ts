/*
 * Provides the Italian labels and explanations for a mouse's polling rate, DPI levels, sensor,
 * debounce, standby and lights. The data is constant, and the keys, mostly whole Chinese phrases,
 * are what ties a text to its use, so a key must stay as it is when its Italian changes.
 */
import type { Texts } from '../tables'

/**
 * Some values are deliberately narrower than their keys: 按键消抖 is just “Pulsanti” and 滚轮模拟 just
 * “Rotellina”, so neither mentions debouncing by itself. The figure 8000 in 真8K说明 is literal text,
 * not a placeholder, and has to be edited by hand. 读取设备配置 shares its wording with 鼠标磁轴_读取当前配置 in
 * magnetic-mouse.ts.
 */
const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Quante volte al secondo il mouse comunica dove si trova. Con un valore più alto il puntatore si muove in modo più fluido, ma si consumano più batteria e più risorse del computer.',
  鼠标高级设置: 'Avanzate',
  击杀模式: 'Modalità competitiva',
  击鲨竞技模式提示文本:
    'Il sensore legge la superficie più spesso. I movimenti veloci sono più precisi, ma la batteria dura meno.',
  DPI调节: 'DPI',
  角度调节: 'Angolo',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: di quanti punti si sposta il puntatore per ogni pollice percorso dal mouse. Più sono alti, più va lontano.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Scrivi il valore o usa il cursore. Il pallino sceglie il livello. Anche attivarlo lo sceglie, e ripristina il valore di fabbrica.',
  至少需要一个DPI: 'Almeno un livello DPI deve restare attivo',
  请开启DPI后设置: 'Prima attiva questo livello DPI',
  所有DPI档位都将恢复为出厂值: 'Tutti i livelli DPI torneranno ai valori di fabbrica.',
  传感器角度说明:
    'Se il puntatore sale o scende quando muovi il mouse di lato, ruota il sensore in base a come lo impugni.',

  // Performance
  防抖延迟: 'Antirimbalzo',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Aumenta il valore se una pressione fa due clic. Più è alto, più il clic è stabile.',
  滚轮模拟: 'Rotellina',
  按键消抖: 'Pulsanti',
  可任意设置屏幕倒计时: 'Quanto dura il timer sullo schermo del mouse.',
  屏幕倒计时: 'Timer',
  传感器: 'Sensore',
  静默高度: 'Distanza di lift-off',
  直线修正说明: 'Raddrizza i movimenti quasi dritti.',
  波纹修正说明: 'Attenua il tremolio del puntatore con DPI alti.',
  真8K说明: 'Comunica 8000 volte al secondo anche senza cavo, ma la batteria dura meno.',
  休眠: 'Standby',
  分钟: 'min',

  // Lights
  灯光开关: 'Luci',
  读取设备配置: 'Leggi dal mouse',
  音乐律动和光影只能在IOT模式下运行: 'Le luci seguono la musica e il monitor solo con il servizio IOT.',
}

export default texts
