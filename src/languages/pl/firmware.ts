/*
 * Polish wording for checking, downloading and writing firmware, and for recovering a device whose
 * update was cut short. The update texts run from the check, through the switch to the driver
 * service and the USB cable, to progress and the result. Failure messages are split by stage,
 * because the user's next step depends on how far the update got. The recovery texts start from a
 * device waiting for firmware: the user enters its ID, and the firmware is fetched and written
 * again. An interrupted update links the two groups, since its messages send the user either to
 * the update check or to recovery.
 */
import type { Texts } from '../tables'

/**
 * Keep apart the messages that differ in what happened to the device. One says the file doesn't
 * fit and nothing was changed; another says nothing was written because a different device is in
 * update mode; two more say the firmware was written, but the device did not reconnect or reports
 * an unexpected version. Swapping them would mislead users about the state of their device. The
 * general failure text ends in a space, so a reason such as "Przesyłanie zostało przerwane." can
 * follow it directly. The curly apostrophe in firmware’u also keeps the single-quoted strings from
 * ending early.
 */
export default {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Sprawdź aktualizacje',
  获取中: 'Sprawdzanie…',
  固件升级说明:
    'Nowy firmware przynosi poprawki i nowe funkcje. Urządzenie musi być podłączone kablem USB. Aktualizacja trwa minutę lub dwie.',
  固件升级功能需要切换到IOT模式是否切换:
    'Firmware można zaktualizować tylko przez usługę sterownika (IOT), mały program na tym komputerze, który łączy się z urządzeniami bez przeglądarki. Przejść na nią teraz?',
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'Strona zostanie wczytana ponownie. Wróć wtedy na stronę „Więcej” i sprawdź jeszcze raz.',
  切换至IOT驱动: 'Przejdź',
  固件升级: 'Aktualizacja firmware’u',
  固件升级提示文本:
    'Dostępny jest nowy firmware. Do zakończenia aktualizacji nie odłączaj urządzenia i zostaw to okno otwarte na wierzchu.',
  '正在向设备写入图片，完成后开始': 'Do urządzenia są jeszcze wgrywane obrazy. Ta operacja zacznie się zaraz potem.',
  固件升级进度条文本: 'Wgrywanie firmware’u. Nie odłączaj urządzenia i zostaw to okno na wierzchu.',
  固件升级未完成: 'Aktualizacja nie została ukończona',
  当前设备固件为最新无需升级: 'Firmware tego urządzenia jest aktualny',
  '此设备有新固件，但本程序无法写入': 'Jest nowszy firmware dla tego urządzenia, ale ten program nie może go wgrać',
  升级模式只能在有线模式下进行: 'Aby zaktualizować urządzenie, podłącz je kablem USB',
  获取不到版本: 'Nie znaleziono informacji o wersji',
  设备版本读取异常: 'Urządzenie nie podało wersji firmware’u. Odłącz je, podłącz i spróbuj ponownie.',
  当前固件版本过低: 'Ta wersja programu jest za stara dla nowego firmware’u. Najpierw zaktualizuj program.',
  固件下载失败或文件已损坏: 'Nie udało się pobrać firmware’u albo plik jest uszkodzony. Spróbuj ponownie później.',
  网络连接失败: 'Nie można połączyć się z serwerem. Sprawdź połączenie z internetem.',
  '服务器内部错误，请稍后重试': 'Wystąpił problem z serwerem. Spróbuj ponownie później.',
  固件升级完成: 'Firmware został zaktualizowany',
  '固件升级失败!(升级失败请插拔重试)':
    'Nie udało się zaktualizować firmware’u. Odłącz urządzenie, podłącz je i spróbuj ponownie. ',
  设备没有接受新固件: 'Urządzenie nie przyjęło nowego firmware’u.',
  '固件文件不适用于此设备，设备未作任何更改': 'Ten firmware nie pasuje do urządzenia. Niczego nie zmieniono.',
  设备没有进入升级模式: 'Urządzenie nie przeszło w tryb aktualizacji.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Inne urządzenie jest w trybie aktualizacji, więc niczego nie wgrano. Najpierw odłącz tamto urządzenie.',
  固件传输中断: 'Przesyłanie zostało przerwane.',
  升级过程中找不到设备: 'Utracono połączenie z urządzeniem podczas aktualizacji.',
  屏幕没有进入升级模式: 'Ekran nie przeszedł w tryb aktualizacji.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Urządzenie nie potwierdziło nowych obrazów na swój ekran. Odłącz je, podłącz i sprawdź aktualizacje jeszcze raz.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'Firmware został wgrany, ale urządzenie nie połączyło się ponownie. Odłącz je i podłącz jeszcze raz.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Firmware został wgrany, ale urządzenie nie podaje oczekiwanej wersji. Odłącz je, podłącz i sprawdź aktualizacje jeszcze raz. Jeśli pojawi się ta sama aktualizacja, plik na serwerze jest błędny.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Aktualizacja firmware’u została przerwana i część tego urządzenia go nie ma. Sprawdź aktualizacje na stronie „Więcej”, aby ją dokończyć.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Aktualizacja firmware’u została przerwana. Jeśli urządzenie przestało działać, połącz się przez usługę sterownika (IOT): tam można je odzyskać.',
  救援模式提示文本1: 'Urządzenie można odzyskać',
  救援模式提示文本2:
    'Czeka na nowy firmware, zwykle dlatego, że przerwano aktualizację.\nPodaj jego ID, a firmware zostanie pobrany i wgrany ponownie. Urządzenie będzie potem działać jak wcześniej.',
  提示: 'Które to urządzenie?',
  请输入您的设备id: 'Wpisz ID urządzenia',
  这是升级中断的设备的ID: 'To ID urządzenia, którego aktualizację przerwano.',
  '升级曾中断的设备：{names}。': 'Urządzenia, których aktualizację przerwano: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'Jeśli od tego czasu urządzenie nie było odłączane, najpierw odłącz je i podłącz ponownie.',
  在哪里查看设备ID:
    'Gdy urządzenie działa, jego ID widać na stronie „Więcej”. Wszystkie urządzenia tego samego modelu mają to samo ID.',
  正在获取固件: 'Pobieranie firmware’u…',
  未找到当前可升级的固件请检查ID: 'Nie ma firmware’u dla tego ID. Sprawdź je.',
  未找到当前可升级的固件: 'Nie ma firmware’u dla tego urządzenia',
} satisfies Texts<'firmware'>
