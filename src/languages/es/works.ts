/*
 * Spanish texts for saving, listing, applying and sharing the user's creations: lighting effects,
 * pictures, animations, key configurations and Fn layers. The first part covers the save dialogs
 * and the reasons a configuration is refused; the second covers the lists with their actions,
 * empty states and previews. Default names, dialog titles and result messages come in parallel
 * sets per kind of creation, so a new kind needs an entry in each set.
 */
import type { Texts } from '../tables'

/**
 * The descriptions of what gets saved set limits the user relies on: a mouse configuration holds
 * button functions and polling rate but not DPI, and a keyboard one leaves out lighting and Fn
 * layers. Keys ending in 此配置未写入 report that the configuration was not applied, and the Spanish has
 * to keep that outcome as well as the cause. With name set to F13, one reads "Este teclado no
 * tiene la tecla «F13», así que no se aplicó la configuración".
 */
const texts: Texts<'works'> = {
  保存静态灯效: 'Guardar el efecto',
  保存动态灯效: 'Guardar el efecto animado',
  灯效名称: 'Nombre del efecto',
  新的灯效: 'Nuevo efecto',
  保存配置: 'Guardar la configuración',
  新的配置: 'Configuración',
  保存Fn配置: 'Guardar la capa Fn',
  新的Fn配置: 'Nueva capa Fn',
  保存图片: 'Guardar imagen',
  图片名称: 'Nombre de la imagen',
  新的图片: 'Nueva imagen',
  保存动画: 'Guardar animación',
  动画名称: 'Nombre de la animación',
  新的动画: 'Nueva animación',
  配置名称: 'Nombre de la configuración',
  '包括按键功能和回报率，不包括DPI。': 'Se guardan las funciones de los botones y la tasa de sondeo, pero no los DPI.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Se guardan los ajustes de las teclas y la tasa de sondeo, pero no la iluminación, las capas Fn ni otros ajustes.',
  '只包括这个Fn层的按键功能。': 'Solo se guardan las funciones de las teclas de esta capa Fn.',
  名称不能为空: 'Escribe un nombre',
  名称不能超过20个字符: 'El nombre tiene como máximo 20 caracteres',
  获取设备ID失败: 'No hay ningún teclado para el que guardarlo',
  没有帧数据可以保存: 'Aún no hay nada que guardar',
  生成静态灯效失败: 'No se pudo crear su imagen',
  生成动态灯效失败: 'No se pudo crear su animación',
  保存静态灯效成功: 'Efecto guardado',
  保存动态灯效成功: 'Efecto animado guardado',
  保存静态灯效失败: 'No se pudo guardar el efecto',
  保存动态灯效失败: 'No se pudo guardar el efecto animado',
  保存成功: 'Guardado',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Guardado. La comunidad tiene la versión anterior hasta que vuelvas a compartirlo.',
  保存失败: 'No se pudo guardar',
  '请先切换到此板载配置，再保存': 'Primero cambia el teclado a este perfil y después guárdalo',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'El dispositivo no indica qué hace una de sus macros. Vuelve a asignarla a su tecla y después guarda.',
  保存配置成功: 'Configuración guardada',
  配置不存在: 'Esta configuración ya no existe',
  配置已损坏: 'Esta configuración está dañada o se creó con una versión más reciente del programa',
  此配置不适用于当前设备: 'Esta configuración es para otro tipo de dispositivo',
  '此键盘没有“{name}”键，此配置未写入':
    'Este teclado no tiene la tecla «{name}», así que no se aplicó la configuración',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Este teclado no tiene la tecla «{name}» junto a la tecla Shift izquierda, así que no se aplicó la configuración',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Este teclado no admite lo que se asignó a la tecla «{name}», así que no se aplicó la configuración',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Este mouse no admite todo lo que contiene la configuración, así que no se aplicó',
  此键盘没有对应的Fn层: 'Este teclado no tiene esa capa Fn',
  请先连接设备: 'Primero conecta un dispositivo',
  设备尚未读取完成: 'El dispositivo aún se está leyendo. Inténtalo de nuevo en un momento.',
  '板载配置已切换，此配置未写入': 'El perfil cambió, así que no se aplicó la configuración',
  '已选择其他设备，此配置未写入': 'Se eligió otro dispositivo, así que no se aplicó la configuración',

  // Lists of works
  写入: 'Aplicar',
  写入当前使用的板载或Fn层: 'Aplicar al perfil o a la capa Fn en uso',
  正在写入: 'Aplicando…',
  删除: 'Eliminar',
  操作: 'Más',
  download: 'Descargar',
  share: 'Compartir',
  report: 'Denunciar',
  rename: 'Cambiar nombre',
  edit: 'Editar',
  重命名成功: 'Nombre cambiado',
  重命名失败: 'No se pudo cambiar el nombre',
  删除当前作品成功: 'Eliminado',
  删除当前作品失败: 'No se pudo eliminar',
  '要删除“{name}”吗？': '¿Eliminar «{name}»?',
  删除后无法恢复: 'Esta acción no se puede deshacer.',
  数据表格加载失败: 'No se pudo cargar la lista',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'El programa o el servidor que la guarda no responde o envió datos incorrectos.',
  重新加载数据: 'Volver a cargar',
  还没有保存的灯效:
    'Aún no hay ningún efecto guardado para este teclado. Píntalo en la pestaña «Pintar» y guárdalo en tus creaciones.',
  预览: 'Vista previa',
  预览失败: 'Este efecto está dañado y no se puede mostrar',
  他人设置的按键: 'Teclas configuradas por otra persona',
  核对他人的按键:
    'Con esta configuración, estas teclas pulsan por sí solas todo lo que sigue. Aplícala solo si es lo que quieres.',
  他人的宏: 'Macro de otra persona',
  核对他人的宏: 'Esta macro pulsa por sí sola todo lo que sigue. Descárgala solo si es lo que quieres.',
  还没有保存的配置:
    'Aún no hay nada guardado. Para guardar lo que hacen las teclas, abre la lista de perfiles en la página «Teclado», pulsa «···» junto a uno y elige «Guardar como configuración».',
  还没有保存的鼠标配置:
    'Aún no hay nada guardado. Para guardar lo que hacen los botones, abre la lista de perfiles en la página «Botones», pulsa «···» junto a uno y elige «Guardar como configuración».',

  作品已损坏: 'Esta creación está dañada',
  找不到对应的屏幕图片: 'Esta creación ya no existe',
  加载失败: 'No se pudo cargar',
  请在灯光编辑页编辑后保存: 'Cambia el efecto y después guárdalo',
  请在画布编辑后保存: 'Cambia la imagen y después guárdala',
}

/**
 * The texts for other people's keys and macros ask the user to read the listed key presses before
 * applying or downloading, because those presses happen by themselves later; softening them would
 * hide that consequence. The empty-list hints spell out a route through the interface («Teclado»
 * or «Botones», then «···», then «Guardar como configuración»), so they go stale if a page or menu
 * item is renamed.
 */
export default texts
