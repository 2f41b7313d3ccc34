import type { LanguageCode } from './language-codes'

/** Labels of the tray's menu: show, hide, exit. */
export const trayLabels: Record<LanguageCode, [string, string, string]> = {
  cn: ['显示', '隐藏', '退出'],
  tw: ['顯示', '隱藏', '退出'],
  jp: ['表示', '非表示', '終了'],
  en: ['show', 'hide', 'exit'],
  kr: ['보이기', '숨김', '종료'],
  ru: ['показать', 'скрыть', 'выйти'],
  vn: ['hiển thị', 'ẩn', 'thoát'],
  ua: ['показати', 'приховати', 'вийти'],
  fa: ['نمایش', 'پنهان', 'خروج'],
  ar: ['ظهور', 'إخفاء', 'خروج'],
  fr: ['afficher', 'masquer', 'quitter'],
  de: ['anzeigen', 'verbergen', 'beenden'],
  es: ['mostrar', 'ocultar', 'salir'],
  nl: ['tonen', 'verbergen', 'afsluiten'],
  tr: ['görünüm', 'gizle', 'çıkış'],
  pl: ['Pokaż', 'Ukryj', 'Wyjdź'],
  it: ['Mostra', 'Nascondi', 'Esci'],
  pt: ['Mostrar', 'Ocultar', 'Sair'],
  bm: ['Tampil', 'Sembunyikan', 'Keluar'],
}
