/*
 * Supplies the Dutch texts for a mouse whose buttons have adjustable switch points, a rapid
 * trigger and haptic feedback, and for their calibration. The buttons can be set apart or
 * together. If they differ, three texts explain that the values shown are those of the button last
 * chosen on its own, while a change applies to both.
 */
import type { Texts } from '../tables'

/**
 * The calibration steps are one text split by \n, and their order counts: the rest position is
 * measured before the buttons are pressed. {dot} is a placeholder and has to survive translation.
 */
const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Beide knoppen',
  鼠标磁轴_Tab左键: 'Links',
  鼠标磁轴_Tab右键: 'Rechts',
  鼠标磁轴_读取当前配置: 'Uitlezen',
  鼠标磁轴_行程与测试区块: 'Aanslag',
  鼠标磁轴_行程测试说明: 'Toont hoe ver beide knoppen zijn ingedrukt.',
  鼠标磁轴_左右键行程不同提示:
    'De knoppen hebben verschillende schakelpunten. Je ziet die van de knop die je het laatst apart hebt gekozen. Wijzigingen gelden voor allebei.',
  鼠标磁轴_短按: 'Ondiep',
  鼠标磁轴_长按: 'Diep',
  鼠标磁轴_按下: 'Indrukken',
  鼠标磁轴_抬起: 'Loslaten',
  鼠标磁轴_快速触发简短: 'Rapid trigger',
  鼠标磁轴_快速触发说明: 'Een knop reageert zodra hij omkeert. Hoe korter het interval, hoe sneller.',
  鼠标磁轴_左右键快速触发不同提示:
    'De rapid trigger is per knop anders ingesteld. Je ziet die van de knop die je het laatst apart hebt gekozen. Wijzigingen gelden voor allebei.',
  鼠标磁轴_快: 'Snel',
  鼠标磁轴_慢: 'Langzaam',
  鼠标磁轴_触觉反馈: 'Haptische feedback',
  鼠标磁轴_触觉强度关: 'Uit',
  鼠标磁轴_触觉强度强: 'Sterk',
  鼠标磁轴_左右键触觉反馈不同提示:
    'De feedback is per knop anders ingesteld. Je ziet die van de knop die je het laatst apart hebt gekozen. Wijzigingen gelden voor allebei.',
  鼠标磁轴_间隔: 'Interval',
  鼠标磁轴_震动: 'Haptiek',
  鼠标行程校准_操作步骤:
    'Klik op “Beginnen” en raak beide knoppen twee seconden niet aan: de muis meet dan hun ruststand.\nDruk de linker- en de rechterknop na elkaar helemaal in, tot beide markeringen blauw zijn {dot}\nZijn beide markeringen blauw, klik dan op “Voltooien”.',
  鼠标行程校准_松开按键: 'De muis meet de ruststand van de knoppen: druk ze nog niet in.',
}

export default texts
