/*
 * Polish wording for saved works: effects, images, animations, key configurations, Fn layers and
 * macros. The strings follow a work from naming and saving, through the lists where it can be
 * applied, renamed, shared or deleted, to the reasons why it can't be saved or applied. Each
 * refusal has its own key, so the user learns whether the device, the profile, a missing key or
 * the stored data is at fault. Where a configuration is refused while being applied, the text adds
 * that it wasn't applied, telling the user that the device doesn't hold the new settings.
 */
import type { Texts } from '../tables'

/**
 * {name} stands in both key and value and must keep its spelling: with "F13" the refusal begins
 * "Ta klawiatura nie ma klawisza „F13”". The limit of 20 characters is plain text, so a changed
 * limit means a changed key as well. What a saved configuration leaves out differs: for a mouse
 * it's DPI, for a keyboard lighting, Fn layers and other settings. Two texts ask the user to look
 * through keys or macros made by someone else first, because these press things by themselves. The
 * hints for empty lists quote menu and page labels, which have to match the interface.
 */
export default {
  保存静态灯效: 'Zapisz efekt',
  保存动态灯效: 'Zapisz animowany efekt',
  灯效名称: 'Nazwa efektu',
  新的灯效: 'Nowy efekt',
  保存配置: 'Zapisz konfigurację',
  新的配置: 'Nowa konfiguracja',
  保存Fn配置: 'Zapisz konfigurację Fn',
  新的Fn配置: 'Nowa warstwa Fn',
  保存图片: 'Zapisz obraz',
  图片名称: 'Nazwa obrazu',
  新的图片: 'Nowy obraz',
  保存动画: 'Zapisz animację',
  动画名称: 'Nazwa animacji',
  新的动画: 'Nowa animacja',
  配置名称: 'Nazwa konfiguracji',
  '包括按键功能和回报率，不包括DPI。': 'Zapisane zostaną funkcje przycisków i częstotliwość raportowania, ale nie DPI.',
  '包括按键设置和回报率，不包括灯光、Fn层和其他设置。':
    'Zapisane zostaną ustawienia klawiszy i częstotliwość raportowania, ale nie podświetlenie, warstwy Fn i inne ustawienia.',
  '只包括这个Fn层的按键功能。': 'Zapisane zostaną tylko funkcje klawiszy tej warstwy Fn.',
  名称不能为空: 'Wpisz nazwę',
  名称不能超过20个字符: 'Nazwa może mieć najwyżej 20 znaków',
  获取设备ID失败: 'Nie ma klawiatury, dla której można to zapisać',
  没有帧数据可以保存: 'Nie ma jeszcze czego zapisać',
  生成静态灯效失败: 'Nie udało się utworzyć obrazu efektu',
  生成动态灯效失败: 'Nie udało się utworzyć animacji efektu',
  保存静态灯效成功: 'Efekt zapisany',
  保存动态灯效成功: 'Animowany efekt zapisany',
  保存静态灯效失败: 'Nie udało się zapisać efektu',
  保存动态灯效失败: 'Nie udało się zapisać animowanego efektu',
  保存成功: 'Zapisano',
  '保存成功。社区中仍是旧版本，重新分享后才会更新':
    'Zapisano. Społeczność widzi starą wersję, dopóki nie udostępnisz jej ponownie.',
  保存失败: 'Nie udało się zapisać',
  '请先切换到此板载配置，再保存': 'Najpierw przełącz klawiaturę na ten profil, a potem go zapisz',
  '设备上有一个宏的内容未知，请重新设置该宏后再保存':
    'Urządzenie nie podaje, co robi jedno z jego makr. Przypisz to makro do klawisza ponownie, a potem zapisz.',
  保存配置成功: 'Konfiguracja zapisana',
  配置不存在: 'Ta konfiguracja już nie istnieje',
  配置已损坏: 'Ta konfiguracja jest uszkodzona albo pochodzi z nowszej wersji programu',
  此配置不适用于当前设备: 'Ta konfiguracja jest dla innego rodzaju urządzenia',
  '此键盘没有“{name}”键，此配置未写入':
    'Ta klawiatura nie ma klawisza „{name}”, więc konfiguracja nie została zastosowana',
  '此键盘的左Shift旁没有“{name}”键，此配置未写入':
    'Ta klawiatura nie ma klawisza „{name}” obok lewego klawisza Shift, więc konfiguracja nie została zastosowana',
  '此键盘无法实现配置中“{name}”键的功能，此配置未写入':
    'Ta klawiatura nie obsługuje tego, co ustawiono dla klawisza „{name}”, więc konfiguracja nie została zastosowana',
  '此鼠标无法实现配置中的所有功能，此配置未写入':
    'Ta mysz nie obsługuje wszystkich funkcji z konfiguracji, więc konfiguracja nie została zastosowana',
  此键盘没有对应的Fn层: 'Ta klawiatura nie ma takiej warstwy Fn',
  请先连接设备: 'Najpierw podłącz urządzenie',
  设备尚未读取完成: 'Trwa odczytywanie urządzenia. Spróbuj ponownie za chwilę.',
  '板载配置已切换，此配置未写入': 'Profil się zmienił, więc konfiguracja nie została zastosowana',
  '已选择其他设备，此配置未写入': 'Wybrano inne urządzenie, więc konfiguracja nie została zastosowana',

  // Lists of works
  写入: 'Zastosuj',
  写入当前使用的板载或Fn层: 'Zastosuj do używanego profilu lub warstwy Fn',
  正在写入: 'Stosowanie…',
  删除: 'Usuń',
  操作: 'Więcej',
  download: 'Pobierz',
  share: 'Udostępnij',
  report: 'Zgłoś',
  rename: 'Zmień nazwę',
  edit: 'Edytuj',
  重命名成功: 'Nazwa zmieniona',
  重命名失败: 'Nie udało się zmienić nazwy',
  删除当前作品成功: 'Usunięto',
  删除当前作品失败: 'Nie udało się usunąć',
  '要删除“{name}”吗？': 'Usunąć „{name}”?',
  删除后无法恢复: 'Tego nie można cofnąć.',
  数据表格加载失败: 'Nie udało się załadować listy',
  '数据源可能存在问题或格式不正确，请检查数据格式是否符合要求':
    'Program lub serwer, który ją przechowuje, nie odpowiada albo przysłał nieprawidłowe dane.',
  重新加载数据: 'Załaduj ponownie',
  还没有保存的灯效:
    'Nie zapisano jeszcze żadnego efektu dla tej klawiatury. Narysuj go na karcie „Rysowanie” i zapisz w swoich pracach.',
  预览: 'Podgląd',
  预览失败: 'Ten efekt jest uszkodzony i nie można go pokazać',
  他人设置的按键: 'Klawisze ustawione przez inną osobę',
  核对他人的按键:
    'Z tą konfiguracją te klawisze same nacisną wszystko, co widać poniżej. Zastosuj ją tylko wtedy, gdy tego chcesz.',
  他人的宏: 'Makro innej osoby',
  核对他人的宏: 'To makro samo naciśnie wszystko, co widać poniżej. Pobierz je tylko wtedy, gdy tego chcesz.',
  还没有保存的配置:
    'Nic jeszcze nie zapisano. Aby zapisać funkcje klawiszy, otwórz listę profili na stronie „Klawiatura”, naciśnij „···” obok jednego z nich i wybierz „Zapisz jako konfigurację”.',
  还没有保存的鼠标配置:
    'Nic jeszcze nie zapisano. Aby zapisać funkcje przycisków, otwórz listę profili na stronie „Przyciski”, naciśnij „···” obok jednego z nich i wybierz „Zapisz jako konfigurację”.',

  作品已损坏: 'Ta praca jest uszkodzona',
  找不到对应的屏幕图片: 'Ta praca już nie istnieje',
  加载失败: 'Nie udało się załadować',
  请在灯光编辑页编辑后保存: 'Zmień efekt, a potem go zapisz',
  请在画布编辑后保存: 'Zmień obraz, a potem go zapisz',
} satisfies Texts<'works'>
