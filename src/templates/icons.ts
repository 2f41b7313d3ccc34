/*
 * Maps names to icons in two tables, one for the side navigation and one for the functions that a
 * key can take. The icons come from the icon set or from the project's own ones, and some, such as
 * Computer and Sunrise, serve in both tables. The function table must have an entry for each name
 * in its two union types, so a new function does not compile until it has an icon here.
 */
import Aiming from '~icons/mingcute/aiming-line'
import Box from '~icons/mingcute/box-2-fill'
import Bulb from '~icons/mingcute/bulb-fill'
import Computer from '~icons/mingcute/computer-fill'
import Dashboard from '~icons/mingcute/dashboard-3-fill'
import FastForward from '~icons/mingcute/fast-forward-fill'
import FastRewind from '~icons/mingcute/fast-rewind-fill'
import House from '~icons/mingcute/home-3-fill'
import Keyboard from '~icons/mingcute/keyboard-fill'
import Magnet from '~icons/mingcute/magnet-fill'
import Mail from '~icons/mingcute/mail-fill'
import More from '~icons/mingcute/more-1-fill'
import Mouse from '~icons/mingcute/mouse-fill'
import Refresh from '~icons/mingcute/refresh-2-line'
import Ruler from '~icons/mingcute/ruler-fill'
import Search from '~icons/mingcute/search-line'
import Stop from '~icons/mingcute/stop-fill'
import Sunrise from '~icons/mingcute/sunrise-fill'
import Sunset from '~icons/mingcute/sunset-fill'
import User from '~icons/mingcute/user-3-fill'
import Mute from '~icons/mingcute/volume-mute-fill'
import type { DeviceFunctionName, MouseFunctionName } from '@/device/codec/key-action-tables'
import * as own from './own-icons'

/** Icons of the side navigation, by the names that its entries carry. */
export const menuIcons = {
  键盘设置: Keyboard,
  Fn层设置: own.SquareFn,
  宏编辑: own.KeyCap,
  屏幕设置: Computer,
  灯光设置: Sunrise,
  灯光实验室: Bulb,
  本地配置: Box,
  社区共享: own.TwoBubbles,
  个人中心: User,
  更多: More,
  改键设置: Mouse,
  指针设置: Aiming,
  磁轴设置: Magnet,
  行程校准: Ruler,
  性能设置: Dashboard,
} satisfies Record<string, own.Icon>

/**
 * Stays a union of the exact names because the table is checked with satisfies. Were it annotated
 * as a Record of strings instead, this type would be plain string and a misspelt name would pass.
 */
export type MenuIconName = keyof typeof menuIcons

/** Icons of the functions that a key can take. */
export const functionIcons: Record<DeviceFunctionName | MouseFunctionName, own.Icon> = {
  fn: own.LettersFn,
  上一曲: FastRewind,
  下一曲: FastForward,
  播放暂停: own.PlayPause,
  停止: Stop,
  静音: Mute,
  音量加: own.VolumeUp,
  音量减: own.VolumeDown,
  播放器: own.BeamedNotes,
  计算器: own.Calculator,
  邮件: Mail,
  我的电脑: Computer,
  搜索: Search,
  主页: House,
  亮度加: Sunrise,
  亮度减: Sunset,
  刷新: Refresh,
  鼠标左键: own.MouseLeft,
  鼠标右键: own.MouseRight,
  鼠标滚轮点击: own.MouseWheel,
  鼠标前进: own.MouseForward,
  鼠标后退: own.MouseBack,
  滚轮向上: own.WheelUp,
  滚轮向下: own.WheelDown,
}
