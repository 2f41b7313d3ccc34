import type { AppStore } from '../app-store'

export type 高级键页面 = '动态键程' | '按住单击' | '切换开关' | 'SnapKey' | 'MDS'

/** A key's combinations, each fired at some of the four stages of its stroke. */
interface State_动态键程 {
  currentRow: number
  array_组合键: string[][]
  array_动态行程: number[][]
  /** In millimetres. */
  触发行程: number
}

const ROWS = 4
const rowsOf = <T>(make: () => T) => Array.from({ length: ROWS }, make)

export const createState_高级键_动态键程 = (): State_动态键程 => ({
  currentRow: 0,
  array_组合键: rowsOf(() => []),
  array_动态行程: rowsOf(() => [0, 0, 0, 0]),
  触发行程: 0.7,
})

interface State_按住单击 {
  按住组合键: string[]
  单击组合键: string[]
  /** Milliseconds after which a key counts as held. */
  按键时间: number
}

export const createState_高级键_按住单击 = (): State_按住单击 => ({ 按住组合键: [], 单击组合键: [], 按键时间: 200 })

interface State_切换开关 {
  类型: '长按' | '连点'
  组合键: string[]
}

export const createState_高级键_切换开关 = (): State_切换开关 => ({ 类型: '长按', 组合键: [] })

interface State_SnapKey {
  按键1: string | null
  按键2: string | null
  /** Where the next key goes. */
  选中类型: '按键1' | '按键2'
}

export const createState_高级键_SnapKey = (): State_SnapKey => ({ 按键1: null, 按键2: null, 选中类型: '按键1' })

export function reset高级键页面(store: AppStore): void {
  store.state_高级键_动态键程 = createState_高级键_动态键程()
  store.state_高级键_SnapKey = createState_高级键_SnapKey()
  store.state_高级键_切换开关 = createState_高级键_切换开关()
  store.state_高级键_按住单击 = createState_高级键_按住单击()
}
