/*
 * Gives the German wording for saving, listing, applying and sharing a user's works: light
 * effects, pictures, animations and configurations. Saving asks for a name, reports success or
 * failure, and states what a configuration covers. Applying one first has to find that the device
 * is connected, fully read, of the right kind and able to do what is asked; otherwise a text names
 * the reason. Works made by others come with a list of what their keys or macros press, for the
 * user to check before applying or downloading them.
 */
import type { Texts } from '../tables'

/**
 * The scope texts differ by kind: a mouse configuration leaves out DPI, a keyboard one leaves out
 * lighting and Fn layers, and an Fn one holds nothing but the keys of that layer. Texts ending in
 * 'nicht angewendet' say that the configuration as a whole was not applied, so they do not fit one
 * that was applied in part. The quotes around {name} are part of the value, so the name goes in
 * bare: Demo gives '„Demo“ löschen?'. 配置已损坏 covers two causes, damage and a newer format, which
 * the user cannot tell apart from it.
 */
export default {
  保存静态灯效: 'Effekt speichern',
  保存动态灯效: 'Animierten Effekt speichern',
  灯效名称: 'Name des Effekts',
  新的灯效: 'Neuer Effekt',
  保存配置: 'Konfiguration speichern',
  新的配置: 'Konfiguration',
  保存Fn配置: 'Fn-Konfiguration speichern',
  新的Fn配置: 'Neue Fn-Ebene',
  保存图片: 'Bild speichern',
  图片名称: 'Name des Bildes',
  新的图片: 'Neues Bild',
  保存动画: 'Animation speichern',
  动画名称: 'Name der Animation',
  新的动画: 'Neue Animation',
  配置名称: 'Name der Konfiguration',
  '包括按键功能和回报率，不包括DPI。':
    'Gespeichert werden die Tastenbelegung und die Abfragerate, nicht aber die DPI-Stufen.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Gespeichert werden die Einstellungen der Tasten und die Abfragerate, nicht aber Beleuchtung, Fn-Ebenen und andere Einstellungen.',
  '只包括这个Fn层的按键功能。': 'Gespeichert wird nur die Tastenbelegung dieser Fn-Ebene.',
  名称不能为空: 'Geben Sie einen Namen ein',
  名称不能超过20个字符: 'Ein Name hat höchstens 20 Zeichen',
  获取设备ID失败: 'Es gibt keine Tastatur, für die es gespeichert werden kann',
  没有帧数据可以保存: 'Es gibt noch nichts zu speichern',
  生成静态灯效失败: 'Das Vorschaubild konnte nicht erstellt werden',
  生成动态灯效失败: 'Die bewegte Vorschau konnte nicht erstellt werden',
  保存静态灯效成功: 'Der Effekt ist gespeichert',
  保存动态灯效成功: 'Der animierte Effekt ist gespeichert',
  保存静态灯效失败: 'Der Effekt konnte nicht gespeichert werden',
  保存动态灯效失败: 'Der animierte Effekt konnte nicht gespeichert werden',
  保存成功: 'Gespeichert',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Gespeichert. Die Community hat die alte Version, bis Sie es erneut teilen.',
  保存失败: 'Das Speichern ist fehlgeschlagen',
  '请先切换到此板载配置，再保存': 'Wechseln Sie an der Tastatur zuerst zu diesem Profil, und speichern Sie es dann',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'Das Gerät teilt nicht mit, was eines seiner Makros tut. Legen Sie das Makro erneut auf seine Taste, und speichern Sie dann.',
  保存配置成功: 'Die Konfiguration ist gespeichert',
  配置不存在: 'Diese Konfiguration gibt es nicht mehr',
  配置已损坏: 'Diese Konfiguration ist beschädigt oder stammt von einer neueren Version dieses Programms',
  此配置不适用于当前设备: 'Diese Konfiguration ist für eine andere Art von Gerät',
  '此键盘没有“{name}”键，此配置未写入':
    'Diese Tastatur hat keine Taste „{name}“, daher wurde die Konfiguration nicht angewendet',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Diese Tastatur hat neben der linken Shift-Taste keine Taste „{name}“, daher wurde die Konfiguration nicht angewendet',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Diese Tastatur kann nicht, was für die Taste „{name}“ festgelegt ist, daher wurde die Konfiguration nicht angewendet',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Diese Maus kann nicht alles, was darin festgelegt ist, daher wurde die Konfiguration nicht angewendet',
  此键盘没有对应的Fn层: 'Diese Tastatur hat keine solche Fn-Ebene',
  请先连接设备: 'Verbinden Sie zuerst ein Gerät',
  设备尚未读取完成: 'Das Gerät wird noch gelesen. Bitte versuchen Sie es gleich noch einmal.',
  '板载配置已切换，此配置未写入': 'Das Profil wurde gewechselt, daher wurde die Konfiguration nicht angewendet',
  '已选择其他设备，此配置未写入': 'Es wurde ein anderes Gerät gewählt, daher wurde die Konfiguration nicht angewendet',

  // Lists of works
  写入: 'Anwenden',
  写入当前使用的板载或Fn层: 'Auf das aktive Profil oder die aktive Fn-Ebene anwenden',
  正在写入: 'Wird angewendet …',
  删除: 'Löschen',
  操作: 'Mehr',
  download: 'Herunterladen',
  share: 'Teilen',
  report: 'Melden',
  rename: 'Umbenennen',
  edit: 'Bearbeiten',
  重命名成功: 'Der Name wurde geändert',
  重命名失败: 'Der Name konnte nicht geändert werden',
  删除当前作品成功: 'Gelöscht',
  删除当前作品失败: 'Das Löschen ist fehlgeschlagen',
  '要删除“{name}”吗？': '„{name}“ löschen?',
  删除后无法恢复: 'Das lässt sich nicht rückgängig machen.',
  数据表格加载失败: 'Die Liste konnte nicht geladen werden',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'Das Programm oder der Server, bei dem sie liegt, antwortet nicht oder hat etwas anderes gesendet.',
  重新加载数据: 'Erneut laden',
  还没有保存的灯效:
    'Für diese Tastatur ist noch kein Effekt gespeichert. Zeichnen Sie einen unter „Zeichnen“, und speichern Sie ihn bei Ihren Kreationen.',
  预览: 'Vorschau',
  预览失败: 'Dieser Effekt ist beschädigt und lässt sich nicht anzeigen',
  他人设置的按键: 'Von anderen belegte Tasten',
  核对他人的按键:
    'Mit dieser Konfiguration drücken diese Tasten selbsttätig alles, was hier steht. Wenden Sie sie nur an, wenn Sie das wollen.',
  他人的宏: 'Makro von jemand anderem',
  核对他人的宏:
    'Dieses Makro drückt selbsttätig alles, was hier steht. Laden Sie es nur herunter, wenn Sie das wollen.',
  还没有保存的配置:
    'Noch nichts gespeichert. Um die Tastenbelegung zu speichern, öffnen Sie auf der Seite „Tastatur“ die Liste der Profile, klicken Sie neben einem davon auf „···“, und wählen Sie „Als Konfiguration speichern“.',
  还没有保存的鼠标配置:
    'Noch nichts gespeichert. Um die Tastenbelegung zu speichern, öffnen Sie auf der Seite „Maustasten“ die Liste der Profile, klicken Sie neben einem davon auf „···“, und wählen Sie „Als Konfiguration speichern“.',

  作品已损坏: 'Diese Kreation ist beschädigt',
  找不到对应的屏幕图片: 'Diese Kreation gibt es nicht mehr',
  加载失败: 'Das Laden ist fehlgeschlagen',
  请在灯光编辑页编辑后保存: 'Ändern Sie den Effekt, und speichern Sie ihn dann',
  请在画布编辑后保存: 'Ändern Sie das Bild, und speichern Sie es dann',
} satisfies Texts<'works'>
