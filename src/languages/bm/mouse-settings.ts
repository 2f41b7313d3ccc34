/*
 * Supplies the Malay wording for the settings of a mouse: report rate, DPI levels, sensor angle,
 * debounce, sleep and lights. Longer texts name the cost of a setting along with its benefit, such
 * as more battery use at higher rates.
 */
import type { Texts } from '../tables'

/**
 * Some values are shorter than their keys: 滚轮模拟 and 按键消抖 become just 'Roda' and 'Butang', which
 * make sense beside the label 'Debounce'. The DPI texts tell apart choosing a level and switching
 * it on, which also chooses it and restores its original value. At least one level has to stay on,
 * and a level must be on before it can be set.
 */
const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Kekerapan tetikus melaporkan kedudukannya setiap saat. Semakin tinggi kadarnya, semakin lancar gerakan penuding, tetapi lebih banyak bateri dan kuasa pemprosesan digunakan.',
  鼠标高级设置: 'Lanjutan',
  击杀模式: 'Mod pertandingan',
  击鲨竞技模式提示文本:
    'Penderia membaca permukaan meja dengan lebih kerap. Gerakan pantas menjadi lebih tepat, tetapi lebih banyak bateri digunakan.',
  DPI调节: 'DPI',
  角度调节: 'Sudut',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: bilangan titik penuding bergerak bagi setiap inci gerakan tetikus. Semakin tinggi DPI, semakin jauh penuding bergerak.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Taip nilai atau seret peluncur. Titik memilih tahap. Menghidupkan tahap juga memilihnya dan mengembalikan nilai asalnya.',
  至少需要一个DPI: 'Sekurang-kurangnya satu tahap DPI mesti dihidupkan',
  请开启DPI后设置: 'Hidupkan tahap DPI ini dahulu',
  所有DPI档位都将恢复为出厂值: 'Semua tahap DPI akan kembali kepada nilai asal tetikus.',
  传感器角度说明:
    'Jika penuding lari ke atas atau ke bawah apabila tetikus digerakkan ke sisi, putar penderia mengikut cara anda memegang tetikus.',

  // Performance
  防抖延迟: 'Debounce',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Naikkan nilai jika sekali tekan menghasilkan dua klik. Semakin tinggi nilainya, semakin stabil.',
  滚轮模拟: 'Roda',
  按键消抖: 'Butang',
  可任意设置屏幕倒计时: 'Tempoh kira detik pada skrin tetikus.',
  屏幕倒计时: 'Kira detik',
  传感器: 'Penderia',
  静默高度: 'Jarak angkat (LOD)',
  直线修正说明: 'Meluruskan gerakan yang hampir lurus.',
  波纹修正说明: 'Melicinkan getaran penuding pada DPI tinggi.',
  真8K说明: 'Melaporkan kedudukan 8000 kali sesaat walaupun tanpa kabel, tetapi menggunakan lebih banyak bateri.',
  休眠: 'Tidur',
  分钟: 'min',

  // Lights
  灯光开关: 'Lampu',
  读取设备配置: 'Baca daripada tetikus',
  音乐律动和光影只能在IOT模式下运行: 'Lampu hanya boleh mengikut muzik dan monitor melalui sokongan pemacu (IOT).',
}

export default texts
