/*
 * Words the Dutch settings for sleep times, debounce, low power and factory reset, and for
 * reaching devices through the driver service or the browser. Many settings pair a short label
 * with a longer explanation, and those with consequences add a text that spells them out before
 * the user goes on. The strings are static, so the choice between variants, such as driver service
 * in use or not, lies with the caller.
 */
import type { Texts } from '../tables'

/**
 * Keys ending in 说明 explain a setting, those ending in 提示文本 hold the fuller warning. For low
 * power, the first names the gain, while the second adds that lighting can't be changed meanwhile
 * and ends in a question. Keyboard and mouse have separate reset texts because they list different
 * losses, such as switch points for one and recoil tables for the other. Both promise that saved
 * configurations are kept, so they depend on the reset leaving those alone.
 */
const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Slaapstand bij 2.4 GHz na',
  蓝牙休眠时间: 'Slaapstand bij Bluetooth na',
  蓝牙深度休眠时间: 'Diepe slaapstand bij Bluetooth na',
  按键去抖: 'Debounce',
  按键去抖说明: 'Verhoog deze waarde als een toets dubbel typt.',
  键盘配色: 'Kleur\u00ADstelling',
  星耀白: 'Sterrenwit',
  利刃银: 'Staalzilver',
  暮蝶粉: 'Schemerroze',
  自动识别系统: 'Besturings\u00ADsysteem herkennen',
  自动识别系统说明: 'Het toetsenbord past zich vanzelf aan Windows en macOS aan.',
  防误触保护: 'Onbedoelde aanslagen negeren',
  防误触模式说明: 'Toetsen die je alleen even aanraakt, tellen niet.',
  低功耗模式: 'Energie\u00ADbesparing',
  低功耗模式说明: 'De batterij gaat langer mee.',
  低功耗模式提示文本: 'De batterij gaat langer mee, maar zolang kun je de verlichting niet wijzigen. Inschakelen?',
  恢复出厂设置说明: 'Wist al je instellingen op dit toetsenbord.',
  恢复出厂设置提示文本:
    'Alle profielen, toetsfuncties, schakelpunten en verlichting van dit toetsenbord worden weer zoals toen het nieuw was. Opgeslagen configuraties blijven bewaard.',
  设备已恢复出厂设置: 'Het apparaat heeft weer de fabrieksinstellingen',
  恢复鼠标出厂设置说明: 'Wist al je instellingen op deze muis.',
  恢复鼠标出厂设置提示文本:
    'Alle profielen, knoppen, recoiltabellen en andere instellingen van deze muis worden weer zoals toen hij nieuw was. Opgeslagen configuraties blijven bewaard.',
  立即恢复: 'Herstellen',
  正在恢复: 'Herstellen…',

  // The way to the devices
  驱动支持: 'Driver\u00ADservice',
  正在使用驱动支持:
    'Je apparaten zijn verbonden via de driverservice (IOT), een klein programma op deze computer. Dat werkt ook firmware bij en bewaart je configuraties.',
  未使用驱动支持:
    'Je apparaten zijn verbonden via de browser. Om firmware bij te werken en configuraties te bewaren heb je de driverservice (IOT) nodig, een klein programma op deze computer.',
  启用IOT驱动: 'Inschakelen',
  关闭IOT驱动: 'Uitschakelen',
  关闭IOT驱动提示文本:
    'De browser maakt dan verbinding met je apparaten en vraagt je ze opnieuw te kiezen. Firmware bijwerken en opgeslagen configuraties zijn niet beschikbaar tot je de driverservice weer inschakelt.',
}

export default texts
