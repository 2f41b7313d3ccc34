/*
 * Supplies the Italian wording for tuning a mouse's two main buttons: travel, Rapid Trigger,
 * haptic strength and the calibration steps. It is plain data with no logic, and the type import
 * vanishes at run time.
 */
import type { Texts } from '../tables'

/**
 * Three hints cover left and right buttons that differ, and each warns that a change applies to
 * both. The calibration steps are one string that \n splits into three lines, with {dot} closing
 * the second. “Inizia” and “Fine” there are spelled like 开始校准 and 完成校准 in switch-checks.ts, so
 * keep them in step.
 */
const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Entrambi',
  鼠标磁轴_Tab左键: 'Sinistro',
  鼠标磁轴_Tab右键: 'Destro',
  鼠标磁轴_读取当前配置: 'Leggi dal mouse',
  鼠标磁轴_行程与测试区块: 'Corsa',
  鼠标磁轴_行程测试说明: 'Mostra quanto sono premuti il pulsante sinistro e il destro.',
  鼠标磁轴_左右键行程不同提示:
    'I due pulsanti hanno corse diverse. Qui vedi quella dell’ultimo pulsante scelto singolarmente. Le modifiche valgono per entrambi.',
  鼠标磁轴_短按: 'Leggera',
  鼠标磁轴_长按: 'A fondo',
  鼠标磁轴_按下: 'Attuazione',
  鼠标磁轴_抬起: 'Rilascio',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'Il pulsante reagisce appena cambia direzione: più piccolo è l’intervallo, prima lo fa.',
  鼠标磁轴_左右键快速触发不同提示:
    'I due pulsanti hanno un Rapid Trigger diverso. Qui vedi quello dell’ultimo pulsante scelto singolarmente. Le modifiche valgono per entrambi.',
  鼠标磁轴_快: 'Veloce',
  鼠标磁轴_慢: 'Lento',
  鼠标磁轴_触觉反馈: 'Feedback aptico',
  鼠标磁轴_触觉强度关: 'Spento',
  鼠标磁轴_触觉强度强: 'Forte',
  鼠标磁轴_左右键触觉反馈不同提示:
    'I due pulsanti hanno intensità diverse. Qui vedi quella dell’ultimo pulsante scelto singolarmente. Le modifiche valgono per entrambi.',
  鼠标磁轴_间隔: 'Intervallo',
  鼠标磁轴_震动: 'Vibrazione',
  鼠标行程校准_操作步骤:
    'Premi “Inizia”, poi non toccare i due pulsanti per due secondi: il mouse rileva la loro posizione di riposo.\nPremi fino in fondo il pulsante sinistro e il destro, uno dopo l’altro, finché entrambi i segni non sono blu {dot}\nQuando entrambi i segni sono blu, premi “Fine”.',
  鼠标行程校准_松开按键: 'Il mouse sta rilevando la posizione di riposo dei pulsanti: non premerli ancora.',
}

export default texts
