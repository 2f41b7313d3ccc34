/*
 * Supplies the Dutch wording for drawing images and animations, sending them to a device's screen,
 * and showing the time, system data or weather there. Each text is a plain string under a Chinese
 * key, and Texts<'screen'> ties the object to that group of keys. Nothing runs here beyond
 * building the object, so editing a value alters wording only, while editing a key alters what
 * callers have to ask for.
 */
import type { Texts } from '../tables'

const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Draai aan het muiswiel om te zoomen. Houd de spatiebalk ingedrukt en sleep om het beeld te verplaatsen.\n' +
    'De tekening verdwijnt als de pagina opnieuw wordt geladen, tenzij je die opslaat in je creaties.\n' +
    'Twee of meer frames kun je als animatie schrijven.',
  '图片写入所选的位置。': 'Een afbeelding gaat naar de plek die je kiest.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。':
    'Een toetsenbord ontvangt afbeeldingen alleen via de kabel. Sluit die eerst aan.',
  画板: 'Tekenen',
  '按住并拖动来绘制，滚动滚轮缩放': 'Klik en sleep om te tekenen. Draai aan het muiswiel om te zoomen.',
  还原画板: 'Alles tonen',
  工具: 'Gereedschap',
  画笔: 'Pen',
  画笔大小: 'Pen\u00ADdikte',
  橡皮擦: 'Gum',
  选择照片: 'Afbeelding openen',
  图片位置: 'Geheugenplek',
  预览动画: 'Afspelen',
  生成动画至少需要两帧: 'Een animatie heeft minstens twee frames nodig',
  '动画帧数过多，只保留前面的帧': 'Het scherm heeft geen ruimte voor alle frames. Alleen de eerste zijn overgenomen',
  '文件过大，最大支持16MB': 'Het bestand is te groot: het mag maximaal 16 MB zijn',
  无法识别该GIF图请重新上传: 'Dit bestand kon niet als afbeelding worden gelezen. Kies een ander bestand.',
  保存图片成功: 'De afbeelding is opgeslagen',
  保存图片失败: 'De afbeelding kon niet worden opgeslagen',
  保存动画成功: 'De animatie is opgeslagen',
  保存动画失败: 'De animatie kon niet worden opgeslagen',
  尺寸: 'Grootte',
  还没有保存的图片: 'Er is nog niets opgeslagen. Teken iets op het tabblad “Tekenen” en sla het op.',

  屏幕功能: 'Meer op het scherm',
  同步时间: 'Klok gelijkzetten',
  切换语言: 'Chinees / Engels',
  清除屏幕: 'Scherm wissen',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Alle afbeeldingen op het apparaat worden verwijderd. Dit kan niet ongedaan worden gemaakt en duurt maximaal een minuut.',
  同步系统信息: 'CPU, geheugen en netwerk tonen',
  当前灯效模式不支持系统信息同步: 'Dit kan niet worden getoond terwijl de verlichting muziek of het beeldscherm volgt',
  系统信息同步已处于开启状态: 'De gegevens worden al getoond',
  屏幕内容轮播: 'Inhoud afwisselen',
  轮播间隔: 'Wisselen na',
  应用轮播设置: 'Toepassen',

  同步天气: 'Weerbericht tonen',
  地区名称: 'Plaats',
  温度单位: 'Temperatuur in',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Het weer nu',
  查询中: 'Opvragen…',
  请输入地区名称: 'Voer een plaats in',
  '天气服务没有回应，请检查网络后重试':
    'De weerdienst antwoordt niet. Controleer je internetverbinding en probeer het opnieuw.',
  天气查询失败: 'Er is geen weerbericht voor deze plaats. Controleer de naam.',
  '帧数超过最大限制({count})': 'Het scherm heeft maar ruimte voor {count} frames',
}

export default texts
