/*
 * Words the French side of a firmware update: looking for one, moving to the IOT service when the
 * browser cannot install it, showing progress, and reporting how it ended. A second group serves
 * the recovery page, where the user gives the ID of a device left waiting for firmware by an
 * interrupted update. The strings also carry the rules the user must follow meanwhile, such as
 * keeping the device plugged in and the window in front.
 */
import type { Texts } from '../tables'

/**
 * Failure texts must keep telling the user whether the device was changed. A file for another
 * device, or a second device in update mode, means nothing was written. A device that does not
 * reconnect or reports an unexpected version comes after the write, so those texts begin « Le
 * firmware est installé, mais » and ask for a replug. The general failure text ends with a space,
 * so a more exact reason joined after it does not run into the full stop.
 */
const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Rechercher',
  获取中: 'Recherche…',
  固件升级说明:
    'Un nouveau firmware apporte corrections et nouveautés. L’appareil doit être connecté par son câble USB. La mise à jour prend une ou deux minutes.',
  固件升级功能需要切换到IOT模式是否切换:
    'Le firmware ne peut être mis à jour que par le service IOT, un petit programme installé sur cet ordinateur, qui accède aux appareils sans le navigateur. Activer ce service ?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'La page sera rechargée. Revenez ensuite à « Plus » et relancez la recherche.',
  切换至IOT驱动: 'Activer',
  固件升级: 'Mise à jour du firmware',
  固件升级提示文本:
    'Un nouveau firmware est prêt pour votre appareil. Tant qu’il n’est pas installé, laissez l’appareil connecté, et cette fenêtre ouverte au premier plan.',
  '正在向设备写入图片，完成后开始':
    'Des images sont encore en cours d’envoi vers l’appareil. L’opération commencera ensuite.',
  固件升级进度条文本:
    'Installation du firmware. Ne débranchez pas l’appareil, et gardez cette fenêtre au premier plan.',
  固件升级未完成: 'La mise à jour n’a pas abouti',
  当前设备固件为最新无需升级: 'Le firmware de cet appareil est à jour',
  '此设备有新固件，但本程序无法写入':
    'Il existe un firmware plus récent pour cet appareil, mais cette application ne peut pas l’installer',
  升级模式只能在有线模式下进行: 'Connectez l’appareil par son câble USB pour le mettre à jour',
  获取不到版本: 'Informations de version introuvables',
  设备版本读取异常: 'L’appareil n’a pas indiqué la version de son firmware. Débranchez-le, rebranchez-le et réessayez.',
  当前固件版本过低:
    'Cette version de l’application est trop ancienne pour le nouveau firmware. Mettez d’abord l’application à jour.',
  固件下载失败或文件已损坏: 'Impossible de télécharger le firmware, ou son fichier est endommagé. Réessayez plus tard.',
  网络连接失败: 'Le serveur est injoignable. Vérifiez votre connexion.',
  '服务器内部错误，请稍后重试': 'Le serveur rencontre un problème. Réessayez plus tard.',
  固件升级完成: 'Le firmware est à jour',
  '固件升级失败!(升级失败请插拔重试)':
    'La mise à jour du firmware a échoué. Débranchez puis rebranchez l’appareil, et réessayez. ',
  设备没有接受新固件: 'L’appareil n’a pas accepté le nouveau firmware.',
  '固件文件不适用于此设备，设备未作任何更改': 'Ce firmware n’est pas destiné à votre appareil. Rien n’a été modifié.',
  设备没有进入升级模式: 'L’appareil n’est pas passé en mode de mise à jour.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Un autre appareil est en mode de mise à jour, rien n’a donc été installé. Débranchez d’abord cet autre appareil.',
  固件传输中断: 'Le transfert a été interrompu.',
  升级过程中找不到设备: 'L’appareil a disparu pendant la mise à jour.',
  屏幕没有进入升级模式: 'L’écran n’est pas passé en mode de mise à jour.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'L’appareil n’a pas confirmé les nouvelles images de son écran. Débranchez-le, rebranchez-le, puis recherchez de nouveau les mises à jour.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'Le firmware est installé, mais l’appareil ne s’est pas reconnecté. Débranchez-le puis rebranchez-le.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Le firmware est installé, mais l’appareil n’indique pas la version attendue. Débranchez-le, rebranchez-le, puis recherchez de nouveau les mises à jour. Si la même est encore proposée, le fichier du serveur est incorrect.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Une mise à jour a été interrompue et une partie de cet appareil n’a plus de firmware. Recherchez les mises à jour sur la page « Plus » pour la terminer.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Une mise à jour du firmware a été interrompue. Si un appareil ne fonctionne plus, passez par le service IOT : il pourra y être récupéré.',
  救援模式提示文本1: 'Votre appareil peut être récupéré',
  救援模式提示文本2:
    'Il attend un nouveau firmware, le plus souvent parce qu’une mise à jour a été interrompue.\nIndiquez son modèle : le firmware sera téléchargé et réinstallé. Votre appareil fonctionnera ensuite comme avant.',
  提示: 'De quel appareil s’agit-il ?',
  请输入您的设备id: 'Saisissez l’ID de votre appareil',
  这是升级中断的设备的ID: 'C’est l’ID de l’appareil dont la mise à jour a été interrompue.',
  '升级曾中断的设备：{names}。': 'Appareils dont la mise à jour a été interrompue : {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Si vous n’avez pas débranché l’appareil depuis, commencez par le débrancher puis le rebrancher.',
  在哪里查看设备ID:
    'Quand un appareil fonctionne, la page « Plus » affiche son ID. Tous les appareils d’un même modèle ont le même.',
  正在获取固件: 'Téléchargement du firmware…',
  未找到当前可升级的固件请检查ID: 'Il n’y a pas de firmware pour cet ID. Vérifiez-le.',
  未找到当前可升级的固件: 'Il n’y a pas de firmware pour cet appareil',
}

/**
 * « Plus » is a page name quoted in several of these strings, so renaming that page means changing
 * them together. The \n in the recovery text starts a second line. {names} follows a colon, so one
 * name or several fit. In « Vérifiez-le » the pronoun means the ID, which is masculine here.
 */
export default texts
