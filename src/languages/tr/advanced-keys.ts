/*
 * Gives the Turkish texts for keys that do more than one plain press: actions at several depths of
 * a stroke, hold and tap, toggles, and two keys bound together. It is a plain record that
 * `fetchTexts` can merge with the first table, and `satisfies` ties its keys to those of the
 * English table.
 */
import type { Texts } from '../tables'

/**
 * Some keys, such as 动态键程说明文本 and 切换开关文本1, name a text instead of being one, so users would see
 * the bare name if the entry were gone. The line breaks in the long explanation count: its three
 * lines must match the number in English.
 */
export default {
  按住_单击: 'Uzun / kısa bas',
  未选择按键: 'Tuş seçilmedi',
  组合键最多可选择1个字符: 'Bir tuş seçin',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Vuruşun farklı noktalarında tuşlara basar',
  '请点击“+”设置何时触发': 'Ne zaman basılacağını “+” ile seçin',
  动态键程说明文本:
    'Tek vuruşla en fazla dört kombinasyon çalıştırabilirsiniz.\nBir satır seçin, tuşlarını belirleyin ve vuruşun hangi noktalarında çalışacaklarını ayarlayın.\nTuşları daha uzun basılı tutmak için noktanın ucunu sağa çekin (Shift + →).',
  按下到触发点: 'Tetikleme noktasına inerken',
  按到底: 'Dibe ulaşınca',
  离开底部: 'Dipten ayrılırken',
  抬起到触发点: 'Tetikleme noktasına çıkarken',
  无动作: 'işlem yok',
  触发: 'bir kez basılır',
  按住至下一点: 'sonraki noktaya kadar basılı',
  按住并经过下一点: 'sonraki noktadan öteye basılı',
  触发点设定: 'Tetikleme noktası',
  设置按键起点和完全松开按键的触发点:
    'Vuruşun başlaması için tuşa ne kadar basılması gerektiği. Vuruş aynı noktada biter.',

  // Hold and tap
  按住: 'Uzun bas',
  单击: 'Kısa bas',
  单个按键实现2种功能: 'Tek tuş, iki işlev',
  按住按键则按键持续触发: 'Kısa ve uzun basınca farklı tuşlar çalışır. Boş bırakılırsa tuş kendi işlevini görür.',
  调整按键时间: 'Uzun basma süresi',
  调整触发按住键所需的时间: 'Uzun basış sayılması için tuşun ne kadar basılı kalacağı',

  // Toggle
  切换开关文本1: 'Bir basışta açılır, sonrakinde kapanır',
  切换开关文本2: 'Bu tuşa yeniden basana kadar seçilen tuşlar basılı kalır veya tekrarlanır.',

  // Pairs
  绑定2个选定的按键: 'Yukarıdaki klavyeden iki tuş seçin. İkisi de basılıyken yalnızca son basılan geçerli olur.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Yukarıdaki klavyeden iki tuş seçin. İkisi de basılıyken klavye onlara sırayla basar.',
  请选择按键1: '1. tuşu seçin',
  请选择按键2: '2. tuşu seçin',
  请选择不同的按键: 'İki farklı tuş seçin',
  请先恢复按键1: '1. tuş zaten eşleştirilmiş. Önce onu sıfırlayın.',
  请先恢复按键2: '2. tuş zaten eşleştirilmiş. Önce onu sıfırlayın.',
  当前按键已绑定SnapKey: 'Bu tuş SnapKey ile eşleştirilmiş. Önce onu sıfırlayın.',
  当前按键已绑定MDS: 'Bu tuş MDS ile eşleştirilmiş. Önce onu sıfırlayın.',
} satisfies Texts<'advanced-keys'>
