/*
 * Turkish wording for moving control of the devices between browser tabs: one tab sets them at a
 * time, the last changes are written before the handover, and a firmware or picture write must
 * finish first.
 */
import type { Texts } from '../tables'

export default {
  已在另一个标签页中打开: 'Başka bir sekmede zaten açık',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Cihazlarınızı aynı anda yalnızca bir sekmeden ayarlayabilirsiniz. Burada devam edebilirsiniz: Son değişiklikler önce cihaza yazılır.',
  在此标签页中继续: 'Bu sekmeyi kullan',
  '正在等待另一个标签页完成修改…': 'Diğer sekmenin değişikliklerini bitirmesi bekleniyor…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'Diğer sekme bir cihaza ürün yazılımı veya resim yazıyor. Bitince yeniden deneyin; o sekme artık yanıt vermiyorsa önce onu kapatın.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Son değişiklikler bitiriliyor, sonra diğer sekme devam edecek…',
} satisfies Texts<'tabs'>
