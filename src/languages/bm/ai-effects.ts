/*
 * Supplies the Malay wording for creating light effects from a description or from pasted drawing
 * code. It follows the user from the idea through the wait, with a small game to pass the time, to
 * the preview and the saved effects. Many of the later entries turn technical error messages, used
 * here as keys, into sentences a user can act on.
 */
import type { Texts } from '../tables'

/**
 * Error keys have to match their messages character by character, including the space after the
 * colon in '帧数超过限制: '. Its value ends with the same colon and space, which leaves room for a
 * detail behind it. The braces around "javascript" in one key are part of that message and not a
 * placeholder, unlike {page}. The limit of 16,000 characters appears in the value but not in its
 * key, so a changed limit has to be corrected here by hand. Both sandbox worker errors
 * deliberately read the same to the user.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'Kesan AI',
  'AI 灯效已生成完成，点击查看预览。': 'Kesan lampu anda sudah siap.',
  '打开 AI 灯效': 'Lihat',

  创意输入: 'Idea anda',
  '例如：赛博霓虹、深海之光......': 'Bandar neon, laut dalam...',
  灵感描述: 'Perihalan',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Terangkan kesan yang anda mahu: ombak hijau dan ungu yang mengalir seperti aurora...',
  绘图程序: 'Kod lukisan',
  '在此粘贴 JavaScript 灯效程序': 'Tampal kod lukisan JavaScript di sini',
  使用自己的绘图程序: 'Guna kod lukisan',
  立即生成灯效: 'Jana kesan',
  'AI正在构思中...': 'Sedang dijana...',
  保存中: 'Menyimpan',
  灵感提示: 'Beberapa idea',
  极光般流动的绿色和紫色渐变: 'Aurora hijau dan ungu',
  从键盘中心扩散的蓝色波纹: 'Riak biru yang merebak dari tengah',
  忽明忽暗的红色和橙色火焰: 'Api merah dan jingga yang berkelip-kelip',

  离线小恐龙游戏: 'Permainan dinosaur',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Kesan anda sedang dijana. Apa kata bermain dahulu? Tekan Space untuk mula.',
  查看生成灯效: 'Tunjukkan kesan',
  等待灵感降临: 'Menunggu idea',
  '在左侧输入你的想法，AI将为你渲染灯效':
    'Terangkan idea anda di sebelah kiri, dan lihat hasilnya di sini pada papan kekunci anda.',
  在键盘上预览: 'Tunjukkan pada papan kekunci',
  '此键盘只能保存一张图片，因此灯效不会动': 'Papan kekunci ini hanya menyimpan satu gambar, jadi kesan tidak bergerak',

  个人作品库: 'Kesan AI saya',
  暂无作品: 'Belum ada yang disimpan',
  '跳至{page}页': 'Halaman {page}',
  跳转页码: 'Pergi ke halaman',
  未命名灯效: 'Kesan tanpa nama',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Perkhidmatan AI tidak memberi respons. Cuba lagi kemudian.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Perkhidmatan AI tidak menghantar kesan lampu. Cuba lagi.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Tiada kesan yang dijana oleh perkhidmatan AI dapat ditunjukkan. Cuba terangkan dengan cara lain.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Tampal kod lukisan dahulu',
  请先描述想要的灯效: 'Terangkan kesan yang anda mahu dahulu',
  'LLM 没有返回可执行代码': 'Tiada kod',
  'LLM 返回的代码过长，已拒绝执行': 'Kod terlalu panjang: hadnya 16,000 aksara',
  '检测到不允许的语法或全局能力: ': 'Kod lukisan tidak boleh mengandungi ini: ',
  颜色值无效: 'Kod menggunakan warna yang bukan nombor',
  帧延迟无效: 'Masa bingkai dalam kod bukan nombor',
  '帧延迟必须在 1-255 cs 范围内': 'Masa bingkai mestilah antara 1 hingga 255 perseratus saat',
  'AI Canvas 灯效代码执行超时': 'Kod mengambil masa terlalu lama',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Kod tidak melukis apa-apa',
  '帧数超过限制: ': 'Kod melukis terlalu banyak bingkai: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Kod tidak dapat dijalankan',
  'Canvas 灯效沙箱 Worker 错误': 'Kod tidak dapat dijalankan',
  启用灯效: 'Dayakan',
}

export default texts
