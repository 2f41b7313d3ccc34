/*
 * Italian texts for checking, installing and recovering device firmware. The first part follows an
 * update from the search through the transfer to its result, with a separate message for the
 * different points where it can stop. The second part belongs to the recovery page, where a device
 * left waiting by an interrupted update gets its firmware again after the user enters its ID.
 */
import type { Texts } from '../tables'

/**
 * The wording tells the user what state the device is in, so similar messages must not be merged.
 * Two refusals state that nothing was changed or installed: firmware meant for another device, and
 * a second device already in update mode. Two others say the firmware is installed although the
 * device did not reconnect or reports an unexpected version. The general failure text ends in a
 * space, which keeps a following reason such as « Il trasferimento si è interrotto. » from running
 * into it.
 */
const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Cerca aggiornamenti',
  获取中: 'Ricerca…',
  固件升级说明:
    'I nuovi firmware portano correzioni e novità. Il dispositivo deve essere collegato con il cavo USB. L’aggiornamento richiede un paio di minuti.',
  固件升级功能需要切换到IOT模式是否切换:
    'Il firmware si può aggiornare solo con il servizio IOT, un piccolo programma su questo computer che comunica con i dispositivi senza il browser. Vuoi passare ora al servizio IOT?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'La pagina verrà ricaricata. Torna poi ad “Altro” e ripeti la ricerca.',
  切换至IOT驱动: 'Passa a IOT',
  固件升级: 'Aggiornamento del firmware',
  固件升级提示文本:
    'È pronto un nuovo firmware. Durante l’installazione non scollegare il dispositivo e lascia questa finestra in primo piano.',
  '正在向设备写入图片，完成后开始':
    'È ancora in corso l’invio di immagini al dispositivo. L’operazione inizierà subito dopo.',
  固件升级进度条文本:
    'Installazione del firmware in corso. Non scollegare il dispositivo e lascia questa finestra in primo piano.',
  固件升级未完成: 'L’aggiornamento non è stato completato',
  当前设备固件为最新无需升级: 'Il firmware di questo dispositivo è aggiornato',
  '此设备有新固件，但本程序无法写入':
    'C’è un firmware più recente per questo dispositivo, ma questo programma non può installarlo',
  升级模式只能在有线模式下进行: 'Per aggiornare il dispositivo, collegalo con il cavo USB',
  获取不到版本: 'Informazioni sulla versione non trovate',
  设备版本读取异常: 'Impossibile leggere la versione del firmware. Scollega il dispositivo, ricollegalo e riprova.',
  当前固件版本过低: 'Questa versione del programma è troppo vecchia per il nuovo firmware. Prima aggiornala.',
  固件下载失败或文件已损坏: 'Impossibile scaricare il firmware, oppure il file è danneggiato. Riprova più tardi.',
  网络连接失败: 'Impossibile raggiungere il server. Controlla la connessione.',
  '服务器内部错误，请稍后重试': 'Il server ha un problema. Riprova più tardi.',
  固件升级完成: 'Firmware aggiornato',
  '固件升级失败!(升级失败请插拔重试)':
    'Aggiornamento del firmware non riuscito. Scollega il dispositivo, ricollegalo e riprova. ',
  设备没有接受新固件: 'Il dispositivo non ha accettato il nuovo firmware.',
  '固件文件不适用于此设备，设备未作任何更改':
    'Questo firmware non è per il tuo dispositivo. Non è stato modificato nulla.',
  设备没有进入升级模式: 'Il dispositivo non è passato alla modalità di aggiornamento.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Un altro dispositivo è in modalità di aggiornamento, quindi non è stato installato nulla. Scollega prima quello.',
  固件传输中断: 'Il trasferimento si è interrotto.',
  升级过程中找不到设备: 'Durante l’aggiornamento si è perso il collegamento con il dispositivo.',
  屏幕没有进入升级模式: 'Lo schermo non è passato alla modalità di aggiornamento.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Il dispositivo non ha confermato le nuove immagini dello schermo. Scollegalo, ricollegalo e cerca di nuovo gli aggiornamenti.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'Il firmware è installato, ma il dispositivo non si è ricollegato. Scollegalo e ricollegalo.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Il firmware è installato, ma il dispositivo non indica la versione prevista. Scollegalo, ricollegalo e cerca di nuovo gli aggiornamenti. Se viene proposto lo stesso aggiornamento, il file sul server è sbagliato.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Un aggiornamento si è interrotto e una parte di questo dispositivo è senza firmware. Cerca gli aggiornamenti nella pagina “Altro” per completarlo.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Un aggiornamento del firmware si è interrotto. Se un dispositivo non funziona più, collegalo tramite il servizio IOT: lì si può recuperare.',
  救援模式提示文本1: 'Il tuo dispositivo si può recuperare',
  救援模式提示文本2:
    'È in attesa di un nuovo firmware, di solito perché un aggiornamento si è interrotto.\nInserisci il suo ID: il firmware verrà scaricato e installato di nuovo. Poi il dispositivo funzionerà come prima.',
  提示: 'Che dispositivo è?',
  请输入您的设备id: 'Inserisci l’ID del tuo dispositivo',
  这是升级中断的设备的ID: 'Questo è l’ID del dispositivo il cui aggiornamento si è interrotto.',
  '升级曾中断的设备：{names}。': 'Dispositivi il cui aggiornamento si è interrotto: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Se da allora non hai scollegato il dispositivo, prima scollegalo e ricollegalo.',
  在哪里查看设备ID:
    'Quando un dispositivo funziona, l’ID è nella pagina “Altro”. I dispositivi dello stesso modello hanno lo stesso ID.',
  正在获取固件: 'Download del firmware…',
  未找到当前可升级的固件请检查ID: 'Non c’è nessun firmware per questo ID. Controllalo.',
  未找到当前可升级的固件: 'Non c’è nessun firmware per questo dispositivo',
}

/**
 * For recovery, the ID can be read on the « Altro » page of a working device of the same model,
 * because devices of one model share it. So with two identical keyboards, one of them interrupted,
 * the other supplies the number to enter. The {names} placeholder takes the devices whose update
 * was interrupted and has to keep its spelling.
 */
export default texts
