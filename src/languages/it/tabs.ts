/*
 * Supplies the Italian messages for two browser tabs that want the same devices. They cover both
 * sides of the handover: the tab that waits to take over and the one finishing its last changes.
 */
import type { Texts } from '../tables'

const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Già aperto in un’altra scheda',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'I dispositivi si configurano da una sola scheda alla volta. Puoi continuare qui: le ultime modifiche verranno prima salvate nel dispositivo.',
  在此标签页中继续: 'Usa questa scheda',
  '正在等待另一个标签页完成修改…': 'In attesa che l’altra scheda finisca le sue modifiche…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'L’altra scheda sta inviando firmware o immagini a un dispositivo. Riprova quando ha finito; se quella scheda non risponde più, prima chiudila.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Ultime modifiche in corso, poi continua l’altra scheda…',
}

export default texts
