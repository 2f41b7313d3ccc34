/*
 * Provides the Japanese texts for lights that follow music or a display: the preview, the list of
 * keyboards, start and stop, figure, colour, sound and screen region. A second group guides the
 * user through the Windows settings for dynamic lighting. Most keys are structured names beginning
 * with lightSync_, but the Windows guide uses Chinese sentences as keys and two failures use
 * English ones, all of which must match letter for letter.
 */
import type { Texts } from '../tables'

/**
 * The two entries about 动态光效 and 前台 form one sentence: the first ends in と (“and”), and the verb
 * comes only in the second, so they must be shown together and in this order. {place} takes a menu
 * path, so with the value of '个性化>动态光效' the step reads “Windowsの設定で、個人用設定 > 動的ライティングを開きます。”. The
 * mode suffix brings its own full-width brackets: 音楽 becomes “（音楽）”. Two hints quote 「開始」, the
 * value of lightSync_control_start.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'プレビュー',
  lightSync_preview_modeSuffix: '（{mode}）',
  lightSync_preview_stopped: '「開始」を押すと、キーに反映される内容がここに表示されます。',
  lightSync_mode_rhythm: '音楽',
  lightSync_mode_screen: 'ディスプレイ',

  lightSync_deviceTable_visibility: '表示',
  lightSync_deviceTable_name: 'キーボード',
  lightSync_deviceTable_mode: 'モード',
  lightSync_deviceTable_empty:
    'パソコンからキーの色を変えられるキーボードを接続してください。ケーブルでの接続が必要です。',
  lightSync_modeOption_rhythm: '音楽',
  lightSync_modeOption_screen: 'ディスプレイ',
  lightSync_modeOption_none: '選択',
  lightSync_aria_deviceMore: 'モードと表示',
  lightSync_action_show: '表示',
  lightSync_action_hide: '非表示',
  lightSync_action_rotate: '回転',

  lightSync_control_start: '開始',
  lightSync_control_stop: '停止',
  lightSync_control_starting: '開始中…',
  lightSync_control_nobody: 'まず、プレビューの下の一覧で、表示中のキーボードをこのモードに設定してください。',
  'Failed to start rhythm plugin': '音楽との連動を開始できませんでした。もう一度お試しください。',
  'Failed to start screen capture plugin': 'ディスプレイとの連動を開始できませんでした。もう一度お試しください。',

  lightSync_figure_title: 'ビジュアル',
  lightSync_figure_spectrum: 'スペクトラム',
  lightSync_figure_circle: '円',
  lightSync_figure_tripleCircle: '3つの円',
  lightSync_figure_matrix: 'レベル',
  lightSync_figure_triangle: '三角形',
  lightSync_figure_file: 'ファイル',
  lightSync_figure_fileHint: '動画、GIF、画像',
  lightSync_figure_size: 'サイズ',
  lightSync_file_damaged: 'ファイルが破損しているか、大きすぎるか、対応していない形式です。',

  lightSync_color_title: '色',
  lightSync_color_cycle: '自動で変化',
  lightSync_color_own: '色を指定',
  lightSync_color_speed: '速度',
  lightSync_color_area: '彩度と明度',
  lightSync_color_hue: '色相',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'サウンド',
  lightSync_sound_source: '音源',
  lightSync_sound_gain: 'ゲイン',
  lightSync_sound_tilt: '高音強調',
  lightSync_sound_contrast: 'メリハリ',
  lightSync_sound_release: '余韻',
  lightSync_sound_unknown: '音楽との連動を開始すると設定できます。',
  lightSync_sound_refused: 'サウンドの設定を変更できませんでした。',

  lightSync_screen_title: 'ディスプレイ',
  lightSync_screen_source: 'ディスプレイ',
  lightSync_screen_ratio: '縦横比',
  lightSync_screen_unknown: '「開始」を押すと、ディスプレイの一覧が表示されます。',
  lightSync_screen_colours: '色',

  lightSync_region_title: '範囲',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: '幅',
  lightSync_region_height: '高さ',
  lightSync_region_angle: '角度',

  lightSync_input_more: '増やす',
  lightSync_input_less: '減らす',

  Windows动态光效: 'Windowsの動的ライティング',
  Win11动态灯效配置指南: 'Windows 11の動的ライティングを設定する',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'この機能を使うには、Windowsの設定を次のように変更してください。',
  打开设置: '設定を開く',
  '进入系统设置中的{place}': 'Windowsの設定で、{place}を開きます。',
  '个性化>动态光效': '個人用設定 > 動的ライティング',
  开启开关: 'オンにする',
  '启用"在我的设备上使用动态光效"': '「デバイスで動的ライティングを使用する」と',
  '和"前台中的兼容应用始终控制照明"。': '「フォアグラウンドの互換性のあるアプリが常に照明を制御する」をオンにします。',
  调整优先级: '優先順位を設定する',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    '「バックグラウンド ライト コントロール」で、{program}を一覧の一番上へドラッグします。',
  不再提醒: '今後は表示しない',
  我知道了: 'OK',
}

export default texts
