/*
 * Supplies the Malay texts for handing a device from one browser tab to another. The tab taking
 * over waits while the other finishes its last changes; a firmware or picture transfer in progress
 * blocks the handover until it ends.
 */
import type { Texts } from '../tables'

const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Sudah dibuka dalam tab lain',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Tetapan peranti hanya boleh diubah dalam satu tab pada satu masa. Anda boleh teruskan di sini: perubahan terakhir akan disimpan pada peranti dahulu.',
  在此标签页中继续: 'Guna tab ini',
  '正在等待另一个标签页完成修改…': 'Menunggu tab lain menyelesaikan perubahannya...',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'Tab lain sedang menghantar perisian tegar atau gambar ke peranti. Cuba lagi selepas selesai; jika tab itu tidak lagi memberi respons, tutup tab itu dahulu.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Menyelesaikan perubahan terakhir sebelum tab lain mengambil alih...',
}

export default texts
