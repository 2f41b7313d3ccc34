import type { KeyCode } from '@/device/core/special-key-code'

export type 鼠标功能页 = '组合键' | '宏设置' | '压枪' | '功能' | '其他'

/** -1 while no table is chosen; the lists are that table as its editor has it, and as it was before it was edited. */
export interface 压枪键 {
  类型: string
  压枪键索引: number
  当前Ui子弹列表: number[]
  编辑前子弹列表: number[]
}

/** What the mouse page has picked for the selected button. */
interface State_鼠标改键 {
  当前选择的鼠标按键: KeyCode | null
  /** Some mice have several buttons with one code: the count of those before it. */
  当前选择的鼠标按键_index: number
  当前选择鼠标功能: 鼠标功能页
  /** A key or button that is pressed again and again: `次数` times, `间隔` milliseconds apart. */
  火力键: { 选中的按键: string | null; 选中的鼠标按键: KeyCode | null; 间隔: number; 次数: number }
  压枪键: 压枪键
}

export const createState_鼠标改键 = (): State_鼠标改键 => ({
  当前选择的鼠标按键: null,
  当前选择的鼠标按键_index: 0,
  当前选择鼠标功能: '组合键',
  火力键: { 选中的按键: null, 选中的鼠标按键: null, 间隔: 50, 次数: 50 },
  压枪键: { 类型: '压枪', 压枪键索引: -1, 当前Ui子弹列表: [], 编辑前子弹列表: [] },
})
