/*
 * Polish wording for the general settings of keyboards and mice: sleep times, debouncing, colour
 * scheme, power saving, factory reset and the choice between the driver service (IOT) and the
 * browser as the way to the devices. Keys ending in 说明 hold a short description, and those ending
 * in 提示文本 hold the longer text that spells out the consequences.
 */
import type { Texts } from '../tables'

/**
 * '2.4G休眠时间' is quoted because a name can't start with a digit or contain a dot. The apostrophe in
 * "firmware’u" is the typographic one; a straight one would end the single-quoted string. Both
 * reset texts promise that saved configurations remain, so they have to be kept in step with what
 * a reset erases.
 */
export default {
  '2.4G休眠时间': 'Uśpienie (2.4 GHz) po',
  蓝牙休眠时间: 'Uśpienie (Bluetooth) po',
  蓝牙深度休眠时间: 'Głębokie uśpienie (Bluetooth) po',
  按键去抖: 'Eliminacja drgań',
  按键去抖说明: 'Zwiększ, jeśli jedno naciśnięcie wpisuje znak dwa razy.',
  键盘配色: 'Kolorystyka',
  星耀白: 'Gwiezdna biel',
  利刃银: 'Stalowe srebro',
  暮蝶粉: 'Róż zmierzchu',
  自动识别系统: 'Wykrywaj system operacyjny',
  自动识别系统说明: 'Klawiatura sama dostosowuje się do Windows i macOS.',
  防误触保护: 'Blokada przypadkowych dotknięć',
  防误触模式说明: 'Ignoruje klawisze, które tylko muśniesz.',
  低功耗模式: 'Oszczędzanie energii',
  低功耗模式说明: 'Bateria wystarcza na dłużej.',
  低功耗模式提示文本: 'Bateria wystarczy na dłużej, ale w tym trybie nie zmienisz podświetlenia. Włączyć?',
  恢复出厂设置说明: 'Resetuje wszystkie ustawienia tej klawiatury.',
  恢复出厂设置提示文本:
    'Wszystkie profile, funkcje klawiszy, ustawienia skoku i podświetlenie tej klawiatury będą takie jak w nowej. Zapisane konfiguracje pozostaną.',
  设备已恢复出厂设置: 'Przywrócono ustawienia fabryczne urządzenia',
  恢复鼠标出厂设置说明: 'Resetuje wszystkie ustawienia tej myszy.',
  恢复鼠标出厂设置提示文本:
    'Wszystkie profile, przyciski, tabele odrzutu i inne ustawienia tej myszy będą takie jak w nowej. Zapisane konfiguracje pozostaną.',
  立即恢复: 'Przywróć',
  正在恢复: 'Przywracanie…',

  // The way to the devices
  驱动支持: 'Usługa sterownika',
  正在使用驱动支持:
    'Program łączy się z urządzeniami przez usługę sterownika (IOT), mały program na tym komputerze. Aktualizuje ona też firmware i przechowuje konfiguracje.',
  未使用驱动支持:
    'Program łączy się z urządzeniami przez przeglądarkę. Aktualizacja firmware’u i zapisywanie konfiguracji wymagają usługi sterownika (IOT), małego programu na tym komputerze.',
  启用IOT驱动: 'Włącz',
  关闭IOT驱动: 'Wyłącz',
  关闭IOT驱动提示文本:
    'Z urządzeniami połączy się wtedy przeglądarka i poprosi o ponowne ich wybranie. Aktualizacja firmware’u i zapisane konfiguracje będą niedostępne, dopóki nie włączysz usługi sterownika ponownie.',
} satisfies Texts<'settings'>
