/*
 * Supplies the Dutch texts for giving mouse buttons a function or switching them off, for repeated
 * presses, for the recoil tables of weapons and for the result of a calibration. Several refuse a
 * step until another is done, such as saving or cancelling changes to a weapon's table first.
 */
import type { Texts } from '../tables'

/**
 * The wheel cannot be held down, which is why a macro that plays while held is refused there.
 * {count} and {buttons} are placeholders: a count of 3 gives “3 keer”. The quoted “Toevoegen” and
 * “Bewerken” name buttons, so they have to match those labels.
 */
const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Knop',
  // And before the digit that a button types.
  数字键: 'Toets',
  请先选择鼠标按键后设置: 'Kies eerst een knop van de muis',
  请选择需要设置的功能或按键: 'Kies eerst een functie of een toets',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏:
    'Het wiel kun je niet ingedrukt houden, dus deze macro werkt er niet op',

  恢复鼠标按键: 'Knop herstellen',
  禁用鼠标按键: 'Knop uitschakelen',
  鼠标按键已禁用: 'Uitge\u00ADschakeld',

  // Keys that are pressed again and again
  火力键说明: 'Met één druk op de knop wordt een andere toets of knop steeds opnieuw ingedrukt.',
  连续按下的按键: 'Toets of knop',
  选择: 'Kiezen',
  '{count}次': '{count} keer',
  禁用鼠标说明文本_1: 'Kies een knop op de muis en schakel die uit. De knop doet dan niets meer.',
  禁用鼠标说明文本_2: 'Uitgeschakelde knoppen zijn geel op de afbeelding.',

  // Recoil tables
  切换: 'Aan/uit',
  压枪方式: 'Methode',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Elk wapen heeft een eigen tabel. Wil je die wijzigen, klik dan op “···” naast het wapen en daarna op “Bewerken”.',
  枪械: 'Wapen',
  尚未读取枪械数据: 'De tabellen zijn nog niet uitgelezen.',
  请选择枪械: 'Kies een wapen',
  重新读取: 'Opnieuw uitlezen',
  向右: 'Rechts',
  向下: 'Omlaag',
  '没有子弹，请点击“添加”': 'Er zijn nog geen kogels. Klik op “Toevoegen”.',
  请先选择有效的枪支: 'Kies eerst een wapen',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'De tabel van dit wapen heeft wijzigingen die niet zijn opgeslagen. Sla ze eerst op of annuleer ze.',
  '开关压枪-持续': 'Recoil, blijft aan',
  '开关压枪-切换': 'Recoil, aan/uit',
  左右键均已校准: 'Beide knoppen zijn gekalibreerd',
  '未按到底：{buttons}。请重新校准': 'Niet helemaal ingedrukt: {buttons}. Kalibreer opnieuw.',
  枪械数据读取失败: 'De recoiltabellen konden niet uit de muis worden gelezen. Probeer het opnieuw.',
}

export default texts
