/*
 * Supplies the French text for picking the keyboard's system and clearing a key's Fn function.
 */
import type { Texts } from '../tables'

/**
 * The entries ending in _1 to _3 follow on in that order; « Restaurer » must match its button.
 */
const texts: Texts<'fn-layer'> = {
  系统: 'Système',
  '选择系统后，键盘也会切换到该系统': 'Le clavier passe lui aussi au système choisi.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'Le clavier n’a pas de couche Fn pour ce système. Choisissez-en un autre ci-dessus.',

  清空功能: 'Effacer',
  清空功能说明文本_1:
    'Choisissez une touche sur le clavier ci-dessus et effacez sa fonction. Avec Fn, elle ne fera plus rien.',
  清空功能说明文本_2: 'Les touches système gardent leur fonction.',
  清空功能说明文本_3: 'Pour revenir en arrière, choisissez à nouveau la touche et cliquez sur « Restaurer ».',
}

export default texts
