/*
 * Provides the German texts for the sensor, DPI stages, debounce, sleep and lights of a mouse.
 * Several keys are whole Chinese sentences without punctuation, which makes them valid property
 * names that need no quotes. They serve as identifiers, so the German does not have to follow them
 * word for word.
 */
import type { Texts } from '../tables'

/**
 * Some labels are short because they lean on their surroundings: 'Mausrad' and 'Tasten' mean the
 * debounce of the wheel and of the buttons, and make sense only near 'Entprellung'. 'min' is a
 * unit that follows a number, as in '10 min'. The DPI explanation names two ways to choose a
 * stage, the dot and switching it on; the second also gives the stage its factory value, which
 * users would otherwise not expect.
 */
export default {
  鼠标回报率提示文本:
    'Wie oft pro Sekunde die Maus ihre Position meldet. Eine höhere Rate bewegt den Zeiger flüssiger, braucht aber mehr Akku und Rechenleistung.',
  鼠标高级设置: 'Erweitert',
  击杀模式: 'Wettkampfmodus',
  击鲨竞技模式提示文本:
    'Der Sensor tastet den Untergrund häufiger ab. Schnelle Bewegungen werden genauer, der Akku ist schneller leer.',
  DPI调节: 'DPI',
  角度调节: 'Winkel',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI gibt an, wie viele Punkte der Zeiger pro Zoll Mausbewegung zurücklegt. Je höher, desto weiter.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Geben Sie einen Wert ein, oder ziehen Sie den Regler. Der Punkt wählt eine Stufe aus, das Einschalten ebenso, und zwar mit ihrem Werkswert.',
  至少需要一个DPI: 'Eine DPI-Stufe muss eingeschaltet bleiben',
  请开启DPI后设置: 'Schalten Sie diese DPI-Stufe zuerst ein',
  所有DPI档位都将恢复为出厂值: 'Alle DPI-Stufen werden auf die Werkseinstellungen zurückgesetzt.',
  传感器角度说明:
    'Wandert der Zeiger nach oben oder unten, wenn Sie die Maus seitwärts bewegen, drehen Sie den Sensor passend zu Ihrer Handhaltung.',

  // Performance
  防抖延迟: 'Entprellung',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Erhöhen Sie einen Wert, wenn ein Druck doppelt klickt. Je höher, desto stabiler.',
  滚轮模拟: 'Mausrad',
  按键消抖: 'Tasten',
  可任意设置屏幕倒计时: 'Wie lange der Countdown auf dem Display der Maus dauert.',
  屏幕倒计时: 'Countdown',
  传感器: 'Sensor',
  静默高度: 'Abhebehöhe',
  直线修正说明: 'Macht fast gerade Bewegungen gerade.',
  波纹修正说明: 'Glättet das Zittern des Zeigers bei hoher DPI.',
  真8K说明: 'Meldet auch ohne Kabel 8000-mal pro Sekunde und braucht dafür mehr Akku.',
  休眠: 'Ruhezustand',
  分钟: 'min',

  // Lights
  灯光开关: 'Licht',
  读取设备配置: 'Maus auslesen',
  音乐律动和光影只能在IOT模式下运行: 'Nur mit dem Treiberdienst (IOT) folgt die Beleuchtung Musik und Bildschirm.',
} satisfies Texts<'mouse-settings'>
