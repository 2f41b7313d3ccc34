/*
 * Supplies the Malay wording for macros: recording and editing them, saving them, and playing them
 * from a key or button. Several messages rest on one fact: the device plays its own copy, so an
 * edited or deleted macro lives on there until the key or button is set again.
 */
import type { Texts } from '../tables'

/**
 * 新的宏 ends with a space, which keeps it apart from anything appended, while the similar 新建宏 is a
 * plain label without one. The limits of 65535 plays and 20 characters are written out in keys and
 * values, so a new limit means editing the texts themselves. Hints quote “Rakam” and “Edit makro”,
 * the values of 开始录制 and 编辑宏, and should change with them. 按下 is the mode that plays while a key
 * is held, not the recorded press, which is 按下事件.
 */
const texts: Texts<'macros'> = {
  新的宏: 'Makro baharu ',
  宏循环次数超过最大限值65535: 'Makro tidak boleh dimainkan lebih daripada 65535 kali berturut-turut',
  宏循环次数不能小于1: 'Makro mesti dimainkan sekurang-kurangnya sekali',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Belum dilepaskan: {keys}. Padam juga tekanan yang bertanda, kemudian simpan.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Disimpan. Peranti memainkan versi lama sehingga anda menetapkan semula makro pada kekunci atau butangnya.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Makro ini boleh digunakan sehingga anda menutup halaman. Untuk mengekalkannya, benarkan kuki dan data tapak untuk halaman ini dalam tetapan penyemak imbas.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Peranti memainkan versi lama sehingga anda menetapkan semula makro pada kekunci atau butangnya. Makro akan hilang apabila anda menutup halaman kerana penyemak imbas tidak menyimpan apa-apa untuknya.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Sokongan pemacu belum dapat menyimpan salinan makro. Ia akan mencuba lagi secara automatik kemudian.',

  // The editor
  新建宏: 'Makro baharu',
  重命名: 'Namakan semula',
  宏名称最多20个字符: 'Nama makro tidak boleh melebihi 20 aksara',
  宏名称不能为空: 'Makro memerlukan nama',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Peranti terus memainkannya sehingga anda menetapkan fungsi lain pada kekunci atau butangnya.',
  开始录制: 'Rakam',
  停止录制: 'Henti',
  单次录入: 'Rakam satu input',
  固定延迟: 'Kelewatan tetap',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Klik “Rakam”, kemudian tekan kekunci atau klik tetikus',
  '正在录制，请按下按键或点击鼠标': 'Sedang merakam: tekan kekunci atau klik tetikus',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Sedang merakam: tekan kekunci atau klik tetikus. Tekan {key} untuk berhenti',
  请按下按键或点击鼠标: 'Tekan kekunci atau klik',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Untuk memainkan makro dengan kekunci, buka “Papan kekunci”, pilih kekunci, kemudian “Makro”.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Untuk memainkan makro dengan tetikus, buka “Butang”, pilih butang, kemudian “Makro”.',
  按下事件: 'tekan',
  抬起事件: 'lepas',
  延迟: 'Kelewatan',
  添加: 'Tambah',
  修改: 'Ubah',
  坐标: 'Gerakan penuding',

  // Playing macros from a key or button
  请选择宏: 'Pilih makro',
  编辑宏: 'Edit makro',
  '还没有宏，请点击“编辑宏”创建': 'Belum ada makro. Cipta makro dengan “Edit makro”.',
  播放方式: 'Main balik',
  循环: 'Bilangan',
  自动: 'Togol',
  按下: 'Tahan',
  '每次按下，播放设定的次数': 'Setiap kali ditekan, makro dimainkan sebanyak ini.',
  '按一次开始播放，再按一次停止': 'Tekan sekali untuk mula, sekali lagi untuk henti.',
  '按住时播放，松开后停止': 'Makro dimainkan selagi kekunci ditahan.',
}

export default texts
