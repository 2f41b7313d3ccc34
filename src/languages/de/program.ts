/*
 * Holds the German texts for updating the program, starting it at login and closing it. The update
 * texts follow one update from the search through the offer, download and installation to the
 * restart, or to the reason why it stopped. An update has to wait while firmware is being written,
 * since it ends in a restart of the program.
 */
import type { Texts } from '../tables'

/**
 * Seven failure texts end in 'Es wurde nichts geändert.' They hold only for a failure that comes
 * before the installed program is touched, so a later failure needs a text of its own. Where the
 * user can act, the text says how: a program that is too old is replaced by hand, and one outside
 * the Applications folder is moved first. „Programme“ is the name under which macOS shows that
 * folder in German, which is why it differs from the key.
 */
export default {
  程序: 'Programm',
  版本: 'Version',
  检查: 'Suchen',
  检查更新: 'Nach Updates suchen',
  程序更新说明: 'Die neue Version startet von selbst. Ihre Einstellungen bleiben erhalten.',
  此版本不支持自动更新: 'Diese Version aktualisiert sich nicht selbst.',
  发现新版本: 'Neue Version',
  更新程序提示文本:
    'Sie wird heruntergeladen und installiert, was einige Minuten dauern kann. Danach startet das Programm neu. Ihre Einstellungen bleiben erhalten.',
  立即更新: 'Jetzt aktualisieren',
  正在更新程序: 'Wird aktualisiert',
  正在更新程序_提示文本: 'Danach startet das Programm neu.',
  驱动升级成功将自动重启: 'Die neue Version ist installiert und startet gleich.',
  '正在写入固件，请等待完成后再更新': 'Firmware wird installiert. Aktualisieren Sie erst danach.',
  驱动未拖到Applications目录下无法进行更新:
    'Bewegen Sie das Programm zuerst in den Ordner „Programme“, und aktualisieren Sie es dann.',
  当前驱动版本为最新无需升级: 'Das ist die neueste Version',
  当前驱动过低无法进行更新:
    'Diese Version ist zu alt, um sich selbst zu aktualisieren. Bitte installieren Sie die neue manuell.',
  升级失败无法获取升级数据: 'Das Update konnte nicht vollständig heruntergeladen werden. Es wurde nichts geändert.',
  '更新失败：更新包的签名无效，可能已被篡改': 'Das Update stammt nicht vom Hersteller. Es wurde nichts geändert.',
  '更新失败：更新包属于其他版本的程序':
    'Das Update gehört zu einer anderen Edition des Programms. Es wurde nichts geändert.',
  '更新失败：更新包已损坏': 'Das Update ist beschädigt. Es wurde nichts geändert.',
  '更新失败：磁盘空间不足': 'Auf dem Laufwerk ist nicht genug Platz. Es wurde nichts geändert.',
  '更新失败：没有写入程序文件夹的权限':
    'In den Programmordner kann nicht geschrieben werden. Es wurde nichts geändert.',
  '更新失败：程序文件正被其他程序占用':
    'Ein anderes Programm blockiert Dateien dieses Programms. Es wurde nichts geändert.',
  设备兼容性提示: 'Hinweis zur Gerätekompatibilität',
  设备兼容性提示说明: 'Verweist bei unbekannten Geräten auf die neuere Web-Version.',
  开机自动启动: 'Beim Anmelden starten',
  开机自动启动说明: 'Das Programm wartet dann im Infobereich.',
  '有内容尚未保存，关闭程序后会丢失':
    'Ein Teil Ihrer Arbeit ist nicht gespeichert. Er geht verloren, wenn das Programm geschlossen wird.',
  退出: 'Beenden',
} satisfies Texts<'program'>
