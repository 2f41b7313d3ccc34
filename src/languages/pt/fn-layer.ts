/*
 * Portuguese wording for choosing the system of an Fn layer and removing key functions from it.
 */
import type { Texts } from '../tables'

/**
 * The texts numbered 1 to 3 read in order: remove, exception, undo.
 */
const texts: Texts<'fn-layer'> = {
  系统: 'Sistema',
  '选择系统后，键盘也会切换到该系统': 'O teclado também muda para o sistema que você escolher.',
  '键盘没有适用于此系统的Fn层，请选择其他系统': 'O teclado não tem camada Fn para este sistema. Escolha outro acima.',

  清空功能: 'Remover função',
  清空功能说明文本_1: 'Escolha uma tecla no teclado acima e remova a função dela. Com Fn, ela não fará mais nada.',
  清空功能说明文本_2: 'As teclas do sistema mantêm sua função.',
  清空功能说明文本_3: 'Para desfazer, escolha a tecla novamente e clique em “Restaurar”.',
}

export default texts
