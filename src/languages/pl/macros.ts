/*
 * Polish texts for recording, editing, saving and playing macros. Recording gathers key presses
 * and mouse clicks, the editor changes events and delays, and a finished macro is assigned to a
 * key or button. Several messages rest on one rule: the device plays its own copy, so an edited or
 * deleted macro goes on playing in its old form until the key or button is assigned again.
 */
import type { Texts } from '../tables'

/**
 * The repeat count runs from 1 to 65535: 0 and 65536 each have their own message. The name for a
 * new macro ends in a space, so that a number added after it stands apart. Two texts deal with a
 * browser that refuses to store data: the macro works until the page closes, and the second adds
 * that the device still plays the old version. „Nagraj” and „Edytuj makra” are quoted from button
 * labels in this object and have to change with them.
 */
export default {
  新的宏: 'Nowe makro ',
  宏循环次数超过最大限值65535: 'Makro można odtworzyć najwyżej 65535 razy z rzędu',
  宏循环次数不能小于1: 'Makro trzeba odtworzyć co najmniej raz',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Brak zwolnienia: {keys}. Usuń też zaznaczone naciśnięcie, a potem zapisz.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Zapisano. Urządzenie odtwarza starą wersję, dopóki nie przypiszesz makra ponownie do klawisza lub przycisku.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Tego makra możesz używać do zamknięcia strony. Aby je zachować, zezwól w ustawieniach przeglądarki na pliki cookie i dane tej witryny.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Urządzenie odtwarza starą wersję, dopóki nie przypiszesz makra ponownie do klawisza lub przycisku. Makro zniknie po zamknięciu strony, bo przeglądarka niczego dla niej nie zapisuje.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Usługa sterownika nie mogła jeszcze zapisać swojej kopii makra. Później spróbuje ponownie automatycznie.',

  // The editor
  新建宏: 'Nowe makro',
  重命名: 'Zmień nazwę',
  宏名称最多20个字符: 'Nazwa makra może mieć najwyżej 20 znaków',
  宏名称不能为空: 'Makro musi mieć nazwę',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Urządzenie będzie je odtwarzać, dopóki nie przypiszesz innej funkcji do jego klawisza lub przycisku.',
  开始录制: 'Nagraj',
  停止录制: 'Zatrzymaj',
  单次录入: 'Dodaj naciśnięcie',
  固定延迟: 'Stałe opóźnienie',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Naciśnij „Nagraj”, a potem naciskaj klawisze i klikaj myszą',
  '正在录制，请按下按键或点击鼠标': 'Nagrywanie: naciskaj klawisze i klikaj myszą',
  '正在录制，请按下按键或点击鼠标。按{key}停止':
    'Nagrywanie: naciskaj klawisze i klikaj myszą. Aby zatrzymać, naciśnij {key}',
  请按下按键或点击鼠标: 'Naciśnij klawisz lub kliknij',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Aby przypisać makro do klawisza, otwórz stronę „Klawiatura”, wybierz klawisz, a potem „Makra”.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Aby przypisać makro do przycisku myszy, otwórz stronę „Przyciski”, wybierz przycisk, a potem „Makra”.',
  按下事件: 'naciśnięcie',
  抬起事件: 'zwolnienie',
  延迟: 'Opóźnienie',
  添加: 'Dodaj',
  修改: 'Zmień',
  坐标: 'Ruch wskaźnika',

  // Playing macros from a key or button
  请选择宏: 'Wybierz makro',
  编辑宏: 'Edytuj makra',
  '还没有宏，请点击“编辑宏”创建': 'Nie ma jeszcze makr. Utwórz je przyciskiem „Edytuj makra”.',
  播放方式: 'Odtwarzanie',
  循环: 'Ile razy',
  自动: 'Wł. / wył.',
  按下: 'Przytrzymaj',
  '每次按下，播放设定的次数': 'Każde naciśnięcie odtwarza makro tyle razy.',
  '按一次开始播放，再按一次停止': 'Pierwsze naciśnięcie uruchamia makro, następne je zatrzymuje.',
  '按住时播放，松开后停止': 'Makro działa, dopóki przytrzymujesz klawisz.',
} satisfies Texts<'macros'>
