/*
 * Contains the Italian texts for a device's screen: drawing and sending images or animations,
 * extra functions such as clock and system data, and the weather display. All of it is constant
 * text, with limits either written into the sentence or left as a placeholder.
 */
import type { Texts } from '../tables'

/**
 * The first entry is joined from three pieces, and the \n closing the first two keeps them on
 * separate lines. The 16 MB limit is literal in both key and value, whereas the frame limit is
 * filled in: a {count} of 60 gives “Sullo schermo c’è spazio solo per 60 frame”. “Frame” does not
 * change in the Italian plural, so one sentence serves every number. 还没有保存的图片 quotes “Disegna”,
 * the value of 画板, and both must change together.
 */
const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Gira la rotellina del mouse per lo zoom. Tieni premuta la barra spaziatrice e trascina per spostare l’immagine.\n' +
    'Se ricarichi la pagina, il disegno va perso, a meno che tu non l’abbia salvato tra le tue creazioni.\n' +
    'Due o più frame si possono inviare come animazione.',
  '图片写入所选的位置。': 'L’immagine va nello slot che scegli.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'La tastiera riceve immagini solo con il cavo. Prima collegalo.',
  画板: 'Disegna',
  '按住并拖动来绘制，滚动滚轮缩放': 'Tieni premuto e trascina per disegnare. Gira la rotellina del mouse per lo zoom.',
  还原画板: 'Mostra tutto',
  工具: 'Strumenti',
  画笔: 'Matita',
  画笔大小: 'Spessore',
  橡皮擦: 'Gomma',
  选择照片: 'Apri immagine',
  图片位置: 'Slot immagine',
  预览动画: 'Riproduci',
  生成动画至少需要两帧: 'Per un’animazione servono almeno due frame',
  '动画帧数过多，只保留前面的帧': 'Sullo schermo non c’è spazio per tutti i frame. Sono stati presi solo i primi',
  '文件过大，最大支持16MB': 'Il file è troppo grande: può avere al massimo 16 MB',
  无法识别该GIF图请重新上传: 'Impossibile leggere questo file come immagine. Scegline un altro.',
  保存图片成功: 'Immagine salvata',
  保存图片失败: 'Impossibile salvare l’immagine',
  保存动画成功: 'Animazione salvata',
  保存动画失败: 'Impossibile salvare l’animazione',
  尺寸: 'Dimensioni',
  还没有保存的图片: 'Non c’è ancora niente di salvato. Disegna qualcosa nella scheda “Disegna” e salvalo.',

  屏幕功能: 'Altre funzioni',
  同步时间: 'Regola l’orologio',
  切换语言: 'Cinese / inglese',
  清除屏幕: 'Cancella schermo',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Tutte le immagini sul dispositivo verranno eliminate. L’operazione non può essere annullata e richiede fino a un minuto.',
  同步系统信息: 'Mostra CPU, memoria e rete',
  当前灯效模式不支持系统信息同步: 'Questi dati non si possono mostrare mentre le luci seguono la musica o il monitor',
  系统信息同步已处于开启状态: 'I dati vengono già mostrati',
  屏幕内容轮播: 'Contenuti a rotazione',
  轮播间隔: 'Durata di ciascuno',
  应用轮播设置: 'Applica',

  同步天气: 'Mostra il meteo',
  地区名称: 'Località',
  温度单位: 'Temperatura in',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Meteo attuale',
  查询中: 'Ricerca…',
  请输入地区名称: 'Inserisci una località',
  '天气服务没有回应，请检查网络后重试':
    'Il servizio meteo non risponde. Controlla la connessione a Internet e riprova.',
  天气查询失败: 'Nessun dato meteo per questa località. Controlla il nome.',
  '帧数超过最大限制({count})': 'Sullo schermo c’è spazio solo per {count} frame',
}

export default texts
