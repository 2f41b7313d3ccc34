/*
 * Gives the Dutch texts for preset switch modes, rapid trigger stability, the travel test, travel
 * calibration and dead zones. Calibration is the one part with a sequence: start, press each key
 * fully and release it, then finish.
 */
import type { Texts } from '../tables'

/**
 * Placeholders go by name, not position: the Dutch puts {done} before {total}, the reverse of the
 * key, so 12 of 80 reads "12 van 80 toetsen". Wired and wireless calibration need separate texts,
 * since the wireless one can't tell the user to wait until the keys are filled and says to plug in
 * the cable to see progress. Both quote the button “Voltooien”, which is the value of 完成校准, so
 * rename them together.
 */
const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Voor\u00ADinstellingen',
  舒适模式: 'Comfort',
  灵敏模式: 'Gevoelig',
  游戏模式: 'Gaming',
  自定义模式: 'Aangepast',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Voorkomt dat een ingedrukte toets snel aan en uit gaat.\nHogere niveaus zijn stabieler, maar reageren iets later.',

  // Travel test
  行程测试: 'Aanslag testen',
  行程: 'Aanslag',
  按键测试: 'Toetsen testen',
  输入值: 'Tot nu toe getypt',
  按下键盘上的按键: 'Druk op toetsen op het toetsenbord',
  开启后显示按下的按键: 'Schakel dit in om te zien welke toetsen ingedrukt zijn',

  // Travel calibration
  行程校准弹窗标题: 'Aanslag kalibreren',
  行程校准提示文本_有线模式:
    'Druk alle toetsen een voor een helemaal in en laat ze weer los, tot ze allemaal gevuld zijn. Klik dan op “Voltooien”.',
  行程校准提示文本_无线模式:
    'Druk alle toetsen een voor een helemaal in en laat ze weer los. Klik dan op “Voltooien”. Sluit de kabel aan om te zien welke toetsen klaar zijn.',
  正在启动行程校准: 'Starten…',
  开始校准: 'Beginnen',
  完成校准: 'Voltooien',
  行程校准已完成: 'Kalibratie voltooid',
  '{total}个按键已校准{done}个': '{done} van {total} toetsen',
  '不用鼠标时，按住Esc一秒可完成校准': 'Zonder muis: houd Esc een seconde ingedrukt om te voltooien',

  // Dead zones
  按键底部死区设定: 'Dode zones',
  死区设定说明:
    'In een dode zone telt beweging niet mee. De bovenste voorkomt dat een lichte aanraking een toets activeert. De onderste houdt een ingedrukte toets stabiel.',
  顶部死区为0时的提示文本: 'Bij 0 kan zelfs een lichte aanraking de toets activeren.',
  底部死区为0时的提示文本: 'Bij 0 kan een ingedrukte toets gaan haperen.',
  底部死区: 'Onder',
  更换键盘轴体之后:
    'Heb je switches vervangen? Kies dan de toetsen en geef aan welke switch er nu in zit, zodat de aanslag goed wordt gemeten.',
}

export default texts
