/*
 * Supplies the Turkish wording for recording macros, editing them and playing them from a key or
 * button. It is plain data: Chinese phrases are the property names and Turkish sentences the
 * values. The type import is erased when compiled, so the module loads nothing else at run time.
 * Several messages repeat one rule, that the device goes on playing the old macro until it is
 * assigned to its key or button again.
 */
import type { Texts } from '../tables'

/**
 * The placeholders {keys} and {key} must keep these exact names, since a fill-in by name would not
 * find a translated one. The limits 65535, 1 and 20 are written into the sentences, so a change to
 * a limit needs a change here too. 新的宏 ends in a space and 新建宏 does not: with a 3 put after it,
 * the first gives “Yeni makro 3”, while trimming it would give “Yeni makro3”.
 */
export default {
  新的宏: 'Yeni makro ',
  宏循环次数超过最大限值65535: 'Bir makro art arda en fazla 65535 kez oynatılabilir',
  宏循环次数不能小于1: 'Bir makro en az bir kez oynatılmalıdır',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Hiç bırakılmayan tuşlar: {keys}. İşaretli basmayı da silin, sonra kaydedin.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Kaydedildi. Makroyu tuşuna veya düğmesine yeniden atayana kadar cihaz eski sürümü oynatır.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Bu makroyu sayfayı kapatana kadar kullanabilirsiniz. Saklamak için tarayıcının ayarlarında bu sayfaya çerez ve site verisi izni verin.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Makroyu tuşuna veya düğmesine yeniden atayana kadar cihaz eski sürümü oynatır. Tarayıcı bu sayfa için hiçbir şey saklamadığından, sayfayı kapattığınızda makro kaybolur.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Sürücü hizmeti makronun kopyasını henüz kaydedemedi. Daha sonra kendiliğinden yeniden dener.',

  // The editor
  新建宏: 'Yeni makro',
  重命名: 'Yeniden adlandır',
  宏名称最多20个字符: 'Makro adı en fazla 20 karakter olabilir',
  宏名称不能为空: 'Makroya bir ad verin',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Tuşuna veya düğmesine başka bir işlev atayana kadar cihaz onu oynatmaya devam eder.',
  开始录制: 'Kayda başla',
  停止录制: 'Kaydı durdur',
  单次录入: 'Tek basış ekle',
  固定延迟: 'Sabit gecikme',
  '点击“开始录制”，然后按下按键或点击鼠标': '“Kayda başla” düğmesine tıklayın, sonra tuşlara basın ve fareyle tıklayın',
  '正在录制，请按下按键或点击鼠标': 'Kaydediliyor: Tuşlara basın ve fareyle tıklayın',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Kaydediliyor: Tuşlara basın ve fareyle tıklayın. Durdurmak için {key} tuşuna basın',
  请按下按键或点击鼠标: 'Bir tuşa basın veya fareyle tıklayın',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Makroyu bir tuşla oynatmak için “Klavye” sayfasını açın, tuşu seçin ve “Makrolar”a tıklayın.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Makroyu fareyle oynatmak için “Düğmeler” sayfasını açın, düğmeyi seçin ve “Makrolar”a tıklayın.',
  按下事件: 'basma',
  抬起事件: 'bırakma',
  延迟: 'Gecikme',
  添加: 'Ekle',
  修改: 'Değiştir',
  坐标: 'İşaretçi hareketi',

  // Playing macros from a key or button
  请选择宏: 'Bir makro seçin',
  编辑宏: 'Makroları düzenle',
  '还没有宏，请点击“编辑宏”创建': 'Henüz makro yok. “Makroları düzenle” ile bir tane oluşturun.',
  播放方式: 'Oynatma',
  循环: 'Tekrar',
  自动: 'Aç / kapat',
  按下: 'Basılı tut',
  '每次按下，播放设定的次数': 'Her basışta bu kadar kez oynatılır.',
  '按一次开始播放，再按一次停止': 'Bir basışta başlar, sonraki basışta durur.',
  '按住时播放，松开后停止': 'Tuş basılı tutulduğu sürece oynatılır.',
} satisfies Texts<'macros'>
