/*
 * Holds the French texts for a user's saved works: effects, configurations, Fn layers, images and
 * animations. The first part covers naming and saving, then the reasons why a configuration could
 * not be applied; the second covers the lists, with their actions, empty states, previews and the
 * notices shown for content made by someone else. The entries are static strings, and the varying
 * part of a message is a {name} placeholder that has to survive translation unchanged.
 */
import type { Texts } from '../tables'

const texts: Texts<'works'> = {
  保存静态灯效: 'Enregistrer l’effet',
  保存动态灯效: 'Enregistrer l’effet animé',
  灯效名称: 'Nom de l’effet',
  新的灯效: 'Nouvel effet',
  保存配置: 'Enregistrer la configuration',
  新的配置: 'Configuration',
  保存Fn配置: 'Enregistrer la couche Fn',
  新的Fn配置: 'Couche Fn',
  保存图片: 'Enregistrer l’image',
  图片名称: 'Nom de l’image',
  新的图片: 'Nouvelle image',
  保存动画: 'Enregistrer l’animation',
  动画名称: 'Nom de l’animation',
  新的动画: 'Animation',
  配置名称: 'Nom de la configuration',
  '包括按键功能和回报率，不包括DPI。':
    'Les fonctions des boutons et le taux de rapport sont enregistrés, mais pas les DPI.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Les réglages des touches et le taux de rapport sont enregistrés, mais pas l’éclairage, les couches Fn ni les autres réglages.',
  '只包括这个Fn层的按键功能。': 'Seules les fonctions des touches de cette couche Fn sont enregistrées.',
  名称不能为空: 'Saisissez un nom',
  名称不能超过20个字符: 'Un nom compte au plus 20 caractères',
  获取设备ID失败: 'Connectez d’abord un clavier',
  没有帧数据可以保存: 'Il n’y a encore rien à enregistrer',
  生成静态灯效失败: 'Impossible de créer l’image de l’effet',
  生成动态灯效失败: 'Impossible de créer l’animation de l’effet',
  保存静态灯效成功: 'L’effet est enregistré',
  保存动态灯效成功: 'L’effet animé est enregistré',
  保存静态灯效失败: 'Impossible d’enregistrer l’effet',
  保存动态灯效失败: 'Impossible d’enregistrer l’effet animé',
  保存成功: 'Enregistré',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Enregistré. La communauté garde l’ancienne version jusqu’à un nouveau partage.',
  保存失败: 'Impossible d’enregistrer',
  '请先切换到此板载配置，再保存': 'Passez d’abord le clavier sur ce profil, puis enregistrez-le',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'L’appareil n’indique pas ce que fait l’une de ses macros. Affectez-la de nouveau à sa touche, puis enregistrez.',
  保存配置成功: 'La configuration est enregistrée',
  配置不存在: 'Cette configuration n’existe plus',
  配置已损坏: 'Cette configuration est endommagée, ou créée par une version plus récente de l’application',
  此配置不适用于当前设备: 'Cette configuration est prévue pour un autre type d’appareil',
  '此键盘没有“{name}”键，此配置未写入':
    'La configuration n’a pas été appliquée, car ce clavier n’a pas de touche « {name} »',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'La configuration n’a pas été appliquée, car ce clavier n’a pas de touche « {name} » à côté de la touche Shift gauche',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'La configuration n’a pas été appliquée, car ce clavier ne prend pas en charge ce qu’elle prévoit pour la touche « {name} »',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'La configuration n’a pas été appliquée, car cette souris ne prend pas en charge tout ce qu’elle prévoit',
  此键盘没有对应的Fn层: 'Ce clavier n’a pas cette couche Fn',
  请先连接设备: 'Connectez d’abord un appareil',
  设备尚未读取完成: 'L’appareil est encore en cours de lecture. Réessayez dans un instant.',
  '板载配置已切换，此配置未写入': 'La configuration n’a pas été appliquée, car le profil a changé',
  '已选择其他设备，此配置未写入': 'La configuration n’a pas été appliquée, car un autre appareil a été choisi',

  // Lists of works
  写入: 'Appliquer',
  写入当前使用的板载或Fn层: 'Appliquer au profil ou à la couche Fn en cours d’utilisation',
  正在写入: 'Application…',
  删除: 'Sup\u00ADprimer',
  操作: 'Plus',
  download: 'Télé\u00ADcharger',
  share: 'Partager',
  report: 'Signaler',
  rename: 'Renommer',
  edit: 'Modifier',
  重命名成功: 'Renommé',
  重命名失败: 'Impossible de renommer',
  删除当前作品成功: 'Supprimé',
  删除当前作品失败: 'Impossible de supprimer',
  '要删除“{name}”吗？': 'Supprimer « {name} » ?',
  删除后无法恢复: 'Cette action est irréversible.',
  数据表格加载失败: 'Impossible de charger la liste',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'Le programme ou le serveur qui la fournit ne répond pas, ou a envoyé des données inattendues.',
  重新加载数据: 'Recharger',
  还没有保存的灯效:
    'Aucun effet n’est encore enregistré pour ce clavier. Pour en ajouter un, peignez-le dans l’onglet « Peinture » et enregistrez-le dans vos créations.',
  预览: 'Aperçu',
  预览失败: 'Cet effet est endommagé et ne peut pas être affiché',
  他人设置的按键: 'Touches configurées par quelqu’un d’autre',
  核对他人的按键:
    'Avec cette configuration, ces touches actionnent d’elles-mêmes tout ce qui suit. Ne l’appliquez que si c’est ce que vous voulez.',
  他人的宏: 'Macro d’une autre personne',
  核对他人的宏: 'Cette macro actionne d’elle-même tout ce qui suit. Ne la téléchargez que si c’est ce que vous voulez.',
  还没有保存的配置:
    'Rien d’enregistré pour l’instant. Pour enregistrer les réglages des touches, ouvrez la liste des profils sur la page « Clavier », cliquez sur « ··· » à côté de l’un d’eux et choisissez « Enregistrer comme configuration ».',
  还没有保存的鼠标配置:
    'Rien d’enregistré pour l’instant. Pour enregistrer les réglages des boutons, ouvrez la liste des profils sur la page « Boutons », cliquez sur « ··· » à côté de l’un d’eux et choisissez « Enregistrer comme configuration ».',

  作品已损坏: 'Cette création est endommagée',
  找不到对应的屏幕图片: 'Cette création n’existe plus',
  加载失败: 'Impossible de charger',
  请在灯光编辑页编辑后保存: 'Modifiez l’effet, puis enregistrez-le',
  请在画布编辑后保存: 'Modifiez l’image, puis enregistrez-la',
}

/**
 * The hints for empty lists lead the user by label, through « Peinture », « Clavier », « Boutons »
 * and « Enregistrer comme configuration ». These labels are not entries of this table, so renaming
 * one in the interface leaves the directions pointing at a name the user cannot find. The two
 * notices about another person's keys or macro end on « tout ce qui suit » and make sense when the
 * list of actions is displayed below them.
 */
export default texts
