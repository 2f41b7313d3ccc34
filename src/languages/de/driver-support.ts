/*
 * Supplies the German texts for getting and updating the driver service, the small program through
 * which the page reaches devices. They cover a service that is missing, silent or too old, a
 * device too new for this version, and the installation step by step. An outdated service has two
 * texts: on the web the user updates it directly, while in the desktop program it comes with the
 * next program version.
 */
import type { Texts } from '../tables'

/**
 * The installation steps only make sense in order: choose the file, open it, click through the
 * installer, then reload the page. “Next”, “Install” and “Finish” stay in English because they
 * name the installer's buttons. “Treiberdienst herunterladen” is quoted in the first step and must
 * match that window's title. Unquoted keys cannot contain dots, so iot_vXXXexe stands for the file
 * iot_vXXX.exe.
 */
export default {
  驱动支持更新: 'Treiberdienst aktualisieren',
  下载驱动支持: 'Treiberdienst herunterladen',
  当前IOT版本过低:
    'Der Treiberdienst (IOT), das kleine Programm, über das diese Seite Ihre Geräte erreicht, ist zu alt für diese Version. Bitte aktualisieren Sie ihn.',
  当前IOT版本过低_桌面版:
    'Es gibt einen neueren Treiberdienst (IOT), das kleine Programm, über das Ihre Geräte erreicht werden. Er ist in der nächsten Version dieses Programms enthalten: Suchen Sie nach Updates.',
  下载驱动支持_提示文本:
    'Diese Seite erreicht Ihre Geräte über den Treiberdienst (IOT), ein kleines Programm auf diesem Computer, das nicht antwortet. Starten Sie es, oder installieren Sie es zuerst, und laden Sie dann diese Seite neu.',
  '驱动支持由您的设备厂商提供下载。': 'Den Treiberdienst bekommen Sie beim Hersteller Ihres Geräts.',
  IOTPrompt_Windows: 'Treiberdienst für Windows',
  IOTPrompt_Mac: 'Treiberdienst für macOS',
  此版本不支持该设备: 'Dieses Gerät ist zu neu',
  此版本不支持该设备_提示文本:
    'Diese Version kennt es noch nicht, die neuere Web-Version schon: Öffnen Sie sie, um Ihr Gerät einzurichten.',
  不再提示: 'Nicht mehr fragen',
  打开网页版: 'Web-Version öffnen',
  关闭设备兼容性提示: 'Hinweis zur Gerätekompatibilität ausschalten',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Wird ein Gerät gefunden, das diese Version nicht kennt, werden Sie nicht mehr auf die Web-Version hingewiesen. Hinweis ausschalten?',
  确认关闭: 'Ausschalten',
  下载开始: 'Der Download hat begonnen',
  _30天内不再提示: '30 Tage lang nicht mehr fragen',
  未检测到IOT_欢迎页: 'Treiberdienst (IOT) nicht gefunden',
  IOT安装说明:
    'Diese Seite erreicht Ihre Geräte über den Treiberdienst (IOT), ein kleines Programm auf diesem Computer. So installieren Sie ihn:',
  步骤: 'Schritt',
  下载内容: 'Downloads',
  'IOT安装指引步骤{step}截图': 'Installation, Bild zu Schritt {step}',
  下载运行库: 'Laufzeitbibliotheken',
  VC_redistx86exe32位: '32 Bit',
  VC_redistx64exe64位: '64 Bit',
  开始安装IOT: 'Jetzt installieren',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Wählen Sie im Fenster „Treiberdienst herunterladen“ die Datei für Ihr Betriebssystem.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Öffnen Sie die heruntergeladene Datei iot_vXXX.exe.',
  点击Next进行下一步: 'Klicken Sie auf „Next“.',
  点击Install进行安装: 'Klicken Sie auf „Install“.',
  点击Finish完成安装: 'Klicken Sie auf „Finish“.',
  完成以后刷新网页即可进入驱动: 'Laden Sie diese Seite neu.',
  安装时报错缺失VCRUNTIME140dll:
    'Meldet die Installation, dass VCRUNTIME140.dll fehlt, installieren Sie zuerst die Microsoft-Visual-C++-Laufzeit, und versuchen Sie es dann erneut.',
} satisfies Texts<'driver-support'>
