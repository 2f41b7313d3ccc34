/*
 * Supplies the Malay wording for the Fn layer: choosing the system it applies to and clearing keys
 * of their function.
 */
import type { Texts } from '../tables'

/**
 * The three texts ending in _1 to _3 read in sequence: how to clear a key, which keys are exempt,
 * how to undo it.
 */
const texts: Texts<'fn-layer'> = {
  系统: 'Sistem',
  '选择系统后，键盘也会切换到该系统': 'Papan kekunci turut beralih kepada sistem yang dipilih.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'Papan kekunci tiada lapisan Fn untuk sistem ini. Pilih sistem lain di atas.',

  清空功能: 'Kosongkan fungsi',
  清空功能说明文本_1:
    'Pilih kekunci pada papan kekunci di atas dan kosongkannya. Apabila ditekan bersama Fn, kekunci itu tidak melakukan apa-apa.',
  清空功能说明文本_2: 'Kekunci sistem mengekalkan fungsinya.',
  清空功能说明文本_3: 'Untuk membatalkannya, pilih kekunci itu semula dan klik “Pulihkan kekunci”.',
}

export default texts
