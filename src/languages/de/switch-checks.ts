/*
 * Provides the German texts for preset modes, rapid trigger stability, the travel test,
 * calibration and dead zones of a keyboard. Calibration has one text per connection: over the
 * cable the user presses keys until all are filled, while without it the keys already done cannot
 * be seen, so that text does not tell the user to wait for it.
 */
import type { Texts } from '../tables'

/**
 * The progress text names its placeholders, so German can turn their order round: with {done} at
 * 12 and {total} at 68 it reads '12 von 68 Tasten'. The two hints on a dead zone of 0 are not
 * interchangeable, since the upper zone guards against light touches and the lower one against
 * bouncing of a pressed key.
 */
export default {
  // Preset modes
  预设模式: 'Voreinstellungen',
  舒适模式: 'Komfort',
  灵敏模式: 'Empfindlich',
  游戏模式: 'Gaming',
  自定义模式: 'Eigene',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Verhindert, dass eine gehaltene Taste kurz aussetzt.\nHöhere Stufen sind stabiler, reagieren aber etwas später.',

  // Travel test
  行程测试: 'Hubtest',
  行程: 'Hub',
  按键测试: 'Tastentest',
  输入值: 'Bisher getippt',
  按下键盘上的按键: 'Drücken Sie Tasten auf der Tastatur',
  开启后显示按下的按键: 'Schalten Sie ihn ein, um gedrückte Tasten zu sehen',

  // Travel calibration
  行程校准弹窗标题: 'Hubkalibrierung',
  行程校准提示文本_有线模式:
    'Drücken Sie nacheinander jede Taste ganz durch, und lassen Sie sie los, bis alle gefüllt sind. Klicken Sie dann auf „Fertig“.',
  行程校准提示文本_无线模式:
    'Drücken Sie nacheinander jede Taste ganz durch, und lassen Sie sie los. Klicken Sie dann auf „Fertig“. Schließen Sie das Kabel an, um zu sehen, welche Tasten schon kalibriert sind.',
  正在启动行程校准: 'Startet …',
  开始校准: 'Beginnen',
  完成校准: 'Fertig',
  行程校准已完成: 'Kalibrierung abgeschlossen',
  '{total}个按键已校准{done}个': '{done} von {total} Tasten',
  '不用鼠标时，按住Esc一秒可完成校准': 'Ohne Maus: Halten Sie Esc eine Sekunde lang, um die Kalibrierung zu beenden',

  // Dead zones
  按键底部死区设定: 'Totzonen',
  死区设定说明:
    'Bewegungen in einer Totzone werden ignoriert. Die obere verhindert, dass eine leichte Berührung die Taste auslöst. Die untere hält eine gedrückte Taste stabil.',
  顶部死区为0时的提示文本: 'Bei 0 kann schon eine leichte Berührung die Taste auslösen.',
  底部死区为0时的提示文本: 'Bei 0 kann eine gedrückte Taste prellen.',
  底部死区: 'Unten',
  更换键盘轴体之后:
    'Wählen Sie nach dem Wechsel von Schaltern deren Tasten aus, und geben Sie den neuen Schaltertyp an. Nur so wird ihr Hub richtig gemessen.',
} satisfies Texts<'switch-checks'>
