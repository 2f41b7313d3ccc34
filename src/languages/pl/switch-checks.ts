/*
 * Polish wording for how key switches respond: preset modes, rapid trigger stability, the travel
 * test, travel calibration and dead zones. Calibration has one instruction for cable and one for
 * wireless, since the user sees which keys are done just with the cable connected.
 */
import type { Texts } from '../tables'

/**
 * Placeholders are found by name, so a translation may reorder them: with {total} 68 and {done}
 * 12, the progress line reads "Klawisze: 12 z 68", although the key puts the total first. Both
 * calibration instructions quote „Zakończ”, the label under 完成校准, so rename them together.
 */
export default {
  // Preset modes
  预设模式: 'Gotowe tryby',
  舒适模式: 'Komfortowy',
  灵敏模式: 'Czuły',
  游戏模式: 'Do gier',
  自定义模式: 'Własny',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Zapobiega samoczynnemu zwalnianiu przytrzymanego klawisza.\nNa wyższych poziomach klawisz działa stabilniej, ale reaguje nieco później.',

  // Travel test
  行程测试: 'Test skoku',
  行程: 'Skok',
  按键测试: 'Test klawiszy',
  输入值: 'Wpisane znaki',
  按下键盘上的按键: 'Naciskaj klawisze na klawiaturze',
  开启后显示按下的按键: 'Włącz, aby zobaczyć, które klawisze są wciśnięte',

  // Travel calibration
  行程校准弹窗标题: 'Kalibracja skoku',
  行程校准提示文本_有线模式:
    'Wciskaj do końca i puszczaj klawisz po klawiszu, aż wszystkie się wypełnią. Potem naciśnij „Zakończ”.',
  行程校准提示文本_无线模式:
    'Wciskaj do końca i puszczaj klawisz po klawiszu. Potem naciśnij „Zakończ”. Podłącz kabel, aby widzieć, które klawisze są gotowe.',
  正在启动行程校准: 'Uruchamianie…',
  开始校准: 'Rozpocznij',
  完成校准: 'Zakończ',
  行程校准已完成: 'Kalibracja zakończona',
  '{total}个按键已校准{done}个': 'Klawisze: {done} z {total}',
  '不用鼠标时，按住Esc一秒可完成校准': 'Bez myszy: przytrzymaj Esc przez sekundę, aby zakończyć',

  // Dead zones
  按键底部死区设定: 'Martwe strefy',
  死区设定说明:
    'Ruch w martwej strefie jest ignorowany. Górna sprawia, że lekkie dotknięcie nie naciska klawisza. Dolna stabilizuje klawisz, gdy go przytrzymujesz.',
  顶部死区为0时的提示文本: 'Przy 0 nawet lekkie dotknięcie może nacisnąć klawisz.',
  底部死区为0时的提示文本: 'Przy 0 przytrzymany klawisz może działać niestabilnie.',
  底部死区: 'Dolna',
  更换键盘轴体之后:
    'Po wymianie przełączników zaznacz ich klawisze i wskaż nowy typ, aby skok był mierzony prawidłowo.',
} satisfies Texts<'switch-checks'>
