/*
 * Gives the Spanish texts for firmware: looking for an update, installing it, explaining what went
 * wrong, and recovering a device whose update was interrupted. An update needs the USB cable and
 * the IOT service, so messages about either can come before it starts. The recovery texts then
 * lead the user from the device ID to a fresh download and installation.
 */
import type { Texts } from '../tables'

/**
 * The failure texts separate three situations that must not be mixed up. Either nothing was
 * written, as with a file for another device; or the transfer broke off, and the device may need
 * recovery; or the firmware is installed but the device does not answer or reports an unexpected
 * version. The general failure text ends in a space, so that a reason such as "La transferencia se
 * interrumpió." can follow it directly. {names} lists the devices whose update was interrupted,
 * and helps the user to tell which ID to enter.
 */
const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Buscar actualizaciones',
  获取中: 'Buscando…',
  固件升级说明:
    'El nuevo firmware trae correcciones y funciones nuevas. El dispositivo debe estar conectado con su cable USB. La actualización tarda uno o dos minutos.',
  固件升级功能需要切换到IOT模式是否切换:
    'El firmware solo se puede actualizar a través del servicio IOT, un pequeño programa de este equipo que accede a los dispositivos sin el navegador. ¿Usarlo ahora?',
  '页面会重新加载，之后请回到“更多”页面再次检查': 'La página se recargará. Vuelve a «Más» y busca otra vez.',
  切换至IOT驱动: 'Usar el servicio',
  固件升级: 'Actualizar el firmware',
  固件升级提示文本:
    'Hay firmware nuevo para tu dispositivo. Mientras se instala, no desconectes el dispositivo y deja esta ventana abierta y en primer plano.',
  '正在向设备写入图片，完成后开始': 'Todavía se están enviando imágenes al dispositivo. Esto empezará cuando termine.',
  固件升级进度条文本: 'Instalando el firmware. No desconectes el dispositivo y deja esta ventana en primer plano.',
  固件升级未完成: 'La actualización no se completó',
  当前设备固件为最新无需升级: 'El firmware de este dispositivo está actualizado',
  '此设备有新固件，但本程序无法写入':
    'Hay un firmware más reciente para este dispositivo, pero este programa no puede instalarlo',
  升级模式只能在有线模式下进行: 'Conecta el dispositivo con su cable USB para actualizarlo',
  获取不到版本: 'No se encontró información de la versión',
  设备版本读取异常:
    'El dispositivo no indicó qué firmware tiene. Desconéctalo, vuelve a conectarlo e inténtalo de nuevo.',
  当前固件版本过低: 'Esta versión del programa es demasiado antigua para el nuevo firmware. Actualízala primero.',
  固件下载失败或文件已损坏: 'El firmware no se pudo descargar o su archivo está dañado. Inténtalo más tarde.',
  网络连接失败: 'No se puede acceder al servidor. Comprueba tu conexión.',
  '服务器内部错误，请稍后重试': 'El servidor tiene un problema. Inténtalo más tarde.',
  固件升级完成: 'Firmware actualizado',
  '固件升级失败!(升级失败请插拔重试)':
    'No se pudo actualizar el firmware. Desconecta el dispositivo, vuelve a conectarlo e inténtalo de nuevo. ',
  设备没有接受新固件: 'El dispositivo no aceptó el nuevo firmware.',
  '固件文件不适用于此设备，设备未作任何更改': 'Este firmware no es para tu dispositivo. No se ha cambiado nada.',
  设备没有进入升级模式: 'El dispositivo no pasó al modo de actualización.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Otro dispositivo está en modo de actualización, así que no se instaló nada. Desconecta primero ese otro.',
  固件传输中断: 'La transferencia se interrumpió.',
  升级过程中找不到设备: 'Se perdió la conexión con el dispositivo.',
  屏幕没有进入升级模式: 'La pantalla no pasó al modo de actualización.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'El dispositivo no confirmó las imágenes nuevas de su pantalla. Desconéctalo, vuelve a conectarlo y busca actualizaciones otra vez.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'El firmware está instalado, pero el dispositivo no responde. Desconéctalo y vuelve a conectarlo.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'El firmware está instalado, pero el dispositivo no indica la versión esperada. Desconéctalo, vuelve a conectarlo y busca actualizaciones otra vez. Si aparece la misma actualización, el archivo del servidor es incorrecto.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Se interrumpió una actualización y una parte de este dispositivo no tiene firmware. Busca actualizaciones en la página «Más» para completarla.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Se interrumpió una actualización de firmware. Si un dispositivo ya no funciona, conéctalo a través del servicio IOT: allí se puede recuperar.',
  救援模式提示文本1: 'Tu dispositivo se puede recuperar',
  救援模式提示文本2:
    'Está esperando firmware nuevo, normalmente porque se interrumpió una actualización.\nEscribe su ID y el firmware se descargará y se instalará de nuevo. Después, el dispositivo funcionará como antes.',
  提示: '¿Qué dispositivo es?',
  请输入您的设备id: 'Escribe el ID de tu dispositivo',
  这是升级中断的设备的ID: 'Es el ID del dispositivo cuya actualización se interrumpió.',
  '升级曾中断的设备：{names}。': 'Dispositivos cuya actualización se interrumpió: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Si no has desconectado el dispositivo desde entonces, desconéctalo y vuelve a conectarlo antes de continuar.',
  在哪里查看设备ID:
    'Cuando un dispositivo funciona, la página «Más» muestra su ID. Es el mismo en todos los dispositivos de un modelo.',
  正在获取固件: 'Descargando firmware…',
  未找到当前可升级的固件请检查ID: 'No hay firmware para este ID. Compruébalo.',
  未找到当前可升级的固件: 'No hay firmware para este dispositivo',
}

/**
 * The ID belongs to a model, not to a single device, so the texts above can tell a user to read it
 * from another device of the same model that still works.
 */
export default texts
