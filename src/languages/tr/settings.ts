/*
 * Holds the Turkish wording for sleep times, debounce, low power, factory reset and the switch
 * between the driver service and the browser connection. Keyboard and mouse have separate reset
 * texts because they lose different things, but both promise that saved configurations stay.
 * Firmware updates and saved configurations depend on the driver service, so the text for turning
 * it off says they become unavailable.
 */
import type { Texts } from '../tables'

/**
 * 2.4G休眠时间 needs quotes because a name with a dot that starts with a digit is no valid identifier.
 * Suffixes after names, as in “Bluetooth’ta”, use the curly apostrophe; a straight one would end
 * the single-quoted string unless escaped.
 */
export default {
  '2.4G休眠时间': '2.4 GHz’te uykuya geçiş',
  蓝牙休眠时间: 'Bluetooth’ta uykuya geçiş',
  蓝牙深度休眠时间: 'Bluetooth’ta derin uykuya geçiş',
  按键去抖: 'Debounce',
  按键去抖说明: 'Tek basışta iki harf çıkıyorsa yükseltin.',
  键盘配色: 'Renk seçeneği',
  星耀白: 'Yıldız beyazı',
  利刃银: 'Bıçak gümüşü',
  暮蝶粉: 'Gün batımı pembesi',
  自动识别系统: 'İşletim sistemini algıla',
  自动识别系统说明: 'Klavye Windows ve macOS’e kendiliğinden uyum sağlar.',
  防误触保护: 'Kazara basma koruması',
  防误触模式说明: 'Yanlışlıkla hafifçe dokunulan tuşları yok sayar.',
  低功耗模式: 'Düşük güç modu',
  低功耗模式说明: 'Pil daha uzun dayanır.',
  低功耗模式提示文本: 'Pil daha uzun dayanır ama bu sırada ışıklar değiştirilemez. Açılsın mı?',
  恢复出厂设置说明: 'Bu klavyede ayarladığınız her şeyi sıfırlar.',
  恢复出厂设置提示文本:
    'Bu klavyenin tüm profilleri, tuş işlevleri, basma mesafeleri ve ışıkları ilk günkü hâline döner. Kayıtlı yapılandırmalarınız silinmez.',
  设备已恢复出厂设置: 'Cihaz fabrika ayarlarına döndü',
  恢复鼠标出厂设置说明: 'Bu farede ayarladığınız her şeyi sıfırlar.',
  恢复鼠标出厂设置提示文本:
    'Bu farenin tüm profilleri, düğmeleri, geri tepme tabloları ve diğer ayarları ilk günkü hâline döner. Kayıtlı yapılandırmalarınız silinmez.',
  立即恢复: 'Sıfırla',
  正在恢复: 'Sıfırlanıyor…',

  // The way to the devices
  驱动支持: 'Sürücü hizmeti',
  正在使用驱动支持:
    'Cihazlarınız, bu bilgisayardaki küçük bir program olan sürücü hizmetiyle (IOT) bağlanıyor. Hizmet ayrıca ürün yazılımını günceller ve yapılandırmalarınızı saklar.',
  未使用驱动支持:
    'Cihazlarınız tarayıcıyla bağlanıyor. Ürün yazılımı güncellemeleri ve kayıtlı yapılandırmalar için, bu bilgisayarda çalışan küçük bir program olan sürücü hizmeti (IOT) gerekir.',
  启用IOT驱动: 'Aç',
  关闭IOT驱动: 'Kapat',
  关闭IOT驱动提示文本:
    'Bundan sonra cihazlarınızı tarayıcı bağlar ve onları yeniden seçmenizi ister. Sürücü hizmetini tekrar açana kadar ürün yazılımı güncellemeleri ve kayıtlı yapılandırmalar kullanılamaz.',
} satisfies Texts<'settings'>
