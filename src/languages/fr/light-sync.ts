/*
 * Supplies the French text for lighting that follows music or the monitor: the preview, the list
 * of keyboards with their mode, the start and stop control, and the settings for figure, colour,
 * sound, screen and region. Two entries report a failed start under English keys. The last group
 * walks the user through Dynamic Lighting in Windows 11, in order: open the settings, switch it
 * on, then drag the program to the top of the list.
 */
import type { Texts } from '../tables'

/**
 * « Démarrer » is quoted in the preview, sound and monitor hints and must stay equal to
 * lightSync_control_start. Sound settings and monitors become available only after that click, so
 * their hints say what to do rather than report an error. A keyboard has to be shown and set to
 * the chosen mode before a start, as lightSync_control_nobody explains. The mode names stand
 * twice, under lightSync_mode_ and lightSync_modeOption_, and should change together.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Aperçu',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Cliquez sur « Démarrer » pour voir ici ce que suivront les touches.',
  lightSync_mode_rhythm: 'Musique',
  lightSync_mode_screen: 'Moniteur',

  lightSync_deviceTable_visibility: 'Affiché',
  lightSync_deviceTable_name: 'Clavier',
  lightSync_deviceTable_mode: 'Mode',
  lightSync_deviceTable_empty: 'Branchez par câble un clavier dont l’ordinateur peut piloter les couleurs.',
  lightSync_modeOption_rhythm: 'Musique',
  lightSync_modeOption_screen: 'Moniteur',
  lightSync_modeOption_none: 'Choisir',
  lightSync_aria_deviceMore: 'Mode et affichage',
  lightSync_action_show: 'Afficher',
  lightSync_action_hide: 'Masquer',
  lightSync_action_rotate: 'Pivoter',

  lightSync_control_start: 'Démarrer',
  lightSync_control_stop: 'Arrêter',
  lightSync_control_starting: 'Démarrage…',
  lightSync_control_nobody: 'Sous l’aperçu, choisissez d’abord ce mode pour un clavier affiché.',
  lightSync_control_whileOpen: 'Les claviers ne suivent que si cette page reste ouverte.',

  'Failed to start rhythm plugin': 'Impossible de suivre la musique. Réessayez.',
  'Failed to start screen capture plugin': 'Impossible de suivre le moniteur. Réessayez.',

  lightSync_figure_title: 'Image',
  lightSync_figure_spectrum: 'Spectre',
  lightSync_figure_circle: 'Cercle',
  lightSync_figure_tripleCircle: 'Trois cercles',
  lightSync_figure_matrix: 'Niveau',
  lightSync_figure_triangle: 'Triangles',
  lightSync_figure_file: 'Fichier',
  lightSync_figure_fileHint: 'Une vidéo, un GIF ou une image',
  lightSync_figure_size: 'Taille',
  lightSync_file_damaged: 'Ce fichier est endommagé, trop volumineux ou de format inconnu.',

  lightSync_color_title: 'Couleur',
  lightSync_color_cycle: 'Changeante',
  lightSync_color_own: 'Au choix',
  lightSync_color_speed: 'Vitesse',
  lightSync_color_area: 'Saturation et luminosité',
  lightSync_color_hue: 'Teinte',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Son',
  lightSync_sound_source: 'Source',
  lightSync_sound_gain: 'Intensité',
  lightSync_sound_tilt: 'Aigus',
  lightSync_sound_contrast: 'Contraste',
  lightSync_sound_release: 'Retombée',
  lightSync_sound_unknown: 'Réglable après un clic sur « Démarrer ».',
  lightSync_sound_refused: 'Les réglages du son n’ont pas été acceptés.',

  lightSync_screen_title: 'Moniteur',
  lightSync_screen_source: 'Moniteur',
  lightSync_screen_ratio: 'Proportions',
  lightSync_screen_unknown: 'Les moniteurs apparaissent quand vous cliquez sur « Démarrer ».',
  lightSync_screen_colours: 'Couleurs',

  lightSync_region_title: 'Zone',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Largeur',
  lightSync_region_height: 'Hauteur',
  lightSync_region_angle: 'Angle',

  lightSync_input_more: 'Plus',
  lightSync_input_less: 'Moins',

  Windows动态光效: 'Éclairage dynamique Windows',
  Win11动态灯效配置指南: 'Configurer l’éclairage dynamique dans Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'À régler dans Windows pour que cela fonctionne :',
  打开设置: 'Ouvrez les paramètres de Windows',
  '进入系统设置中的{place}': 'Allez dans {place}',
  '个性化>动态光效': 'Personnalisation > Éclairage dynamique',
  开启开关: 'Activez l’éclairage',
  '启用"在我的设备上使用动态光效"': 'Activez « Utiliser l’éclairage dynamique sur mes appareils »',
  '和"前台中的兼容应用始终控制照明"。':
    'et « Les applications compatibles au premier plan contrôlent toujours l’éclairage ».',
  调整优先级: 'Réglez l’ordre',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'Sous « Contrôle de l’éclairage en arrière-plan », faites glisser {program} en haut de la liste.',
  不再提醒: 'Ne plus afficher',
  我知道了: 'OK',
}

/**
 * The Windows option names are quotations, so they have to match what Windows shows in French. The
 * entry starting with « et » continues the one before it, hence its small letter. {place} and
 * {program} must keep the spelling they have in their keys.
 */
export default texts
