/*
 * Spanish texts for the device screen: drawing pictures and animations, storing them in slots, and
 * showing time, system data or weather. Messages tell pictures from animations, which need at
 * least two frames.
 */
import type { Texts } from '../tables'

/**
 * The first value is joined with + purely for readability; its \n breaks keep three separate hints
 * on their own lines. Some labels are the start of a phrase completed by the control beside them:
 * 'Temperatura en' leads into '°C' or '°F', and 'Cada uno dura' into a duration. The empty-list
 * text quotes the «Dibujar» tab, which is the value of 画板. The 16 MB limit is fixed in key and
 * value alike.
 */
const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Gira la rueda del mouse para acercar o alejar. Mantén pulsada la barra espaciadora y arrastra para mover la imagen.\n' +
    'El dibujo se pierde al recargar la página, salvo que lo guardes en tus creaciones.\n' +
    'Dos frames o más se pueden enviar como animación.',
  '图片写入所选的位置。': 'La imagen va a la ranura que elijas.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Un teclado solo recibe imágenes por cable. Conéctalo primero.',
  画板: 'Dibujar',
  '按住并拖动来绘制，滚动滚轮缩放': 'Arrastra con el botón pulsado para dibujar. Gira la rueda para acercar o alejar.',
  还原画板: 'Ver todo',
  工具: 'Herramientas',
  画笔: 'Pincel',
  画笔大小: 'Tamaño del pincel',
  橡皮擦: 'Borrador',
  选择照片: 'Abrir imagen',
  图片位置: 'Ranura',
  预览动画: 'Reproducir',
  生成动画至少需要两帧: 'Una animación necesita al menos dos frames',
  '动画帧数过多，只保留前面的帧': 'No caben todos los frames en la pantalla. Solo se han cargado los primeros',
  '文件过大，最大支持16MB': 'El archivo es demasiado grande: el máximo son 16 MB',
  无法识别该GIF图请重新上传: 'Este archivo no se pudo leer como imagen. Elige otro.',
  保存图片成功: 'Imagen guardada',
  保存图片失败: 'No se pudo guardar la imagen',
  保存动画成功: 'Animación guardada',
  保存动画失败: 'No se pudo guardar la animación',
  尺寸: 'Tamaño',
  还没有保存的图片: 'Aún no hay nada guardado. Dibuja algo en la pestaña «Dibujar» y guárdalo.',

  屏幕功能: 'Más funciones',
  同步时间: 'Sincronizar hora',
  切换语言: 'Chino / inglés',
  清除屏幕: 'Borrar pantalla',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Se eliminarán todas las imágenes del dispositivo. No se puede deshacer y tarda hasta un minuto.',
  同步系统信息: 'Mostrar CPU, memoria y red',
  当前灯效模式不支持系统信息同步: 'Esto no se puede mostrar mientras la iluminación sigue la música o el monitor',
  系统信息同步已处于开启状态: 'Los datos ya se muestran',
  屏幕内容轮播: 'Alternar contenidos',
  轮播间隔: 'Cada uno dura',
  应用轮播设置: 'Aplicar',

  同步天气: 'Mostrar el clima',
  地区名称: 'Ciudad',
  温度单位: 'Temperatura en',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Clima actual',
  查询中: 'Consultando…',
  请输入地区名称: 'Escribe una ciudad',
  '天气服务没有回应，请检查网络后重试':
    'El servicio del clima no responde. Comprueba tu conexión a Internet y vuelve a intentarlo.',
  天气查询失败: 'No hay datos del clima de esta ciudad. Comprueba el nombre.',
  '帧数超过最大限制({count})': 'En la pantalla caben como máximo {count} frames',
}

export default texts
