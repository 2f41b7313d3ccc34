/*
 * Portuguese wording for lights that follow music or the monitor, and for setting up Dynamic
 * Lighting in Windows 11. The user gives a visible keyboard a mode, starts the preview, and then
 * adjusts figure, colour, sound, screen and area. Sound settings and the list of monitors appear
 * after the start, so each has a text for the time before it. Most keys are English names grouped
 * by their middle part, such as sound or region.
 */
import type { Texts } from '../tables'

/**
 * Repeated values are deliberate entries of their own: "Monitor" serves as a mode, an option, a
 * heading and a source, and each can change without the others. The two keys starting with "Failed
 * to start" are whole messages and have to match letter for letter. {place} takes the settings
 * path, giving "Vá para Personalização > Iluminação Dinâmica". The text beginning with a small "e"
 * continues the sentence of the entry before it, so translate the two together.
 */
const texts: Texts<'light-sync'> = {
  lightSync_preview_title: 'Prévia',
  lightSync_preview_modeSuffix: '({mode})',
  lightSync_preview_stopped: 'Clique em “Iniciar” para ver aqui o que as teclas vão acompanhar.',
  lightSync_mode_rhythm: 'Música',
  lightSync_mode_screen: 'Monitor',

  lightSync_deviceTable_visibility: 'Visível',
  lightSync_deviceTable_name: 'Teclado',
  lightSync_deviceTable_mode: 'Modo',
  lightSync_deviceTable_empty: 'Conecte pelo cabo um teclado que possa receber cores do computador.',
  lightSync_modeOption_rhythm: 'Música',
  lightSync_modeOption_screen: 'Monitor',
  lightSync_modeOption_none: 'Escolher',
  lightSync_aria_deviceMore: 'Modo e visibilidade',
  lightSync_action_show: 'Mostrar',
  lightSync_action_hide: 'Ocultar',
  lightSync_action_rotate: 'Girar',

  lightSync_control_start: 'Iniciar',
  lightSync_control_stop: 'Parar',
  lightSync_control_starting: 'Iniciando…',
  lightSync_control_nobody: 'Escolha primeiro este modo para um teclado visível, abaixo da prévia.',

  'Failed to start rhythm plugin': 'Não foi possível acompanhar a música. Tente novamente.',
  'Failed to start screen capture plugin': 'Não foi possível acompanhar o monitor. Tente novamente.',

  lightSync_figure_title: 'Imagem',
  lightSync_figure_spectrum: 'Espectro',
  lightSync_figure_circle: 'Círculo',
  lightSync_figure_tripleCircle: 'Três círculos',
  lightSync_figure_matrix: 'Nível',
  lightSync_figure_triangle: 'Triângulos',
  lightSync_figure_file: 'Arquivo',
  lightSync_figure_fileHint: 'Um vídeo, GIF ou imagem',
  lightSync_figure_size: 'Tamanho',
  lightSync_file_damaged: 'Este arquivo está danificado, é grande demais ou de um tipo desconhecido.',

  lightSync_color_title: 'Cor',
  lightSync_color_cycle: 'Ciclo de cores',
  lightSync_color_own: 'Personalizada',
  lightSync_color_speed: 'Velocidade',
  lightSync_color_area: 'Saturação e brilho',
  lightSync_color_hue: 'Matiz',
  lightSync_color_hexLabel: 'Hex',
  lightSync_color_rLabel: 'R',
  lightSync_color_gLabel: 'G',
  lightSync_color_bLabel: 'B',

  lightSync_sound_title: 'Som',
  lightSync_sound_source: 'Fonte',
  lightSync_sound_gain: 'Ganho',
  lightSync_sound_tilt: 'Inclinação',
  lightSync_sound_contrast: 'Contraste',
  lightSync_sound_release: 'Queda',
  lightSync_sound_unknown: 'Os ajustes aparecem quando você clica em “Iniciar”.',
  lightSync_sound_refused: 'As configurações de som não foram aceitas.',

  lightSync_screen_title: 'Monitor',
  lightSync_screen_source: 'Monitor',
  lightSync_screen_ratio: 'Proporção',
  lightSync_screen_unknown: 'Os monitores aparecem quando você clica em “Iniciar”.',
  lightSync_screen_colours: 'Cores',

  lightSync_region_title: 'Área',
  lightSync_region_x: 'X',
  lightSync_region_y: 'Y',
  lightSync_region_width: 'Largura',
  lightSync_region_height: 'Altura',
  lightSync_region_angle: 'Ângulo',

  lightSync_input_more: 'Mais',
  lightSync_input_less: 'Menos',

  Windows动态光效: 'Iluminação Dinâmica do Windows',
  Win11动态灯效配置指南: 'Configurar a Iluminação Dinâmica no Windows 11',
  '为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:':
    'Para isto funcionar, altere nas Configurações do Windows:',
  打开设置: 'Abra as Configurações',
  '进入系统设置中的{place}': 'Vá para {place}',
  '个性化>动态光效': 'Personalização > Iluminação Dinâmica',
  开启开关: 'Ative as opções',
  '启用"在我的设备上使用动态光效"': 'Ative “Usar a Iluminação Dinâmica em meus dispositivos”',
  '和"前台中的兼容应用始终控制照明"。': 'e “Aplicativos compatíveis em primeiro plano sempre controlam a iluminação”.',
  调整优先级: 'Altere a ordem',
  '在背景光控件中，将{program}拖拽到列表顶部。':
    'Em “Controle de luz de fundo”, arraste {program} para o topo da lista.',
  不再提醒: 'Não mostrar novamente',
  我知道了: 'Entendi',
}

/**
 * The default export is the same object for each importer, so code that changed an entry at run
 * time would change it for the others too.
 */
export default texts
