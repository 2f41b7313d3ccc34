/*
 * Supplies the Turkish wording for drawing or opening pictures and animations, writing them to a
 * device's screen, and showing the time, system values and weather there. Pictures can be written
 * to the keyboard only over the cable, and an animation needs at least two frames. An unsaved
 * drawing is lost when the page reloads, which the first text warns about.
 */
import type { Texts } from '../tables'

/**
 * The first text is joined with + from three pieces, and the \n closing the first two makes them
 * separate lines. Some names end in a Chinese full stop, as in 图片写入所选的位置。, and dropping it would
 * make a different key. With count 30, the frame limit reads “Ekranda yalnızca 30 karelik yer
 * var”, while the 16 MB limit is fixed text.
 */
export default {
  弹窗_屏幕设置画板提示文本:
    'Yakınlaştırmak için fare tekerleğini çevirin. Resmi taşımak için boşluk tuşunu basılı tutup sürükleyin.\n' +
    'Çalışmalarınıza kaydetmezseniz sayfa yenilendiğinde çizim kaybolur.\n' +
    'İki veya daha fazla kare, animasyon olarak yazılabilir.',
  '图片写入所选的位置。': 'Resim, seçtiğiniz yuvaya yazılır.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Klavyeye yalnızca kabloyla resim yazılabilir. Önce kabloyu takın.',
  画板: 'Çiz',
  '按住并拖动来绘制，滚动滚轮缩放':
    'Çizmek için basılı tutup sürükleyin. Yakınlaştırmak için fare tekerleğini çevirin.',
  还原画板: 'Tümünü göster',
  工具: 'Araçlar',
  画笔: 'Kalem',
  画笔大小: 'Kalem boyutu',
  橡皮擦: 'Silgi',
  选择照片: 'Resim aç',
  图片位置: 'Resim yuvası',
  预览动画: 'Oynat',
  生成动画至少需要两帧: 'Animasyon için en az iki kare gerekir',
  '动画帧数过多，只保留前面的帧': 'Ekranda tüm karelere yer yok. Yalnızca ilk kareler alındı',
  '文件过大，最大支持16MB': 'Dosya çok büyük: En fazla 16 MB olabilir',
  无法识别该GIF图请重新上传: 'Bu dosya resim olarak okunamadı. Başka bir dosya seçin.',
  保存图片成功: 'Resim kaydedildi',
  保存图片失败: 'Resim kaydedilemedi',
  保存动画成功: 'Animasyon kaydedildi',
  保存动画失败: 'Animasyon kaydedilemedi',
  尺寸: 'Boyut',
  还没有保存的图片: 'Henüz kayıtlı bir şey yok. “Çiz” sekmesinde bir şey çizip kaydedin.',

  屏幕功能: 'Ekran işlevleri',
  同步时间: 'Saati ayarla',
  切换语言: 'Çince / İngilizce',
  清除屏幕: 'Ekranı temizle',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Cihazdaki tüm resimler silinecek. Bu işlem geri alınamaz ve en fazla bir dakika sürer.',
  同步系统信息: 'CPU, bellek ve ağı göster',
  当前灯效模式不支持系统信息同步: 'Işıklar müziğe veya ekrana uyarken bu gösterilemez',
  系统信息同步已处于开启状态: 'Değerler zaten gösteriliyor',
  屏幕内容轮播: 'İçerikleri sırayla göster',
  轮播间隔: 'Her birinin süresi',
  应用轮播设置: 'Uygula',

  同步天气: 'Hava durumu',
  地区名称: 'Yer',
  温度单位: 'Sıcaklık birimi',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Şu anki hava',
  查询中: 'Sorgulanıyor…',
  请输入地区名称: 'Bir yer girin',
  '天气服务没有回应，请检查网络后重试':
    'Hava durumu hizmeti yanıt vermiyor. İnternet bağlantınızı kontrol edip yeniden deneyin.',
  天气查询失败: 'Bu yerin hava durumu bulunamadı. Adını kontrol edin.',
  '帧数超过最大限制({count})': 'Ekranda yalnızca {count} karelik yer var',
} satisfies Texts<'screen'>
