/*
 * Gives the Turkish texts for the driver service, the small program through which the page reaches
 * devices: downloading, updating and installing it step by step. It also has the notices for a
 * device that this version doesn't know.
 */
import type { Texts } from '../tables'

/**
 * One step quotes the window title “Sürücü hizmetini indir”, which is the text of 下载驱动支持, so the
 * two must change together. “Next”, “Install” and “Finish” stay English, as in their keys. The dot
 * after `{step}` makes an ordinal in Turkish: 2 gives “2. adımın”. The underscore in _30天内不再提示
 * lets the key stand without quotes, since a name can't begin with a digit; it is part of the key.
 */
export default {
  驱动支持更新: 'Sürücü hizmetini güncelle',
  下载驱动支持: 'Sürücü hizmetini indir',
  当前IOT版本过低:
    'Bu sayfanın cihazlarınıza ulaşmasını sağlayan küçük program, yani sürücü hizmeti (IOT), bu sürüm için çok eski. Lütfen güncelleyin.',
  当前IOT版本过低_桌面版:
    'Sürücü hizmetinin (IOT), yani cihazlarınıza ulaşan küçük programın yeni bir sürümü var. Ana programın sonraki sürümüyle birlikte gelir: Güncellemeleri denetleyin.',
  下载驱动支持_提示文本:
    'Bu sayfa cihazlarınıza, bu bilgisayardaki küçük bir program olan sürücü hizmetiyle (IOT) ulaşır; ancak hizmet yanıt vermiyor. Yüklüyse başlatın, değilse yükleyin; sonra bu sayfayı yenileyin.',
  '驱动支持由您的设备厂商提供下载。': 'Sürücü hizmetini cihazınızın üreticisinden indirebilirsiniz.',
  IOTPrompt_Windows: 'Windows için sürücü hizmeti',
  IOTPrompt_Mac: 'macOS için sürücü hizmeti',
  此版本不支持该设备: 'Cihaz bu sürümden daha yeni',
  此版本不支持该设备_提示文本:
    'Bu sürüm cihazı henüz tanımıyor ama güncel web sürümü tanıyor. Cihazınızı ayarlamak için web sürümünü açın.',
  不再提示: 'Bir daha sorma',
  打开网页版: 'Web sürümünü aç',
  关闭设备兼容性提示: 'Cihaz uyumluluğu uyarısını kapat',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Bu sürümün tanımadığı bir cihaz bulunduğunda artık web sürümüne yönlendirilmezsiniz. Uyarı kapatılsın mı?',
  确认关闭: 'Kapat',
  下载开始: 'İndirme başladı',
  _30天内不再提示: '30 gün boyunca sorma',
  未检测到IOT_欢迎页: 'Sürücü hizmeti (IOT) bulunamadı',
  IOT安装说明:
    'Bu sayfa cihazlarınıza, bu bilgisayardaki küçük bir program olan sürücü hizmetiyle (IOT) ulaşır. Şöyle yüklenir:',
  步骤: 'Adım',
  下载内容: 'İndirilenler',
  'IOT安装指引步骤{step}截图': 'Yükleme, {step}. adımın resmi',
  下载运行库: 'Çalışma zamanı kitaplıkları',
  VC_redistx86exe32位: '32 bit',
  VC_redistx64exe64位: '64 bit',
  开始安装IOT: 'Şimdi yükle',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    '“Sürücü hizmetini indir” penceresinde işletim sisteminize uygun dosyayı indirin.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'İndirilen iot_vXXX.exe programını açın.',
  点击Next进行下一步: '“Next” düğmesine tıklayın.',
  点击Install进行安装: '“Install” düğmesine tıklayın.',
  点击Finish完成安装: '“Finish” düğmesine tıklayın.',
  完成以后刷新网页即可进入驱动: 'Bu sayfayı yenileyin.',
  安装时报错缺失VCRUNTIME140dll:
    'Yükleme sırasında VCRUNTIME140.dll dosyasının eksik olduğu bildirilirse önce Microsoft Visual C++ çalışma zamanını yükleyin, sonra yeniden deneyin.',
} satisfies Texts<'driver-support'>
