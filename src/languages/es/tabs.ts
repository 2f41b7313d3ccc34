/*
 * Spanish texts for handing device control from one browser tab to another, since one tab at a
 * time may configure the devices.
 */
import type { Texts } from '../tables'

/**
 * The waiting and finishing entries are the two sides of one handover, shown in the receiving and
 * the yielding tab.
 */
const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Ya está abierto en otra pestaña',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Solo una pestaña a la vez puede configurar tus dispositivos. Puedes seguir aquí: antes se guardarán los últimos cambios en el dispositivo.',
  在此标签页中继续: 'Usar esta pestaña',
  '正在等待另一个标签页完成修改…': 'Esperando a que la otra pestaña termine sus cambios…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'La otra pestaña está enviando firmware o imágenes a un dispositivo. Inténtalo de nuevo cuando termine; si esa pestaña ya no responde, ciérrala primero.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Terminando los últimos cambios; después seguirá la otra pestaña…',
}

export default texts
