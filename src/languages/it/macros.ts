/*
 * Italian texts for recording, editing and saving macros and for playing them from a key or mouse
 * button. The saving messages separate what is stored from what the device plays, since it keeps
 * the previous version until the macro is assigned again.
 */
import type { Texts } from '../tables'

/**
 * Repeat counts run from 1 to 65535: 0 gets the message about at least one playback, 65536 the one
 * about the maximum. The value « Macro » ends in a space so that something can be appended to the
 * name. The recording hint exists with and without {key}, and the second form names no key for
 * stopping.
 */
const texts: Texts<'macros'> = {
  新的宏: 'Macro ',
  宏循环次数超过最大限值65535: 'Una macro si può riprodurre al massimo 65535 volte di seguito',
  宏循环次数不能小于1: 'Una macro va riprodotta almeno una volta',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Manca il rilascio di {keys}. Elimina anche la pressione evidenziata, poi salva.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Salvato. Il dispositivo riproduce la versione precedente finché non assegni di nuovo la macro al suo tasto o pulsante.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Puoi usare questa macro finché non chiudi la pagina. Per conservarla, consenti i cookie e i dati dei siti per questa pagina nelle impostazioni del browser.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Il dispositivo riproduce la versione precedente finché non assegni di nuovo la macro al suo tasto o pulsante. La macro andrà persa alla chiusura della pagina, per la quale il browser non conserva nulla.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Il servizio IOT non è ancora riuscito a salvare la sua copia della macro. Riproverà automaticamente più tardi.',

  // The editor
  新建宏: 'Nuova macro',
  重命名: 'Rinomina',
  宏名称最多20个字符: 'Il nome di una macro può avere al massimo 20 caratteri',
  宏名称不能为空: 'Dai un nome alla macro',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Il dispositivo continua a riprodurla finché non assegni un’altra funzione al suo tasto o pulsante.',
  开始录制: 'Registra',
  停止录制: 'Ferma',
  单次录入: 'Aggiungi un tasto',
  固定延迟: 'Ritardo fisso',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Premi “Registra”, poi i tasti e i pulsanti del mouse',
  '正在录制，请按下按键或点击鼠标': 'Registrazione in corso: premi tasti e pulsanti del mouse',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Registrazione in corso: premi tasti e pulsanti del mouse. Per fermarla, premi {key}',
  请按下按键或点击鼠标: 'Premi un tasto o un pulsante del mouse',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Per riprodurre una macro con un tasto, apri “Tastiera”, scegli il tasto, poi “Macro”.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Per riprodurre una macro con il mouse, apri “Pulsanti”, scegli il pulsante, poi “Macro”.',
  按下事件: 'premuto',
  抬起事件: 'rilasciato',
  延迟: 'Ritardo',
  添加: 'Aggiungi',
  修改: 'Modifica',
  坐标: 'Sposta puntatore',

  // Playing macros from a key or button
  请选择宏: 'Scegli una macro',
  编辑宏: 'Modifica macro',
  '还没有宏，请点击“编辑宏”创建': 'Non ci sono ancora macro. Creane una con “Modifica macro”.',
  播放方式: 'Riproduzione',
  循环: 'Ripeti',
  自动: 'Alterna',
  按下: 'Premuto',
  '每次按下，播放设定的次数': 'Ogni pressione la riproduce questo numero di volte.',
  '按一次开始播放，再按一次停止': 'Una pressione la avvia, la successiva la ferma.',
  '按住时播放，松开后停止': 'Si riproduce finché tieni premuto il tasto.',
}

/**
 * The three playback modes pair a label with an explanation: with « Ripeti » set to 3, one press
 * plays the macro three times.
 */
export default texts
