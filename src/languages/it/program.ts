/*
 * Gives the Italian wording for the program's own window and upkeep: version check, update,
 * restart, autostart and the warning about unsaved work on closing. The update texts follow the
 * course of an update, from the offer through the running installation to success or one of
 * several distinct failures.
 */
import type { Texts } from '../tables'

/**
 * Seven failure texts end with “Non è stato modificato nulla”: incomplete download, wrong origin,
 * other edition, damaged package, full disk, no write permission and files in use. That is a
 * promise to the user, so these keys fit only failures that leave the installed program untouched;
 * one that stops halfway needs a different text. The 更新失败 keys contain full-width punctuation,
 * which belongs to the key and must not be replaced by ASCII signs.
 */
const texts: Texts<'program'> = {
  程序: 'Programma',
  版本: 'Versione',
  检查: 'Controlla',
  检查更新: 'Cerca aggiornamenti',
  程序更新说明: 'La nuova versione si avvia da sola. Le tue impostazioni restano.',
  此版本不支持自动更新: 'Questa versione non si aggiorna da sola.',
  发现新版本: 'Nuova versione',
  更新程序提示文本:
    'Verrà scaricata e installata: può volerci qualche minuto. Poi il programma si riavvia. Le tue impostazioni restano.',
  立即更新: 'Aggiorna ora',
  正在更新程序: 'Aggiornamento in corso',
  正在更新程序_提示文本: 'Alla fine il programma si riavvia.',
  驱动升级成功将自动重启: 'La nuova versione è installata e si avvia tra un attimo.',
  '正在写入固件，请等待完成后再更新': 'Installazione del firmware in corso. Aspetta che finisca prima di aggiornare.',
  驱动未拖到Applications目录下无法进行更新: 'Prima sposta il programma nella cartella Applicazioni, poi aggiornalo.',
  当前驱动版本为最新无需升级: 'Questa è la versione più recente',
  当前驱动过低无法进行更新:
    'Questa versione è troppo vecchia per aggiornarsi da sola. Installa quella nuova manualmente.',
  升级失败无法获取升级数据: 'Impossibile scaricare tutto l’aggiornamento. Non è stato modificato nulla.',
  '更新失败：更新包的签名无效，可能已被篡改':
    'L’aggiornamento non proviene dal produttore. Non è stato modificato nulla.',
  '更新失败：更新包属于其他版本的程序':
    'L’aggiornamento è per un’altra edizione del programma. Non è stato modificato nulla.',
  '更新失败：更新包已损坏': 'L’aggiornamento è danneggiato. Non è stato modificato nulla.',
  '更新失败：磁盘空间不足': 'Non c’è abbastanza spazio su disco. Non è stato modificato nulla.',
  '更新失败：没有写入程序文件夹的权限':
    'Impossibile scrivere nella cartella del programma. Non è stato modificato nulla.',
  '更新失败：程序文件正被其他程序占用': 'Un altro programma sta usando i file di questo. Non è stato modificato nulla.',
  设备兼容性提示: 'Avviso di compatibilità',
  设备兼容性提示说明: 'Propone la versione web, più aggiornata, se un dispositivo non viene riconosciuto.',
  开机自动启动: 'Avvio automatico',
  开机自动启动说明: 'Si avvia con il computer e resta in attesa accanto all’orologio.',
  '有内容尚未保存，关闭程序后会丢失':
    'Una parte del tuo lavoro non è salvata. Andrà persa alla chiusura del programma.',
  退出: 'Esci',
}

export default texts
