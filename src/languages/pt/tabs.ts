/*
 * Contains the Portuguese texts for handing the devices over from one browser tab to another.
 */
import type { Texts } from '../tables'

/**
 * Both sides of the handover have a waiting text: one tab waits for the other to finish, and the
 * other finishes its last changes before giving way. A running firmware or picture transfer has
 * its own message, which asks the user to try again later.
 */
const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Já aberto em outra guia',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Só uma guia por vez pode configurar seus dispositivos. Você pode continuar aqui: antes, as últimas alterações são salvas no dispositivo.',
  在此标签页中继续: 'Usar esta guia',
  '正在等待另一个标签页完成修改…': 'Aguardando a outra guia terminar as alterações…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'A outra guia está enviando firmware ou imagens para um dispositivo. Tente novamente quando ela terminar; se essa guia não responder mais, feche-a primeiro.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Concluindo as últimas alterações; depois, a outra guia continua…',
}

export default texts
