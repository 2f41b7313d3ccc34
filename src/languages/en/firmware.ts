/**
 * Holds the English texts for upgrading firmware and for recovering a device after an interrupted
 * upgrade. The messages depend on how far the upgrade got: 'Nothing was changed' and 'nothing was
 * written' fit only before writing starts, while later ones say that the firmware was written but
 * the device has not returned or reports another version. Recovery asks for the device's ID, which
 * all devices of a model share, so another working one can show it. The general failure text ends
 * in a space, so a more exact reason can follow it directly. "More" in quotes must match that
 * page's label.
 */
export default {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Check for updates',
  获取中: 'Checking...',
  固件升级说明:
    'New firmware brings fixes and new features. The device must be connected with its USB cable. The upgrade takes a minute or two.',
  固件升级功能需要切换到IOT模式是否切换:
    'Firmware can only be upgraded through the driver support (IOT), a small program on this computer that reaches devices without the browser. Switch to it now?',
  '页面会重新加载，之后请回到“更多”页面再次检查': 'The page then reloads. Come back to "More" and check again.',
  切换至IOT驱动: 'Switch over',
  固件升级: 'Firmware upgrade',
  固件升级提示文本:
    'New firmware is ready for your device. Until it is written, leave the device connected, and keep this window open and in front.',
  '正在向设备写入图片，完成后开始': 'Pictures are still being sent to the device. This starts when that is done.',
  固件升级进度条文本: 'Writing the firmware. Do not unplug the device, and keep this window in front.',
  固件升级未完成: 'The upgrade was not completed',
  当前设备固件为最新无需升级: 'The firmware of this device is up to date',
  '此设备有新固件，但本程序无法写入': "There is newer firmware for this device, but this program can't write it",
  升级模式只能在有线模式下进行: 'Connect the device with its USB cable to upgrade it',
  获取不到版本: 'No version information was found',
  设备版本读取异常: 'The device did not say which firmware it runs. Unplug it, plug it in and try again.',
  当前固件版本过低: 'This version of the program is too old for the new firmware. Please update it first.',
  固件下载失败或文件已损坏: 'The firmware could not be downloaded, or its file is damaged. Please try again later.',
  网络连接失败: 'The server cannot be reached. Please check your connection.',
  '服务器内部错误，请稍后重试': 'The server has a problem. Please try again later.',
  固件升级完成: 'The firmware was upgraded',
  '固件升级失败!(升级失败请插拔重试)': 'The firmware upgrade failed. Unplug the device, plug it in and try again. ',
  设备没有接受新固件: 'The device did not accept the new firmware.',
  '固件文件不适用于此设备，设备未作任何更改': 'This firmware is not for your device. Nothing was changed.',
  设备没有进入升级模式: 'The device did not switch to its upgrade mode.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Another device is in its upgrade mode, so nothing was written. Unplug that one first.',
  固件传输中断: 'The transfer was interrupted.',
  升级过程中找不到设备: 'The device was lost during the upgrade.',
  屏幕没有进入升级模式: 'The screen did not switch to its upgrade mode.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'The device did not confirm the new pictures for its screen. Unplug it, plug it in and check for updates again.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'The firmware was written, but the device has not come back. Unplug it and plug it in again.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'The firmware was written, but the device does not report the expected version. Unplug it, plug it in and check for updates again. If the same update is offered once more, the file on the server is wrong.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'A firmware upgrade was interrupted, and part of this device has no firmware. Check for updates on the page "More" to finish it.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'A firmware upgrade was interrupted here. If a device no longer works, connect through driver support (IOT): there it can be recovered.',
  救援模式提示文本1: 'Your device can be recovered',
  救援模式提示文本2:
    'It is waiting for new firmware, usually because an upgrade was interrupted.\nEnter its ID, and the firmware is downloaded and written again. Your device then works as before.',
  提示: 'Which device is it?',
  请输入您的设备id: 'Enter the ID of your device',
  这是升级中断的设备的ID: 'This is the ID of the device whose upgrade was interrupted.',
  '升级曾中断的设备：{names}。': 'Devices whose upgrade was interrupted: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔':
    'If you have not unplugged the device since then, unplug it and plug it in again first.',
  在哪里查看设备ID: 'While a device works, the page "More" shows its ID. All devices of a model have the same one.',
  正在获取固件: 'Downloading firmware...',
  未找到当前可升级的固件请检查ID: 'There is no firmware for this ID. Please check it.',
  未找到当前可升级的固件: 'There is no firmware for this device',
}
