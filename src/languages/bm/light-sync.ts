/*
 * Supplies the Malay wording for keyboard lights that follow music or a monitor, and for the guide
 * to Dynamic Lighting in Windows 11. The first part covers the preview, the list of keyboards with
 * their modes, and the settings for figure, colour, sound, monitor and region. The guide then
 * leads through the Windows settings step by step. Besides descriptive names and Chinese phrases,
 * two English error messages serve as keys.
 */
import type { Texts } from '../tables'

/**
 * Names starting with lightSync_ carry the area of the screen in their second part, so the same
 * word can occur under several keys: 'Muzik' is both a mode and an option in the list of
 * keyboards. Two hints quote “Mula”, the value of lightSync_control_start, and have to follow it
 * if it changes. In the Windows guide, the texts about the two switches form one sentence, the
 * second beginning with 'dan', so they must stay in this order. With the path below it put in for
 * {place}, the step reads 'Dalam tetapan Windows, pergi ke Pemperibadian > Pencahayaan Dinamik'.
 * {program} and {mode} have to keep their names as well.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Pratonton',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Klik “Mula” untuk melihat warna yang akan dipaparkan pada kekunci.',
  lightSync_mode_rhythm: 'Muzik',
  lightSync_mode_screen: 'Monitor',

  lightSync_deviceTable_visibility: 'Tunjuk',
  lightSync_deviceTable_name: 'Papan kekunci',
  lightSync_deviceTable_mode: 'Mod',
  lightSync_deviceTable_empty: 'Gunakan kabel untuk menyambungkan papan kekunci yang menyokong segerak lampu.',
  lightSync_modeOption_rhythm: 'Muzik',
  lightSync_modeOption_screen: 'Monitor',
  lightSync_modeOption_none: 'Pilih',
  lightSync_aria_deviceMore: 'Mod dan paparan',
  lightSync_action_show: 'Tunjuk',
  lightSync_action_hide: 'Sembunyi',
  lightSync_action_rotate: 'Putar',

  lightSync_control_start: 'Mula',
  lightSync_control_stop: 'Henti',
  lightSync_control_starting: 'Memulakan...',
  lightSync_control_nobody: 'Di bawah pratonton, pilih mod ini dahulu untuk papan kekunci yang ditunjukkan.',

  'Failed to start rhythm plugin': 'Muzik tidak dapat diikuti. Cuba lagi.',
  'Failed to start screen capture plugin': 'Monitor tidak dapat diikuti. Cuba lagi.',

  lightSync_figure_title: 'Gambar',
  lightSync_figure_spectrum: 'Spektrum',
  lightSync_figure_circle: 'Bulatan',
  lightSync_figure_tripleCircle: 'Tiga bulatan',
  lightSync_figure_matrix: 'Aras',
  lightSync_figure_triangle: 'Segi tiga',
  lightSync_figure_file: 'Fail',
  lightSync_figure_fileHint: 'Video, GIF atau gambar',
  lightSync_figure_size: 'Saiz',
  lightSync_file_damaged: 'Fail ini rosak, terlalu besar atau jenisnya tidak diketahui.',

  lightSync_color_title: 'Warna',
  lightSync_color_cycle: 'Berubah-ubah',
  lightSync_color_own: 'Warna sendiri',
  lightSync_color_speed: 'Kelajuan',
  lightSync_color_area: 'Ketepuan dan kecerahan',
  lightSync_color_hue: 'Rona',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Bunyi',
  lightSync_sound_source: 'Sumber',
  lightSync_sound_gain: 'Gandaan',
  lightSync_sound_tilt: 'Condong',
  lightSync_sound_contrast: 'Kontras',
  lightSync_sound_release: 'Lepasan',
  lightSync_sound_unknown: 'Boleh ditetapkan selepas muzik dimulakan.',
  lightSync_sound_refused: 'Tetapan bunyi tidak diterima.',

  lightSync_screen_title: 'Monitor',
  lightSync_screen_source: 'Monitor',
  lightSync_screen_ratio: 'Nisbah bidang',
  lightSync_screen_unknown: 'Monitor disenaraikan selepas anda mengklik “Mula”.',
  lightSync_screen_colours: 'Warna',

  lightSync_region_title: 'Kawasan',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Lebar',
  lightSync_region_height: 'Tinggi',
  lightSync_region_angle: 'Sudut',

  lightSync_input_more: 'Tambah',
  lightSync_input_less: 'Kurang',

  Windows动态光效: 'Pencahayaan Dinamik Windows',
  Win11动态灯效配置指南: 'Sediakan Pencahayaan Dinamik dalam Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'Supaya ciri ini berfungsi, ubah yang berikut dalam tetapan Windows:',
  打开设置: 'Buka tetapan',
  '进入系统设置中的{place}': 'Dalam tetapan Windows, pergi ke {place}',
  '个性化>动态光效': 'Pemperibadian > Pencahayaan Dinamik',
  开启开关: 'Hidupkan',
  '启用"在我的设备上使用动态光效"': 'Hidupkan “Gunakan Pencahayaan Dinamik pada peranti saya”',
  '和"前台中的兼容应用始终控制照明"。': 'dan “Aplikasi serasi di latar depan sentiasa mengawal pencahayaan”.',
  调整优先级: 'Tetapkan susunan',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'Di bawah “Kawalan cahaya latar belakang”, seret {program} ke bahagian atas senarai.',
  不再提醒: 'Jangan tunjukkan lagi',
  我知道了: 'OK',
}

export default texts
