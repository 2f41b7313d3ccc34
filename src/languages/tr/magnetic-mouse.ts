/*
 * Holds the Turkish wording for a mouse whose left and right buttons have adjustable press depth,
 * Rapid Trigger and vibration, and for calibrating them. The three texts about differing buttons
 * share one rule: the value shown belongs to the button last selected on its own, and a change
 * goes to both.
 */
import type { Texts } from '../tables'

/**
 * The calibration steps are a single string in which \n starts the next step, giving three lines.
 * {dot} closes the second line and must stay there, because that line tells the user to press
 * until both marks are blue.
 */
export default {
  鼠标磁轴_Tab全部左右: 'Her iki düğme',
  鼠标磁轴_Tab左键: 'Sol',
  鼠标磁轴_Tab右键: 'Sağ',
  鼠标磁轴_读取当前配置: 'Fareden oku',
  鼠标磁轴_行程与测试区块: 'Basma mesafesi',
  鼠标磁轴_行程测试说明: 'Sol ve sağ düğmeye ne kadar basıldığını gösterir.',
  鼠标磁轴_左右键行程不同提示:
    'İki düğmenin basma mesafesi farklı. Gösterilen, en son ayrı seçtiğiniz düğmenin değeridir. Değişiklik ikisine de uygulanır.',
  鼠标磁轴_短按: 'Sığ',
  鼠标磁轴_长按: 'Derin',
  鼠标磁轴_按下: 'Basma',
  鼠标磁轴_抬起: 'Bırakma',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'Düğme, hareketin yönü değişince hemen tepki verir. Kısa aralık daha hızlıdır.',
  鼠标磁轴_左右键快速触发不同提示:
    'İki düğmenin Rapid Trigger ayarı farklı. Gösterilen, en son ayrı seçtiğiniz düğmenin değeridir. Değişiklik ikisine de uygulanır.',
  鼠标磁轴_快: 'Hızlı',
  鼠标磁轴_慢: 'Yavaş',
  鼠标磁轴_触觉反馈: 'Titreşim geri bildirimi',
  鼠标磁轴_触觉强度关: 'Kapalı',
  鼠标磁轴_触觉强度强: 'Güçlü',
  鼠标磁轴_左右键触觉反馈不同提示:
    'İki düğmenin titreşim gücü farklı. Gösterilen, en son ayrı seçtiğiniz düğmenin değeridir. Değişiklik ikisine de uygulanır.',
  鼠标磁轴_间隔: 'Aralık',
  鼠标磁轴_震动: 'Titreşim',
  鼠标行程校准_操作步骤:
    '“Başla” düğmesine tıklayın, sonra iki saniye boyunca iki düğmeye de dokunmayın: Fare, düğmelerin boştaki konumunu öğrenir.\nİki işaret de mavi olana dek sol ve sağ düğmeye sırayla sonuna kadar basın {dot}\nİki işaret de mavi olunca “Bitir” düğmesine tıklayın.',
  鼠标行程校准_松开按键: 'Fare, düğmelerin boştaki konumunu öğreniyor: Henüz basmayın.',
} satisfies Texts<'magnetic-mouse'>
