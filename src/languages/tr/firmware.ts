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
  切换至IOT驱动: 'Geçiş yap',
  固件升级: 'Ürün yazılımı güncellemesi',
  固件升级提示文本:
    'Cihazınız için yeni ürün yazılımı hazır. Yazma işlemi bitene kadar cihazı bağlı, bu pencereyi de açık ve önde tutun.',
  固件升级进度条文本: 'Ürün yazılımı yazılıyor. Cihazı çıkarmayın ve bu pencereyi önde tutun.',
  固件升级未完成: 'Güncelleme tamamlanmadı',
  当前设备固件为最新无需升级: 'Bu cihazın ürün yazılımı güncel',
  升级模式只能在有线模式下进行: 'Güncellemek için cihazı USB kablosuyla bağlayın',
  获取不到版本: 'Sürüm bilgisi bulunamadı',
  设备版本读取异常: 'Cihaz hangi ürün yazılımını kullandığını bildirmedi. Çıkarıp yeniden takın ve tekrar deneyin.',
  当前固件版本过低: 'Programın bu sürümü yeni ürün yazılımı için çok eski. Lütfen önce programı güncelleyin.',
  固件下载失败或文件已损坏: 'Ürün yazılımı indirilemedi veya dosyası bozuk. Lütfen daha sonra yeniden deneyin.',
  网络连接失败: 'Sunucuya ulaşılamıyor. Lütfen bağlantınızı kontrol edin.',
  '服务器内部错误，请稍后重试': 'Sunucuda bir sorun var. Lütfen daha sonra yeniden deneyin.',

  // Recovery page
  救援模式提示文本1: 'Cihazınız kurtarılabilir',
  救援模式提示文本2:
    'Yeni ürün yazılımı bekliyor; büyük olasılıkla bir güncelleme yarıda kaldı.\nKimliğini girin; ürün yazılımı yeniden indirilip yazılır. Ardından cihazınız eskisi gibi çalışır.',
  提示: 'Hangi cihaz?',
  请输入您的设备id: 'Cihazınızın kimliğini girin',
  这是升级中断的设备的ID: 'Bu, güncellemesi yarıda kalan cihazın kimliğidir.',
  '升级曾中断的设备：{names}。': 'Güncellemesi yarıda kalan cihazlar: {names}.',
  在哪里查看设备ID:
    'Çalışan bir cihazın kimliği “Diğer” sayfasında yazar. Aynı modeldeki tüm cihazların kimliği aynıdır.',
  正在获取固件: 'Ürün yazılımı indiriliyor…',
  未找到当前可升级的固件请检查ID: 'Bu kimlik için ürün yazılımı yok. Lütfen kimliği kontrol edin.',
  未找到当前可升级的固件: 'Bu cihaz için ürün yazılımı yok',
} satisfies Texts<'firmware'>
