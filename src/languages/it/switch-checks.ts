/*
 * Provides the Italian texts for preset modes, Rapid Trigger stability, the travel test, travel
 * calibration and dead zones of keyboard switches. Calibration has separate instructions for cable
 * and wireless use, since only with the cable can the user see which keys are done.
 */
import type { Texts } from '../tables'

/**
 * The progress text reverses the order of its key: with {total} 68 and {done} 12 it reads “Tasti:
 * 12 su 68”, so values must be filled in by name, not by position. Both calibration instructions
 * quote “Fine”, the value of 完成校准, and would mislead if that label alone were renamed.
 */
const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Preset',
  舒适模式: 'Comfort',
  灵敏模式: 'Sensibile',
  游戏模式: 'Gaming',
  自定义模式: 'Personalizzato',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Evita che un tasto tenuto premuto si attivi e disattivi di continuo.\nI livelli più alti sono più stabili, ma reagiscono un po’ più tardi.',

  // Travel test
  行程测试: 'Test della corsa',
  行程: 'Corsa',
  按键测试: 'Test dei tasti',
  输入值: 'Testo digitato',
  按下键盘上的按键: 'Premi i tasti della tastiera',
  开启后显示按下的按键: 'Attivalo per vedere quali tasti sono premuti',

  // Travel calibration
  行程校准弹窗标题: 'Calibrazione della corsa',
  行程校准提示文本_有线模式:
    'Premi ogni tasto fino in fondo e rilascialo, uno dopo l’altro, finché non si riempiono tutti. Poi premi “Fine”.',
  行程校准提示文本_无线模式:
    'Premi ogni tasto fino in fondo e rilascialo, uno dopo l’altro. Poi premi “Fine”. Collega il cavo per vedere quali tasti sono già calibrati.',
  正在启动行程校准: 'Avvio…',
  开始校准: 'Inizia',
  完成校准: 'Fine',
  行程校准已完成: 'Calibrazione completata',
  '{total}个按键已校准{done}个': 'Tasti: {done} su {total}',
  '不用鼠标时，按住Esc一秒可完成校准': 'Senza mouse: tieni premuto Esc per un secondo per finire',

  // Dead zones
  按键底部死区设定: 'Zone morte',
  死区设定说明:
    'In una zona morta il movimento viene ignorato. Quella superiore evita che un tocco leggero prema il tasto. Quella inferiore tiene stabile il tasto mentre è premuto.',
  顶部死区为0时的提示文本: 'Con 0, anche un tocco leggero può premere il tasto.',
  底部死区为0时的提示文本: 'Con 0, un tasto tenuto premuto può rilasciarsi da solo.',
  底部死区: 'Inferiore',
  更换键盘轴体之后:
    'Se hai cambiato gli switch, scegli i loro tasti e indica quale switch hanno ora, così la corsa viene misurata bene.',
}

export default texts
