/*
 * Italian texts for choosing the system of the Fn layer and for removing functions from its keys.
 */
import type { Texts } from '../tables'

/**
 * The instructions say « qui sopra », so they rely on the keyboard being drawn above them.
 */
const texts: Texts<'fn-layer'> = {
  系统: 'Sistema',
  '选择系统后，键盘也会切换到该系统': 'Se scegli un sistema, anche la tastiera passa a quel sistema.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'La tastiera non ha un layer Fn per questo sistema. Scegline un altro qui sopra.',

  清空功能: 'Rimuovi funzione',
  清空功能说明文本_1:
    'Scegli un tasto sulla tastiera qui sopra e rimuovi la sua funzione. Premuto con Fn, non farà più nulla.',
  清空功能说明文本_2: 'I tasti di sistema mantengono la loro funzione.',
  清空功能说明文本_3: 'Per annullare, scegli di nuovo il tasto e premi “Ripristina tasti”.',
}

export default texts
