/**
 * Words the handover of devices between browser tabs: one tab asks and waits, the other finishes
 * its last changes first. A running firmware or picture write holds the handover back.
 */
export default {
  已在另一个标签页中打开: 'Already open in another tab',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'One tab at a time sets up your devices. You can go on here: the last changes reach the device first.',
  在此标签页中继续: 'Use this tab',
  '正在等待另一个标签页完成修改…': 'Waiting for the other tab to finish its changes...',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'The other tab is writing firmware or pictures to a device. Try again when it is done; if that tab no longer answers, close it first.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Finishing the last changes, then the other tab goes on...',
}
