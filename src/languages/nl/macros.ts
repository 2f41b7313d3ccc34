/*
 * Supplies the Dutch texts for recording, editing and playing macros. Behind many of them is the
 * fact that the device plays its own copy: after a change it goes on with the old macro until the
 * user assigns it to the key or button again. Others warn that a macro lasts only as long as the
 * page is open when the browser does not let the page store data.
 */
import type { Texts } from '../tables'

/**
 * A macro plays 1 to 65535 times, so 0 and 65536 each have a message; the upper limit is part of
 * both key and text and has to change in both. 新的宏 ends in a space, so that something can follow
 * the name. 自动 and 按下 are ways of playing, on/off and while held, explained by the last sentences.
 * “Opnemen” and “Macro’s bewerken” are quoted from 开始录制 and 编辑宏 and must stay equal to them.
 */
const texts: Texts<'macros'> = {
  新的宏: 'Nieuwe macro ',
  宏循环次数超过最大限值65535: 'Een macro kan maximaal 65535 keer achter elkaar worden afgespeeld',
  宏循环次数不能小于1: 'Een macro moet minstens één keer worden afgespeeld',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Nooit losgelaten: {keys}. Verwijder ook de gemarkeerde actie en sla dan op.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Opgeslagen. Het apparaat speelt de oude versie af tot je de macro opnieuw aan de toets of knop toewijst.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Je kunt deze macro gebruiken tot je de pagina sluit. Wil je hem bewaren, sta dan in de instellingen van de browser cookies en sitegegevens voor deze pagina toe.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Het apparaat speelt de oude versie af tot je de macro opnieuw aan de toets of knop toewijst. De macro gaat verloren als je de pagina sluit, want de browser bewaart er niets voor.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'De driverservice kon zijn kopie van de macro nog niet opslaan. Dat wordt later vanzelf opnieuw geprobeerd.',

  // The editor
  新建宏: 'Nieuwe macro',
  重命名: 'Naam wijzigen',
  宏名称最多20个字符: 'De naam van een macro heeft maximaal 20 tekens',
  宏名称不能为空: 'Geef de macro een naam',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Het apparaat blijft de macro afspelen tot je de toets of knop een andere functie geeft.',
  开始录制: 'Opnemen',
  停止录制: 'Stoppen',
  单次录入: 'Actie toevoegen',
  固定延迟: 'Vaste vertraging',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Klik op “Opnemen” en druk dan op toetsen en muisknoppen',
  '正在录制，请按下按键或点击鼠标': 'Opname loopt: druk op toetsen en muisknoppen',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Opname loopt: druk op toetsen en muisknoppen. Druk op {key} om te stoppen',
  请按下按键或点击鼠标: 'Druk op een toets of klik',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Wil je een macro met een toets afspelen? Open “Toetsenbord”, kies de toets en klik op “Macro’s”.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Wil je een macro met een muis afspelen? Open “Muisknoppen”, kies de knop en klik op “Macro’s”.',
  按下事件: 'indrukken',
  抬起事件: 'loslaten',
  延迟: 'Vertraging',
  添加: 'Toevoegen',
  修改: 'Wijzigen',
  坐标: 'Muisbeweging',

  // Playing macros from a key or button
  请选择宏: 'Kies een macro',
  编辑宏: 'Macro’s bewerken',
  '还没有宏，请点击“编辑宏”创建': 'Er zijn nog geen macro’s. Maak er een met “Macro’s bewerken”.',
  播放方式: 'Afspelen',
  循环: 'Aantal',
  自动: 'Aan/uit',
  按下: 'Vasthouden',
  '每次按下，播放设定的次数': 'Bij elke druk wordt de macro zo vaak afgespeeld.',
  '按一次开始播放，再按一次停止': 'Met één druk start je de macro, met de volgende stop je hem.',
  '按住时播放，松开后停止': 'De macro wordt afgespeeld zolang je blijft drukken.',
}

export default texts
