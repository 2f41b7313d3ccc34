/*
 * Gives the Turkish wording for the mouse's report rate, DPI levels, sensor, debounce, sleep and
 * lights. The DPI texts state the rules the user meets: one level has to stay on, a level must be
 * on before it is set, and switching one on also selects it and returns it to its factory value.
 */
import type { Texts } from '../tables'

/**
 * The DPI text explains the unit by distance: at 1600 DPI, two inches of mouse movement carry the
 * pointer 3200 dots. The 8000 reports a second in 真8K说明 come to one every 0.125 ms, which is why
 * the sentence also warns about the battery. Unquoted names cannot hold commas or spaces, so long
 * phrases run together without punctuation.
 */
export default {
  鼠标回报率提示文本:
    'Farenin konumunu saniyede kaç kez bildirdiği. Yüksek hızda işaretçi daha akıcı hareket eder ama pil ve işlemci daha çok kullanılır.',
  鼠标高级设置: 'Gelişmiş',
  击杀模式: 'Rekabet modu',
  击鲨竞技模式提示文本: 'Sensör yüzeyi daha sık tarar. Hızlı hareketler daha isabetli olur ama pil daha çabuk biter.',
  DPI调节: 'DPI',
  角度调节: 'Açı',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: Fare bir inç ilerlediğinde işaretçinin kaç nokta ilerlediği. Ne kadar yüksekse işaretçi o kadar uzağa gider.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Değeri yazın veya kaydırıcıyı sürükleyin. Nokta bir düzeyi seçer. Düzeyi açmak da onu seçer ve fabrika değerine döndürür.',
  至少需要一个DPI: 'En az bir DPI düzeyi açık kalmalıdır',
  请开启DPI后设置: 'Önce bu DPI düzeyini açın',
  所有DPI档位都将恢复为出厂值: 'Tüm DPI düzeyleri fabrika değerlerine döner.',
  传感器角度说明:
    'Fareyi yana hareket ettirdiğinizde işaretçi yukarı veya aşağı kayıyorsa sensörü tutuşunuza göre döndürün.',

  // Performance
  防抖延迟: 'Debounce',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Tek basış çift tıklama sayılıyorsa yükseltin. Yüksek değer daha kararlıdır.',
  滚轮模拟: 'Tekerlek',
  按键消抖: 'Düğmeler',
  可任意设置屏幕倒计时: 'Farenin ekranındaki geri sayımın süresi.',
  屏幕倒计时: 'Geri sayım',
  传感器: 'Sensör',
  静默高度: 'Kaldırma mesafesi',
  直线修正说明: 'Düze yakın hareketleri düzleştirir.',
  波纹修正说明: 'Yüksek DPI’da işaretçinin titremesini azaltır.',
  真8K说明: 'Kablosuzken de konumu saniyede 8000 kez bildirir; bu, pili daha çabuk bitirir.',
  休眠: 'Uyku',
  分钟: 'dk',

  // Lights
  灯光开关: 'Işık',
  读取设备配置: 'Fareden oku',
  音乐律动和光影只能在IOT模式下运行: 'Işıkların müziğe ve ekrana uyması için sürücü hizmeti (IOT) gerekir.',
} satisfies Texts<'mouse-settings'>
