/*
 * Supplies the French text for a mouse's DPI levels, sensor, debounce, sleep and lighting, often
 * by saying what a higher value gains and what it costs in battery.
 */
import type { Texts } from '../tables'

/**
 * DPI counts points per inch of travel: at 800, half an inch moves the pointer 400 points. 8000
 * reports a second means one each 0.125 ms. At least one level must stay on. Turning a level on
 * also selects it and restores its original value, which the help text has to mention because a
 * typed value is lost that way.
 */
const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Combien de fois par seconde la souris indique sa position. Plus le taux est élevé, plus le pointeur est fluide, mais plus la batterie et le processeur sont sollicités.',
  鼠标高级设置: 'Avancé',
  击杀模式: 'Mode compétition',
  击鲨竞技模式提示文本:
    'Le capteur observe le tapis plus souvent. Les mouvements rapides sont plus précis, mais la batterie se vide plus vite.',
  DPI调节: 'DPI',
  角度调节: 'Angle',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI : le nombre de points que parcourt le pointeur quand la souris avance d’un pouce. Plus il est élevé, plus le pointeur va loin.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Saisissez une valeur ou déplacez le curseur. Le rond choisit un niveau. L’activer le choisit aussi et rétablit sa valeur d’origine.',
  至少需要一个DPI: 'Un niveau de DPI au moins doit rester activé',
  请开启DPI后设置: 'Activez d’abord ce niveau de DPI',
  所有DPI档位都将恢复为出厂值: 'Tous les niveaux de DPI reprendront leur valeur d’origine.',
  传感器角度说明:
    'Si le pointeur monte ou descend quand vous déplacez la souris de côté, tournez le capteur selon votre prise en main.',

  // Performance
  防抖延迟: 'Anti-rebond',
  设置消抖可以优化按键连击问题数值越大越稳定:
    'Augmentez une valeur si un appui compte double. Plus elle est élevée, plus c’est stable.',
  滚轮模拟: 'Molette',
  按键消抖: 'Boutons',
  可任意设置屏幕倒计时: 'Durée du minuteur sur l’écran de la souris.',
  屏幕倒计时: 'Minuteur',
  传感器: 'Capteur',
  静默高度: 'Distance de décollage',
  直线修正说明: 'Redresse les mouvements presque droits.',
  波纹修正说明: 'Atténue les tremblements du pointeur à DPI élevé.',
  真8K说明: '8000 rapports par seconde même sans câble ; la batterie se vide plus vite.',
  休眠: 'Veille',
  分钟: 'min',

  // Lights
  灯光开关: 'Éclairage',
  读取设备配置: 'Lire les réglages',
  音乐律动和光影只能在IOT模式下运行: 'L’éclairage ne suit la musique et le moniteur qu’avec le service IOT.',
}

export default texts
