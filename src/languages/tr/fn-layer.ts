/*
 * Turkish wording for choosing the operating system whose Fn layer is shown and for clearing what
 * a key does there; Chinese phrases are the property names.
 */
import type { Texts } from '../tables'

export default {
  系统: 'Sistem',
  '选择系统后，键盘也会切换到该系统': 'Sistem seçtiğinizde klavye de o sisteme geçer.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'Klavyede bu sistem için Fn katmanı yok. Yukarıdan başka bir sistem seçin.',

  清空功能: 'İşlevi temizle',
  清空功能说明文本_1:
    'Yukarıdaki klavyeden bir tuş seçip işlevini temizleyin. Fn ile basıldığında artık hiçbir şey yapmaz.',
  清空功能说明文本_2: 'Sistem tuşları işlevini korur.',
  清空功能说明文本_3: 'Geri almak için tuşu yeniden seçip “Tuşları sıfırla” düğmesine tıklayın.',
} satisfies Texts<'fn-layer'>
