/*
 * Italian texts for lights that follow music or the computer's monitor. They label the preview,
 * the table of keyboards, the start and stop control, and the settings for figure, colour, sound,
 * screen and region. A final group guides the user through the Windows 11 settings for dynamic
 * lighting. Most keys are built from lightSync, a group and a name, while the Windows group and
 * the two start failures use whole phrases as keys.
 */
import type { Texts } from '../tables'

/**
 * The preview, sound and monitor hints quote « Avvia », the value of lightSync_control_start, so
 * renaming that button means editing them too. The sound settings have two separate messages:
 * unknown means they become adjustable after starting, refused means a change was not accepted.
 * The word « Monitor » serves both as a mode and as the screen to capture, under different keys,
 * so that either can be reworded alone.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Anteprima',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Premi “Avvia”: qui vedrai l’immagine che i tasti riproducono.',
  lightSync_mode_rhythm: 'Musica',
  lightSync_mode_screen: 'Monitor',

  lightSync_deviceTable_visibility: 'Visibile',
  lightSync_deviceTable_name: 'Tastiera',
  lightSync_deviceTable_mode: 'Modalità',
  lightSync_deviceTable_empty: 'Collega con il cavo una tastiera con luci controllabili dal computer.',
  lightSync_modeOption_rhythm: 'Musica',
  lightSync_modeOption_screen: 'Monitor',
  lightSync_modeOption_none: 'Scegli',
  lightSync_aria_deviceMore: 'Modalità e visibilità',
  lightSync_action_show: 'Mostra',
  lightSync_action_hide: 'Nascondi',
  lightSync_action_rotate: 'Ruota',

  lightSync_control_start: 'Avvia',
  lightSync_control_stop: 'Ferma',
  lightSync_control_starting: 'Avvio…',
  lightSync_control_nobody: 'Prima scegli questa modalità per una tastiera visibile, nell’elenco sotto l’anteprima.',

  'Failed to start rhythm plugin': 'Sincronizzazione con la musica non riuscita. Riprova.',
  'Failed to start screen capture plugin': 'Sincronizzazione con il monitor non riuscita. Riprova.',

  lightSync_figure_title: 'Immagine',
  lightSync_figure_spectrum: 'Spettro',
  lightSync_figure_circle: 'Cerchio',
  lightSync_figure_tripleCircle: 'Tre cerchi',
  lightSync_figure_matrix: 'Livello',
  lightSync_figure_triangle: 'Triangoli',
  lightSync_figure_file: 'File',
  lightSync_figure_fileHint: 'Un video, una GIF o un’immagine',
  lightSync_figure_size: 'Dimensioni',
  lightSync_file_damaged: 'Questo file è danneggiato, troppo grande o di un tipo sconosciuto.',

  lightSync_color_title: 'Colore',
  lightSync_color_cycle: 'Ciclo colori',
  lightSync_color_own: 'Colore a scelta',
  lightSync_color_speed: 'Velocità',
  lightSync_color_area: 'Saturazione e luminosità',
  lightSync_color_hue: 'Tonalità',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Audio',
  lightSync_sound_source: 'Sorgente',
  lightSync_sound_gain: 'Guadagno',
  lightSync_sound_tilt: 'Pendenza',
  lightSync_sound_contrast: 'Contrasto',
  lightSync_sound_release: 'Rilascio',
  lightSync_sound_unknown: 'Si può regolare dopo aver premuto “Avvia”.',
  lightSync_sound_refused: 'Le impostazioni audio non sono state accettate.',

  lightSync_screen_title: 'Monitor',
  lightSync_screen_source: 'Monitor',
  lightSync_screen_ratio: 'Proporzioni',
  lightSync_screen_unknown: 'I monitor compaiono quando premi “Avvia”.',
  lightSync_screen_colours: 'Colori',

  lightSync_region_title: 'Area',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Larghezza',
  lightSync_region_height: 'Altezza',
  lightSync_region_angle: 'Angolo',

  lightSync_input_more: 'Più',
  lightSync_input_less: 'Meno',

  Windows动态光效: 'Illuminazione dinamica di Windows',
  Win11动态灯效配置指南: 'Configura l’illuminazione dinamica in Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'Perché funzioni, cambia così le Impostazioni di Windows:',
  打开设置: 'Apri le Impostazioni',
  '进入系统设置中的{place}': 'Vai a {place}',
  '个性化>动态光效': 'Personalizzazione > Illuminazione dinamica',
  开启开关: 'Attivala',
  '启用"在我的设备上使用动态光效"': 'Attiva “Usa illuminazione dinamica nei miei dispositivi”',
  '和"前台中的兼容应用始终控制照明"。': 'e “Le app compatibili in primo piano controllano sempre l’illuminazione”.',
  调整优先级: 'Cambia l’ordine',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'In “Controllo della luce di sfondo”, trascina {program} in cima all’elenco.',
  不再提醒: 'Non mostrare più',
  我知道了: 'OK',
}

/**
 * In the Windows steps, {place} is meant for a path: with the value of 个性化>动态光效 the line reads «
 * Vai a Personalizzazione > Illuminazione dinamica ». The entry starting with a lower case « e »
 * completes the sentence of the entry before it, so the two have to be shown in that order. The
 * quoted option names have to match what Windows displays in Italian, or the user will not find
 * them.
 */
export default texts
