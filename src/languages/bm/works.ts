/*
 * Supplies the Malay texts for a user's saved works: lighting effects, pictures, animations and
 * configurations. They cover naming and saving a work, applying it to a device, and the lists
 * where works are renamed, shared, previewed or deleted. Most messages come in pairs of success
 * and failure. Applying a configuration has a separate refusal for each cause, such as a missing
 * key, an unsupported function, or a profile or device changed in the meantime. Texts about other
 * people's keys and macros ask the user to look over what will be pressed first.
 */
import type { Texts } from '../tables'

/**
 * What a configuration holds depends on its kind: for a mouse, button functions and polling rate
 * without DPI; for a keyboard, key settings and polling rate without lighting or Fn layers; for an
 * Fn layer, just its key functions. These texts must follow any change in what is saved. The
 * refusals say the configuration was not used, so they suit only cases where nothing was written.
 * Labels quoted in the hints for empty lists, such as “Lukis” and “Simpan sebagai konfigurasi”,
 * must match the labels on screen, or users will look for something that is not there.
 */
const texts: Texts<'works'> = {
  保存静态灯效: 'Simpan kesan',
  保存动态灯效: 'Simpan kesan animasi',
  灯效名称: 'Nama kesan',
  新的灯效: 'Kesan baharu',
  保存配置: 'Simpan konfigurasi',
  新的配置: 'Konfigurasi',
  保存Fn配置: 'Simpan konfigurasi Fn',
  新的Fn配置: 'Lapisan Fn baharu',
  保存图片: 'Simpan gambar',
  图片名称: 'Nama gambar',
  新的图片: 'Gambar baharu',
  保存动画: 'Simpan animasi',
  动画名称: 'Nama animasi',
  新的动画: 'Animasi baharu',
  配置名称: 'Nama konfigurasi',
  '包括按键功能和回报率，不包括DPI。': 'Fungsi butang dan polling rate disimpan, tetapi DPI tidak disimpan.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Tetapan kekunci dan polling rate disimpan, tetapi lampu, lapisan Fn dan tetapan lain tidak disimpan.',
  '只包括这个Fn层的按键功能。': 'Hanya fungsi kekunci dalam lapisan Fn ini disimpan.',
  名称不能为空: 'Masukkan nama',
  名称不能超过20个字符: 'Nama tidak boleh melebihi 20 aksara',
  获取设备ID失败: 'Tiada papan kekunci untuk menyimpan karya ini',
  没有帧数据可以保存: 'Belum ada apa-apa untuk disimpan',
  生成静态灯效失败: 'Gambarnya tidak dapat dihasilkan',
  生成动态灯效失败: 'Animasinya tidak dapat dihasilkan',
  保存静态灯效成功: 'Kesan telah disimpan',
  保存动态灯效成功: 'Kesan animasi telah disimpan',
  保存静态灯效失败: 'Kesan tidak dapat disimpan',
  保存动态灯效失败: 'Kesan animasi tidak dapat disimpan',
  保存成功: 'Disimpan',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Disimpan. Komuniti masih ada versi lama sehingga anda berkongsi semula.',
  保存失败: 'Tidak dapat disimpan',
  '请先切换到此板载配置，再保存': 'Beralih kepada profil ini dahulu, kemudian simpan',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'Kandungan salah satu makro pada peranti tidak dapat dibaca. Tetapkan semula makro itu pada kekuncinya, kemudian simpan.',
  保存配置成功: 'Konfigurasi telah disimpan',
  配置不存在: 'Konfigurasi ini tidak lagi wujud',
  配置已损坏: 'Konfigurasi ini rosak, atau dibuat oleh versi program yang lebih baharu',
  此配置不适用于当前设备: 'Konfigurasi ini untuk jenis peranti lain',
  '此键盘没有“{name}”键，此配置未写入':
    'Papan kekunci ini tiada kekunci “{name}”, jadi konfigurasi ini tidak digunakan',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Papan kekunci ini tiada kekunci “{name}” di sebelah Shift kiri, jadi konfigurasi ini tidak digunakan',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Papan kekunci ini tidak menyokong tetapan untuk kekunci “{name}”, jadi konfigurasi ini tidak digunakan',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Tetikus ini tidak menyokong semua fungsi dalam konfigurasi ini, jadi konfigurasi ini tidak digunakan',
  此键盘没有对应的Fn层: 'Papan kekunci ini tiada lapisan Fn seperti itu',
  请先连接设备: 'Sambungkan peranti dahulu',
  设备尚未读取完成: 'Peranti masih dibaca. Cuba lagi sebentar nanti.',
  '板载配置已切换，此配置未写入': 'Profil telah ditukar, jadi konfigurasi ini tidak digunakan',
  '已选择其他设备，此配置未写入': 'Peranti lain telah dipilih, jadi konfigurasi ini tidak digunakan',

  // Lists of works
  写入: 'Guna',
  写入当前使用的板载或Fn层: 'Guna pada profil atau lapisan Fn semasa',
  正在写入: 'Sedang dihantar...',
  删除: 'Padam',
  操作: 'Lagi',
  download: 'Muat turun',
  share: 'Kongsi',
  report: 'Lapor',
  rename: 'Namakan semula',
  edit: 'Edit',
  重命名成功: 'Nama telah ditukar',
  重命名失败: 'Nama tidak dapat ditukar',
  删除当前作品成功: 'Dipadamkan',
  删除当前作品失败: 'Tidak dapat dipadamkan',
  '要删除“{name}”吗？': 'Padam “{name}”?',
  删除后无法恢复: 'Tindakan ini tidak boleh dibuat asal.',
  数据表格加载失败: 'Senarai tidak dapat dimuatkan',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'Program atau pelayan yang menyimpannya tidak memberi respons, atau menghantar data yang salah.',
  重新加载数据: 'Muat semula',
  还没有保存的灯效:
    'Belum ada kesan yang disimpan untuk papan kekunci ini. Untuk menyimpannya, warnakan kekunci dalam tab “Lukis”, kemudian simpan ke karya anda.',
  预览: 'Pratonton',
  预览失败: 'Kesan ini rosak dan tidak dapat ditunjukkan',
  他人设置的按键: 'Kekunci yang ditetapkan orang lain',
  核对他人的按键:
    'Dengan konfigurasi ini, kekunci berikut menekan semua yang tersenarai dengan sendirinya. Gunakannya hanya jika itu yang anda mahu.',
  他人的宏: 'Makro orang lain',
  核对他人的宏:
    'Makro ini menekan semua yang tersenarai dengan sendirinya. Muat turunnya hanya jika itu yang anda mahu.',
  还没有保存的配置:
    'Belum ada yang disimpan. Untuk menyimpan fungsi kekunci, buka senarai profil pada halaman “Papan kekunci”, klik “...” di sebelah salah satu profil dan pilih “Simpan sebagai konfigurasi”.',
  还没有保存的鼠标配置:
    'Belum ada yang disimpan. Untuk menyimpan fungsi butang, buka senarai profil pada halaman “Butang”, klik “...” di sebelah salah satu profil dan pilih “Simpan sebagai konfigurasi”.',

  作品已损坏: 'Karya ini rosak',
  找不到对应的屏幕图片: 'Karya ini tidak lagi wujud',
  加载失败: 'Tidak dapat dimuatkan',
  请在灯光编辑页编辑后保存: 'Ubah kesan, kemudian simpan',
  请在画布编辑后保存: 'Ubah gambar, kemudian simpan',
}

/**
 * The constant carries a type annotation, so importers see Texts<'works'> and not the individual
 * literal strings.
 */
export default texts
