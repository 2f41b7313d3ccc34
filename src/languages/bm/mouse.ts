/*
 * Supplies the Malay texts for setting up a mouse: naming and disabling buttons, a button that
 * presses something repeatedly, and recoil tables. Each entry pairs a Chinese key with the Malay
 * words for it, so wording can change freely while the key must stay as it is. The finished table
 * leaves as the default export.
 */
import type { Texts } from '../tables'

const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Butang',
  // And before the digit that a button types.
  数字键: 'Kekunci',
  请先选择鼠标按键后设置: 'Pilih butang tetikus dahulu',
  请选择需要设置的功能或按键: 'Pilih fungsi atau kekunci dahulu',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏: 'Roda tidak boleh ditahan, jadi tidak dapat memainkan makro ini',

  恢复鼠标按键: 'Pulihkan butang',
  禁用鼠标按键: 'Nyah­dayakan butang',
  鼠标按键已禁用: 'Dinyah­dayakan',

  // Keys that are pressed again and again
  火力键说明: 'Sekali tekan butang ini, kekunci atau butang lain ditekan berulang kali.',
  连续按下的按键: 'Kekunci atau butang',
  选择: 'Pilih',
  '{count}次': '{count} kali',
  禁用鼠标说明文本_1: 'Pilih butang pada tetikus dan nyahdayakannya. Butang itu tidak lagi berfungsi.',
  禁用鼠标说明文本_2: 'Butang yang dinyahdayakan berwarna kuning pada gambar.',

  // Recoil tables
  切换: 'Togol',
  压枪方式: 'Kaedah',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Setiap senjata mempunyai jadualnya sendiri. Untuk mengubahnya, klik “...” di sebelah senjata, kemudian “Edit”.',
  枪械: 'Senjata',
  尚未读取枪械数据: 'Jadual belum dibaca.',
  请选择枪械: 'Pilih senjata',
  重新读取: 'Baca semula',
  向右: 'Kanan',
  向下: 'Bawah',
  '没有子弹，请点击“添加”': 'Belum ada peluru. Klik “Tambah”.',
  请先选择有效的枪支: 'Pilih senjata dahulu',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'Jadual senjata ini mempunyai perubahan yang belum disimpan. Simpan atau batalkan dahulu.',
  '开关压枪-持续': 'Recoil, kekal aktif',
  '开关压枪-切换': 'Recoil, togol',
  左右键均已校准: 'Kedua-dua butang sudah ditentukur',
  '未按到底：{buttons}。请重新校准': 'Tidak ditekan sampai ke bawah: {buttons}. Lakukan penentukuran sekali lagi.',
  枪械数据读取失败: 'Jadual recoil tidak dapat dibaca daripada tetikus. Cuba lagi.',
}

export default texts
