/*
 * Supplies the Malay wording for updating the firmware of a device and for rescuing one whose
 * update was interrupted. The first part goes from the check for updates through the installation
 * to its result, with a separate text for many of the ways it can fail. The second part belongs to
 * the recovery page, where the user enters the ID of the device so that firmware can be fetched
 * for it. The warnings not to unplug the device and to keep the window in front are instructions
 * the user has to follow during the installation, so a shorter wording must not lose them.
 */
import type { Texts } from '../tables'

/**
 * The failure texts differ in what has happened to the device, and a translation has to keep that
 * apart. A wrong file or a second device in update mode means that nothing was installed; the keys
 * starting with 固件已写入 mean that the firmware was installed but the device did not reconnect or
 * reported another version. The general failure text ends with a space, so that a sentence put
 * behind it does not run into it. {names} lists the interrupted devices, and the \n in the
 * recovery text starts a new line. For a missing firmware, the key ending in 请检查ID also asks to
 * check the ID; the shorter one does not.
 */
const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Perisian tegar',
  检查固件更新: 'Semak kemas kini',
  获取中: 'Menyemak...',
  固件升级说明:
    'Perisian tegar baharu mengandungi pembaikan dan ciri baharu. Peranti mesti disambungkan dengan kabel USB. Kemas kini mengambil masa seminit dua.',
  固件升级功能需要切换到IOT模式是否切换:
    'Perisian tegar hanya boleh dikemas kini melalui sokongan pemacu (IOT), program kecil pada komputer ini yang menyambungkan peranti tanpa penyemak imbas. Beralih sekarang?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'Halaman akan dimuat semula. Kembali ke halaman “Lagi” dan semak sekali lagi.',
  切换至IOT驱动: 'Beralih',
  固件升级: 'Kemas kini perisian tegar',
  固件升级提示文本:
    'Perisian tegar baharu sudah sedia untuk peranti anda. Jangan cabut peranti, dan pastikan tetingkap ini kekal terbuka di hadapan sehingga pemasangan selesai.',
  '正在向设备写入图片，完成后开始': 'Gambar masih dihantar ke peranti. Ini bermula selepas selesai.',
  固件升级进度条文本: 'Memasang perisian tegar. Jangan cabut peranti, dan pastikan tetingkap ini kekal di hadapan.',
  固件升级未完成: 'Kemas kini tidak dapat diselesaikan',
  当前设备固件为最新无需升级: 'Perisian tegar peranti ini sudah terkini',
  '此设备有新固件，但本程序无法写入':
    'Ada perisian tegar yang lebih baharu untuk peranti ini, tetapi program ini tidak dapat memasangnya',
  升级模式只能在有线模式下进行: 'Sambungkan peranti dengan kabel USB untuk mengemas kini peranti',
  获取不到版本: 'Tiada maklumat versi ditemui',
  设备版本读取异常:
    'Versi perisian tegar tidak dapat dibaca daripada peranti. Cabut dan pasang semula peranti, kemudian cuba lagi.',
  当前固件版本过低: 'Versi program ini sudah lapuk untuk perisian tegar baharu. Kemas kini program dahulu.',
  固件下载失败或文件已损坏: 'Perisian tegar tidak dapat dimuat turun, atau failnya rosak. Cuba lagi kemudian.',
  网络连接失败: 'Pelayan tidak dapat dihubungi. Periksa sambungan anda.',
  '服务器内部错误，请稍后重试': 'Pelayan mengalami masalah. Cuba lagi kemudian.',
  固件升级完成: 'Perisian tegar telah dikemas kini',
  '固件升级失败!(升级失败请插拔重试)':
    'Kemas kini perisian tegar gagal. Cabut dan pasang semula peranti, kemudian cuba lagi. ',
  设备没有接受新固件: 'Peranti tidak menerima perisian tegar baharu.',
  '固件文件不适用于此设备，设备未作任何更改': 'Perisian tegar ini bukan untuk peranti anda. Tiada apa-apa yang diubah.',
  设备没有进入升级模式: 'Peranti tidak masuk ke mod kemas kini.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Peranti lain sedang dalam mod kemas kini, jadi tiada apa-apa dipasang. Cabut peranti itu dahulu.',
  固件传输中断: 'Pemindahan terganggu.',
  升级过程中找不到设备: 'Peranti hilang semasa kemas kini.',
  屏幕没有进入升级模式: 'Skrin tidak masuk ke mod kemas kini.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Peranti tidak mengesahkan gambar baharu untuk skrinnya. Cabut dan pasang semula peranti, kemudian semak kemas kini sekali lagi.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'Perisian tegar telah dipasang, tetapi peranti belum bersambung semula. Cabut dan pasang semula peranti.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Perisian tegar telah dipasang, tetapi peranti tidak melaporkan versi yang dijangka. Cabut dan pasang semula peranti, kemudian semak kemas kini sekali lagi. Jika kemas kini yang sama masih ditawarkan, fail di pelayan itu salah.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Kemas kini terganggu dan sebahagian peranti ini tiada perisian tegar. Semak kemas kini pada halaman “Lagi” untuk menyelesaikannya.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Kemas kini perisian tegar terganggu. Jika peranti tidak lagi berfungsi, sambung melalui sokongan pemacu (IOT): peranti boleh dipulihkan di situ.',
  救援模式提示文本1: 'Peranti anda boleh dipulihkan',
  救援模式提示文本2:
    'Peranti sedang menunggu perisian tegar baharu, biasanya kerana kemas kini terganggu.\nMasukkan ID peranti untuk memuat turun dan memasang semula perisian tegar. Selepas itu, peranti anda berfungsi seperti biasa.',
  提示: 'Peranti yang mana?',
  请输入您的设备id: 'Masukkan ID peranti anda',
  这是升级中断的设备的ID: 'Ini ID peranti yang kemas kininya terganggu.',
  '升级曾中断的设备：{names}。': 'Peranti yang kemas kininya terganggu: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Jika peranti belum dicabut sejak itu, cabut dan pasang semula dahulu.',
  在哪里查看设备ID:
    'Semasa peranti berfungsi, ID peranti ditunjukkan pada halaman “Lagi”. Semua peranti model yang sama mempunyai ID yang sama.',
  正在获取固件: 'Memuat turun perisian tegar...',
  未找到当前可升级的固件请检查ID: 'Tiada perisian tegar untuk ID ini. Semak ID itu.',
  未找到当前可升级的固件: 'Tiada perisian tegar untuk peranti ini',
}

export default texts
