/*
 * Supplies the German texts for updating a device's firmware and for rescuing a device whose
 * update was interrupted. An update needs the driver service, a USB cable and a window left in the
 * foreground, and pictures still being sent go first. The failure texts separate cases where
 * nothing was installed from those where the firmware was written but the device did not return or
 * reports another version. The recovery texts then ask for the device's ID, download the firmware
 * again and install it.
 */
import type { Texts } from '../tables'

/**
 * The general failure text ends with a space so that a sentence giving the cause can follow, for
 * example “Das Gerät hat die neue Firmware nicht angenommen.” Removing the space would run the two
 * together. Texts that say nothing was changed or installed must stay tied to failures before any
 * writing. The page name “Mehr” is quoted in several texts and has to match its label. All devices
 * of one model share an ID, so the recovery page can accept one read from another device of the
 * same model.
 */
export default {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Nach Updates suchen',
  获取中: 'Suche läuft …',
  固件升级说明:
    'Neue Firmware behebt Fehler und bringt neue Funktionen. Das Gerät muss über sein USB-Kabel verbunden sein. Die Aktualisierung dauert ein bis zwei Minuten.',
  固件升级功能需要切换到IOT模式是否切换:
    'Firmware lässt sich nur über den Treiberdienst (IOT) aktualisieren, ein kleines Programm auf diesem Computer, das Geräte ohne den Browser erreicht. Jetzt zum Treiberdienst wechseln?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'Danach wird die Seite neu geladen. Kehren Sie zu „Mehr“ zurück, und suchen Sie erneut.',
  切换至IOT驱动: 'Wechseln',
  固件升级: 'Firmware-Aktualisierung',
  固件升级提示文本:
    'Für Ihr Gerät gibt es neue Firmware. Lassen Sie bis zum Ende der Installation das Gerät verbunden und dieses Fenster offen im Vordergrund.',
  '正在向设备写入图片，完成后开始': 'Es werden noch Bilder auf das Gerät übertragen. Danach beginnt dieser Vorgang.',
  固件升级进度条文本:
    'Die Firmware wird installiert. Trennen Sie das Gerät nicht, und lassen Sie dieses Fenster im Vordergrund.',
  固件升级未完成: 'Die Aktualisierung wurde nicht abgeschlossen',
  当前设备固件为最新无需升级: 'Die Firmware dieses Geräts ist auf dem neuesten Stand',
  '此设备有新固件，但本程序无法写入':
    'Für dieses Gerät gibt es neuere Firmware, aber dieses Programm kann sie nicht installieren',
  升级模式只能在有线模式下进行: 'Verbinden Sie das Gerät zum Aktualisieren über sein USB-Kabel',
  获取不到版本: 'Es wurden keine Versionsangaben gefunden',
  设备版本读取异常:
    'Das Gerät hat nicht mitgeteilt, welche Firmware es hat. Stecken Sie es neu ein, und versuchen Sie es erneut.',
  当前固件版本过低: 'Diese Version des Programms ist zu alt für die neue Firmware. Bitte aktualisieren Sie es zuerst.',
  固件下载失败或文件已损坏:
    'Die Firmware konnte nicht heruntergeladen werden, oder die Datei ist beschädigt. Bitte versuchen Sie es später erneut.',
  网络连接失败: 'Der Server ist nicht erreichbar. Bitte prüfen Sie Ihre Verbindung.',
  '服务器内部错误，请稍后重试': 'Der Server hat ein Problem. Bitte versuchen Sie es später erneut.',
  固件升级完成: 'Die Firmware wurde aktualisiert',
  '固件升级失败!(升级失败请插拔重试)':
    'Die Firmware konnte nicht aktualisiert werden. Stecken Sie das Gerät neu ein, und versuchen Sie es erneut. ',
  设备没有接受新固件: 'Das Gerät hat die neue Firmware nicht angenommen.',
  '固件文件不适用于此设备，设备未作任何更改': 'Diese Firmware ist nicht für Ihr Gerät. Es wurde nichts geändert.',
  设备没有进入升级模式: 'Das Gerät ist nicht in den Aktualisierungsmodus gewechselt.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Ein anderes Gerät ist im Aktualisierungsmodus, deshalb wurde nichts installiert. Ziehen Sie zuerst dieses andere Gerät ab.',
  固件传输中断: 'Die Übertragung wurde unterbrochen.',
  升级过程中找不到设备: 'Das Gerät wurde während der Aktualisierung getrennt.',
  屏幕没有进入升级模式: 'Das Display ist nicht in den Aktualisierungsmodus gewechselt.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Das Gerät hat die neuen Bilder für sein Display nicht bestätigt. Stecken Sie es neu ein, und suchen Sie erneut nach Updates.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'Die Firmware wurde installiert, aber das Gerät ist nicht wieder verbunden. Stecken Sie es neu ein.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Die Firmware wurde installiert, aber das Gerät meldet nicht die erwartete Version. Stecken Sie es neu ein, und suchen Sie erneut nach Updates. Wird dasselbe Update wieder angeboten, liegt auf dem Server die falsche Datei.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Eine Firmware-Aktualisierung wurde unterbrochen, und einem Teil dieses Geräts fehlt die Firmware. Suchen Sie auf der Seite „Mehr“ nach Updates, um sie abzuschließen.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Hier wurde eine Firmware-Aktualisierung unterbrochen. Funktioniert ein Gerät nicht mehr, verbinden Sie es über den Treiberdienst (IOT): Dort lässt es sich wiederherstellen.',
  救援模式提示文本1: 'Ihr Gerät lässt sich wiederherstellen',
  救援模式提示文本2:
    'Es wartet auf neue Firmware, meist weil eine Aktualisierung unterbrochen wurde.\nGeben Sie seine ID ein. Die Firmware wird dann erneut heruntergeladen und installiert, und Ihr Gerät funktioniert wieder wie zuvor.',
  提示: 'Welches Gerät ist es?',
  请输入您的设备id: 'Geben Sie die ID Ihres Geräts ein',
  这是升级中断的设备的ID: 'Das ist die ID des Geräts, dessen Aktualisierung unterbrochen wurde.',
  '升级曾中断的设备：{names}。': 'Geräte, deren Aktualisierung unterbrochen wurde: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Falls Sie das Gerät seitdem nicht getrennt haben, stecken Sie es zuerst neu ein.',
  在哪里查看设备ID:
    'Solange ein Gerät funktioniert, zeigt die Seite „Mehr“ seine ID. Alle Geräte eines Modells haben dieselbe.',
  正在获取固件: 'Firmware wird heruntergeladen …',
  未找到当前可升级的固件请检查ID: 'Für diese ID gibt es keine Firmware. Bitte prüfen Sie sie.',
  未找到当前可升级的固件: 'Für dieses Gerät gibt es keine Firmware',
} satisfies Texts<'firmware'>
