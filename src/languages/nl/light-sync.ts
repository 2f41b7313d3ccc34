/*
 * Supplies the Dutch texts for keyboards whose lights follow the music or the screen of the
 * computer, from the preview and the list of keyboards to the settings for figure, colour, sound,
 * screen and region. Two kinds of key meet here. Names such as lightSync_control_start would tell
 * a user little if a lookup fell through to the key, whereas the Chinese and English sentences
 * would still be readable. The last group leads the user through the Windows settings that the
 * function depends on.
 */
import type { Texts } from '../tables'

const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Voorbeeld',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Klik op “Starten” om hier te zien wat de toetsen volgen.',
  lightSync_mode_rhythm: 'Muziek',
  lightSync_mode_screen: 'Beeldscherm',

  lightSync_deviceTable_visibility: 'Zichtbaar',
  lightSync_deviceTable_name: 'Toetsenbord',
  lightSync_deviceTable_mode: 'Modus',
  lightSync_deviceTable_empty: 'Sluit met de kabel een toetsenbord aan dat kleuren van de computer overneemt.',
  lightSync_modeOption_rhythm: 'Muziek',
  lightSync_modeOption_screen: 'Beeldscherm',
  lightSync_modeOption_none: 'Kiezen',
  lightSync_aria_deviceMore: 'Modus en zichtbaarheid',
  lightSync_action_show: 'Tonen',
  lightSync_action_hide: 'Verbergen',
  lightSync_action_rotate: 'Draaien',

  lightSync_control_start: 'Starten',
  lightSync_control_stop: 'Stoppen',
  lightSync_control_starting: 'Starten…',
  lightSync_control_nobody: 'Kies onder het voorbeeld eerst deze modus voor een zichtbaar toetsenbord.',
  lightSync_control_whileOpen: 'Toetsenborden doen alleen mee zolang deze pagina open is.',

  'Failed to start rhythm plugin': 'De lichtsync met muziek kon niet worden gestart. Probeer het opnieuw.',
  'Failed to start screen capture plugin':
    'De lichtsync met het beeldscherm kon niet worden gestart. Probeer het opnieuw.',

  lightSync_figure_title: 'Weergave',
  lightSync_figure_spectrum: 'Spectrum',
  lightSync_figure_circle: 'Cirkel',
  lightSync_figure_tripleCircle: 'Drie cirkels',
  lightSync_figure_matrix: 'Niveau',
  lightSync_figure_triangle: 'Driehoeken',
  lightSync_figure_file: 'Bestand',
  lightSync_figure_fileHint: 'Een video, gif of afbeelding',
  lightSync_figure_size: 'Grootte',
  lightSync_file_damaged: 'Dit bestand is beschadigd, te groot of van een onbekend type.',

  lightSync_color_title: 'Kleur',
  lightSync_color_cycle: 'Wisselend',
  lightSync_color_own: 'Eigen kleur',
  lightSync_color_speed: 'Snelheid',
  lightSync_color_area: 'Verzadiging en helderheid',
  lightSync_color_hue: 'Tint',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Geluid',
  lightSync_sound_source: 'Bron',
  lightSync_sound_gain: 'Sterkte',
  lightSync_sound_tilt: 'Hoge tonen',
  lightSync_sound_contrast: 'Contrast',
  lightSync_sound_release: 'Uitdoven',
  lightSync_sound_unknown: 'Instelbaar zodra de muziek is gestart.',
  lightSync_sound_refused: 'De geluidsinstellingen zijn niet geaccepteerd.',

  lightSync_screen_title: 'Beeldscherm',
  lightSync_screen_source: 'Beeldscherm',
  lightSync_screen_ratio: 'Beeld\u00ADverhouding',
  lightSync_screen_unknown: 'Klik op “Starten” om de beeldschermen te zien.',
  lightSync_screen_colours: 'Kleuren',

  lightSync_region_title: 'Gebied',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Breedte',
  lightSync_region_height: 'Hoogte',
  lightSync_region_angle: 'Hoek',

  lightSync_input_more: 'Meer',
  lightSync_input_less: 'Minder',

  Windows动态光效: 'Dynamische verlichting van Windows',
  Win11动态灯效配置指南: 'Dynamische verlichting instellen in Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'Wijzig het volgende in de instellingen van Windows om dit te laten werken:',
  打开设置: 'Open de instellingen',
  '进入系统设置中的{place}': 'Ga in de instellingen van Windows naar {place}',
  '个性化>动态光效': 'Persoonlijke instellingen > Dynamische verlichting',
  开启开关: 'Zet de opties aan',
  '启用"在我的设备上使用动态光效"': 'Schakel “Dynamische verlichting op mijn apparaten gebruiken” in',
  '和"前台中的兼容应用始终控制照明"。':
    'en “Compatibele apps op de voorgrond hebben altijd controle over verlichting”.',
  调整优先级: 'Stel de volgorde in',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'Sleep {program} onder “Achtergrondverlichting beheren” naar de bovenkant van de lijst.',
  不再提醒: 'Niet meer tonen',
  我知道了: 'OK',
}

/**
 * {mode}, {place} and {program} are placeholders, so they have to keep their spelling and braces,
 * although a translation may move them: Dutch puts {place} at the end of its sentence.
 */
export default texts
