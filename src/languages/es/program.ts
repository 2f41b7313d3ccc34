/*
 * Spanish texts for the program's own version, update and start-up options. They follow an update
 * from the search for a new version through download and installation to the automatic restart,
 * with a separate message for the reasons it can stop.
 */
import type { Texts } from '../tables'

/**
 * The failure messages for an incomplete download and for the six 更新失败 cases all end by telling
 * the user that nothing was changed. That promise describes the state after the failure, so it
 * fits only errors raised before files are replaced. The firmware entry asks the user to wait,
 * since an update restarts the program.
 */
const texts: Texts<'program'> = {
  程序: 'Programa',
  版本: 'Versión',
  检查: 'Buscar',
  检查更新: 'Buscar actualizaciones',
  程序更新说明: 'La nueva versión se inicia sola. Tus ajustes se conservan.',
  此版本不支持自动更新: 'Esta versión no se actualiza sola.',
  发现新版本: 'Nueva versión',
  更新程序提示文本:
    'Se descargará e instalará, lo que puede tardar unos minutos. Después, el programa se reiniciará. Tus ajustes se conservan.',
  立即更新: 'Actualizar ahora',
  正在更新程序: 'Actualizando',
  正在更新程序_提示文本: 'El programa se reiniciará al terminar.',
  驱动升级成功将自动重启: 'La nueva versión está instalada y se iniciará en un momento.',
  '正在写入固件，请等待完成后再更新': 'Se está instalando el firmware. Actualiza cuando termine.',
  驱动未拖到Applications目录下无法进行更新:
    'Mueve primero el programa a la carpeta Aplicaciones y después actualízalo.',
  当前驱动版本为最新无需升级: 'Ya tienes la última versión',
  当前驱动过低无法进行更新: 'Esta versión es demasiado antigua para actualizarse sola. Instala la nueva a mano.',
  升级失败无法获取升级数据: 'La actualización no se pudo descargar completa. No se ha cambiado nada.',
  '更新失败：更新包的签名无效，可能已被篡改': 'La actualización no procede del fabricante. No se ha cambiado nada.',
  '更新失败：更新包属于其他版本的程序': 'La actualización es para otra edición del programa. No se ha cambiado nada.',
  '更新失败：更新包已损坏': 'La actualización está dañada. No se ha cambiado nada.',
  '更新失败：磁盘空间不足': 'No hay suficiente espacio en el disco. No se ha cambiado nada.',
  '更新失败：没有写入程序文件夹的权限': 'No se puede escribir en la carpeta del programa. No se ha cambiado nada.',
  '更新失败：程序文件正被其他程序占用': 'Otro programa está usando archivos de este. No se ha cambiado nada.',
  设备兼容性提示: 'Aviso de compatibilidad',
  设备兼容性提示说明: 'Ofrece la edición web, más reciente, si el programa no conoce un dispositivo.',
  开机自动启动: 'Abrir al iniciar sesión',
  开机自动启动说明: 'Se abre en segundo plano, en la bandeja del sistema.',
  '有内容尚未保存，关闭程序后会丢失': 'Hay trabajo sin guardar. Se perderá al cerrar el programa.',
  退出: 'Salir',
}

export default texts
