/*
 * Carries the Turkish wording for assigning mouse buttons: disabling them, repeating a press, and
 * the recoil tables kept for each weapon. Its prompts follow an order, with a button or weapon
 * chosen first and the function or key after it. Unsaved table changes have to be saved or
 * cancelled before a button is set.
 */
import type { Texts } from '../tables'

/**
 * {count} and {buttons} must stay as they are spelled. With count 3 the repeat label reads “3
 * kez”; Turkish keeps the same word after any number, so one form is enough. The wheel message
 * exists because a wheel cannot be held down, which a macro played while held would need.
 */
export default {
  // Stands before the number of a button that has no name.
  按钮: 'Düğme',
  // And before the digit that a button types.
  数字键: 'Tuş',
  请先选择鼠标按键后设置: 'Önce farenin bir düğmesini seçin',
  请选择需要设置的功能或按键: 'Önce bir işlev veya tuş seçin',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏: 'Tekerlek basılı tutulamadığı için bu makroyu oynatamaz',

  恢复鼠标按键: 'Düğmeyi sıfırla',
  禁用鼠标按键: 'Devre dışı bırak',
  鼠标按键已禁用: 'Devre dışı',

  // Keys that are pressed again and again
  火力键说明: 'Düğmeye bir kez basınca başka bir tuşa veya düğmeye art arda basılır.',
  连续按下的按键: 'Tuş veya düğme',
  选择: 'Seç',
  '{count}次': '{count} kez',
  禁用鼠标说明文本_1: 'Farenin bir düğmesini seçip devre dışı bırakın. Düğme artık hiçbir şey yapmaz.',
  禁用鼠标说明文本_2: 'Devre dışı düğmeler resimde sarıdır.',

  // Recoil tables
  切换: 'Aç / kapat',
  压枪方式: 'Yöntem',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Her silahın kendi tablosu vardır. Değiştirmek için silahın yanındaki “···” simgesine, sonra “Düzenle”ye tıklayın.',
  枪械: 'Silah',
  尚未读取枪械数据: 'Tablolar henüz okunmadı.',
  请选择枪械: 'Bir silah seçin',
  重新读取: 'Yeniden oku',
  向右: 'Sağa',
  向下: 'Aşağı',
  '没有子弹，请点击“添加”': 'Henüz mermi yok. “Ekle” düğmesine tıklayın.',
  请先选择有效的枪支: 'Önce bir silah seçin',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'Bu silahın tablosunda kaydedilmemiş değişiklikler var. Önce bunları kaydedin veya iptal edin.',
  '开关压枪-持续': 'Geri tepme, sürekli',
  '开关压枪-切换': 'Geri tepme, aç / kapat',
  左右键均已校准: 'İki düğme de kalibre edildi',
  '未按到底：{buttons}。请重新校准': 'Sonuna kadar basılmadı: {buttons}. Yeniden kalibre edin.',
  枪械数据读取失败: 'Geri tepme tabloları fareden okunamadı. Lütfen yeniden deneyin.',
} satisfies Texts<'mouse'>
