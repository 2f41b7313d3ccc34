/*
 * Supplies the German texts for the display of a device: drawing pictures and animations, storing
 * them, and showing the time, system data or weather. A picture goes to a chosen storage place,
 * and a keyboard takes it only over its cable. An animation has a lower limit of two frames and an
 * upper limit set by the display.
 */
import type { Texts } from '../tables'

/**
 * The drawing hint is joined from three pieces; the first two end in \n, so it shows three lines
 * and no empty one at the end. Its minimum of two frames is repeated in 生成动画至少需要两帧, so keep both
 * in step. Too many frames have two texts: one reports that just the first frames were taken over,
 * the other names the limit, so a {count} of 30 reads 'Das Display hat nur für 30 Frames Platz'.
 * The weather errors also differ: no answer points to the connection, no data to the spelling of
 * the place.
 */
export default {
  弹窗_屏幕设置画板提示文本:
    'Drehen Sie das Mausrad, um zu zoomen. Halten Sie die Leertaste gedrückt, und ziehen Sie, um das Bild zu verschieben.\n' +
    'Die Zeichnung geht beim Neuladen der Seite verloren, wenn Sie sie nicht speichern.\n' +
    'Ab zwei Frames lässt sich eine Animation senden.',
  '图片写入所选的位置。': 'Ein Bild kommt auf den gewählten Speicherplatz.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Eine Tastatur übernimmt Bilder nur über ihr Kabel. Schließen Sie es zuerst an.',
  画板: 'Zeichnen',
  '按住并拖动来绘制，滚动滚轮缩放': 'Drücken und ziehen Sie, um zu zeichnen. Drehen Sie das Mausrad, um zu zoomen.',
  还原画板: 'Ganz anzeigen',
  工具: 'Werkzeuge',
  画笔: 'Stift',
  画笔大小: 'Pinselgröße',
  橡皮擦: 'Radierer',
  选择照片: 'Bild öffnen',
  图片位置: 'Speicherplatz',
  预览动画: 'Abspielen',
  生成动画至少需要两帧: 'Eine Animation braucht mindestens zwei Frames',
  '动画帧数过多，只保留前面的帧': 'Das Display hat nicht für alle Frames Platz. Nur die ersten wurden übernommen',
  '文件过大，最大支持16MB': 'Die Datei ist zu groß: Sie darf bis zu 16 MB haben',
  无法识别该GIF图请重新上传: 'Diese Datei konnte nicht als Bild gelesen werden. Wählen Sie eine andere.',
  保存图片成功: 'Das Bild ist gespeichert',
  保存图片失败: 'Das Bild konnte nicht gespeichert werden',
  保存动画成功: 'Die Animation ist gespeichert',
  保存动画失败: 'Die Animation konnte nicht gespeichert werden',
  尺寸: 'Größe',
  还没有保存的图片: 'Noch nichts gespeichert. Zeichnen Sie etwas unter „Zeichnen“, und speichern Sie es.',

  屏幕功能: 'Mehr auf dem Display',
  同步时间: 'Uhr stellen',
  切换语言: 'Chinesisch / Englisch',
  清除屏幕: 'Display löschen',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Alle Bilder auf dem Gerät werden gelöscht. Das lässt sich nicht rückgängig machen und dauert bis zu einer Minute.',
  同步系统信息: 'CPU, RAM und Netzwerk anzeigen',
  当前灯效模式不支持系统信息同步: 'Das geht nicht, solange die Beleuchtung Musik oder Bildschirm folgt',
  系统信息同步已处于开启状态: 'Die Daten werden bereits angezeigt',
  屏幕内容轮播: 'Inhalte wechseln sich ab',
  轮播间隔: 'Anzeigedauer',
  应用轮播设置: 'Anwenden',

  同步天气: 'Wetter anzeigen',
  地区名称: 'Ort',
  温度单位: 'Temperatur in',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Aktuelles Wetter',
  查询中: 'Wird abgefragt …',
  请输入地区名称: 'Geben Sie einen Ort ein',
  '天气服务没有回应，请检查网络后重试':
    'Der Wetterdienst antwortet nicht. Prüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
  天气查询失败: 'Für diesen Ort wurden keine Wetterdaten gefunden. Prüfen Sie den Namen.',
  '帧数超过最大限制({count})': 'Das Display hat nur für {count} Frames Platz',
} satisfies Texts<'screen'>
