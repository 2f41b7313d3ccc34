/*
 * French messages for the case where the app is open in two browser tabs and one of them has to
 * hand the devices over to the other.
 */
import type { Texts } from '../tables'

/**
 * The texts promise that last changes reach the device before the handover, and that a firmware or
 * image transfer blocks it until finished.
 */
const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Déjà ouvert dans un autre onglet',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Un seul onglet à la fois peut régler vos appareils. Vous pouvez continuer ici : les dernières modifications sont d’abord envoyées à l’appareil.',
  在此标签页中继续: 'Continuer ici',
  '正在等待另一个标签页完成修改…': 'L’autre onglet termine ses modifications…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'L’autre onglet envoie un firmware ou des images à un appareil. Réessayez quand il aura fini ; s’il ne répond plus, fermez-le d’abord.',
  '正在完成最后的修改，然后由另一个标签页继续…':
    'Fin des dernières modifications, puis l’autre onglet prend le relais…',
}

export default texts
