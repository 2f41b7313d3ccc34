/*
 * Supplies the Dutch texts for choosing the system of the Fn layer and for clearing a key's
 * function there. The note on undoing quotes the button “Toetsen herstellen”, so both need the
 * same wording.
 */
import type { Texts } from '../tables'

const texts: Texts<'fn-layer'> = {
  系统: 'Systeem',
  '选择系统后，键盘也会切换到该系统': 'Als je een systeem kiest, schakelt ook het toetsenbord daarnaar over.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'Het toetsenbord heeft geen Fn-laag voor dit systeem. Kies hierboven een ander systeem.',

  清空功能: 'Functie wissen',
  清空功能说明文本_1:
    'Kies hierboven een toets op het toetsenbord en wis de functie. Samen met Fn doet de toets dan niets meer.',
  清空功能说明文本_2: 'Systeemtoetsen houden hun functie.',
  清空功能说明文本_3: 'Ongedaan maken? Kies de toets opnieuw en klik op “Toetsen herstellen”.',
}

export default texts
