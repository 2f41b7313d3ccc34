/*
 * Supplies the Ukrainian wording for lighting that follows music or a monitor, and for the guide
 * to dynamic lighting in Windows 11. The texts describe an order of use: connect a keyboard by
 * cable, make it visible, choose its mode in the table, then start. Sound settings and the list of
 * monitors appear only after the start, so their “unknown” texts tell the user what to do first.
 * Syncing lasts only while the page is open.
 */
import type { Texts } from '../tables'

/**
 * Names of three kinds are mixed here: lightSync_ identifiers, English failure messages and
 * Chinese phrases, some with straight double quotes or an ASCII colon inside. The mode suffix puts
 * its value in brackets, so “Музика” becomes “(Музика)”. lightSync_modeOption_none reads
 * “Вибрати”, an invitation to choose, not a word for nothing. In the guide, the text starting with
 * 启用 has no full stop and the one starting with 和 begins with a small “і”, because together they
 * form one sentence.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Перегляд',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Натисніть «Почати», і тут з’явиться те, що відтворюватимуть клавіші.',
  lightSync_mode_rhythm: 'Музика',
  lightSync_mode_screen: 'Монітор',

  lightSync_deviceTable_visibility: 'Видно',
  lightSync_deviceTable_name: 'Клавіатура',
  lightSync_deviceTable_mode: 'Режим',
  lightSync_deviceTable_empty:
    'Підключіть клавіатуру, клавіші якої можуть отримувати кольори від комп’ютера. Потрібен кабель.',
  lightSync_modeOption_rhythm: 'Музика',
  lightSync_modeOption_screen: 'Монітор',
  lightSync_modeOption_none: 'Вибрати',
  lightSync_aria_deviceMore: 'Режим і видимість',
  lightSync_action_show: 'Показати',
  lightSync_action_hide: 'Сховати',
  lightSync_action_rotate: 'Повернути',

  lightSync_control_start: 'Почати',
  lightSync_control_stop: 'Зупинити',
  lightSync_control_starting: 'Запуск…',
  lightSync_control_nobody: 'Спершу в таблиці під переглядом виберіть цей режим для видимої клавіатури.',
  lightSync_control_whileOpen: 'Клавіатури синхронізуються, лише поки відкрито цю сторінку.',

  'Failed to start rhythm plugin': 'Не вдалося синхронізувати підсвічування з музикою. Спробуйте ще раз.',
  'Failed to start screen capture plugin': 'Не вдалося синхронізувати підсвічування з монітором. Спробуйте ще раз.',

  lightSync_figure_title: 'Візуалізація',
  lightSync_figure_spectrum: 'Спектр',
  lightSync_figure_circle: 'Коло',
  lightSync_figure_tripleCircle: 'Три кола',
  lightSync_figure_matrix: 'Рівень',
  lightSync_figure_triangle: 'Трикутники',
  lightSync_figure_file: 'Файл',
  lightSync_figure_fileHint: 'Відео, GIF або зображення',
  lightSync_figure_size: 'Розмір',
  lightSync_file_damaged: 'Файл пошкоджено, він завеликий або невідомого типу.',

  lightSync_color_title: 'Колір',
  lightSync_color_cycle: 'Змінний',
  lightSync_color_own: 'Власний колір',
  lightSync_color_speed: 'Швидкість',
  lightSync_color_area: 'Насиченість і яскравість',
  lightSync_color_hue: 'Відтінок',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Звук',
  lightSync_sound_source: 'Джерело',
  lightSync_sound_gain: 'Сила',
  lightSync_sound_tilt: 'Високі',
  lightSync_sound_contrast: 'Контраст',
  lightSync_sound_release: 'Згасання',
  lightSync_sound_unknown: 'Можна налаштувати після запуску музики.',
  lightSync_sound_refused: 'Налаштування звуку не прийнято.',

  lightSync_screen_title: 'Монітор',
  lightSync_screen_source: 'Монітор',
  lightSync_screen_ratio: 'Пропорції',
  lightSync_screen_unknown: 'Список моніторів з’явиться, коли ви натиснете «Почати».',
  lightSync_screen_colours: 'Кольори',

  lightSync_region_title: 'Область',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Ширина',
  lightSync_region_height: 'Висота',
  lightSync_region_angle: 'Кут',

  lightSync_input_more: 'Більше',
  lightSync_input_less: 'Менше',

  Windows动态光效: 'Динамічне освітлення Windows',
  Win11动态灯效配置指南: 'Налаштування динамічного освітлення у Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'Щоб ця функція працювала, змініть у налаштуваннях Windows таке:',
  打开设置: 'Відкрийте налаштування',
  '进入系统设置中的{place}': 'Перейдіть до розділу {place}',
  '个性化>动态光效': 'Персоналізація > Динамічне освітлення',
  开启开关: 'Увімкніть функцію',
  '启用"在我的设备上使用动态光效"': 'Увімкніть «Використовувати динамічне освітлення на моїх пристроях»',
  '和"前台中的兼容应用始终控制照明"。': 'і «Сумісні програми на передньому плані завжди керують освітленням».',
  调整优先级: 'Змініть порядок',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'У розділі «Керування фоновим освітленням» перетягніть {program} на початок списку.',
  不再提醒: 'Більше не показувати',
  我知道了: 'OK',
}

/**
 * The quoted setting names in the guide are what the user looks for in Windows, so they should
 * change only to follow the wording Windows itself shows. With {place} filled by the text for
 * 个性化>动态光效, the step reads “Перейдіть до розділу Персоналізація > Динамічне освітлення”.
 */
export default texts
