/**
 * Words the page where keys get their Fn functions, system by system. The last hint quotes the
 * label "Restore keys", so renaming that button means changing this text too.
 */
export default {
  系统: 'System',
  '选择系统后，键盘也会切换到该系统': 'Choosing a system also switches the keyboard to it.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'The keyboard has no Fn layer for this system. Choose another one above.',

  清空功能: 'Clear function',
  清空功能说明文本_1: 'Choose a key on the keyboard above and clear it. Pressed with Fn, it then does nothing.',
  清空功能说明文本_2: 'System keys keep their function.',
  清空功能说明文本_3: 'To undo this, choose the key again and press "Restore keys".',
}
