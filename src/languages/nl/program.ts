/*
 * Supplies the Dutch texts for updating the program itself, for the notice about unknown devices,
 * for starting at login and for closing with unsaved work. An update ends in a restart, so the
 * texts say beforehand that settings are kept, and one asks the user to wait while firmware is
 * being written.
 */
import type { Texts } from '../tables'

/**
 * The six texts whose keys begin with 更新失败, and 升级失败无法获取升级数据, end with the promise that nothing
 * was changed. It holds only for an update that stops before it replaces files, so a failure after
 * that point needs a text of its own.
 */
const texts: Texts<'program'> = {
  程序: 'Programma',
  版本: 'Versie',
  检查: 'Controleren',
  检查更新: 'Zoeken naar updates',
  程序更新说明: 'De nieuwe versie start vanzelf. Je instellingen blijven behouden.',
  此版本不支持自动更新: 'Deze versie werkt zichzelf niet bij.',
  发现新版本: 'Nieuwe versie',
  更新程序提示文本:
    'De nieuwe versie wordt gedownload en geïnstalleerd. Dat kan een paar minuten duren. Daarna start het programma opnieuw. Je instellingen blijven behouden.',
  立即更新: 'Nu bijwerken',
  正在更新程序: 'Wordt bijgewerkt',
  正在更新程序_提示文本: 'Het programma start opnieuw zodra dit klaar is.',
  驱动升级成功将自动重启: 'De nieuwe versie is geïnstalleerd en start zo meteen.',
  '正在写入固件，请等待完成后再更新': 'Er wordt firmware geschreven. Werk het programma bij als dat klaar is.',
  驱动未拖到Applications目录下无法进行更新: 'Verplaats het programma eerst naar de map “Apps” en werk het dan bij.',
  当前驱动版本为最新无需升级: 'Dit is de nieuwste versie',
  当前驱动过低无法进行更新: 'Deze versie is te oud om zichzelf bij te werken. Installeer de nieuwe versie handmatig.',
  升级失败无法获取升级数据: 'De update kon niet volledig worden gedownload. Er is niets gewijzigd.',
  '更新失败：更新包的签名无效，可能已被篡改': 'De update komt niet van de maker. Er is niets gewijzigd.',
  '更新失败：更新包属于其他版本的程序':
    'De update is voor een andere uitgave van het programma. Er is niets gewijzigd.',
  '更新失败：更新包已损坏': 'De update is beschadigd. Er is niets gewijzigd.',
  '更新失败：磁盘空间不足': 'Er is niet genoeg schijfruimte. Er is niets gewijzigd.',
  '更新失败：没有写入程序文件夹的权限': 'Het programma mag niet in zijn eigen map schrijven. Er is niets gewijzigd.',
  '更新失败：程序文件正被其他程序占用':
    'Een ander programma gebruikt bestanden van dit programma. Er is niets gewijzigd.',
  设备兼容性提示: 'Melding over onbekende apparaten',
  设备兼容性提示说明: 'Verwijst naar de nieuwere webversie als een apparaat hier niet bekend is.',
  开机自动启动: 'Starten bij inloggen',
  开机自动启动说明: 'Het programma wacht dan in het systeemvak.',
  '有内容尚未保存，关闭程序后会丢失':
    'Een deel van je werk is niet opgeslagen. Het gaat verloren als het programma wordt gesloten.',
  退出: 'Afsluiten',
}

export default texts
