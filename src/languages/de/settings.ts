/*
 * Holds the German texts for keyboard and mouse settings, the factory reset and the choice of how
 * devices are reached. Devices are reached either through the driver service or through the
 * browser, and each way has its own description. Firmware updates and saved configurations depend
 * on the driver service, so the text for switching it off warns of losing them until it is on
 * again.
 */
import type { Texts } from '../tables'

/**
 * The three sleep labels end in 'nach' and need a duration behind them: with '5 min' the label
 * reads 'Ruhezustand bei Bluetooth nach 5 min'. Keyboard and mouse have separate reset texts
 * because different things are lost: travel and light settings on one, recoil tables on the other.
 * Both promise that saved configurations survive. The longer text on power saving ends in a
 * question, so it fits a confirmation and not a plain description.
 */
export default {
  '2.4G休眠时间': 'Ruhezustand bei 2.4 GHz nach',
  蓝牙休眠时间: 'Ruhezustand bei Bluetooth nach',
  蓝牙深度休眠时间: 'Tiefschlaf bei Bluetooth nach',
  按键去抖: 'Entprellung',
  按键去抖说明: 'Erhöhen Sie den Wert, wenn Tasten doppelt auslösen.',
  键盘配色: 'Farbvariante',
  星耀白: 'Sternenweiß',
  利刃银: 'Klingensilber',
  暮蝶粉: 'Abendrosa',
  自动识别系统: 'Betriebssystem erkennen',
  自动识别系统说明: 'Die Tastatur passt sich von selbst an Windows und macOS an.',
  防误触保护: 'Schutz vor Fehleingaben',
  防误触模式说明: 'Ignoriert Tasten, die nur gestreift werden.',
  低功耗模式: 'Stromsparmodus',
  低功耗模式说明: 'Der Akku hält länger.',
  低功耗模式提示文本: 'Der Akku hält länger, aber die Beleuchtung lässt sich solange nicht ändern. Einschalten?',
  恢复出厂设置说明: 'Setzt alles zurück, was Sie auf dieser Tastatur eingestellt haben.',
  恢复出厂设置提示文本:
    'Alle Profile, Tastenbelegungen, Hub- und Lichteinstellungen dieser Tastatur werden auf den Auslieferungszustand zurückgesetzt. Gespeicherte Konfigurationen bleiben erhalten.',
  设备已恢复出厂设置: 'Das Gerät hat wieder die Werkseinstellungen',
  恢复鼠标出厂设置说明: 'Setzt alles zurück, was Sie auf dieser Maus eingestellt haben.',
  恢复鼠标出厂设置提示文本:
    'Alle Profile, Tastenbelegungen, Rückstoßtabellen und sonstigen Einstellungen dieser Maus werden auf den Auslieferungszustand zurückgesetzt. Gespeicherte Konfigurationen bleiben erhalten.',
  立即恢复: 'Zurücksetzen',
  正在恢复: 'Wird zurückgesetzt …',

  // The way to the devices
  驱动支持: 'Treiberdienst',
  正在使用驱动支持:
    'Geräte werden über den Treiberdienst (IOT) erreicht, ein kleines Programm auf diesem Computer. Er aktualisiert auch Firmware und speichert Ihre Konfigurationen.',
  未使用驱动支持:
    'Geräte werden über den Browser erreicht. Firmware-Aktualisierungen und gespeicherte Konfigurationen brauchen den Treiberdienst (IOT), ein kleines Programm auf diesem Computer.',
  启用IOT驱动: 'Einschalten',
  关闭IOT驱动: 'Ausschalten',
  关闭IOT驱动提示文本:
    'Dann verbindet der Browser Ihre Geräte und bittet Sie, sie erneut auszuwählen. Firmware-Aktualisierungen und gespeicherte Konfigurationen sind erst wieder verfügbar, wenn Sie den Treiberdienst einschalten.',
} satisfies Texts<'settings'>
