/*
 * Supplies the Spanish wording for the page that synchronises keyboard lighting with music or a
 * monitor. It is pure data: one object literal, checked against the 'light-sync' slice of Texts
 * and handed out as the default export. Keys come in three styles: lightSync_ names grouped by
 * panel, two English error sentences, and Chinese source phrases for the Windows setup guide. The
 * key is the fixed half of an entry, so wording changes belong in the value.
 */
import type { Texts } from '../tables'

/**
 * Some values quote others: lightSync_preview_stopped and lightSync_screen_unknown both name the
 * «Iniciar» button, whose label is lightSync_control_start, so renaming that button means editing
 * three entries. Placeholders in braces must keep their exact spelling; with mode set to Música,
 * '({mode})' reads "(Música)". 'Monitor' is repeated under separate keys for the mode, the option,
 * the panel title and the source, which lets one change without the others.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Vista previa',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Pulsa «Iniciar» para ver aquí lo que mostrarán las teclas.',
  lightSync_mode_rhythm: 'Música',
  lightSync_mode_screen: 'Monitor',

  lightSync_deviceTable_visibility: 'Visible',
  lightSync_deviceTable_name: 'Teclado',
  lightSync_deviceTable_mode: 'Modo',
  lightSync_deviceTable_empty: 'Conecta por cable un teclado compatible con la sincronización.',
  lightSync_modeOption_rhythm: 'Música',
  lightSync_modeOption_screen: 'Monitor',
  lightSync_modeOption_none: 'Elegir',
  lightSync_aria_deviceMore: 'Modo y visibilidad',
  lightSync_action_show: 'Mostrar',
  lightSync_action_hide: 'Ocultar',
  lightSync_action_rotate: 'Girar',

  lightSync_control_start: 'Iniciar',
  lightSync_control_stop: 'Detener',
  lightSync_control_starting: 'Iniciando…',
  lightSync_control_nobody: 'Primero elige este modo para un teclado visible, debajo de la vista previa.',
  lightSync_control_whileOpen: 'Los teclados solo se sincronizan mientras esta página esté abierta.',

  'Failed to start rhythm plugin': 'No se pudo iniciar la sincronización con la música. Inténtalo de nuevo.',
  'Failed to start screen capture plugin': 'No se pudo iniciar la sincronización con el monitor. Inténtalo de nuevo.',

  lightSync_figure_title: 'Imagen',
  lightSync_figure_spectrum: 'Espectro',
  lightSync_figure_circle: 'Círculo',
  lightSync_figure_tripleCircle: 'Tres círculos',
  lightSync_figure_matrix: 'Nivel',
  lightSync_figure_triangle: 'Triángulos',
  lightSync_figure_file: 'Archivo',
  lightSync_figure_fileHint: 'Un vídeo, GIF o imagen',
  lightSync_figure_size: 'Tamaño',
  lightSync_file_damaged: 'Este archivo está dañado, es demasiado grande o de un tipo desconocido.',

  lightSync_color_title: 'Color',
  lightSync_color_cycle: 'Cambiante',
  lightSync_color_own: 'Personalizado',
  lightSync_color_speed: 'Velocidad',
  lightSync_color_area: 'Saturación y brillo',
  lightSync_color_hue: 'Tono',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Sonido',
  lightSync_sound_source: 'Fuente',
  lightSync_sound_gain: 'Intensidad',
  lightSync_sound_tilt: 'Agudos',
  lightSync_sound_contrast: 'Contraste',
  lightSync_sound_release: 'Caída',
  lightSync_sound_unknown: 'Se puede ajustar cuando la música esté en marcha.',
  lightSync_sound_refused: 'No se aceptaron los ajustes de sonido.',

  lightSync_screen_title: 'Monitor',
  lightSync_screen_source: 'Monitor',
  lightSync_screen_ratio: 'Proporción',
  lightSync_screen_unknown: 'Los monitores aparecen al pulsar «Iniciar».',
  lightSync_screen_colours: 'Colores',

  lightSync_region_title: 'Área',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Ancho',
  lightSync_region_height: 'Alto',
  lightSync_region_angle: 'Ángulo',

  lightSync_input_more: 'Más',
  lightSync_input_less: 'Menos',

  Windows动态光效: 'Iluminación dinámica de Windows',
  Win11动态灯效配置指南: 'Configurar la iluminación dinámica en Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'Para que esto funcione, cambia lo siguiente en la Configuración de Windows:',
  打开设置: 'Abre la Configuración',
  '进入系统设置中的{place}': 'Ve a {place}',
  '个性化>动态光效': 'Personalización > Iluminación dinámica',
  开启开关: 'Actívala',
  '启用"在我的设备上使用动态光效"': 'Activa «Usar iluminación dinámica en mis dispositivos»',
  '和"前台中的兼容应用始终控制照明"。':
    'y «Las aplicaciones compatibles en primer plano siempre controlan la iluminación».',
  调整优先级: 'Cambia el orden',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'En «Control de luz de fondo», arrastra {program} al principio de la lista.',
  不再提醒: 'No volver a mostrar',
  我知道了: 'Entendido',
}

/**
 * The two entries about compatible apps are halves of one sentence: the first ends without a full
 * stop and the second starts with "y" and closes it, so they have to be shown in that order. The
 * names in « » there refer to settings in Windows itself, so they should follow what Windows
 * displays, not this program's vocabulary.
 */
export default texts
