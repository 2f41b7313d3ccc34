/*
 * Gives the Turkish texts for creating light effects with AI or with pasted drawing code: the form
 * and its examples, the game for the waiting time, the user's saved effects, and the messages for
 * a failed request or failing code.
 */
import type { Texts } from '../tables'

/**
 * Keys are matched character by character, including blanks, dots and the mix of Chinese and Latin
 * punctuation, so a key may only change together with the code that asks for it. The two texts
 * ending in a colon and a blank have something appended, and need that blank. `{page}` is filled
 * in by `fillIn` and must keep its name. Limits such as 16.000, with the Turkish dot for
 * thousands, are written out and don't follow the code by themselves.
 */
export default {
  AI灯效: 'AI efektleri',
  'AI 灯效已生成完成，点击查看预览。': 'Işık efektiniz hazır.',
  '打开 AI 灯效': 'Göster',

  创意输入: 'Fikriniz',
  '例如：赛博霓虹、深海之光......': 'Neon şehir, derin deniz…',
  灵感描述: 'Açıklama',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'İstediğiniz efekti anlatın: kuzey ışıkları gibi akan yeşil ve mor dalgalar…',
  绘图程序: 'Çizim kodu',
  '在此粘贴 JavaScript 灯效程序': 'JavaScript ile yazılmış çizim kodunu buraya yapıştırın',
  使用自己的绘图程序: 'Bunun yerine çizim kodu kullan',
  立即生成灯效: 'Efekti oluştur',
  'AI正在构思中...': 'Oluşturuluyor…',
  保存中: 'Kaydediliyor',
  灵感提示: 'Birkaç fikir',
  极光般流动的绿色和紫色渐变: 'Yeşil ve mor kuzey ışıkları',
  从键盘中心扩散的蓝色波纹: 'Ortadan yayılan mavi halkalar',
  忽明忽暗的红色和橙色火焰: 'Kırmızı ve turuncu titrek alevler',

  离线小恐龙游戏: 'Dinozor oyunu',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Efektiniz hazırlanıyor. Bu arada bir oyuna ne dersiniz? Boşluk tuşuyla başlar.',
  查看生成灯效: 'Efekti göster',
  等待灵感降临: 'Bir fikir bekleniyor',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Solda anlatın, burada klavyenizde görün.',
  在键盘上预览: 'Klavyede göster',
  '此键盘只能保存一张图片，因此灯效不会动': 'Bu klavye tek bir resim saklar, bu yüzden efekt hareket etmez',

  个人作品库: 'AI efektlerim',
  暂无作品: 'Henüz kayıtlı bir şey yok',
  '跳至{page}页': 'Sayfa {page}',
  跳转页码: 'Sayfaya git',
  未命名灯效: 'Adsız efekt',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Yapay zekâ hizmeti yanıt vermiyor. Lütfen daha sonra yeniden deneyin.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Yapay zekâ hizmeti ışık efekti göndermedi. Lütfen yeniden deneyin.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Yapay zekâ hizmetinin hazırladığı efektlerin hiçbiri gösterilemiyor. Lütfen başka sözcüklerle deneyin.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Önce çizim kodunu yapıştırın',
  请先描述想要的灯效: 'Önce efekti anlatın',
  'LLM 没有返回可执行代码': 'Çizim kodu yok',
  'LLM 返回的代码过长，已拒绝执行': 'Kod çok uzun: En fazla 16.000 karakter olabilir',
  '检测到不允许的语法或全局能力: ': 'Çizim kodunda şu kullanılamaz: ',
  颜色值无效: 'Kodda sayı olmayan bir renk var',
  帧延迟无效: 'Kodda sayı olmayan bir kare süresi var',
  '帧延迟必须在 1-255 cs 范围内': 'Kare süresi, saniyenin yüzde biri cinsinden 1 ile 255 arasında olmalıdır',
  'AI Canvas 灯效代码执行超时': 'Kodun çalışması çok uzun sürüyor',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Kod hiçbir şey çizmiyor',
  '帧数超过限制: ': 'Kod çok fazla kare çiziyor: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Kod çalıştırılamadı',
  'Canvas 灯效沙箱 Worker 错误': 'Kod çalıştırılamadı',
  启用灯效: 'Etkinleştir',
} satisfies Texts<'ai-effects'>
