/*
 * Supplies the Malay texts about the program itself: its version, the course of an update, the
 * reasons an update can fail, starting at login and closing. The texts follow an update from the
 * check, through the offer and the installation, to the restart. Failures have one text per cause,
 * so the user learns what to do next.
 */
import type { Texts } from '../tables'

/**
 * Several failure texts end with “Tiada apa-apa yang diubah”, a promise that nothing was changed.
 * They therefore fit only failures met before the installed program is touched. Where the keys
 * speak of a 驱动 (driver), the Malay says “program” or “versi”, because what gets updated here is
 * the program and not a device driver.
 */
const texts: Texts<'program'> = {
  程序: 'Program',
  版本: 'Versi',
  检查: 'Semak',
  检查更新: 'Semak kemas kini',
  程序更新说明: 'Versi baharu bermula secara automatik. Tetapan anda dikekalkan.',
  此版本不支持自动更新: 'Versi ini tidak mengemas kini secara automatik.',
  发现新版本: 'Versi baharu',
  更新程序提示文本:
    'Versi ini akan dimuat turun dan dipasang dalam masa beberapa minit, kemudian program bermula semula. Tetapan anda dikekalkan.',
  立即更新: 'Kemas kini sekarang',
  正在更新程序: 'Mengemas kini',
  正在更新程序_提示文本: 'Program akan bermula semula selepas selesai.',
  驱动升级成功将自动重启: 'Versi baharu telah dipasang dan akan bermula sebentar lagi.',
  '正在写入固件，请等待完成后再更新': 'Perisian tegar sedang dipasang. Kemas kini selepas selesai.',
  驱动未拖到Applications目录下无法进行更新: 'Alihkan program ke folder Applications dahulu, kemudian kemas kini.',
  当前驱动版本为最新无需升级: 'Ini versi terkini',
  当前驱动过低无法进行更新:
    'Versi ini sudah lapuk, jadi tidak dapat dikemas kini secara automatik. Pasang versi baharu secara manual.',
  升级失败无法获取升级数据: 'Kemas kini tidak dapat dimuat turun sepenuhnya. Tiada apa-apa yang diubah.',
  '更新失败：更新包的签名无效，可能已被篡改': 'Kemas kini ini bukan daripada pengeluar. Tiada apa-apa yang diubah.',
  '更新失败：更新包属于其他版本的程序': 'Kemas kini ini untuk edisi lain program ini. Tiada apa-apa yang diubah.',
  '更新失败：更新包已损坏': 'Kemas kini ini rosak. Tiada apa-apa yang diubah.',
  '更新失败：磁盘空间不足': 'Ruang cakera tidak mencukupi. Tiada apa-apa yang diubah.',
  '更新失败：没有写入程序文件夹的权限': 'Tiada kebenaran untuk mengubah folder program. Tiada apa-apa yang diubah.',
  '更新失败：程序文件正被其他程序占用':
    'Fail program ini sedang digunakan oleh program lain. Tiada apa-apa yang diubah.',
  设备兼容性提示: 'Notis keserasian peranti',
  设备兼容性提示说明: 'Membawa anda ke versi web yang lebih baharu apabila peranti tidak disokong di sini.',
  开机自动启动: 'Buka semasa log masuk',
  开机自动启动说明: 'Program berjalan dalam dulang sistem.',
  '有内容尚未保存，关闭程序后会丢失': 'Sebahagian kerja anda belum disimpan. Ia akan hilang apabila program ditutup.',
  退出: 'Keluar',
}

export default texts
