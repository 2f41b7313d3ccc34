import type { Texts } from '../tables'

export default {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Sprawdź aktualizacje',
  获取中: 'Sprawdzanie…',
  固件升级说明:
    'Nowy firmware przynosi poprawki i nowe funkcje. Urządzenie musi być podłączone kablem USB. Aktualizacja trwa minutę lub dwie.',
  固件升级功能需要切换到IOT模式是否切换:
    'Firmware można zaktualizować tylko przez usługę sterownika (IOT), mały program na tym komputerze, który łączy się z urządzeniami bez przeglądarki. Przejść na nią teraz?',
  切换至IOT驱动: 'Przejdź',
  固件升级: 'Aktualizacja firmware’u',
  固件升级提示文本:
    'Dostępny jest nowy firmware. Do zakończenia aktualizacji nie odłączaj urządzenia i zostaw to okno otwarte na wierzchu.',
  固件升级进度条文本: 'Wgrywanie firmware’u. Nie odłączaj urządzenia i zostaw to okno na wierzchu.',
  固件升级未完成: 'Aktualizacja nie została ukończona',
  当前设备固件为最新无需升级: 'Firmware tego urządzenia jest aktualny',
  升级模式只能在有线模式下进行: 'Aby zaktualizować urządzenie, podłącz je kablem USB',
  获取不到版本: 'Nie znaleziono informacji o wersji',
  设备版本读取异常: 'Urządzenie nie podało wersji firmware’u. Odłącz je, podłącz i spróbuj ponownie.',
  当前固件版本过低: 'Ta wersja programu jest za stara dla nowego firmware’u. Najpierw zaktualizuj program.',
  固件下载失败或文件已损坏: 'Nie udało się pobrać firmware’u albo plik jest uszkodzony. Spróbuj ponownie później.',
  网络连接失败: 'Nie można połączyć się z serwerem. Sprawdź połączenie z internetem.',
  '服务器内部错误，请稍后重试': 'Wystąpił problem z serwerem. Spróbuj ponownie później.',

  // Recovery page
  救援模式提示文本1: 'Urządzenie można odzyskać',
  救援模式提示文本2:
    'Czeka na nowy firmware, zwykle dlatego, że przerwano aktualizację.\nPodaj jego ID, a firmware zostanie pobrany i wgrany ponownie. Urządzenie będzie potem działać jak wcześniej.',
  提示: 'Które to urządzenie?',
  请输入您的设备id: 'Wpisz ID urządzenia',
  这是升级中断的设备的ID: 'To ID urządzenia, którego aktualizację przerwano.',
  '升级曾中断的设备：{names}。': 'Urządzenia, których aktualizację przerwano: {names}.',
  在哪里查看设备ID:
    'Gdy urządzenie działa, jego ID widać na stronie „Więcej”. Wszystkie urządzenia tego samego modelu mają to samo ID.',
  正在获取固件: 'Pobieranie firmware’u…',
  未找到当前可升级的固件请检查ID: 'Nie ma firmware’u dla tego ID. Sprawdź je.',
  未找到当前可升级的固件: 'Nie ma firmware’u dla tego urządzenia',
} satisfies Texts<'firmware'>
