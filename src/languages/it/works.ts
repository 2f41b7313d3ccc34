/*
 * Holds the Italian texts for works the user keeps: light effects, images, animations and
 * configurations. They follow a work through its life, from naming and saving, through the lists
 * where it is applied, renamed, shared or deleted, to the messages for one that is damaged or
 * gone. Keyboards and mice have separate texts where the contents differ, for instance in what a
 * saved configuration includes. The table is constant, so the code that looks up a key decides
 * which outcome the user reads.
 */
import type { Texts } from '../tables'

/**
 * The refusals to apply a configuration say that it was not applied, so they fit only checks made
 * before anything is written. {name} stands inside curly quotes that belong to the text: a work
 * called Rosso gives “Eliminare “Rosso”?”, and the inserted name should bring no quotes of its
 * own. The two texts under 核对他人的按键 and 核对他人的宏 speak of “tutto ciò che segue”, so they make sense
 * only directly above the list of what will be pressed. The 20-character limit is literal in key
 * and value.
 */
const texts: Texts<'works'> = {
  保存静态灯效: 'Salva l’effetto',
  保存动态灯效: 'Salva l’effetto animato',
  灯效名称: 'Nome dell’effetto',
  新的灯效: 'Nuovo effetto',
  保存配置: 'Salva la configurazione',
  新的配置: 'Configurazione',
  保存Fn配置: 'Salva la configurazione Fn',
  新的Fn配置: 'Nuovo layer Fn',
  保存图片: 'Salva immagine',
  图片名称: 'Nome dell’immagine',
  新的图片: 'Nuova immagine',
  保存动画: 'Salva animazione',
  动画名称: 'Nome dell’animazione',
  新的动画: 'Nuova animazione',
  配置名称: 'Nome della configurazione',
  '包括按键功能和回报率，不包括DPI。': 'Vengono salvati le funzioni dei pulsanti e il polling rate, ma non i DPI.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Vengono salvati le impostazioni dei tasti e il polling rate, ma non le luci, i layer Fn e le altre impostazioni.',
  '只包括这个Fn层的按键功能。': 'Vengono salvate solo le funzioni dei tasti di questo layer Fn.',
  名称不能为空: 'Inserisci un nome',
  名称不能超过20个字符: 'Il nome può avere al massimo 20 caratteri',
  获取设备ID失败: 'Non c’è nessuna tastiera per cui salvarlo',
  没有帧数据可以保存: 'Non c’è ancora niente da salvare',
  生成静态灯效失败: 'Impossibile creare l’immagine dell’effetto',
  生成动态灯效失败: 'Impossibile creare l’animazione dell’effetto',
  保存静态灯效成功: 'Effetto salvato',
  保存动态灯效成功: 'Effetto animato salvato',
  保存静态灯效失败: 'Impossibile salvare l’effetto',
  保存动态灯效失败: 'Impossibile salvare l’effetto animato',
  保存成功: 'Salvato',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Salvato. La community ha la versione precedente finché non condividi di nuovo.',
  保存失败: 'Salvataggio non riuscito',
  '请先切换到此板载配置，再保存': 'Prima passa a questo profilo sulla tastiera, poi salvalo',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'Il contenuto di una macro del dispositivo è sconosciuto. Assegna di nuovo la macro al suo tasto, poi salva.',
  保存配置成功: 'Configurazione salvata',
  配置不存在: 'Questa configurazione non esiste più',
  配置已损坏: 'Questa configurazione è danneggiata o creata da una versione più recente di questo programma',
  此配置不适用于当前设备: 'Questa configurazione è per un altro tipo di dispositivo',
  '此键盘没有“{name}”键，此配置未写入':
    'Questa tastiera non ha il tasto “{name}”, quindi la configurazione non è stata applicata',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Questa tastiera non ha il tasto “{name}” accanto al tasto Shift sinistro, quindi la configurazione non è stata applicata',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Questa tastiera non supporta ciò che è assegnato al tasto “{name}”, quindi la configurazione non è stata applicata',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Questo mouse non supporta tutto ciò che contiene la configurazione, quindi non è stata applicata',
  此键盘没有对应的Fn层: 'Questa tastiera non ha questo layer Fn',
  请先连接设备: 'Prima collega un dispositivo',
  设备尚未读取完成: 'La lettura del dispositivo è ancora in corso. Riprova tra un attimo.',
  '板载配置已切换，此配置未写入': 'Il profilo è cambiato, quindi la configurazione non è stata applicata',
  '已选择其他设备，此配置未写入': 'È stato scelto un altro dispositivo, quindi la configurazione non è stata applicata',

  // Lists of works
  写入: 'Applica',
  写入当前使用的板载或Fn层: 'Applica al profilo o al layer Fn in uso',
  正在写入: 'Invio…',
  删除: 'Elimina',
  操作: 'Altro',
  download: 'Scarica',
  share: 'Condividi',
  report: 'Segnala',
  rename: 'Rinomina',
  edit: 'Modifica',
  重命名成功: 'Nome cambiato',
  重命名失败: 'Impossibile cambiare il nome',
  删除当前作品成功: 'Elemento eliminato',
  删除当前作品失败: 'Eliminazione non riuscita',
  '要删除“{name}”吗？': 'Eliminare “{name}”?',
  删除后无法恢复: 'L’operazione non si può annullare.',
  数据表格加载失败: 'Impossibile caricare l’elenco',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'Il programma o il server che lo conserva non risponde o ha inviato dati non validi.',
  重新加载数据: 'Ricarica',
  还没有保存的灯效:
    'Non c’è ancora nessun effetto salvato per questa tastiera. Creane uno nella scheda “Colora” e salvalo tra le tue creazioni.',
  预览: 'Anteprima',
  预览失败: 'Questo effetto è danneggiato e non si può mostrare',
  他人设置的按键: 'Tasti configurati da altri',
  核对他人的按键:
    'Con questa configurazione questi tasti premono da soli tutto ciò che segue. Applicala solo se è ciò che vuoi.',
  他人的宏: 'Macro di altri',
  核对他人的宏: 'Questa macro preme da sola tutto ciò che segue. Scaricala solo se è ciò che vuoi.',
  还没有保存的配置:
    'Non c’è ancora niente di salvato. Per salvare ciò che fanno i tasti, apri l’elenco dei profili nella pagina “Tastiera”, premi “···” accanto a uno di essi e scegli “Salva come configurazione”.',
  还没有保存的鼠标配置:
    'Non c’è ancora niente di salvato. Per salvare ciò che fanno i pulsanti, apri l’elenco dei profili nella pagina “Pulsanti”, premi “···” accanto a uno di essi e scegli “Salva come configurazione”.',

  作品已损坏: 'Questa creazione è danneggiata',
  找不到对应的屏幕图片: 'Questa creazione non esiste più',
  加载失败: 'Caricamento non riuscito',
  请在灯光编辑页编辑后保存: 'Modifica l’effetto, poi salvalo',
  请在画布编辑后保存: 'Modifica l’immagine, poi salvala',
}

/**
 * Several texts direct the user by quoting names such as “Colora”, “Tastiera”, “Pulsanti” and
 * “Salva come configurazione”; renaming one of those in the interface means updating the sentences
 * here too. Apostrophes are the curly ’, which can stand in a single-quoted string without
 * escaping, whereas a straight one would end it.
 */
export default texts
