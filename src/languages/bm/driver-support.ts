/*
 * Supplies the Malay wording around the local helper program (IOT) that connects devices: getting
 * it, updating it, installing it step by step, and what to do when this version does not know a
 * device. The texts explain in passing what the helper is, since a user may meet any of these
 * notices first.
 */
import type { Texts } from '../tables'

/**
 * The outdated-helper notice comes in two wordings: the plain key speaks of a web page and asks
 * for an update of the helper, while the one ending in _桌面版 points to the update of the desktop
 * program, which brings the helper along. File names and installer buttons such as Next and Finish
 * stay in English so that users can find them on screen. The step naming “Dapatkan sokongan
 * pemacu” quotes the value of 下载驱动支持, so the two have to change together. The underscore before
 * 30天 lets that key go without quotes, as an identifier cannot start with a digit.
 */
const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Kemas kini sokongan pemacu',
  下载驱动支持: 'Dapatkan sokongan pemacu',
  当前IOT版本过低:
    'Sokongan pemacu (IOT), program kecil yang menyambungkan peranti anda ke halaman ini, sudah lapuk untuk versi ini. Kemas kini program itu.',
  当前IOT版本过低_桌面版:
    'Sokongan pemacu (IOT), program kecil yang menyambungkan peranti anda, ada versi baharu. Versi itu disertakan dalam kemas kini program ini: semak kemas kini.',
  下载驱动支持_提示文本:
    'Halaman ini bersambung dengan peranti anda melalui sokongan pemacu (IOT), program kecil pada komputer ini, tetapi program itu tidak memberi respons. Mulakan atau pasang program itu dahulu, kemudian muat semula halaman ini.',
  '驱动支持由您的设备厂商提供下载。': 'Sokongan pemacu boleh dimuat turun daripada pengeluar peranti anda.',
  IOTPrompt_Windows: 'Sokongan pemacu untuk Windows',
  IOTPrompt_Mac: 'Sokongan pemacu untuk macOS',
  此版本不支持该设备: 'Peranti ini terlalu baharu',
  此版本不支持该设备_提示文本:
    'Versi ini belum menyokong peranti anda, tetapi versi web yang lebih baharu menyokongnya. Buka versi web untuk mengubah tetapan peranti.',
  不再提示: 'Jangan tanya lagi',
  打开网页版: 'Buka versi web',
  关闭设备兼容性提示: 'Matikan notis keserasian peranti',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Jika versi ini tidak menyokong peranti, anda tidak lagi akan dibawa ke versi web. Matikan notis ini?',
  确认关闭: 'Matikan',
  下载开始: 'Muat turun dimulakan',
  _30天内不再提示: 'Jangan tanya lagi selama 30 hari',
  未检测到IOT_欢迎页: 'Sokongan pemacu (IOT) tidak ditemui',
  IOT安装说明:
    'Halaman ini bersambung dengan peranti anda melalui sokongan pemacu (IOT), program kecil pada komputer ini. Begini cara memasangnya:',
  步骤: 'Langkah',
  下载内容: 'Muat turun',
  'IOT安装指引步骤{step}截图': 'Pemasangan, gambar langkah {step}',
  下载运行库: 'Pustaka masa jalan',
  VC_redistx86exe32位: '32-bit',
  VC_redistx64exe64位: '64-bit',
  开始安装IOT: 'Pasang sekarang',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Dalam tetingkap “Dapatkan sokongan pemacu”, muat turun fail untuk sistem pengendalian anda.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Buka program iot_vXXX.exe yang telah dimuat turun.',
  点击Next进行下一步: 'Klik Next.',
  点击Install进行安装: 'Klik Install.',
  点击Finish完成安装: 'Klik Finish.',
  完成以后刷新网页即可进入驱动: 'Muat semula halaman ini.',
  安装时报错缺失VCRUNTIME140dll:
    'Jika pemasangan melaporkan bahawa VCRUNTIME140.dll tiada, pasang pustaka masa jalan Microsoft Visual C++ dahulu, kemudian cuba lagi.',
}

export default texts
