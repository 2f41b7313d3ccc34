/*
 * Italian texts about the IOT service, the small program through which the page reaches the
 * devices. They cover a service that is outdated or not responding, a device this program does not
 * recognise, and a step by step guide for installing the service on the computer.
 */
import type { Texts } from '../tables'

/**
 * The outdated notice exists twice because the remedy differs: the web page asks for an update of
 * the service, while the desktop program carries the service along and has to be updated itself.
 * The guide quotes « Scarica il servizio IOT », the value of 下载驱动支持, so the two have to match.
 * Next, Install and Finish remain in English as the names of the buttons to press. In iot_vXXX.exe
 * the XXX is literal text, unlike {step}. The leading underscore in _30天内不再提示 lets the key go
 * unquoted, since an identifier cannot begin with a digit.
 */
const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Aggiorna il servizio IOT',
  下载驱动支持: 'Scarica il servizio IOT',
  当前IOT版本过低:
    'Il servizio IOT, il piccolo programma che collega questa pagina ai tuoi dispositivi, è troppo vecchio. Aggiornalo.',
  当前IOT版本过低_桌面版:
    'C’è una versione più recente del servizio IOT, il piccolo programma che collega i tuoi dispositivi. È inclusa nella nuova versione di questo programma: cerca gli aggiornamenti.',
  下载驱动支持_提示文本:
    'Questa pagina comunica con i tuoi dispositivi tramite il servizio IOT, un piccolo programma su questo computer, che non risponde. Avvialo o, se manca, installalo, poi ricarica la pagina.',
  '驱动支持由您的设备厂商提供下载。': 'Il servizio IOT è offerto dal produttore del tuo dispositivo.',
  IOTPrompt_Windows: 'Servizio IOT per Windows',
  IOTPrompt_Mac: 'Servizio IOT per macOS',
  此版本不支持该设备: 'Questo dispositivo è troppo recente',
  此版本不支持该设备_提示文本:
    'Questo programma non lo riconosce ancora. La versione web, più aggiornata, sì: aprila per configurare il dispositivo.',
  不再提示: 'Non chiedere più',
  打开网页版: 'Apri versione web',
  关闭设备兼容性提示: 'Disattiva l’avviso di compatibilità',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Se colleghi un dispositivo che questo programma non riconosce, non ti verrà più proposta la versione web. Disattivare l’avviso?',
  确认关闭: 'Disattiva',
  下载开始: 'Download avviato',
  _30天内不再提示: 'Non chiedere per 30 giorni',
  未检测到IOT_欢迎页: 'Servizio IOT non trovato',
  IOT安装说明:
    'Questa pagina comunica con i tuoi dispositivi tramite il servizio IOT, un piccolo programma su questo computer. Ecco come installarlo:',
  步骤: 'Passaggio',
  下载内容: 'Download',
  'IOT安装指引步骤{step}截图': 'Installazione, immagine del passaggio {step}',
  下载运行库: 'Librerie runtime',
  VC_redistx86exe32位: '32 bit',
  VC_redistx64exe64位: '64 bit',
  开始安装IOT: 'Installa ora',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Nella finestra “Scarica il servizio IOT”, scarica il file per il tuo sistema operativo.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Apri il programma scaricato, iot_vXXX.exe.',
  点击Next进行下一步: 'Premi Next.',
  点击Install进行安装: 'Premi Install.',
  点击Finish完成安装: 'Premi Finish.',
  完成以后刷新网页即可进入驱动: 'Ricarica questa pagina.',
  安装时报错缺失VCRUNTIME140dll:
    'Se l’installazione segnala che manca VCRUNTIME140.dll, installa prima il runtime di Microsoft Visual C++, poi riprova.',
}

export default texts
