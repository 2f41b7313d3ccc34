/*
 * Provides the Korean texts for lights that follow music or a display, and for the guide to
 * dynamic lighting in Windows. The wording has to work around Korean particles, whose form depends
 * on the sound before them, and around line breaks that would part a particle from its word.
 * Placeholders and quoted labels are where this matters, so those entries need the most care when
 * edited.
 */
import type { Texts } from '../tables'

const texts: Texts<'light-sync'> = {
  lightSync_preview_title: '미리 보기',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: '‘시작’\u2060을 누르면 키에 표시될 색상이 여기에 나타납니다.',
  lightSync_mode_rhythm: '음악',
  lightSync_mode_screen: '디스플레이',

  lightSync_deviceTable_visibility: '표시',
  lightSync_deviceTable_name: '키보드',
  lightSync_deviceTable_mode: '모드',
  lightSync_deviceTable_empty: '컴퓨터에서 키 색상을 제어할 수 있는 키보드를 케이블로 연결하세요.',
  lightSync_modeOption_rhythm: '음악',
  lightSync_modeOption_screen: '디스플레이',
  lightSync_modeOption_none: '선택',
  lightSync_aria_deviceMore: '모드 및 표시',
  lightSync_action_show: '표시',
  lightSync_action_hide: '숨기기',
  lightSync_action_rotate: '회전',

  lightSync_control_start: '시작',
  lightSync_control_stop: '중지',
  lightSync_control_starting: '시작 중...',
  lightSync_control_nobody: '먼저 미리 보기 아래 목록에서 표시된 키보드를 이 모드로 설정하세요.',

  'Failed to start rhythm plugin': '음악과 동기화하지 못했습니다. 다시 시도하세요.',
  'Failed to start screen capture plugin': '디스플레이와 동기화하지 못했습니다. 다시 시도하세요.',

  lightSync_figure_title: '모양',
  lightSync_figure_spectrum: '스펙트럼',
  lightSync_figure_circle: '원',
  lightSync_figure_tripleCircle: '삼중 원',
  lightSync_figure_matrix: '레벨',
  lightSync_figure_triangle: '삼각형',
  lightSync_figure_file: '파일',
  lightSync_figure_fileHint: '동영상, GIF 또는 이미지',
  lightSync_figure_size: '크기',
  lightSync_file_damaged: '파일이 손상되었거나 너무 크거나 지원하지 않는 형식입니다.',

  lightSync_color_title: '색상',
  lightSync_color_cycle: '색상 순환',
  lightSync_color_own: '사용자 지정',
  lightSync_color_speed: '속도',
  lightSync_color_area: '채도 및 밝기',
  lightSync_color_hue: '색조',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: '소리',
  lightSync_sound_source: '소스',
  lightSync_sound_gain: '게인',
  lightSync_sound_tilt: '톤 밸런스',
  lightSync_sound_contrast: '대비',
  lightSync_sound_release: '릴리스',
  lightSync_sound_unknown: '음악 동기화를 시작하면 설정할 수 있습니다.',
  lightSync_sound_refused: '소리 설정을 적용하지 못했습니다.',

  lightSync_screen_title: '디스플레이',
  lightSync_screen_source: '디스플레이',
  lightSync_screen_ratio: '화면 비율',
  lightSync_screen_unknown: '‘시작’\u2060을 누르면 디스플레이 목록이 표시됩니다.',
  lightSync_screen_colours: '색상',

  lightSync_region_title: '영역',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: '너비',
  lightSync_region_height: '높이',
  lightSync_region_angle: '각도',

  lightSync_input_more: '늘리기',
  lightSync_input_less: '줄이기',

  Windows动态光效: 'Windows 동적 조명',
  Win11动态灯效配置指南: 'Windows 11에서 동적 조명 설정하기',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    '이 기능을 사용하려면 Windows 설정에서 다음 항목을 변경하세요.',
  打开设置: '설정 열기',
  '进入系统设置中的{place}': 'Windows 설정에서 {place} 항목으로 이동하세요.',
  '个性化>动态光效': '개인 설정 > 동적 조명',
  开启开关: '옵션 켜기',
  '启用"在我的设备上使用动态光效"': '‘내 장치에서 동적 조명 사용’과',
  '和"前台中的兼容应用始终控制照明"。': '‘포그라운드의 호환 앱이 항상 조명을 제어함’\u2060을 켜세요.',
  调整优先级: '순서 설정',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    '‘백그라운드 조명 제어’\u2060에서 {program} 항목을 목록 맨 위로 드래그하세요.',
  不再提醒: '다시 보지 않기',
  我知道了: '확인',
}

export default texts
