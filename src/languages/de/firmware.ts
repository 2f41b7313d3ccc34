import type { Texts } from '../tables'

export default {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Nach Updates suchen',
  获取中: 'Suche läuft …',
  固件升级说明:
    'Neue Firmware behebt Fehler und bringt neue Funktionen. Das Gerät muss über sein USB-Kabel verbunden sein. Die Aktualisierung dauert ein bis zwei Minuten.',
  固件升级功能需要切换到IOT模式是否切换:
    'Firmware lässt sich nur über den Treiberdienst (IOT) aktualisieren, ein kleines Programm auf diesem Computer, das Geräte ohne den Browser erreicht. Jetzt zum Treiberdienst wechseln?',
  切换至IOT驱动: 'Wechseln',
  固件升级: 'Firmware-Aktualisierung',
  固件升级提示文本:
    'Für Ihr Gerät gibt es neue Firmware. Lassen Sie bis zum Ende der Installation das Gerät verbunden und dieses Fenster offen im Vordergrund.',
  固件升级进度条文本:
    'Die Firmware wird installiert. Trennen Sie das Gerät nicht, und lassen Sie dieses Fenster im Vordergrund.',
  固件升级未完成: 'Die Aktualisierung wurde nicht abgeschlossen',
  当前设备固件为最新无需升级: 'Die Firmware dieses Geräts ist auf dem neuesten Stand',
  升级模式只能在有线模式下进行: 'Verbinden Sie das Gerät zum Aktualisieren über sein USB-Kabel',
  获取不到版本: 'Es wurden keine Versionsangaben gefunden',
  设备版本读取异常:
    'Das Gerät hat nicht mitgeteilt, welche Firmware es hat. Stecken Sie es neu ein, und versuchen Sie es erneut.',
  当前固件版本过低: 'Diese Version des Programms ist zu alt für die neue Firmware. Bitte aktualisieren Sie es zuerst.',
  固件下载失败或文件已损坏:
    'Die Firmware konnte nicht heruntergeladen werden, oder die Datei ist beschädigt. Bitte versuchen Sie es später erneut.',
  网络连接失败: 'Der Server ist nicht erreichbar. Bitte prüfen Sie Ihre Verbindung.',
  '服务器内部错误，请稍后重试': 'Der Server hat ein Problem. Bitte versuchen Sie es später erneut.',

  // Recovery page
  救援模式提示文本1: 'Ihr Gerät lässt sich wiederherstellen',
  救援模式提示文本2:
    'Es wartet auf neue Firmware, meist weil eine Aktualisierung unterbrochen wurde.\nGeben Sie seine ID ein. Die Firmware wird dann erneut heruntergeladen und installiert, und Ihr Gerät funktioniert wieder wie zuvor.',
  提示: 'Welches Gerät ist es?',
  请输入您的设备id: 'Geben Sie die ID Ihres Geräts ein',
  这是升级中断的设备的ID: 'Das ist die ID des Geräts, dessen Aktualisierung unterbrochen wurde.',
  '升级曾中断的设备：{names}。': 'Geräte, deren Aktualisierung unterbrochen wurde: {names}.',
  在哪里查看设备ID:
    'Solange ein Gerät funktioniert, zeigt die Seite „Mehr“ seine ID. Alle Geräte eines Modells haben dieselbe.',
  正在获取固件: 'Firmware wird heruntergeladen …',
  未找到当前可升级的固件请检查ID: 'Für diese ID gibt es keine Firmware. Bitte prüfen Sie sie.',
  未找到当前可升级的固件: 'Für dieses Gerät gibt es keine Firmware',
} satisfies Texts<'firmware'>
