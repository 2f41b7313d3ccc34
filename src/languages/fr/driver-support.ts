/*
 * Words the French prompts for the IOT service, the small local program through which the page
 * reaches devices: getting it, updating it, installing it step by step, and what to do when this
 * version does not know a device. Advice about an old service differs by place: the page says to
 * update it, the desktop application says to look for its own update, which brings the service
 * along.
 */
import type { Texts } from '../tables'

const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Mise à jour du service IOT',
  下载驱动支持: 'Obtenir le service IOT',
  当前IOT版本过低:
    'Le service IOT, le petit programme par lequel cette page accède à vos appareils, est trop ancien pour cette version. Mettez-le à jour.',
  当前IOT版本过低_桌面版:
    'Il existe un service IOT plus récent, le petit programme qui donne accès à vos appareils. Il est fourni avec la prochaine version de cette application : recherchez les mises à jour.',
  下载驱动支持_提示文本:
    'Cette page accède à vos appareils par le service IOT, un petit programme installé sur cet ordinateur, qui ne répond pas. Démarrez-le, ou installez-le d’abord, puis rechargez cette page.',
  '驱动支持由您的设备厂商提供下载。': 'Le service IOT est proposé par le fabricant de votre appareil.',
  IOTPrompt_Windows: 'Service IOT pour Windows',
  IOTPrompt_Mac: 'Service IOT pour macOS',
  此版本不支持该设备: 'Cet appareil est trop récent',
  此版本不支持该设备_提示文本:
    'Cette version ne le prend pas encore en charge. La version web, plus récente, le connaît : ouvrez-la pour régler votre appareil.',
  不再提示: 'Ne plus demander',
  打开网页版: 'Ouvrir la version web',
  关闭设备兼容性提示: 'Désactiver l’avis de compatibilité',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Quand cette version ne reconnaîtra pas un appareil, la version web ne vous sera plus proposée. Désactiver l’avis ?',
  确认关闭: 'Désactiver',
  下载开始: 'Le téléchargement a commencé',
  _30天内不再提示: 'Ne plus demander pendant 30 jours',
  未检测到IOT_欢迎页: 'Service IOT introuvable',
  IOT安装说明:
    'Cette page accède à vos appareils par le service IOT, un petit programme installé sur cet ordinateur. Voici comment l’installer :',
  步骤: 'Étape',
  下载内容: 'Télécharge\u00ADments',
  'IOT安装指引步骤{step}截图': 'Installation, image de l’étape {step}',
  下载运行库: 'Biblio\u00ADthèques C++',
  VC_redistx86exe32位: '32 bits',
  VC_redistx64exe64位: '64 bits',
  开始安装IOT: 'Installer',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Dans la fenêtre « Obtenir le service IOT », téléchargez le fichier de votre système d’exploitation.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Ouvrez le programme téléchargé, iot_vXXX.exe.',
  点击Next进行下一步: 'Cliquez sur « Next ».',
  点击Install进行安装: 'Cliquez sur « Install ».',
  点击Finish完成安装: 'Cliquez sur « Finish ».',
  完成以后刷新网页即可进入驱动: 'Rechargez cette page.',
  安装时报错缺失VCRUNTIME140dll:
    'Si l’installation signale que VCRUNTIME140.dll est introuvable, installez d’abord les bibliothèques Microsoft Visual C++, puis réessayez.',
}

export default texts
