/*
 * Maps Chinese lookup keys to the German texts for recording, editing, saving and playing macros.
 * A text is found by its key alone, so a key has to stay exactly as the calling code spells it,
 * punctuation included, while the German value is free to change. The type import is gone at run
 * time. The satisfies clause at the end checks the object against Texts<'macros'> during
 * compilation and leaves the object's own type as it is.
 */
import type { Texts } from '../tables'

/**
 * The limits are written out as plain text, not filled in: 65535 repeats are still allowed and
 * 65536 are not, 1 is allowed and 0 is not, and a name may have 20 characters but not 21. A
 * changed limit therefore means changed texts. 'Neues Makro ' ends in a space, so a 3 joined
 * straight behind it gives 'Neues Makro 3'. „Aufnehmen“ and „Makros bearbeiten“ inside sentences
 * repeat the values of 开始录制 and 编辑宏 and must follow them.
 */
export default {
  新的宏: 'Neues Makro ',
  宏循环次数超过最大限值65535: 'Ein Makro kann höchstens 65535-mal hintereinander abgespielt werden',
  宏循环次数不能小于1: 'Ein Makro muss mindestens einmal abgespielt werden',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Nie losgelassen: {keys}. Löschen Sie auch das markierte Drücken, und speichern Sie dann.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Gespeichert. Das Gerät spielt die alte Fassung ab, bis Sie das Makro erneut auf seine Taste legen.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Sie können dieses Makro nutzen, bis Sie die Seite schließen. Damit es erhalten bleibt, erlauben Sie in den Einstellungen des Browsers Cookies und Websitedaten für diese Seite.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Das Gerät spielt die alte Fassung ab, bis Sie das Makro erneut auf seine Taste legen. Das Makro geht verloren, wenn Sie die Seite schließen, denn der Browser speichert nichts für sie.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Der Treiberdienst konnte seine Kopie des Makros noch nicht speichern. Das wird später automatisch wiederholt.',

  // The editor
  新建宏: 'Neues Makro',
  重命名: 'Umbenennen',
  宏名称最多20个字符: 'Der Name eines Makros hat höchstens 20 Zeichen',
  宏名称不能为空: 'Ein Makro braucht einen Namen',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Das Gerät spielt es weiter ab, bis Sie seine Taste mit einer anderen Funktion belegen.',
  开始录制: 'Aufnehmen',
  停止录制: 'Stopp',
  单次录入: 'Eingabe hinzufügen',
  固定延迟: 'Feste Pause',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Klicken Sie auf „Aufnehmen“, und drücken Sie dann Tasten oder Maustasten',
  '正在录制，请按下按键或点击鼠标': 'Aufnahme läuft: Drücken Sie Tasten oder Maustasten',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Aufnahme läuft: Drücken Sie Tasten oder Maustasten. {key} beendet die Aufnahme',
  请按下按键或点击鼠标: 'Drücken Sie eine Taste, oder klicken Sie',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Um ein Makro mit einer Taste abzuspielen, öffnen Sie „Tastatur“, wählen Sie die Taste und dann „Makros“.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Um ein Makro mit der Maus abzuspielen, öffnen Sie „Maustasten“, wählen Sie die Taste und dann „Makros“.',
  按下事件: 'drücken',
  抬起事件: 'loslassen',
  延迟: 'Pause',
  添加: 'Hinzufügen',
  修改: 'Ändern',
  坐标: 'Zeigerbewegung',

  // Playing macros from a key or button
  请选择宏: 'Wählen Sie ein Makro',
  编辑宏: 'Makros bearbeiten',
  '还没有宏，请点击“编辑宏”创建': 'Es gibt noch keine Makros. Erstellen Sie eines mit „Makros bearbeiten“.',
  播放方式: 'Wiedergabe',
  循环: 'Anzahl',
  自动: 'Ein / Aus',
  按下: 'Halten',
  '每次按下，播放设定的次数': 'So oft wird es bei jedem Druck abgespielt.',
  '按一次开始播放，再按一次停止': 'Ein Druck startet es, der nächste stoppt es.',
  '按住时播放，松开后停止': 'Es wird abgespielt, solange die Taste gedrückt ist.',
} satisfies Texts<'macros'>
