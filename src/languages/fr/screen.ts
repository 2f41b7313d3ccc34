/*
 * Supplies the French text for a keyboard's screen: drawing or opening pictures, sending them as
 * an image or animation, and showing the time, system figures or weather. The limits a user can
 * run into are spelled out, among them the cable, the file size and the number of frames.
 */
import type { Texts } from '../tables'

/**
 * The first entry is one string joined with +, and its \n marks make three lines. An animation
 * needs two frames; with too many, the first ones are kept and the rest dropped, which the message
 * must say. « Changer toutes les » and « Température en » are left open because a value completes
 * them. « Dessin » is quoted in the empty-list text and must match the 画板 entry. Clearing the
 * screen cannot be undone, so its warning has to keep saying so.
 */
const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Tournez la molette pour zoomer. Maintenez la barre d’espace et faites glisser pour déplacer l’image.\n' +
    'Le dessin disparaît quand la page est rechargée, sauf si vous l’enregistrez dans vos créations.\n' +
    'À partir de deux frames, vous pouvez envoyer une animation.',
  '图片写入所选的位置。': 'L’image va dans l’emplacement choisi.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Un clavier ne reçoit des images que par son câble. Branchez-le d’abord.',
  画板: 'Dessin',
  '按住并拖动来绘制，滚动滚轮缩放': 'Cliquez et faites glisser pour dessiner. Tournez la molette pour zoomer.',
  还原画板: 'Tout afficher',
  工具: 'Outils',
  画笔: 'Pinceau',
  画笔大小: 'Taille du pinceau',
  橡皮擦: 'Gomme',
  选择照片: 'Ouvrir',
  图片位置: 'Emplacement',
  预览动画: 'Lire',
  生成动画至少需要两帧: 'Il faut au moins deux frames pour une animation',
  '动画帧数过多，只保留前面的帧': 'L’écran ne peut pas contenir toutes les frames. Seules les premières sont gardées',
  '文件过大，最大支持16MB': 'Le fichier est trop volumineux : 16 MB au plus',
  无法识别该GIF图请重新上传: 'Impossible de lire cette image. Choisissez un autre fichier.',
  保存图片成功: 'L’image est enregistrée',
  保存图片失败: 'Impossible d’enregistrer l’image',
  保存动画成功: 'L’animation est enregistrée',
  保存动画失败: 'Impossible d’enregistrer l’animation',
  尺寸: 'Taille',
  还没有保存的图片:
    'Rien d’enregistré pour l’instant. Dessinez quelque chose dans l’onglet « Dessin » et enregistrez-le.',

  屏幕功能: 'Autres fonctions de l’écran',
  同步时间: 'Régler l’heure',
  切换语言: 'Chinois / anglais',
  清除屏幕: 'Effacer l’écran',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Toutes les images de l’appareil seront supprimées. Cette action est irréversible et prend jusqu’à une minute.',
  同步系统信息: 'Afficher CPU, mémoire et réseau',
  当前灯效模式不支持系统信息同步: 'Impossible à afficher tant que l’éclairage suit la musique ou le moniteur',
  系统信息同步已处于开启状态: 'Ces informations sont déjà affichées',
  屏幕内容轮播: 'Faire défiler les contenus',
  轮播间隔: 'Changer toutes les',
  应用轮播设置: 'Appliquer',

  同步天气: 'Afficher la météo',
  地区名称: 'Lieu',
  温度单位: 'Température en',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Météo actuelle',
  查询中: 'Recherche…',
  请输入地区名称: 'Saisissez un lieu',
  '天气服务没有回应，请检查网络后重试':
    'Le service météo ne répond pas. Vérifiez votre connexion Internet, puis réessayez.',
  天气查询失败: 'Pas de météo pour ce lieu. Vérifiez son nom.',
  '帧数超过最大限制({count})': 'L’écran ne peut contenir que {count} frames',
}

export default texts
