/*
 * Gives the Turkish wording for preset key modes, Rapid Trigger stability, the travel test,
 * calibration and dead zones. Calibration has a wired and a wireless text, since the finished keys
 * can be seen only with the cable connected.
 */
import type { Texts } from '../tables'

/**
 * The progress label turns the order of its key around: with total 84 and done 3 it reads “3 / 84
 * tuş”, which works because the placeholders are named, not positional. The two warnings for a
 * dead zone of 0 differ: at the top a light touch may count as a press, at the bottom a held key
 * may flicker.
 */
export default {
  // Preset modes
  预设模式: 'Hazır modlar',
  舒适模式: 'Konfor',
  灵敏模式: 'Hassas',
  游戏模式: 'Oyun',
  自定义模式: 'Özel',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Basılı tutulan tuşun kesik kesik algılanmasını önler.\nYüksek düzeyler daha kararlıdır ama biraz daha geç tepki verir.',

  // Travel test
  行程测试: 'Mesafe testi',
  行程: 'Mesafe',
  按键测试: 'Tuş testi',
  输入值: 'Yazılanlar',
  按下键盘上的按键: 'Klavyedeki tuşlara basın',
  开启后显示按下的按键: 'Hangi tuşların basılı olduğunu görmek için açın',

  // Travel calibration
  行程校准弹窗标题: 'Mesafe kalibrasyonu',
  行程校准提示文本_有线模式:
    'Tüm tuşlar dolana dek her birine sırayla, sonuna kadar basıp bırakın. Sonra “Bitir” düğmesine tıklayın.',
  行程校准提示文本_无线模式:
    'Her tuşa sırayla sonuna kadar basıp bırakın. Sonra “Bitir” düğmesine tıklayın. Hangi tuşların tamam olduğunu görmek için kabloyu takın.',
  正在启动行程校准: 'Başlatılıyor…',
  开始校准: 'Başla',
  完成校准: 'Bitir',
  行程校准已完成: 'Kalibrasyon tamamlandı',
  '{total}个按键已校准{done}个': '{done} / {total} tuş',
  '不用鼠标时，按住Esc一秒可完成校准': 'Fare yoksa: Bitirmek için Esc tuşunu bir saniye basılı tutun',

  // Dead zones
  按键底部死区设定: 'Ölü bölgeler',
  死区设定说明:
    'Ölü bölgedeki hareketler yok sayılır. Üstteki, hafif dokunuşların basış sayılmasını önler. Alttaki, basılı tutulan tuşu sabit tutar.',
  顶部死区为0时的提示文本: '0 olursa hafif bir dokunuş bile basış sayılabilir.',
  底部死区为0时的提示文本: '0 olursa basılı tutulan tuş kesik kesik algılanabilir.',
  底部死区: 'Alt',
  更换键盘轴体之后:
    'Switch değiştirdikten sonra o tuşları seçip yeni switch türünü belirtin; basma mesafesi ancak böyle doğru ölçülür.',
} satisfies Texts<'switch-checks'>
