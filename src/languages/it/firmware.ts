import type { Texts } from '../tables'

const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Cerca aggiornamenti',
  获取中: 'Ricerca…',
  固件升级说明:
    'I nuovi firmware portano correzioni e novità. Il dispositivo deve essere collegato con il cavo USB. L’aggiornamento richiede un paio di minuti.',
  固件升级功能需要切换到IOT模式是否切换:
    'Il firmware si può aggiornare solo con il servizio IOT, un piccolo programma su questo computer che comunica con i dispositivi senza il browser. Vuoi passare ora al servizio IOT?',
  切换至IOT驱动: 'Passa a IOT',
  固件升级: 'Aggiornamento del firmware',
  固件升级提示文本:
    'È pronto un nuovo firmware. Durante l’installazione non scollegare il dispositivo e lascia questa finestra in primo piano.',
  固件升级进度条文本:
    'Installazione del firmware in corso. Non scollegare il dispositivo e lascia questa finestra in primo piano.',
  固件升级未完成: 'L’aggiornamento non è stato completato',
  当前设备固件为最新无需升级: 'Il firmware di questo dispositivo è aggiornato',
  升级模式只能在有线模式下进行: 'Per aggiornare il dispositivo, collegalo con il cavo USB',
  获取不到版本: 'Informazioni sulla versione non trovate',
  设备版本读取异常: 'Impossibile leggere la versione del firmware. Scollega il dispositivo, ricollegalo e riprova.',
  当前固件版本过低: 'Questa versione del programma è troppo vecchia per il nuovo firmware. Prima aggiornala.',
  固件下载失败或文件已损坏: 'Impossibile scaricare il firmware, oppure il file è danneggiato. Riprova più tardi.',
  网络连接失败: 'Impossibile raggiungere il server. Controlla la connessione.',
  '服务器内部错误，请稍后重试': 'Il server ha un problema. Riprova più tardi.',

  // Recovery page
  救援模式提示文本1: 'Il tuo dispositivo si può recuperare',
  救援模式提示文本2:
    'È in attesa di un nuovo firmware, di solito perché un aggiornamento si è interrotto.\nInserisci il suo ID: il firmware verrà scaricato e installato di nuovo. Poi il dispositivo funzionerà come prima.',
  提示: 'Che dispositivo è?',
  请输入您的设备id: 'Inserisci l’ID del tuo dispositivo',
  这是升级中断的设备的ID: 'Questo è l’ID del dispositivo il cui aggiornamento si è interrotto.',
  '升级曾中断的设备：{names}。': 'Dispositivi il cui aggiornamento si è interrotto: {names}.',
  在哪里查看设备ID:
    'Quando un dispositivo funziona, l’ID è nella pagina “Altro”. I dispositivi dello stesso modello hanno lo stesso ID.',
  正在获取固件: 'Download del firmware…',
  未找到当前可升级的固件请检查ID: 'Non c’è nessun firmware per questo ID. Controllalo.',
  未找到当前可升级的固件: 'Non c’è nessun firmware per questo dispositivo',
}

export default texts
