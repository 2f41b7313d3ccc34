/*
 * Polish wording for a mouse's settings: report rate, DPI levels, sensor angle, debouncing, the
 * screen countdown, sleep and lights. The strings sit under Chinese keys, and `satisfies` has the
 * compiler check them against the 'mouse-settings' table while the object keeps its own inferred
 * type.
 */
import type { Texts } from '../tables'

/**
 * A long key needs no quotes as long as it holds just letters and digits; a comma or a hyphen in
 * it would call for them. The DPI text makes promises about behaviour: switching a level on also
 * selects it and brings back its factory value. Change that text together with the behaviour.
 */
export default {
  鼠标回报率提示文本:
    'Ile razy na sekundę mysz podaje swoje położenie. Im więcej, tym płynniejszy ruch wskaźnika, ale też większe zużycie baterii i obciążenie procesora.',
  鼠标高级设置: 'Zaawansowane',
  击杀模式: 'Tryb bojowy',
  击鲨竞技模式提示文本:
    'Czujnik częściej odczytuje podłoże. Szybkie ruchy są dokładniejsze, ale bateria zużywa się szybciej.',
  DPI调节: 'DPI',
  角度调节: 'Kąt',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: punkty na cal ruchu myszy. Im więcej, tym dalej przesuwa się wskaźnik.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Wpisz wartość lub przesuń suwak. Kropka wybiera poziom. Włączenie poziomu też go wybiera i przywraca wartość fabryczną.',
  至少需要一个DPI: 'Jeden poziom DPI musi pozostać włączony',
  请开启DPI后设置: 'Najpierw włącz ten poziom DPI',
  所有DPI档位都将恢复为出厂值: 'Wszystkie poziomy DPI wrócą do wartości fabrycznych.',
  传感器角度说明:
    'Jeśli przy ruchu w bok wskaźnik ucieka w górę lub w dół, obróć czujnik odpowiednio do sposobu trzymania myszy.',

  // Performance
  防抖延迟: 'Eliminacja drgań',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Zwiększ wartość, jeśli jedno naciśnięcie daje dwa kliknięcia. Im większa, tym stabilniej.',
  滚轮模拟: 'Kółko',
  按键消抖: 'Przyciski',
  可任意设置屏幕倒计时: 'Jak długo trwa odliczanie na ekranie myszy.',
  屏幕倒计时: 'Odliczanie',
  传感器: 'Czujnik',
  静默高度: 'Wysokość podniesienia',
  直线修正说明: 'Prostuje niemal proste ruchy.',
  波纹修正说明: 'Wygładza drżenie wskaźnika przy wysokim DPI.',
  真8K说明: 'Także bez kabla 8000 raportów na sekundę, kosztem baterii.',
  休眠: 'Uśpienie',
  分钟: 'min',

  // Lights
  灯光开关: 'Podświetlenie',
  读取设备配置: 'Odczytaj z myszy',
  音乐律动和光影只能在IOT模式下运行:
    'Podświetlenie reaguje na muzykę i obraz z monitora tylko z usługą sterownika (IOT).',
} satisfies Texts<'mouse-settings'>
