/*
 * Polish wording for giving mouse buttons a function: disabling and restoring them, rapid repeated
 * presses, recoil tables per weapon and calibration of the two main buttons. Lookups go by the
 * Chinese key, so a translation can change freely while its key has to stay as it is.
 */
import type { Texts } from '../tables'

/**
 * Names in braces are placeholders and have to survive translation unchanged: with 5 for {count},
 * '{count}×' reads "5×". The quoted „Edytuj” and „Dodaj” name controls the user has to find, so
 * they must match the labels shown there. Keys with a hyphen, braces or Chinese punctuation need
 * quotes.
 */
export default {
  // Stands before the number of a button that has no name.
  按钮: 'Przycisk',
  // And before the digit that a button types.
  数字键: 'Klawisz',
  请先选择鼠标按键后设置: 'Najpierw wybierz przycisk myszy',
  请选择需要设置的功能或按键: 'Najpierw wybierz funkcję lub klawisz',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏: 'Kółka nie da się przytrzymać, więc nie odtworzy tego makra',

  恢复鼠标按键: 'Przywróć przycisk',
  禁用鼠标按键: 'Wyłącz przycisk',
  鼠标按键已禁用: 'Wyłączony',

  // Keys that are pressed again and again
  火力键说明: 'Jedno naciśnięcie przycisku wywołuje serię naciśnięć innego klawisza lub przycisku.',
  连续按下的按键: 'Klawisz lub przycisk',
  选择: 'Wybierz',
  '{count}次': '{count}×',
  禁用鼠标说明文本_1: 'Wybierz przycisk na myszy i wyłącz go. Przestanie wtedy działać.',
  禁用鼠标说明文本_2: 'Wyłączone przyciski są na obrazku żółte.',

  // Recoil tables
  切换: 'Przełączanie',
  压枪方式: 'Sposób',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Każda broń ma własną tabelę odrzutu. Aby ją zmienić, naciśnij „···” obok broni, a potem „Edytuj”.',
  枪械: 'Broń',
  尚未读取枪械数据: 'Tabele nie zostały jeszcze odczytane.',
  请选择枪械: 'Wybierz broń',
  重新读取: 'Odczytaj ponownie',
  向右: 'W prawo',
  向下: 'W dół',
  '没有子弹，请点击“添加”': 'Brak pocisków. Naciśnij „Dodaj”.',
  请先选择有效的枪支: 'Najpierw wybierz broń',
  检测到当前枪械未保存请同步或取消修改再设置按键:
    'Tabela tej broni ma niezapisane zmiany. Najpierw je zapisz lub anuluj.',
  '开关压枪-持续': 'Odrzut, ciągle',
  '开关压枪-切换': 'Odrzut, przełączanie',
  左右键均已校准: 'Oba przyciski są skalibrowane',
  '未按到底：{buttons}。请重新校准': 'Nie wciśnięto do końca: {buttons}. Powtórz kalibrację.',
  枪械数据读取失败: 'Nie udało się odczytać tabel odrzutu z myszy. Spróbuj ponownie.',
} satisfies Texts<'mouse'>
