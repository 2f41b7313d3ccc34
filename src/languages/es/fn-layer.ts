/*
 * Gives the Spanish texts for choosing a system and clearing keys on the Fn layer.
 */
import type { Texts } from '../tables'

/**
 * The keys are the same as in the English table; «Restablecer» quotes a button label.
 */
const texts: Texts<'fn-layer'> = {
  系统: 'Sistema',
  '选择系统后，键盘也会切换到该系统': 'Al elegir un sistema, el teclado también cambia a él.',
  '键盘没有适用于此系统的Fn层，请选择其他系统': 'El teclado no tiene capa Fn para este sistema. Elige otro más arriba.',

  清空功能: 'Quitar función',
  清空功能说明文本_1: 'Elige una tecla en el teclado de arriba y quítale la función. Con Fn ya no hará nada.',
  清空功能说明文本_2: 'Las teclas del sistema conservan su función.',
  清空功能说明文本_3: 'Para deshacerlo, vuelve a elegir la tecla y pulsa «Restablecer».',
}

export default texts
