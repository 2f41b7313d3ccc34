/*
 * Words the French macro editor: recording key presses and mouse clicks, naming and saving the
 * result, and choosing how a key or button plays it. The save messages keep apart a macro that is
 * stored and one that lasts only until the page closes.
 */
import type { Texts } from '../tables'

/**
 * The device goes on playing the old content until the macro is assigned again, so the save
 * messages ask for that. The limits are written into the text: 1 to 65535 runs, and 20 characters
 * for a name. « Macro » under 新的宏 ends with a space for what is joined after it. « Répéter » runs
 * a set number of times, « Basculer » starts on one press and stops on the next, « Maintenir »
 * runs while held. « Capturer » and « Modifier les macros » are quoted in hints and must match
 * their entries.
 */
const texts: Texts<'macros'> = {
  新的宏: 'Macro ',
  宏循环次数超过最大限值65535: 'Une macro peut s’exécuter au plus 65535 fois de suite',
  宏循环次数不能小于1: 'Une macro doit s’exécuter au moins une fois',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Jamais relâché : {keys}. Supprimez aussi l’appui signalé, puis enregistrez.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Enregistré. L’appareil exécute l’ancienne version jusqu’à ce que vous affectiez de nouveau la macro à sa touche ou à son bouton.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Vous pouvez utiliser cette macro jusqu’à la fermeture de la page. Pour la conserver, autorisez les cookies et les données de site pour cette page dans les paramètres du navigateur.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'L’appareil exécute l’ancienne version jusqu’à ce que vous affectiez de nouveau la macro à sa touche ou à son bouton. La macro sera perdue à la fermeture de la page, pour laquelle le navigateur n’enregistre rien.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Le service IOT n’a pas encore pu enregistrer sa copie de la macro. Une nouvelle tentative aura lieu automatiquement.',

  // The editor
  新建宏: 'Nouvelle macro',
  重命名: 'Renommer',
  宏名称最多20个字符: 'Le nom d’une macro compte au plus 20 caractères',
  宏名称不能为空: 'Une macro doit avoir un nom',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'L’appareil continue de l’exécuter jusqu’à ce que vous affectiez une autre fonction à sa touche ou à son bouton.',
  开始录制: 'Capturer',
  停止录制: 'Arrêter',
  单次录入: 'Un seul appui',
  固定延迟: 'Délai fixe',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Cliquez sur « Capturer », puis utilisez le clavier et la souris',
  '正在录制，请按下按键或点击鼠标': 'Capture en cours : utilisez le clavier et la souris',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Capture en cours : utilisez le clavier et la souris. Pour l’arrêter, appuyez sur {key}',
  请按下按键或点击鼠标: 'Appuyez sur une touche ou cliquez',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Pour lancer une macro avec une touche, ouvrez « Clavier », choisissez la touche, puis « Macros ».',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Pour lancer une macro avec la souris, ouvrez « Boutons », choisissez le bouton, puis « Macros ».',
  按下事件: 'appui',
  抬起事件: 'relâchement',
  延迟: 'Délai',
  添加: 'Ajouter',
  修改: 'Modifier',
  坐标: 'Déplacement',

  // Playing macros from a key or button
  请选择宏: 'Choisissez une macro',
  编辑宏: 'Modifier les macros',
  '还没有宏，请点击“编辑宏”创建': 'Il n’y a pas encore de macro. Créez-en une avec « Modifier les macros ».',
  播放方式: 'Exécution',
  循环: 'Répéter',
  自动: 'Basculer',
  按下: 'Maintenir',
  '每次按下，播放设定的次数': 'Chaque appui l’exécute ce nombre de fois.',
  '按一次开始播放，再按一次停止': 'Un appui la lance, le suivant l’arrête.',
  '按住时播放，松开后停止': 'Elle s’exécute tant que la touche est maintenue.',
}

export default texts
