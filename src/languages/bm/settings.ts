/*
 * Supplies the Malay texts for device settings: sleep times, debounce, colours, power saving,
 * factory reset and the way the devices are reached. Settings with a side effect have a short
 * description and a longer text for the moment of confirming. The last group describes two states,
 * connection through driver support or through the browser, and the switch between them.
 */
import type { Texts } from '../tables'

/**
 * Both reset prompts say that saved configurations are kept, and list what is lost: lighting and
 * travel for a keyboard, recoil tables for a mouse. Keep these lists in step with what a reset
 * really clears, since users decide by them. Turning driver support off also means choosing the
 * devices again in the browser.
 */
const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Tidur selepas (2.4 GHz)',
  蓝牙休眠时间: 'Tidur selepas (Bluetooth)',
  蓝牙深度休眠时间: 'Tidur lena selepas (Bluetooth)',
  按键去抖: 'Debounce',
  按键去抖说明: 'Naikkan nilai jika sekali tekan menaip dua aksara.',
  键盘配色: 'Warna papan kekunci',
  星耀白: 'Putih bintang',
  利刃银: 'Perak bilah',
  暮蝶粉: 'Merah jambu senja',
  自动识别系统: 'Kenal pasti sistem',
  自动识别系统说明: 'Papan kekunci menyesuaikan diri dengan Windows dan macOS secara automatik.',
  防误触保护: 'Cegah sentuhan tidak sengaja',
  防误触模式说明: 'Mengabaikan kekunci yang hanya tersentuh.',
  低功耗模式: 'Mod kuasa rendah',
  低功耗模式说明: 'Bateri lebih tahan lama.',
  低功耗模式提示文本: 'Bateri lebih tahan lama, tetapi lampu tidak boleh diubah semasa mod ini aktif. Hidupkan?',
  恢复出厂设置说明: 'Mengembalikan semua tetapan papan kekunci ini kepada asal.',
  恢复出厂设置提示文本:
    'Semua profil, fungsi kekunci, jarak tekan dan lampu papan kekunci ini akan kembali kepada asal. Konfigurasi yang disimpan dikekalkan.',
  设备已恢复出厂设置: 'Peranti telah kembali kepada tetapan kilang',
  恢复鼠标出厂设置说明: 'Mengembalikan semua tetapan tetikus ini kepada asal.',
  恢复鼠标出厂设置提示文本:
    'Semua profil, butang, jadual recoil dan tetapan lain tetikus ini akan kembali kepada asal. Konfigurasi yang disimpan dikekalkan.',
  立即恢复: 'Pulihkan',
  正在恢复: 'Memulihkan...',

  // The way to the devices
  驱动支持: 'Sokongan pemacu',
  正在使用驱动支持:
    'Peranti disambungkan melalui sokongan pemacu (IOT), program kecil pada komputer ini. Program ini juga mengemas kini perisian tegar dan menyimpan konfigurasi anda.',
  未使用驱动支持:
    'Peranti disambungkan melalui penyemak imbas. Kemas kini perisian tegar dan konfigurasi yang disimpan memerlukan sokongan pemacu (IOT), program kecil pada komputer ini.',
  启用IOT驱动: 'Hidupkan',
  关闭IOT驱动: 'Matikan',
  关闭IOT驱动提示文本:
    'Selepas itu, peranti anda disambungkan melalui penyemak imbas dan perlu dipilih semula. Kemas kini perisian tegar dan konfigurasi yang disimpan tidak tersedia sehingga anda menghidupkan semula sokongan pemacu.',
}

export default texts
