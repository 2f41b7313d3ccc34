/*
 * Supplies the Malay texts for magnetic switches: preset modes, rapid trigger stability, the
 * travel test, calibration and dead zones. Calibration has two instructions, because over a cable
 * the user can see which keys are done, while without one they cannot. Both end by sending the
 * user to the same finish button.
 */
import type { Texts } from '../tables'

/**
 * Placeholders are matched by name, so their order may differ from the key: with total 68 and done
 * 5, the progress text reads “5 daripada 68 kekunci”. “Selesai” is quoted in both calibration
 * instructions and must match the label of the finish button.
 */
const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Mod pratetap',
  舒适模式: 'Selesa',
  灵敏模式: 'Peka',
  游戏模式: 'Permainan',
  自定义模式: 'Tersuai',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Menghalang kekunci yang ditahan daripada terputus-putus.\nSemakin tinggi tahapnya, semakin stabil, tetapi respons lewat sedikit.',

  // Travel test
  行程测试: 'Ujian jarak tekan',
  行程: 'Jarak tekan',
  按键测试: 'Ujian kekunci',
  输入值: 'Ditaip setakat ini',
  按下键盘上的按键: 'Tekan kekunci pada papan kekunci',
  开启后显示按下的按键: 'Hidupkan untuk melihat kekunci yang ditekan',

  // Travel calibration
  行程校准弹窗标题: 'Penentukuran jarak tekan',
  行程校准提示文本_有线模式:
    'Tekan setiap kekunci sampai ke bawah dan lepaskan, satu demi satu, sehingga semuanya penuh. Kemudian klik “Selesai”.',
  行程校准提示文本_无线模式:
    'Tekan setiap kekunci sampai ke bawah dan lepaskan, satu demi satu. Kemudian klik “Selesai”. Sambungkan kabel untuk melihat kekunci yang sudah siap.',
  正在启动行程校准: 'Memulakan...',
  开始校准: 'Mula',
  完成校准: 'Selesai',
  行程校准已完成: 'Penentukuran selesai',
  '{total}个按键已校准{done}个': '{done} daripada {total} kekunci',
  '不用鼠标时，按住Esc一秒可完成校准': 'Tanpa tetikus: tahan Esc selama satu saat untuk selesai',

  // Dead zones
  按键底部死区设定: 'Zon mati',
  死区设定说明:
    'Gerakan dalam zon mati diabaikan. Zon atas mengelakkan kekunci tertekan oleh sentuhan ringan. Zon bawah memastikan kekunci stabil semasa ditahan.',
  顶部死区为0时的提示文本: 'Pada 0, sentuhan ringan pun mungkin menekan kekunci.',
  底部死区为0时的提示文本: 'Pada 0, kekunci yang ditahan mungkin terputus-putus.',
  底部死区: 'Bawah',
  更换键盘轴体之后:
    'Selepas menukar suis, pilih kekuncinya dan nyatakan suis yang dipasang sekarang supaya jarak tekannya diukur dengan betul.',
}

export default texts
