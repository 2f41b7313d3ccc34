/*
 * Gives the French wording for the switch pages: preset modes, rapid trigger stability, the travel
 * test, travel calibration and dead zones. It is a plain table without logic, where the property
 * name identifies an entry and the value is what the user reads.
 */
import type { Texts } from '../tables'

/**
 * Both calibration hints tell the user to click « Terminer », which is the value of 完成校准, so
 * button and hints have to change together. The wireless hint differs because progress shows up
 * there after plugging in the cable. The counter reverses the order used in its key: with total 84
 * and done 12 it reads « 12 / 84 touches ».
 */
const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Modes prédéfinis',
  舒适模式: 'Confort',
  灵敏模式: 'Sensible',
  游戏模式: 'Jeu',
  自定义模式: 'Manuel',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Évite qu’une touche maintenue s’active et se relâche sans cesse.\nPlus le niveau est élevé, plus c’est stable, mais la réaction est un peu plus tardive.',

  // Travel test
  行程测试: 'Test de course',
  行程: 'Course',
  按键测试: 'Test des touches',
  输入值: 'Texte tapé',
  按下键盘上的按键: 'Appuyez sur des touches du clavier',
  开启后显示按下的按键: 'Activez pour voir quelles touches sont enfoncées',

  // Travel calibration
  行程校准弹窗标题: 'Calibrage de la course',
  行程校准提示文本_有线模式:
    'Enfoncez chaque touche à fond et relâchez-la, l’une après l’autre, jusqu’à ce que toutes soient remplies. Cliquez ensuite sur « Terminer ».',
  行程校准提示文本_无线模式:
    'Enfoncez chaque touche à fond et relâchez-la, l’une après l’autre. Cliquez ensuite sur « Terminer ». Branchez le câble pour voir quelles touches sont déjà calibrées.',
  正在启动行程校准: 'Démarrage…',
  开始校准: 'Commencer',
  完成校准: 'Terminer',
  行程校准已完成: 'Calibrage terminé',
  '{total}个按键已校准{done}个': '{done} / {total} touches',
  '不用鼠标时，按住Esc一秒可完成校准': 'Sans souris : maintenez Échap une seconde pour terminer',

  // Dead zones
  按键底部死区设定: 'Zones mortes',
  死区设定说明:
    'Tout mouvement dans une zone morte est ignoré. Celle du haut évite qu’un simple effleurement active la touche. Celle du bas stabilise une touche maintenue.',
  顶部死区为0时的提示文本: 'À 0, un simple effleurement peut activer la touche.',
  底部死区为0时的提示文本: 'À 0, une touche maintenue peut se répéter toute seule.',
  底部死区: 'Bas',
  更换键盘轴体之后:
    'Après un changement de switchs, choisissez leurs touches et indiquez le nouveau type, pour que leur course soit mesurée correctement.',
}

export default texts
