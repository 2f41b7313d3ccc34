/*
 * Supplies the German wording for choosing the system of the Fn layer and for taking away what a
 * key does together with Fn.
 */
import type { Texts } from '../tables'

/**
 * The third removal text quotes „Tasten zurücksetzen“, a label that this table does not define, so
 * a change of that label has to be repeated here.
 */
export default {
  系统: 'System',
  '选择系统后，键盘也会切换到该系统': 'Stellt auch die Tastatur auf dieses System um.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'Die Tastatur hat keine Fn-Ebene für dieses System. Wählen Sie oben ein anderes.',

  清空功能: 'Funktion entfernen',
  清空功能说明文本_1:
    'Wählen Sie oben eine Taste, und entfernen Sie ihre Funktion. Zusammen mit Fn bewirkt sie dann nichts mehr.',
  清空功能说明文本_2: 'Systemtasten behalten ihre Funktion.',
  清空功能说明文本_3:
    'Um das rückgängig zu machen, wählen Sie die Taste erneut, und klicken Sie auf „Tasten zurücksetzen“.',
} satisfies Texts<'fn-layer'>
