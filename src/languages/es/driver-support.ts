/*
 * Gives the Spanish texts for getting, installing and updating the small program that reaches the
 * devices, and for devices that this version does not know. The web page tells users to update
 * that program themselves, while the desktop text, whose key ends in _桌面版, sends them to the next
 * version of the whole program.
 */
import type { Texts } from '../tables'

/**
 * The installation steps quote "Next", "Install" and "Finish" in English because the user has to
 * find those words in the installer. «Obtener el servicio IOT» repeats the title under 下载驱动支持, so
 * both must change together. {step} takes the number of the step: 3 gives "Instalación, imagen del
 * paso 3". The key _30天内不再提示 starts with an underscore because an unquoted property name cannot
 * begin with a digit.
 */
const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Actualizar el servicio IOT',
  下载驱动支持: 'Obtener el servicio IOT',
  当前IOT版本过低:
    'El servicio IOT, el pequeño programa con el que esta página accede a tus dispositivos, es demasiado antiguo para esta versión. Actualízalo.',
  当前IOT版本过低_桌面版:
    'Hay una versión más reciente del servicio IOT, el pequeño programa que accede a tus dispositivos. Viene con la próxima versión de este programa: busca actualizaciones.',
  下载驱动支持_提示文本:
    'Esta página accede a tus dispositivos a través del servicio IOT, un pequeño programa de este equipo, que no responde. Inícialo, o instálalo primero, y después recarga esta página.',
  '驱动支持由您的设备厂商提供下载。': 'El servicio IOT lo ofrece el fabricante de tu dispositivo.',
  IOTPrompt_Windows: 'Servicio IOT para Windows',
  IOTPrompt_Mac: 'Servicio IOT para macOS',
  此版本不支持该设备: 'Este dispositivo es demasiado nuevo',
  此版本不支持该设备_提示文本:
    'Esta versión aún no lo conoce. La edición web, más reciente, sí: ábrela para configurar tu dispositivo.',
  不再提示: 'No volver a preguntar',
  打开网页版: 'Abrir edición web',
  关闭设备兼容性提示: 'Desactivar el aviso de compatibilidad',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Cuando aparezca un dispositivo que esta versión no conozca, ya no se te ofrecerá la edición web. ¿Desactivar el aviso?',
  确认关闭: 'Desactivar',
  下载开始: 'Descarga iniciada',
  _30天内不再提示: 'No volver a preguntar en 30 días',
  未检测到IOT_欢迎页: 'No se encontró el servicio IOT',
  IOT安装说明:
    'Esta página accede a tus dispositivos a través del servicio IOT, un pequeño programa de este equipo. Se instala así:',
  步骤: 'Paso',
  下载内容: 'Descargas',
  'IOT安装指引步骤{step}截图': 'Instalación, imagen del paso {step}',
  下载运行库: 'Bibliotecas de Visual C++',
  VC_redistx86exe32位: '32 bits',
  VC_redistx64exe64位: '64 bits',
  开始安装IOT: 'Instalar ahora',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'En la ventana «Obtener el servicio IOT», descarga el archivo para tu sistema operativo.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Abre el programa descargado, iot_vXXX.exe.',
  点击Next进行下一步: 'Pulsa «Next».',
  点击Install进行安装: 'Pulsa «Install».',
  点击Finish完成安装: 'Pulsa «Finish».',
  完成以后刷新网页即可进入驱动: 'Recarga esta página.',
  安装时报错缺失VCRUNTIME140dll:
    'Si la instalación avisa de que falta VCRUNTIME140.dll, instala primero las bibliotecas de Microsoft Visual C++ e inténtalo de nuevo.',
}

export default texts
