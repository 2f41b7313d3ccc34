/*
 * Gives the Turkish texts for a device's firmware: checking for an update, writing it, the ways in
 * which that can fail, and rescuing a device whose update was cut short. Most failure texts also
 * say what to do next, such as plugging the device in again or checking once more, so a change of
 * wording must keep the instruction and its order. As in the other tables, `satisfies` makes a
 * missing or unknown key a compile error.
 */
import type { Texts } from '../tables'

export default {
  // Firmware
  固件: 'Ürün yazılımı',
  检查固件更新: 'Güncelle\u00ADmeleri denetle',
  获取中: 'Denetleniyor…',
  固件升级说明:
    'Yeni ürün yazılımı düzeltmeler ve yeni özellikler getirir. Cihaz USB kablosuyla bağlı olmalıdır. Güncelleme bir iki dakika sürer.',
  固件升级功能需要切换到IOT模式是否切换:
    'Ürün yazılımı yalnızca sürücü hizmetiyle (IOT) güncellenebilir. Bu hizmet, cihazlara tarayıcı olmadan ulaşan, bu bilgisayardaki küçük bir programdır. Şimdi bu hizmete geçilsin mi?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'Ardından sayfa yeniden yüklenir. “Diğer” sayfasına dönüp tekrar denetleyin.',
  切换至IOT驱动: 'Geçiş yap',
  固件升级: 'Ürün yazılımı güncellemesi',
  固件升级提示文本:
    'Cihazınız için yeni ürün yazılımı hazır. Yazma işlemi bitene kadar cihazı bağlı, bu pencereyi de açık ve önde tutun.',
  '正在向设备写入图片，完成后开始': 'Cihaza hâlâ resim yazılıyor. Bu işlem ondan sonra başlar.',
  固件升级进度条文本: 'Ürün yazılımı yazılıyor. Cihazı çıkarmayın ve bu pencereyi önde tutun.',
  固件升级未完成: 'Güncelleme tamamlanmadı',
  当前设备固件为最新无需升级: 'Bu cihazın ürün yazılımı güncel',
  '此设备有新固件，但本程序无法写入':
    'Bu cihaz için daha yeni bir ürün yazılımı var, ancak bu program onu yükleyemiyor',
  升级模式只能在有线模式下进行: 'Güncellemek için cihazı USB kablosuyla bağlayın',
  获取不到版本: 'Sürüm bilgisi bulunamadı',
  设备版本读取异常: 'Cihaz hangi ürün yazılımını kullandığını bildirmedi. Çıkarıp yeniden takın ve tekrar deneyin.',
  当前固件版本过低: 'Programın bu sürümü yeni ürün yazılımı için çok eski. Lütfen önce programı güncelleyin.',
  固件下载失败或文件已损坏: 'Ürün yazılımı indirilemedi veya dosyası bozuk. Lütfen daha sonra yeniden deneyin.',
  网络连接失败: 'Sunucuya ulaşılamıyor. Lütfen bağlantınızı kontrol edin.',
  '服务器内部错误，请稍后重试': 'Sunucuda bir sorun var. Lütfen daha sonra yeniden deneyin.',
  固件升级完成: 'Ürün yazılımı güncellendi',
  '固件升级失败!(升级失败请插拔重试)': 'Ürün yazılımı güncellenemedi. Cihazı çıkarıp yeniden takın ve tekrar deneyin. ',
  设备没有接受新固件: 'Cihaz yeni ürün yazılımını kabul etmedi.',
  '固件文件不适用于此设备，设备未作任何更改': 'Bu ürün yazılımı cihazınıza uygun değil. Hiçbir şey değiştirilmedi.',
  设备没有进入升级模式: 'Cihaz güncelleme moduna geçmedi.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Başka bir cihaz güncelleme modunda olduğu için hiçbir şey yazılmadı. Önce o cihazı çıkarın.',
  固件传输中断: 'Aktarım yarıda kesildi.',
  升级过程中找不到设备: 'Güncelleme sırasında cihazla bağlantı koptu.',
  屏幕没有进入升级模式: 'Ekran güncelleme moduna geçmedi.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Cihaz, ekranının yeni resimlerini onaylamadı. Çıkarıp yeniden takın ve güncellemeleri tekrar denetleyin.',
  '固件已写入，但设备没有重新连接，请插拔设备': 'Ürün yazılımı yazıldı ama cihaz geri gelmedi. Çıkarıp yeniden takın.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Ürün yazılımı yazıldı ama cihaz beklenen sürümü bildirmiyor. Çıkarıp yeniden takın ve güncellemeleri tekrar denetleyin. Aynı güncelleme yine sunulursa sunucudaki dosya yanlıştır.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Bir güncelleme yarıda kaldı ve bu cihazın bir bölümünde ürün yazılımı yok. Tamamlamak için “Diğer” sayfasında güncellemeleri denetleyin.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Bir ürün yazılımı güncellemesi yarıda kaldı. Bir cihaz artık çalışmıyorsa sürücü hizmetiyle (IOT) bağlanın: Orada kurtarılabilir.',
  救援模式提示文本1: 'Cihazınız kurtarılabilir',
  救援模式提示文本2:
    'Yeni ürün yazılımı bekliyor; büyük olasılıkla bir güncelleme yarıda kaldı.\nKimliğini girin; ürün yazılımı yeniden indirilip yazılır. Ardından cihazınız eskisi gibi çalışır.',
  提示: 'Hangi cihaz?',
  请输入您的设备id: 'Cihazınızın kimliğini girin',
  这是升级中断的设备的ID: 'Bu, güncellemesi yarıda kalan cihazın kimliğidir.',
  '升级曾中断的设备：{names}。': 'Güncellemesi yarıda kalan cihazlar: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔': 'O zamandan beri cihazı çıkarmadıysanız önce çıkarıp yeniden takın.',
  在哪里查看设备ID:
    'Çalışan bir cihazın kimliği “Diğer” sayfasında yazar. Aynı modeldeki tüm cihazların kimliği aynıdır.',
  正在获取固件: 'Ürün yazılımı indiriliyor…',
  未找到当前可升级的固件请检查ID: 'Bu kimlik için ürün yazılımı yok. Lütfen kimliği kontrol edin.',
  未找到当前可升级的固件: 'Bu cihaz için ürün yazılımı yok',
} satisfies Texts<'firmware'>
