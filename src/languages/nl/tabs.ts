/*
 * Dutch messages for handing control of the devices from one browser tab to another, as seen from
 * the tab that takes over and the one that gives way.
 */
import type { Texts } from '../tables'

/**
 * The texts promise that the last changes reach the device before control moves, and that a tab
 * writing firmware or images is waited for. Keep them in step with that behaviour.
 */
const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Al geopend in een ander tabblad',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Je kunt je apparaten maar in één tabblad tegelijk instellen. Ga je hier verder, dan worden de laatste wijzigingen eerst nog op het apparaat opgeslagen.',
  在此标签页中继续: 'Dit tabblad gebruiken',
  '正在等待另一个标签页完成修改…': 'Wachten op de laatste wijzigingen van het andere tabblad…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'Het andere tabblad schrijft firmware of afbeeldingen naar een apparaat. Probeer het opnieuw als dat klaar is. Reageert het tabblad niet meer, sluit het dan eerst.',
  '正在完成最后的修改，然后由另一个标签页继续…':
    'De laatste wijzigingen worden afgerond, daarna gaat het andere tabblad verder…',
}

export default texts
