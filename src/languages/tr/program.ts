/*
 * Contains the Turkish wording for the program's own version, its update and its start at login.
 * The texts follow an update from the check through download and installation to the restart, with
 * a separate message for each listed cause of failure.
 */
import type { Texts } from '../tables'

export default {
  程序: 'Program',
  版本: 'Sürüm',
  检查: 'Denetle',
  检查更新: 'Güncelle\u00ADmeleri denetle',
  程序更新说明: 'Yeni sürüm kendiliğinden başlar. Ayarlarınız korunur.',
  此版本不支持自动更新: 'Bu sürüm kendini güncellemez.',
  发现新版本: 'Yeni sürüm',
  更新程序提示文本:
    'İndirilip yüklenir; bu birkaç dakika sürebilir. Ardından program yeniden başlar. Ayarlarınız korunur.',
  立即更新: 'Şimdi güncelle',
  正在更新程序: 'Güncelleniyor',
  正在更新程序_提示文本: 'Bu iş bitince program yeniden başlar.',
  驱动升级成功将自动重启: 'Yeni sürüm yüklendi, birazdan başlayacak.',
  '正在写入固件，请等待完成后再更新': 'Ürün yazılımı yazılıyor. Güncellemeyi o bittikten sonra yapın.',
  驱动未拖到Applications目录下无法进行更新: 'Önce programı Uygulamalar klasörüne taşıyın, sonra güncelleyin.',
  当前驱动版本为最新无需升级: 'En yeni sürümü kullanıyorsunuz',
  当前驱动过低无法进行更新: 'Bu sürüm kendini güncelleyemeyecek kadar eski. Lütfen yenisini elle yükleyin.',
  升级失败无法获取升级数据: 'Güncelleme tam olarak indirilemedi. Hiçbir şey değiştirilmedi.',
  '更新失败：更新包的签名无效，可能已被篡改': 'Güncelleme üreticiden gelmiyor. Hiçbir şey değiştirilmedi.',
  '更新失败：更新包已损坏': 'Güncelleme dosyası bozuk. Hiçbir şey değiştirilmedi.',
  '更新失败：磁盘空间不足': 'Diskte yeterli yer yok. Hiçbir şey değiştirilmedi.',
  '更新失败：没有写入程序文件夹的权限': 'Programın klasörüne yazılamıyor. Hiçbir şey değiştirilmedi.',
  '更新失败：程序文件正被其他程序占用':
    'Programın dosyalarını başka bir program kullanıyor. Hiçbir şey değiştirilmedi.',
  设备兼容性提示: 'Cihaz uyumluluğu uyarısı',
  设备兼容性提示说明: 'Bu sürümün tanımadığı cihazlar için güncel web sürümüne yönlendirir.',
  开机自动启动: 'Oturum açılınca başlat',
  开机自动启动说明: 'Program sistem tepsisinde bekler.',
  '有内容尚未保存，关闭程序后会丢失': 'Kaydedilmemiş çalışmanız var. Program kapanınca kaybolur.',
  退出: 'Çık',
} satisfies Texts<'program'>
