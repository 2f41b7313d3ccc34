/*
 * Spanish texts for recording, editing and saving macros and for choosing how a key or button
 * plays them. The entries follow the user's path: warnings on saving, then the editor, then
 * playback.
 */
import type { Texts } from '../tables'

/**
 * The value of 新的宏 ends with a space, unlike 新建宏, so that something placed right after it stays
 * separate; trimming it would glue the two together. Limits such as 65535 repeats and 20
 * characters are written into both key and value instead of using a placeholder, so a changed
 * limit needs a new text. Saving has distinct outcomes: the device still plays the old macro, the
 * browser keeps nothing, or both at once, and the combined message must cover both facts. Hints
 * quote «Grabar» and «Editar macros», which are the values of 开始录制 and 编辑宏 below.
 */
const texts: Texts<'macros'> = {
  新的宏: 'Nueva macro ',
  宏循环次数超过最大限值65535: 'Una macro se puede reproducir como máximo 65535 veces seguidas',
  宏循环次数不能小于1: 'Una macro se tiene que reproducir al menos una vez',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Falta soltar: {keys}. Elimina también la pulsación marcada y después guarda.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Guardado. El dispositivo reproduce la versión anterior hasta que vuelvas a asignar la macro a su tecla o botón.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Puedes usar esta macro hasta que cierres la página. Para conservarla, permite las cookies y los datos de sitios para esta página en los ajustes del navegador.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'El dispositivo reproduce la versión anterior hasta que vuelvas a asignar la macro a su tecla o botón. La macro se perderá al cerrar la página, porque el navegador no guarda nada para ella.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'El servicio IOT aún no ha podido guardar su copia de la macro. Lo volverá a intentar automáticamente más tarde.',

  // The editor
  新建宏: 'Nueva macro',
  重命名: 'Cambiar nombre',
  宏名称最多20个字符: 'El nombre de una macro tiene como máximo 20 caracteres',
  宏名称不能为空: 'La macro necesita un nombre',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'El dispositivo la seguirá reproduciendo hasta que asignes otra función a su tecla o botón.',
  开始录制: 'Grabar',
  停止录制: 'Detener',
  单次录入: 'Añadir pulsación',
  固定延迟: 'Retardo fijo',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Pulsa «Grabar» y, después, las teclas y los botones del mouse',
  '正在录制，请按下按键或点击鼠标': 'Grabando: pulsa teclas y botones del mouse',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Grabando: pulsa teclas y botones del mouse. Para detener la grabación, pulsa {key}',
  请按下按键或点击鼠标: 'Pulsa una tecla o un botón del mouse',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Para reproducir una macro con una tecla, abre «Teclado», elige la tecla y después «Macros».',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Para reproducir una macro con el mouse, abre «Botones», elige el botón y después «Macros».',
  按下事件: 'pulsar',
  抬起事件: 'soltar',
  延迟: 'Retardo',
  添加: 'Añadir',
  修改: 'Cambiar',
  坐标: 'Mover puntero',

  // Playing macros from a key or button
  请选择宏: 'Elige una macro',
  编辑宏: 'Editar macros',
  '还没有宏，请点击“编辑宏”创建': 'Aún no hay macros. Crea una con «Editar macros».',
  播放方式: 'Reproducción',
  循环: 'Veces',
  自动: 'Alternar',
  按下: 'Mantener',
  '每次按下，播放设定的次数': 'Cada pulsación la reproduce este número de veces.',
  '按一次开始播放，再按一次停止': 'Una pulsación la inicia y la siguiente la detiene.',
  '按住时播放，松开后停止': 'Se reproduce mientras mantengas pulsada la tecla.',
}

export default texts
