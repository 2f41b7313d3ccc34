/*
 * Supplies the Dutch texts for colouring keys frame by frame and for saving the result or writing
 * it to the keyboard. 撤回 and 恢复 are a pair, undo and redo, so Opnieuw does not mean starting over.
 */
import type { Texts } from '../tables'

const texts: Texts<'light-painting'> = {
  画笔颜色: 'Kleur',
  取色器: 'Pipet',
  随机颜色: 'Willekeurig',
  清空当前帧: 'Frame wissen',
  加帧: 'Frame toevoegen',
  减帧: 'Frame verwijderen',
  复制上一帧: 'Vorige kopiëren',
  撤回: 'Ongedaan maken',
  恢复: 'Opnieuw',
  删除所有帧: 'Alles verwijderen',
  播放: 'Afspelen',
  停止播放: 'Stoppen',
  自动生成帧动画: 'Bewegende stip',
  自动补帧: 'Groeiend spoor',
  隐藏帧率: 'Tijden verbergen',
  '按住并拖动，为按键上色': 'Klik en sleep over de toetsen om ze te kleuren',
  写入设备: 'Op het toetsenbord',
  自定义层: 'Afbeelding',
  读取图片: 'Afbeelding uitlezen',
  写入图片: 'Afbeelding schrijven',
  写入动画: 'Animatie schrijven',
  保存到我的作品: 'Opslaan in mijn creaties',
  图片: 'Afbeelding',
  动画: 'Animatie',
}

export default texts
