import { sameBytes } from '@/device/core/bytes'
import type { KeyAction } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import type { TextKey } from '@/languages/strings'

/** Actions of the key codes that are no HID usages. */
export const specialKeyActionTable = new Map<number, KeyAction>([
  [KeyCode.Left, [1, 0, 240, 0]],
  [KeyCode.Right, [1, 0, 241, 0]],
  [KeyCode.Middle, [1, 0, 242, 0]],
  [KeyCode.Back, [1, 0, 243, 0]],
  [KeyCode.Forward, [1, 0, 244, 0]],
  [KeyCode.WheelLeft, [1, 0, 245, 1]],
  [KeyCode.WheelRight, [1, 0, 245, 255]],
  [KeyCode.XUP, [1, 0, 246, 7]],
  [KeyCode.XDOWN, [1, 0, 246, 249]],
  [KeyCode.YUP, [1, 0, 247, 249]],
  [KeyCode.YDOWN, [1, 0, 247, 7]],
  [KeyCode.SCROLLUP, [1, 0, 249, 1]],
  [KeyCode.SCROLLDOWN, [1, 0, 249, 255]],
  [KeyCode.Dpi, [20, 0, 0, 0]],
  [KeyCode.DPI_INC, [20, 0, 1, 0]],
  [KeyCode.DPI_DEC, [20, 0, 2, 0]],
  [KeyCode.PAIR, [20, 200, 4, 0]],
])

/** Mouse functions that a key can take: the name shown and its key code. */
export const mouseFunctionTable = {
  鼠标左键: KeyCode.Left,
  鼠标右键: KeyCode.Right,
  鼠标滚轮点击: KeyCode.Middle,
  鼠标前进: KeyCode.Forward,
  鼠标后退: KeyCode.Back,
  滚轮向上: KeyCode.SCROLLUP,
  滚轮向下: KeyCode.SCROLLDOWN,
} satisfies Record<string, KeyCode>

export type MouseFunctionName = keyof typeof mouseFunctionTable

export const mouseFunctions = Object.keys(mouseFunctionTable) as MouseFunctionName[]

export const mouseFunctionOf = (code?: number | null) => mouseFunctions.find(name => mouseFunctionTable[name] === code)

const gamepadButtons = ['A', 'B', 'X', 'Y', 'LB', 'RB', 'LT', 'RT', 'Back', 'Start', 'LS', 'RS', 'Up', 'Down', 'Left']
  .concat('Right', 'Home')
  .map((name, i) => [name, [21, 0, i + 1, 0]] as const)

export const gamepadActionTable = new Map<string, KeyAction>(gamepadButtons)

/** Functions offered to the user, in display order. */
export const deviceFunctionTable = {
  fn: [10, 1, 0, 0],
  上一曲: [3, 0, 182, 0],
  下一曲: [3, 0, 181, 0],
  播放暂停: [3, 0, 205, 0],
  停止: [3, 0, 183, 0],
  静音: [3, 0, 226, 0],
  音量加: [3, 0, 233, 0],
  音量减: [3, 0, 234, 0],
  播放器: [3, 0, 131, 1],
  计算器: [3, 0, 146, 1],
  邮件: [3, 0, 138, 1],
  我的电脑: [3, 0, 148, 1],
  搜索: [3, 0, 33, 2],
  主页: [3, 0, 35, 2],
  亮度加: [3, 0, 111, 0],
  亮度减: [3, 0, 112, 0],
  刷新: [3, 0, 39, 2],
} as const satisfies Record<string, KeyAction>

export type DeviceFunctionName = keyof typeof deviceFunctionTable

/** Functions that are offered for the buttons of mice only, beside those above. */
export const buttonFunctionTable = {
  放大: [3, 0, 45, 2],
  缩小: [3, 0, 46, 2],
  'dpi+': [20, 0, 1, 0],
  'dpi-': [20, 0, 2, 0],
  dpi_loop: [20, 0, 0, 0],
  Profile加: [8, 0, 1, 0],
  Profile减: [8, 0, 2, 0],
  profile_loop: [8, 0, 3, 0],
  倒计时: [10, 6, 0, 0],
  枪械切换加: [22, 5, 1, 0],
  枪械切换减: [22, 5, 2, 0],
  '枪械切换(循环)': [22, 5, 0, 0],
  系统睡眠: [2, 2, 0, 0],
} as const satisfies Record<string, KeyAction>

export type ButtonFunctionName = keyof typeof buttonFunctionTable

const functions = new Map<string, KeyAction>(Object.entries({ ...deviceFunctionTable, ...buttonFunctionTable }))

/** The name of a function that is offered to users. */
export const offeredFunctionOf = (action: KeyAction): string | undefined =>
  [...functions].find(([, bytes]) => sameBytes(bytes, action))?.[0]

const functionKinds = [2, 3, 6, 8, 10, 13, 14, 18, 19]
const UNNAMED = '设备功能' satisfies TextKey

/**
 * The name of a function action. Keyboards carry many more functions than are offered here, most of them on their
 * Fn layers; those are named by their bytes, so that each is recognised and written back as it was.
 */
export function functionNameOf(action: KeyAction): string | undefined {
  const known = offeredFunctionOf(action)
  if (known) return known
  return functionKinds.includes(action[0]) ? `${UNNAMED} ${action.join('.')}` : undefined
}

export function functionActionOf(name: string): KeyAction | undefined {
  const known = functions.get(name)
  if (known) return known
  const bytes = name.startsWith(UNNAMED) ? name.slice(UNNAMED.length).split('.').map(Number) : []
  return bytes.length === 4 && bytes.every(byte => byte >= 0 && byte <= 255) ? bytes : undefined
}
