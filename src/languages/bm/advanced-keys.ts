/*
 * Supplies the Malay wording for keys that do more than type one character: several presses along
 * one keystroke, hold and tap, toggles, and pairs of keys. The object maps fixed keys to texts and
 * holds no logic, so changing a value alters what users read, while changing a key breaks its
 * lookup.
 */
import type { Texts } from '../tables'

/**
 * Two pair texts have keys that begin with the same words but describe different behaviour: under
 * the shorter key the last pressed key wins, under the longer one both are typed in turn. The line
 * breaks (\n) in the keystroke explanation separate its steps and belong to the text. Names such
 * as SnapKey and MDS stay untranslated. Keys with punctuation such as “+” or a full-width comma
 * need quotes, because they are not valid identifiers.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Tahan / ketik',
  未选择按键: 'Tiada kekunci',
  组合键最多可选择1个字符: 'Pilih satu kekunci',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Kekunci ditekan pada titik berbeza',
  '请点击“+”设置何时触发': 'Klik “+” untuk menetapkan titik tekan',
  动态键程说明文本:
    'Sekali tekan, kekunci ini boleh menghasilkan hingga empat gabungan kekunci.\nPilih satu baris, pilih kekuncinya, kemudian tetapkan pada titik mana kekunci itu ditekan.\nTarik hujung titik ke kanan untuk menahan kekunci lebih lama (Shift + →).',
  按下到触发点: 'Ditekan hingga titik pencetus',
  按到底: 'Ditekan sampai ke bawah',
  离开底部: 'Mula naik dari bawah',
  抬起到触发点: 'Dilepaskan hingga titik pencetus',
  无动作: 'tiada',
  触发: 'ditekan sekali',
  按住至下一点: 'ditahan hingga titik seterusnya',
  按住并经过下一点: 'ditahan melepasi titik seterusnya',
  触发点设定: 'Titik pencetus',
  设置按键起点和完全松开按键的触发点:
    'Sejauh mana kekunci perlu ditekan untuk memulakan ketukan. Ketukan tamat pada titik yang sama.',

  // Hold and tap
  按住: 'Tahan',
  单击: 'Ketik',
  单个按键实现2种功能: 'Satu kekunci, dua fungsi',
  按住按键则按键持续触发:
    'Ketik dan tahan memberikan fungsi berbeza. Jika satu dibiarkan kosong, kekunci menaip seperti biasa.',
  调整按键时间: 'Masa tahan',
  调整触发按住键所需的时间: 'Tempoh tekan sebelum dikira sebagai tahan',

  // Toggle
  切换开关文本1: 'Tekan sekali untuk hidup, sekali lagi untuk mati',
  切换开关文本2: 'Kekunci terus ditahan, atau ditekan berulang kali, sehingga anda menekan kekunci ini sekali lagi.',

  // Pairs
  绑定2个选定的按键:
    'Pilih dua kekunci pada papan kekunci di atas. Apabila kedua-duanya ditekan, hanya yang terakhir berfungsi.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Pilih dua kekunci di atas. Apabila kedua-duanya ditekan, papan kekunci menaipnya silih berganti.',
  请选择按键1: 'Pilih kekunci 1',
  请选择按键2: 'Pilih kekunci 2',
  请选择不同的按键: 'Pilih dua kekunci yang berbeza',
  请先恢复按键1: 'Kekunci 1 sudah ada pasangan. Pulihkannya dahulu.',
  请先恢复按键2: 'Kekunci 2 sudah ada pasangan. Pulihkannya dahulu.',
  当前按键已绑定SnapKey: 'Kekunci ini sudah digunakan oleh SnapKey. Pulihkannya dahulu.',
  当前按键已绑定MDS: 'Kekunci ini sudah digunakan oleh MDS. Pulihkannya dahulu.',
}

export default texts
