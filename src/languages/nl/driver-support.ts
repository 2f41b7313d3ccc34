/*
 * Supplies the Dutch texts that help a user get the driver service running: messages for a service
 * that is too old or does not answer, the downloads, the installation steps and the advice to use
 * the web version for a device that this version does not know. A key with the ending _提示文本 holds
 * the explanation that goes with the short text of the same name.
 */
import type { Texts } from '../tables'

/**
 * 当前IOT版本过低 and the same key with _桌面版 need different texts because the remedy differs: the first
 * tells the user to update the service, the second to look for a new program version that brings
 * the service along. The step about the download quotes “Driverservice downloaden”, so it has to
 * change together with 下载驱动支持. _30天内不再提示 starts with an underscore since an unquoted key cannot
 * start with a digit.
 */
const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Driverservice bijwerken',
  下载驱动支持: 'Driverservice downloaden',
  当前IOT版本过低:
    'De driverservice (IOT), het kleine programma dat je apparaten met deze pagina verbindt, is te oud voor deze versie. Werk de service bij.',
  当前IOT版本过低_桌面版:
    'Er is een nieuwere versie van de driverservice (IOT), het kleine programma dat de verbinding met je apparaten verzorgt. Die krijg je met de volgende versie van dit programma: zoek naar updates.',
  下载驱动支持_提示文本:
    'De driverservice (IOT), het kleine programma dat je apparaten met deze pagina verbindt, reageert niet. Start de service of installeer die eerst. Laad daarna deze pagina opnieuw.',
  '驱动支持由您的设备厂商提供下载。': 'De driverservice is te downloaden bij de fabrikant van je apparaat.',
  IOTPrompt_Windows: 'Driverservice voor Windows',
  IOTPrompt_Mac: 'Driverservice voor macOS',
  此版本不支持该设备: 'Dit apparaat is te nieuw',
  此版本不支持该设备_提示文本:
    'Deze versie kent het nog niet. De nieuwere webversie wel: open die om je apparaat in te stellen.',
  不再提示: 'Niet meer vragen',
  打开网页版: 'Webversie openen',
  关闭设备兼容性提示: 'Melding over onbekende apparaten uitschakelen',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Als er een apparaat wordt gevonden dat deze versie niet kent, word je niet meer naar de webversie verwezen. Melding uitschakelen?',
  确认关闭: 'Uitschakelen',
  下载开始: 'Download gestart',
  _30天内不再提示: '30 dagen niet meer vragen',
  未检测到IOT_欢迎页: 'Driverservice (IOT) niet gevonden',
  IOT安装说明:
    'De driverservice (IOT) is een klein programma dat je apparaten met deze pagina verbindt. Zo installeer je het:',
  步骤: 'Stap',
  下载内容: 'Downloads',
  'IOT安装指引步骤{step}截图': 'Installatie, afbeelding bij stap {step}',
  下载运行库: 'Runtime\u00ADbibliotheken',
  VC_redistx86exe32位: '32-bits',
  VC_redistx64exe64位: '64-bits',
  开始安装IOT: 'Nu installeren',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Download in het venster “Driverservice downloaden” het bestand voor je besturingssysteem.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Open het gedownloade programma iot_vXXX.exe.',
  点击Next进行下一步: 'Klik op Next.',
  点击Install进行安装: 'Klik op Install.',
  点击Finish完成安装: 'Klik op Finish.',
  完成以后刷新网页即可进入驱动: 'Laad deze pagina opnieuw.',
  安装时报错缺失VCRUNTIME140dll:
    'Meldt de installatie dat VCRUNTIME140.dll ontbreekt, installeer dan eerst de Microsoft Visual C++-runtime en probeer het opnieuw.',
}

export default texts
