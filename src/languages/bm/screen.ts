/*
 * Supplies the Malay texts for the display on a device: drawing pictures and animations, sending
 * them to a slot, and the display's other functions such as the clock, system information,
 * rotating content and weather. Drawing texts come first, then the messages for saving, then the
 * functions. Messages about limits tell the user the bound as well as the refusal.
 */
import type { Texts } from '../tables'

/**
 * The tab label “Lukis” is quoted inside the text for an empty list, so renaming the tab means
 * changing both. The 16 MB limit is written out in key and text alike, while the frame limit
 * arrives through {count}: with 30 it reads “ruang untuk 30 bingkai”. The first text is one string
 * of three lines, split by \n.
 */
const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Putar roda tetikus untuk zum. Tahan bar ruang dan seret untuk menggerakkan gambar.\n' +
    'Lukisan hilang apabila halaman dimuat semula, kecuali jika disimpan ke karya anda.\n' +
    'Dua bingkai atau lebih boleh dihantar sebagai animasi.',
  '图片写入所选的位置。': 'Gambar disimpan dalam slot yang anda pilih.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Papan kekunci hanya menerima gambar melalui kabel. Sambungkan kabel dahulu.',
  画板: 'Lukis',
  '按住并拖动来绘制，滚动滚轮缩放': 'Klik dan seret untuk melukis. Putar roda tetikus untuk zum.',
  还原画板: 'Tunjuk semua',
  工具: 'Alat',
  画笔: 'Pen',
  画笔大小: 'Saiz pen',
  橡皮擦: 'Pemadam',
  选择照片: 'Buka gambar',
  图片位置: 'Slot gambar',
  预览动画: 'Main',
  生成动画至少需要两帧: 'Animasi memerlukan dua bingkai atau lebih',
  '动画帧数过多，只保留前面的帧': 'Skrin tiada ruang untuk semua bingkai. Bingkai selebihnya diabaikan',
  '文件过大，最大支持16MB': 'Fail terlalu besar: hadnya 16 MB',
  无法识别该GIF图请重新上传: 'Fail ini tidak dapat dibaca sebagai gambar. Pilih fail lain.',
  保存图片成功: 'Gambar telah disimpan',
  保存图片失败: 'Gambar tidak dapat disimpan',
  保存动画成功: 'Animasi telah disimpan',
  保存动画失败: 'Animasi tidak dapat disimpan',
  尺寸: 'Saiz',
  还没有保存的图片: 'Belum ada yang disimpan. Lukis sesuatu dalam tab “Lukis” dan simpan.',

  屏幕功能: 'Fungsi skrin lain',
  同步时间: 'Tetapkan jam',
  切换语言: 'Cina / Inggeris',
  清除屏幕: 'Kosongkan skrin',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Semua gambar pada peranti akan dipadamkan. Tindakan ini tidak boleh dibuat asal dan mengambil masa sehingga seminit.',
  同步系统信息: 'Tunjuk CPU, memori dan rangkaian',
  当前灯效模式不支持系统信息同步: 'Ini tidak dapat ditunjukkan semasa lampu mengikut muzik atau monitor',
  系统信息同步已处于开启状态: 'Maklumat sistem sudah ditunjukkan',
  屏幕内容轮播: 'Gilirkan kandungan',
  轮播间隔: 'Tempoh paparan',
  应用轮播设置: 'Guna',

  同步天气: 'Tunjuk cuaca',
  地区名称: 'Lokasi',
  温度单位: 'Unit suhu',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Cuaca semasa',
  查询中: 'Mencari...',
  请输入地区名称: 'Masukkan lokasi',
  '天气服务没有回应，请检查网络后重试':
    'Perkhidmatan cuaca tidak menjawab. Periksa sambungan internet anda, kemudian cuba lagi.',
  天气查询失败: 'Cuaca untuk lokasi ini tidak ditemui. Semak namanya.',
  '帧数超过最大限制({count})': 'Skrin hanya mempunyai ruang untuk {count} bingkai',
}

export default texts
