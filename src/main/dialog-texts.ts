/*
 * Holds the texts of the main process's message boxes in Simplified Chinese, Traditional Chinese
 * and English, and prepares those of one box. A caller names a dialog, a language and the program;
 * the lookup falls back to English, then the program's name is put in. The order of the buttons
 * carries meaning: showDialog answers true for the first, so that one has to be the action, and
 * the Electron toolkit takes the last as the answer of a closed box. With a single button, a click
 * and a closed box look the same.
 */
import type { MainLanguage } from './main-language'
import type { MessageBox } from './toolkit'

/**
 * The type, such as warning, is left to the caller, since it doesn't depend on the language.
 */
type DialogTexts = Omit<MessageBox, 'type'>

/** English where a language is missing. */
type Translations = Partial<Record<MainLanguage, DialogTexts>> & { en: DialogTexts }

/** "{appName}" stands for the program's name. */
const dialogs = {
  launchFromApplications: {
    cn: {
      buttons: ['打开应用程序', '退出'],
      title: '请从“应用程序”启动',
      message: '当前启动位置或应用身份异常，已停止请求输入监控权限',
      detail:
        '为避免 macOS 把权限授予旧版或其他品牌驱动，请退出本程序，将新版应用安装到“应用程序”文件夹后再启动。若列表仍显示错误名称，请清理旧权限记录后重新授权。',
    },
    tw: {
      buttons: ['打開應用程式', '結束'],
      title: '請從「應用程式」啟動',
      message: '目前啟動位置或 App 身分異常，已停止要求輸入監控權限',
      detail:
        '為避免 macOS 將權限授予舊版或其他品牌驅動，請結束本程式，將新版 App 安裝到「應用程式」資料夾後再啟動。若列表仍顯示錯誤名稱，請清理舊權限記錄後重新授權。',
    },
    en: {
      buttons: ['Open Applications', 'Quit'],
      title: 'Launch from Applications',
      message: 'The current launch path or app identity is unexpected, so Input Monitoring was not requested.',
      detail:
        'To avoid macOS granting permission to an older build or another branded driver, quit this app, install the fixed build in Applications, then launch it from there. If the list still shows the wrong name, clear the old permission records and authorize again.',
    },
  },
  permissionDenied: {
    cn: {
      buttons: ['允许 {appName}', '退出'],
      title: '{appName} 需要输入监控权限',
      message: '{appName} 没有“输入监控”权限，无法与键盘通信',
      detail: '请在系统设置中允许 {appName} 进行输入监控，然后重新启动。',
    },
    tw: {
      buttons: ['允許 {appName}', '結束'],
      title: '{appName} 需要輸入監控權限',
      message: '{appName} 沒有「輸入監控」權限，無法與鍵盤通訊',
      detail: '請在系統設定中允許 {appName} 進行輸入監控，然後重新啟動。',
    },
    en: {
      buttons: ['Allow {appName}', 'Quit'],
      title: '{appName} needs Input Monitoring',
      message: 'Without the Input Monitoring permission {appName} cannot talk to your keyboard.',
      detail: 'Allow {appName} under Input Monitoring in System Settings, then start it again.',
    },
  },
  openSettings: {
    cn: {
      buttons: ['打开系统设置', '稍后'],
      title: '打开系统设置',
      message: '在“隐私与安全性”>“输入监控”中打开 {appName} 的开关',
      detail: '{appName} 现在会退出。打开开关后请重新启动。',
    },
    tw: {
      buttons: ['打開系統設定', '稍後'],
      title: '打開系統設定',
      message: '在「隱私權與安全性」>「輸入監控」中打開 {appName} 的開關',
      detail: '{appName} 現在會結束。打開開關後請重新啟動。',
    },
    en: {
      buttons: ['Open System Settings', 'Later'],
      title: 'Open System Settings',
      message: 'Turn on {appName} under Privacy & Security > Input Monitoring.',
      detail: '{appName} quits now. Start it again once the switch is on.',
    },
  },
  moduleMissing: {
    cn: {
      buttons: ['退出'],
      title: '{appName} 无法启动',
      message: '缺少与 macOS 通信的组件',
      detail: '程序文件不完整或已损坏。请重新安装 {appName}，您的设置会保留。',
    },
    tw: {
      buttons: ['結束'],
      title: '{appName} 無法啟動',
      message: '缺少與 macOS 通訊的元件',
      detail: '程式檔案不完整或已損毀。請重新安裝 {appName}，您的設定會保留。',
    },
    en: {
      buttons: ['Quit'],
      title: '{appName} cannot start',
      message: 'A part that talks to macOS is missing.',
      detail: 'The program is incomplete or damaged. Install {appName} again: your settings are kept.',
    },
  },
  pageMissing: {
    cn: {
      buttons: ['退出'],
      title: '{appName} 无法启动',
      message: '无法打开程序界面',
      detail: '程序文件不完整或已损坏。请重新安装 {appName}，您的设置会保留。',
    },
    tw: {
      buttons: ['結束'],
      title: '{appName} 無法啟動',
      message: '無法打開程式介面',
      detail: '程式檔案不完整或已損毀。請重新安裝 {appName}，您的設定會保留。',
    },
    en: {
      buttons: ['Quit'],
      title: '{appName} cannot start',
      message: 'Its window could not be loaded.',
      detail: 'The program is incomplete or damaged. Install {appName} again: your settings are kept.',
    },
  },
  pageCrashes: {
    cn: {
      buttons: ['重新启动', '退出'],
      title: '{appName} 意外停止',
      message: '程序界面多次意外停止',
      detail: '设备中已保存的设置不受影响。',
    },
    tw: {
      buttons: ['重新啟動', '結束'],
      title: '{appName} 意外停止',
      message: '程式介面多次意外停止',
      detail: '裝置中已儲存的設定不受影響。',
    },
    en: {
      buttons: ['Restart', 'Quit'],
      title: '{appName} stopped',
      message: 'Its window has stopped several times.',
      detail: 'What your devices have saved is safe.',
    },
  },
} satisfies Record<string, Translations>

/**
 * The keys stay literal because the table is checked with satisfies. Annotated as a Record of
 * strings, it would turn this type into string and let a misspelt name through.
 */
export type DialogName = keyof typeof dialogs

/**
 * Example: permissionDenied in de, for a program called Keys, gives the title "Keys needs Input
 * Monitoring" and the buttons "Allow Keys" and "Quit".
 */
export function dialogTexts(name: DialogName, language: MainLanguage, appName: string): DialogTexts {
  // The wider type is needed for the lookup below: the table's own type knows just the keys cn, tw
  // and en, so another language could not be looked up in it.
  const translations: Translations = dialogs[name]
  // The fallback covers the whole dialog rather than single texts, so one box doesn't mix
  // languages.
  const { buttons, title, message, detail } = translations[language] ?? translations.en
  // A text without the placeholder, such as those of launchFromApplications, comes back as it is.
  const named = (text: string) => text.replaceAll('{appName}', appName)
  // A box may lack a detail; undefined is passed on, because replaceAll can't be called on it.
  return { buttons: buttons.map(named), title: named(title), message: named(message), detail: detail && named(detail) }
}
