/*
 * Words in German how one browser tab takes over the devices from another. The old tab first
 * finishes its last changes, and the takeover has to wait while that tab writes firmware or
 * pictures.
 */
import type { Texts } from '../tables'

/**
 * The two waiting texts belong to opposite sides: '正在等待…' to the tab that takes over, '正在完成…' to
 * the one that gives way.
 */
export default {
  已在另一个标签页中打开: 'Bereits in einem anderen Tab geöffnet',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Ihre Geräte werden jeweils in einem Tab eingerichtet. Sie können hier weitermachen: Die letzten Änderungen gehen zuerst an das Gerät.',
  在此标签页中继续: 'Diesen Tab verwenden',
  '正在等待另一个标签页完成修改…': 'Der andere Tab schließt seine Änderungen noch ab …',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'Der andere Tab überträgt Firmware oder Bilder auf ein Gerät. Versuchen Sie es danach erneut. Antwortet der Tab nicht mehr, schließen Sie ihn zuerst.',
  '正在完成最后的修改，然后由另一个标签页继续…':
    'Die letzten Änderungen werden abgeschlossen, dann macht der andere Tab weiter …',
} satisfies Texts<'tabs'>
