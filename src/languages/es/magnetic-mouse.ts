/*
 * Spanish texts for a mouse whose buttons have adjustable travel, Rapid Trigger and haptic
 * feedback, plus the steps of its travel calibration.
 */
import type { Texts } from '../tables'

/**
 * The three 不同提示 entries explain the same rule for travel, Rapid Trigger and haptics: when left
 * and right differ, the value shown belongs to the button last chosen separately, yet a change
 * applies to both. The calibration text holds three steps split by \n, and {dot} marks a spot
 * inside the second step, so both must survive rewording.
 */
const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Ambos botones',
  鼠标磁轴_Tab左键: 'Izquierdo',
  鼠标磁轴_Tab右键: 'Derecho',
  鼠标磁轴_读取当前配置: 'Leer del mouse',
  鼠标磁轴_行程与测试区块: 'Recorrido',
  鼠标磁轴_行程测试说明: 'Muestra cuánto están pulsados el botón izquierdo y el derecho.',
  鼠标磁轴_左右键行程不同提示:
    'Los dos botones tienen recorridos distintos. Se muestra el del último que elegiste por separado. Los cambios valen para ambos.',
  鼠标磁轴_短按: 'Leve',
  鼠标磁轴_长按: 'A fondo',
  鼠标磁轴_按下: 'Pulsar',
  鼠标磁轴_抬起: 'Soltar',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明:
    'El botón actúa en cuanto cambia de dirección; cuanto menor sea el intervalo, antes reacciona.',
  鼠标磁轴_左右键快速触发不同提示:
    'Los dos botones tienen un Rapid Trigger distinto. Se muestra el del último que elegiste por separado. Los cambios valen para ambos.',
  鼠标磁轴_快: 'Rápido',
  鼠标磁轴_慢: 'Lento',
  鼠标磁轴_触觉反馈: 'Respuesta háptica',
  鼠标磁轴_触觉强度关: 'Nula',
  鼠标磁轴_触觉强度强: 'Fuerte',
  鼠标磁轴_左右键触觉反馈不同提示:
    'Los dos botones tienen intensidades distintas. Se muestra la del último que elegiste por separado. Los cambios valen para ambos.',
  鼠标磁轴_间隔: 'Intervalo',
  鼠标磁轴_震动: 'Vibración',
  鼠标行程校准_操作步骤:
    'Pulsa «Empezar» y no toques ninguno de los dos botones durante dos segundos: el mouse aprende dónde reposan.\nPulsa a fondo el botón izquierdo y el derecho, uno tras otro, hasta que ambas marcas estén azules {dot}\nCuando ambas marcas estén azules, pulsa «Finalizar».',
  鼠标行程校准_松开按键: 'El mouse está aprendiendo dónde reposan sus botones: no los pulses todavía.',
}

export default texts
