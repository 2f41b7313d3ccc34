/*
 * Supplies the Malay wording for a mouse whose buttons have adjustable travel: press depth, Rapid
 * Trigger, haptic feedback, and the calibration of both buttons.
 */
import type { Texts } from '../tables'

/**
 * When the two buttons differ, three similar notices explain that the value shown belongs to the
 * button last chosen alone, and that a change affects both. The calibration steps contain {dot},
 * which their key does not reveal, so it is easily lost in a translation. Their order matters too:
 * the buttons must rest for two seconds before they are pressed.
 */
const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Kedua-dua butang',
  鼠标磁轴_Tab左键: 'Kiri',
  鼠标磁轴_Tab右键: 'Kanan',
  鼠标磁轴_读取当前配置: 'Baca daripada tetikus',
  鼠标磁轴_行程与测试区块: 'Jarak tekan',
  鼠标磁轴_行程测试说明: 'Menunjukkan sejauh mana butang kiri dan kanan ditekan.',
  鼠标磁轴_左右键行程不同提示:
    'Jarak tekan kedua-dua butang berbeza. Nilai yang ditunjukkan ialah untuk butang yang terakhir dipilih secara berasingan. Perubahan di sini melibatkan kedua-duanya.',
  鼠标磁轴_短按: 'Cetek',
  鼠标磁轴_长按: 'Dalam',
  鼠标磁轴_按下: 'Tekan',
  鼠标磁轴_抬起: 'Lepas',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明:
    'Butang bertindak balas sebaik sahaja arah gerakannya berubah: semakin pendek selang, semakin pantas.',
  鼠标磁轴_左右键快速触发不同提示:
    'Rapid Trigger kedua-dua butang berbeza. Nilai yang ditunjukkan ialah untuk butang yang terakhir dipilih secara berasingan. Perubahan di sini melibatkan kedua-duanya.',
  鼠标磁轴_快: 'Laju',
  鼠标磁轴_慢: 'Perlahan',
  鼠标磁轴_触觉反馈: 'Maklum balas haptik',
  鼠标磁轴_触觉强度关: 'Mati',
  鼠标磁轴_触觉强度强: 'Kuat',
  鼠标磁轴_左右键触觉反馈不同提示:
    'Kekuatan kedua-dua butang berbeza. Nilai yang ditunjukkan ialah untuk butang yang terakhir dipilih secara berasingan. Perubahan di sini melibatkan kedua-duanya.',
  鼠标磁轴_间隔: 'Selang',
  鼠标磁轴_震动: 'Haptik',
  鼠标行程校准_操作步骤:
    'Klik “Mula”, kemudian jangan sentuh kedua-dua butang selama dua saat: tetikus mengukur kedudukan asal butang.\nTekan butang kiri dan kanan sampai ke bawah, satu demi satu, sehingga kedua-dua tanda menjadi biru {dot}\nApabila kedua-dua tanda sudah biru, klik “Selesai”.',
  鼠标行程校准_松开按键: 'Tetikus sedang mengukur kedudukan asal butang: jangan tekan dahulu.',
}

export default texts
