/*
 * Polish texts for keys that do more than one thing: dynamic keystrokes, hold and tap, toggles,
 * and pairs of keys where the last press wins or the two alternate. Labels name the parts of each
 * editor, and the longer strings explain how the key will behave. The pair texts also cover
 * refusals, such as a key that is already bound.
 */
import type { Texts } from '../tables'

/**
 * The dynamic keystroke wording follows one press through four points: down to the trigger point,
 * fully down, starting back up, and released to the trigger point. Up to four combinations can be
 * tied to them. The two pair explanations differ only at the end, and that matters: in one the key
 * pressed last counts, in the other the keyboard presses both in turn. Using satisfies checks the
 * object against its key group while the export keeps its own inferred type.
 */
export default {
  按住_单击: 'Przytrzy\u00ADmaj / naciśnij',
  未选择按键: 'Brak klawisza',
  组合键最多可选择1个字符: 'Wybierz jeden klawisz',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Naciska klawisze w różnych punktach skoku',
  '请点击“+”设置何时触发': 'Kliknij „+”, aby ustawić moment naciśnięcia',
  动态键程说明文本:
    'Jedno naciśnięcie klawisza może wywołać do czterech kombinacji.\nWybierz wiersz, wskaż klawisze i ustaw punkty skoku, w których mają być naciskane.\nPrzeciągnij koniec punktu w prawo, aby przytrzymać klawisze dłużej (Shift + →).',
  按下到触发点: 'Naciśnięty do punktu wyzwalania',
  按到底: 'Naciśnięty do końca',
  离开底部: 'Zaczyna wracać',
  抬起到触发点: 'Zwolniony do punktu wyzwalania',
  无动作: 'nic',
  触发: 'jedno naciśnięcie',
  按住至下一点: 'przytrzymanie do następnego punktu',
  按住并经过下一点: 'przytrzymanie poza następny punkt',
  触发点设定: 'Punkt wyzwalania',
  设置按键起点和完全松开按键的触发点: 'Na tej głębokości skok klawisza się zaczyna i na niej się kończy.',

  // Hold and tap
  按住: 'Przytrzymaj',
  单击: 'Naciśnij',
  单个按键实现2种功能: 'Jeden klawisz, dwie funkcje',
  按住按键则按键持续触发: 'Krótkie i długie naciśnięcie działają różnie. Puste pole oznacza sam klawisz.',
  调整按键时间: 'Czas przytrzymania',
  调整触发按住键所需的时间: 'Jak długo trzeba trzymać klawisz',

  // Toggle
  切换开关文本1: 'Pierwsze naciśnięcie włącza, drugie wyłącza',
  切换开关文本2:
    'Klawisze pozostają wciśnięte albo są naciskane raz za razem, dopóki nie naciśniesz tego klawisza ponownie.',

  // Pairs
  绑定2个选定的按键:
    'Wybierz dwa klawisze na klawiaturze powyżej. Gdy oba są wciśnięte, liczy się tylko naciśnięty jako ostatni.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Wybierz dwa klawisze na klawiaturze powyżej. Gdy oba są wciśnięte, klawiatura naciska je na przemian.',
  请选择按键1: 'Wybierz klawisz 1',
  请选择按键2: 'Wybierz klawisz 2',
  请选择不同的按键: 'Wybierz dwa różne klawisze',
  请先恢复按键1: 'Klawisz 1 jest już powiązany. Najpierw go przywróć.',
  请先恢复按键2: 'Klawisz 2 jest już powiązany. Najpierw go przywróć.',
  当前按键已绑定SnapKey: 'Ten klawisz jest powiązany w SnapKey. Najpierw go przywróć.',
  当前按键已绑定MDS: 'Ten klawisz jest powiązany w MDS. Najpierw go przywróć.',
} satisfies Texts<'advanced-keys'>
