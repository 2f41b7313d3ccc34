/*
 * Polish texts that guide a user to the driver service, the small program linking the page to the
 * devices: finding it absent or too old, downloading it, and installing it step by step. A second
 * group handles a device too new for this version and offers the web version instead. The
 * installation texts form a sequence, from downloading the file through the installer's buttons to
 * reloading the page.
 */
import type { Texts } from '../tables'

export default {
  驱动支持更新: 'Zaktualizuj usługę sterownika',
  下载驱动支持: 'Pobierz usługę sterownika',
  当前IOT版本过低:
    'Usługa sterownika (IOT), czyli mały program łączący tę stronę z urządzeniami, jest za stara dla tej wersji. Zaktualizuj ją.',
  当前IOT版本过低_桌面版:
    'Dostępna jest nowsza usługa sterownika (IOT), czyli mały program, który łączy się z urządzeniami. Zawiera ją następna wersja tego programu: sprawdź aktualizacje.',
  下载驱动支持_提示文本:
    'Ta strona łączy się z urządzeniami przez usługę sterownika (IOT), mały program na tym komputerze. Usługa nie odpowiada: uruchom ją lub najpierw zainstaluj, a potem załaduj stronę ponownie.',
  '驱动支持由您的设备厂商提供下载。': 'Usługę sterownika udostępnia producent urządzenia.',
  IOTPrompt_Windows: 'Usługa sterownika dla Windows',
  IOTPrompt_Mac: 'Usługa sterownika dla macOS',
  此版本不支持该设备: 'To urządzenie jest za nowe',
  此版本不支持该设备_提示文本:
    'Ta wersja programu jeszcze go nie obsługuje, ale nowsza wersja internetowa już tak. Otwórz ją, aby skonfigurować urządzenie.',
  不再提示: 'Nie pytaj ponownie',
  打开网页版: 'Otwórz wersję internetową',
  关闭设备兼容性提示: 'Wyłącz powiadomienie o zgodności urządzeń',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Gdy program znajdzie nieobsługiwane urządzenie, nie zaproponuje już wersji internetowej. Wyłączyć powiadomienie?',
  确认关闭: 'Wyłącz',
  下载开始: 'Rozpoczęto pobieranie',
  _30天内不再提示: 'Nie przypominaj przez 30 dni',
  未检测到IOT_欢迎页: 'Nie znaleziono usługi sterownika (IOT)',
  IOT安装说明:
    'Ta strona łączy się z urządzeniami przez usługę sterownika (IOT), mały program na tym komputerze. Zainstalujesz ją tak:',
  步骤: 'Krok',
  下载内容: 'Pliki do pobrania',
  'IOT安装指引步骤{step}截图': 'Instalacja, ilustracja do kroku {step}',
  下载运行库: 'Biblioteki',
  VC_redistx86exe32位: '32\u00A0bity',
  VC_redistx64exe64位: '64\u00A0bity',
  开始安装IOT: 'Zainstaluj teraz',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'W oknie „Pobierz usługę sterownika” pobierz plik dla swojego systemu operacyjnego.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Otwórz pobrany program iot_vXXX.exe.',
  点击Next进行下一步: 'Naciśnij Next.',
  点击Install进行安装: 'Naciśnij Install.',
  点击Finish完成安装: 'Naciśnij Finish.',
  完成以后刷新网页即可进入驱动: 'Załaduj tę stronę ponownie.',
  安装时报错缺失VCRUNTIME140dll:
    'Jeśli instalator zgłosi brak pliku VCRUNTIME140.dll, zainstaluj najpierw biblioteki Microsoft Visual C++, a potem spróbuj ponownie.',
} satisfies Texts<'driver-support'>
