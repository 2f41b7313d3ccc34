/*
 * Words the French side of updating the application itself, plus its start at login, the
 * compatibility notice and the warning about unsaved work on closing. An update runs from finding
 * a version, through download and installation, to an automatic restart, and the texts prepare the
 * user for that restart.
 */
import type { Texts } from '../tables'

/**
 * The failure messages that end « Rien n’a été modifié. » promise that the installed version is
 * untouched, so use that ending only where it holds. An invalid signature is told as an update
 * that does not come from the publisher, which a user can grasp. « Elle est téléchargée » has no
 * noun of its own: it leans on « Nouvelle version ». A firmware installation has to finish before
 * the application updates.
 */
const texts: Texts<'program'> = {
  程序: 'Application',
  版本: 'Version',
  检查: 'Rechercher',
  检查更新: 'Rechercher les mises à jour',
  程序更新说明: 'La nouvelle version démarre automatiquement. Vos réglages sont conservés.',
  此版本不支持自动更新: 'Cette version ne se met pas à jour automatiquement.',
  发现新版本: 'Nouvelle version',
  更新程序提示文本:
    'Elle est téléchargée et installée, ce qui peut prendre quelques minutes. L’application redémarre ensuite. Vos réglages sont conservés.',
  立即更新: 'Mettre à jour',
  正在更新程序: 'Mise à jour',
  正在更新程序_提示文本: 'L’application redémarrera à la fin.',
  驱动升级成功将自动重启: 'La nouvelle version est installée et démarre dans un instant.',
  '正在写入固件，请等待完成后再更新':
    'Installation du firmware en cours. Attendez la fin pour mettre l’application à jour.',
  驱动未拖到Applications目录下无法进行更新:
    'Placez d’abord l’application dans le dossier Applications, puis mettez-la à jour.',
  当前驱动版本为最新无需升级: 'L’application est à jour',
  当前驱动过低无法进行更新: 'Cette version est trop ancienne pour se mettre à jour. Installez la nouvelle vous-même.',
  升级失败无法获取升级数据: 'Impossible de télécharger toute la mise à jour. Rien n’a été modifié.',
  '更新失败：更新包的签名无效，可能已被篡改': 'La mise à jour ne vient pas de l’éditeur. Rien n’a été modifié.',
  '更新失败：更新包属于其他版本的程序':
    'La mise à jour est destinée à une autre édition de l’application. Rien n’a été modifié.',
  '更新失败：更新包已损坏': 'La mise à jour est endommagée. Rien n’a été modifié.',
  '更新失败：磁盘空间不足': 'Espace disque insuffisant. Rien n’a été modifié.',
  '更新失败：没有写入程序文件夹的权限': 'Impossible d’écrire dans le dossier de l’application. Rien n’a été modifié.',
  '更新失败：程序文件正被其他程序占用':
    'Un autre programme utilise des fichiers de l’application. Rien n’a été modifié.',
  设备兼容性提示: 'Avis de compatibilité',
  设备兼容性提示说明: 'Propose la version web, plus récente, si un appareil n’est pas reconnu.',
  开机自动启动: 'Lancer à l’ouverture de session',
  开机自动启动说明: 'L’application attend alors dans la zone de notification.',
  '有内容尚未保存，关闭程序后会丢失':
    'Une partie de votre travail n’est pas enregistrée. Elle sera perdue à la fermeture de l’application.',
  退出: 'Quitter',
}

export default texts
