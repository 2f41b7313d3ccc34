/**
 * Words the general settings of keyboards and mice and the choice between browser and driver
 * support. Several settings have two texts: a short one ending in 说明, and a longer one ending in
 * 提示文本 that spells out the consequences before the user agrees. Both must change when the
 * behaviour does, for example if a factory reset no longer left saved configurations alone. The
 * key 2.4G休眠时间 needs its quotes because a property name cannot start with a digit and contain a
 * dot unquoted.
 */
export default {
  '2.4G休眠时间': 'Sleep over 2.4 GHz after',
  蓝牙休眠时间: 'Sleep over Bluetooth after',
  蓝牙深度休眠时间: 'Deep sleep over Bluetooth after',
  按键去抖: 'Debounce',
  按键去抖说明: 'Raise it if one press types twice.',
  键盘配色: 'Colourway',
  星耀白: 'Starlight white',
  利刃银: 'Blade silver',
  暮蝶粉: 'Dusk pink',
  自动识别系统: 'Detect operating system',
  自动识别系统说明: 'The keyboard adapts to Windows and macOS by itself.',
  防误触保护: 'Accidental-touch protection',
  防误触模式说明: 'Ignores keys that are only brushed.',
  低功耗模式: 'Low-power mode',
  低功耗模式说明: 'The battery lasts longer.',
  低功耗模式提示文本: 'The battery lasts longer, but meanwhile the lights cannot be changed. Switch it on?',
  恢复出厂设置说明: 'Resets everything you set on this keyboard.',
  恢复出厂设置提示文本:
    'All profiles, key functions, travels and lights of this keyboard will be as they were when it was new. Saved configurations stay.',
  设备已恢复出厂设置: 'The device has returned to its factory settings',
  恢复鼠标出厂设置说明: 'Resets everything you set on this mouse.',
  恢复鼠标出厂设置提示文本:
    'All profiles, buttons, recoil tables and other settings of this mouse will be as they were when it was new. Saved configurations stay.',
  立即恢复: 'Restore',
  正在恢复: 'Restoring...',

  // The way to the devices
  驱动支持: 'Driver support',
  正在使用驱动支持:
    'Devices are reached through the driver support (IOT), a small program on this computer. It also upgrades firmware and keeps your configurations.',
  未使用驱动支持:
    'Devices are reached through the browser. Firmware upgrades and saved configurations need the driver support (IOT), a small program on this computer.',
  启用IOT驱动: 'Turn on',
  关闭IOT驱动: 'Turn off',
  关闭IOT驱动提示文本:
    'The browser then connects your devices, and asks you to choose them again. Firmware upgrades and saved configurations are unavailable until you turn driver support back on.',
}
