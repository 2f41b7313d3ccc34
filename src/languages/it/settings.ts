/*
 * Holds the Italian texts for device settings: standby times, debounce, power saving, factory
 * reset, and the choice between the IOT service and the browser as the way to the devices.
 * Keyboard and mouse have separate reset texts because the lists of what is lost differ.
 */
import type { Texts } from '../tables'

/**
 * The standby labels end in “dopo” so that a duration can follow and complete the phrase.
 * '2.4G休眠时间' needs quotes because it starts with a digit and contains a dot. Both reset prompts
 * say that saved configurations remain, and the three longer IOT texts agree that firmware updates
 * and saved configurations depend on the service; a change to either behaviour touches all the
 * texts that state it.
 */
const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Standby 2.4 GHz dopo',
  蓝牙休眠时间: 'Standby Bluetooth dopo',
  蓝牙深度休眠时间: 'Standby profondo Bluetooth dopo',
  按键去抖: 'Antirimbalzo',
  按键去抖说明: 'Aumentalo se un tasto scrive due volte.',
  键盘配色: 'Colorazione',
  星耀白: 'Bianco stellare',
  利刃银: 'Argento lama',
  暮蝶粉: 'Rosa crepuscolo',
  自动识别系统: 'Rileva il sistema operativo',
  自动识别系统说明: 'La tastiera si adatta da sola a Windows e macOS.',
  防误触保护: 'Protezione dai tocchi accidentali',
  防误触模式说明: 'Ignora i tasti appena sfiorati.',
  低功耗模式: 'Risparmio energetico',
  低功耗模式说明: 'La batteria dura di più.',
  低功耗模式提示文本:
    'La batteria dura di più, ma nel frattempo le luci non si possono cambiare. Attivare il risparmio energetico?',
  恢复出厂设置说明: 'Azzera tutto ciò che hai impostato su questa tastiera.',
  恢复出厂设置提示文本:
    'Profili, funzioni dei tasti, corsa e luci di questa tastiera torneranno come quando era nuova. Le configurazioni salvate restano.',
  设备已恢复出厂设置: 'Il dispositivo è tornato alle impostazioni di fabbrica',
  恢复鼠标出厂设置说明: 'Azzera tutto ciò che hai impostato su questo mouse.',
  恢复鼠标出厂设置提示文本:
    'Profili, pulsanti, tabelle del rinculo e altre impostazioni di questo mouse torneranno come quando era nuovo. Le configurazioni salvate restano.',
  立即恢复: 'Ripristina',
  正在恢复: 'Ripristino…',

  // The way to the devices
  驱动支持: 'Servizio IOT',
  正在使用驱动支持:
    'I dispositivi sono collegati tramite il servizio IOT, un piccolo programma su questo computer. Il servizio aggiorna anche il firmware e conserva le tue configurazioni.',
  未使用驱动支持:
    'I dispositivi sono collegati tramite il browser. Gli aggiornamenti del firmware e le configurazioni salvate richiedono il servizio IOT, un piccolo programma su questo computer.',
  启用IOT驱动: 'Attiva',
  关闭IOT驱动: 'Disattiva',
  关闭IOT驱动提示文本:
    'Senza il servizio sarà il browser a collegare i tuoi dispositivi, e ti chiederà di sceglierli di nuovo. Gli aggiornamenti del firmware e le configurazioni salvate non saranno disponibili finché non lo riattivi.',
}

export default texts
