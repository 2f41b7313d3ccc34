/*
 * Polish wording for handing the devices from one browser tab to another, since one tab at a time
 * may set them.
 */
import type { Texts } from '../tables'

/**
 * The two waiting texts belong to opposite sides: one tab waits for the other's changes, the other
 * finishes its own.
 */
export default {
  已在另一个标签页中打开: 'Już otwarte w innej karcie',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Urządzenia można ustawiać tylko w jednej karcie naraz. Możesz kontynuować tutaj: ostatnie zmiany trafią najpierw do urządzenia.',
  在此标签页中继续: 'Użyj tej karty',
  '正在等待另一个标签页完成修改…': 'Oczekiwanie, aż druga karta dokończy zmiany…',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'Druga karta wgrywa do urządzenia firmware lub obrazy. Spróbuj ponownie, gdy skończy. Jeśli ta karta nie odpowiada, najpierw ją zamknij.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Kończenie ostatnich zmian. Potem pracę przejmie druga karta…',
} satisfies Texts<'tabs'>
