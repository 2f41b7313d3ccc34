/*
 * Supplies the Dutch texts for the DPI levels, sensor, performance and lights of a mouse. Several
 * explanations name the price of a setting, such as more battery use, so that the user can weigh
 * it.
 */
import type { Texts } from '../tables'

/**
 * DPI is distance per inch: moving the mouse one inch at 800 DPI takes the pointer 800 points, at
 * 1600 DPI twice as far. The texts also state rules that the controls have to keep: one level
 * stays on, a level must be on before it is set, and switching a level on selects it and restores
 * its factory value.
 */
const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Hoe vaak per seconde de muis zijn positie doorgeeft. Hoger betekent een vloeiendere aanwijzer, maar kost meer batterij en rekenkracht.',
  鼠标高级设置: 'Geavanceerd',
  击杀模式: 'Wedstrijdmodus',
  击鲨竞技模式提示文本:
    'De sensor tast het oppervlak vaker af. Dat maakt snelle bewegingen preciezer, maar kost meer batterij.',
  DPI调节: 'DPI',
  角度调节: 'Hoek',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: punten die de aanwijzer per inch muisbeweging aflegt. Hoger is sneller.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Typ een waarde of sleep de schuifregelaar. De stip kiest een niveau. Aanzetten kiest het ook, en herstelt de fabriekswaarde.',
  至少需要一个DPI: 'Er moet één DPI-niveau aan blijven',
  请开启DPI后设置: 'Zet dit DPI-niveau eerst aan',
  所有DPI档位都将恢复为出厂值: 'Alle DPI-niveaus krijgen weer hun fabriekswaarde.',
  传感器角度说明:
    'Gaat de aanwijzer omhoog of omlaag als je de muis opzij beweegt? Pas dan de hoek van de sensor aan je greep aan.',

  // Performance
  防抖延迟: 'Debounce',
  设置消抖可以优化按键连击问题数值越大越稳定: 'Verhoog een waarde als één klik dubbel telt. Hoe hoger, hoe stabieler.',
  滚轮模拟: 'Wiel',
  按键消抖: 'Knoppen',
  可任意设置屏幕倒计时: 'Hoelang het aftellen op het scherm van de muis duurt.',
  屏幕倒计时: 'Aftellen',
  传感器: 'Sensor',
  静默高度: 'Lift-off-afstand',
  直线修正说明: 'Maakt bijna rechte bewegingen recht.',
  波纹修正说明: 'Vermindert het trillen van de aanwijzer bij een hoge DPI.',
  真8K说明: 'Geeft ook draadloos 8000 keer per seconde de positie door. Dat kost meer batterij.',
  休眠: 'Slaapstand',
  分钟: 'min',

  // Lights
  灯光开关: 'Verlichting',
  读取设备配置: 'Uitlezen',
  音乐律动和光影只能在IOT模式下运行:
    'Alleen met de driverservice (IOT) kan de verlichting muziek en het beeldscherm volgen.',
}

export default texts
