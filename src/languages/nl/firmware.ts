/*
 * Supplies the Dutch texts for finding and writing firmware, and for the page that restores a
 * device after an interrupted update. They accompany an update from the search through the warning
 * and the transfer to the result, with separate messages for the ways in which it can fail. A page
 * loads this part under the name 'firmware' together with its own code; until then a lookup
 * without a fallback gives the Chinese key itself. Three texts send the user to the page “Meer”,
 * so that name has to match the label on show.
 */
import type { Texts } from '../tables'

/**
 * The wording of a failure tells the user what state the device is in, so the cases must not be
 * blurred. '固件文件不适用于此设备，设备未作任何更改' states that nothing was changed, and the text about another
 * device in update mode that nothing was written. The keys that begin with 固件已写入 mean the
 * opposite: the firmware is written, and only the reconnection or the reported version is in
 * doubt. '固件升级失败!(升级失败请插拔重试)' ends in a space, which keeps it apart from a text put behind it.
 */
const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Zoeken naar updates',
  获取中: 'Zoeken…',
  固件升级说明:
    'Nieuwe firmware brengt verbeteringen en nieuwe functies. Sluit het apparaat aan met de USB-kabel. Bijwerken duurt een paar minuten.',
  固件升级功能需要切换到IOT模式是否切换:
    'Firmware bijwerken kan alleen via de driverservice (IOT), een klein programma op deze computer dat zonder browser met je apparaten werkt. Nu overschakelen?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'De pagina wordt daarna opnieuw geladen. Ga terug naar “Meer” en zoek nog eens.',
  切换至IOT驱动: 'Overschakelen',
  固件升级: 'Firmware bijwerken',
  固件升级提示文本:
    'Er is nieuwe firmware voor je apparaat. Laat het apparaat tijdens het bijwerken aangesloten en houd dit venster op de voorgrond.',
  '正在向设备写入图片，完成后开始': 'Er worden nog afbeeldingen naar het apparaat geschreven. Daarna begint dit.',
  固件升级进度条文本: 'De firmware wordt bijgewerkt. Koppel het apparaat niet los en houd dit venster op de voorgrond.',
  固件升级未完成: 'Het bijwerken is niet voltooid',
  当前设备固件为最新无需升级: 'De firmware van dit apparaat is up-to-date',
  '此设备有新固件，但本程序无法写入':
    'Er is nieuwere firmware voor dit apparaat, maar dit programma kan die niet installeren',
  升级模式只能在有线模式下进行: 'Sluit het apparaat aan met de USB-kabel om het bij te werken',
  获取不到版本: 'Er is geen versie-informatie gevonden',
  设备版本读取异常:
    'De firmwareversie van het apparaat kon niet worden uitgelezen. Koppel het apparaat los, sluit het weer aan en probeer het opnieuw.',
  当前固件版本过低: 'Deze versie van het programma is te oud voor de nieuwe firmware. Werk eerst het programma bij.',
  固件下载失败或文件已损坏:
    'De firmware kon niet worden gedownload of het bestand is beschadigd. Probeer het later opnieuw.',
  网络连接失败: 'De server is niet bereikbaar. Controleer je verbinding.',
  '服务器内部错误，请稍后重试': 'Er is een probleem met de server. Probeer het later opnieuw.',
  固件升级完成: 'De firmware is bijgewerkt',
  '固件升级失败!(升级失败请插拔重试)':
    'Het bijwerken van de firmware is mislukt. Koppel het apparaat los, sluit het weer aan en probeer het opnieuw. ',
  设备没有接受新固件: 'Het apparaat heeft de nieuwe firmware niet geaccepteerd.',
  '固件文件不适用于此设备，设备未作任何更改': 'Deze firmware is niet voor jouw apparaat. Er is niets gewijzigd.',
  设备没有进入升级模式: 'Het apparaat is niet naar de updatemodus overgeschakeld.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Een ander apparaat staat in de updatemodus, dus er is niets geschreven. Koppel dat apparaat eerst los.',
  固件传输中断: 'De overdracht is onderbroken.',
  升级过程中找不到设备: 'Het apparaat was tijdens het bijwerken niet meer te vinden.',
  屏幕没有进入升级模式: 'Het scherm is niet naar de updatemodus overgeschakeld.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Het apparaat heeft de nieuwe afbeeldingen voor het scherm niet bevestigd. Koppel het los, sluit het weer aan en zoek opnieuw naar updates.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'De firmware is geschreven, maar het apparaat is niet teruggekomen. Koppel het los en sluit het opnieuw aan.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'De firmware is geschreven, maar het apparaat meldt niet de verwachte versie. Koppel het los, sluit het weer aan en zoek opnieuw naar updates. Krijg je dezelfde update nog eens, dan staat op de server het verkeerde bestand.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Een firmware-update is onderbroken en een deel van dit apparaat heeft geen firmware. Zoek op de pagina “Meer” naar updates om het bijwerken af te maken.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Een firmware-update is onderbroken. Werkt een apparaat niet meer, verbind het dan via de driverservice (IOT): daar kan het worden hersteld.',
  救援模式提示文本1: 'Je apparaat kan worden hersteld',
  救援模式提示文本2:
    'Het wacht op nieuwe firmware, meestal doordat het bijwerken is onderbroken.\nVoer de ID in. De firmware wordt dan gedownload en opnieuw geïnstalleerd, en je apparaat werkt weer als voorheen.',
  提示: 'Welk apparaat is het?',
  请输入您的设备id: 'Voer de ID van je apparaat in',
  这是升级中断的设备的ID: 'Dit is de ID van het apparaat waarvan het bijwerken is onderbroken.',
  '升级曾中断的设备：{names}。': 'Apparaten waarvan het bijwerken is onderbroken: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Heb je het apparaat sindsdien niet losgekoppeld? Koppel het dan eerst los en sluit het weer aan.',
  在哪里查看设备ID:
    'Bij een werkend apparaat staat de ID op de pagina “Meer”. Apparaten van hetzelfde model hebben dezelfde ID.',
  正在获取固件: 'Firmware downloaden…',
  未找到当前可升级的固件请检查ID: 'Er is geen firmware voor deze ID. Controleer de ID.',
  未找到当前可升级的固件: 'Er is geen firmware voor dit apparaat',
}

/**
 * Recovery asks for an ID because the firmware is chosen by it. Devices of one model share their
 * ID, so it can be read from another working device of that model, as 在哪里查看设备ID explains.
 */
export default texts
