/*
 * Polish texts for choosing the system an Fn layer belongs to and for removing a key's function
 * from that layer.
 */
import type { Texts } from '../tables'

/**
 * The numbered removal notes build on each other: what is removed, what system keys keep, and how
 * to undo it.
 */
export default {
  系统: 'System',
  '选择系统后，键盘也会切换到该系统': 'Wybór systemu przełącza na niego także klawiaturę.',
  '键盘没有适用于此系统的Fn层，请选择其他系统': 'Klawiatura nie ma warstwy Fn dla tego systemu. Wybierz inny powyżej.',

  清空功能: 'Usuń funkcję',
  清空功能说明文本_1:
    'Wybierz klawisz na klawiaturze powyżej i usuń jego funkcję. Naciśnięty razem z Fn przestanie działać.',
  清空功能说明文本_2: 'Klawisze systemowe zachowują swoją funkcję.',
  清空功能说明文本_3: 'Aby to cofnąć, wybierz klawisz ponownie i naciśnij „Przywróć klawisze”.',
} satisfies Texts<'fn-layer'>
