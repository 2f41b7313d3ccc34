import type { SharedImageRecord } from './cloud/share-client'

/** Home pages, by the number that the store remembers. */
export enum HomePage {
  键盘设置页 = 0,
  Fn层设置页 = 1,
  宏编辑页 = 2,
  屏幕设置页 = 3,
  灯光设置页 = 4,
  灯光协同页 = 5,
  本地配置页 = 6,
  社区分享页 = 7,
  个人中心页 = 8,
  更多页 = 9,
  鼠标改键设置页 = 10,
  鼠标指针设置页 = 11,
  鼠标磁轴设置页 = 12,
  鼠标行程校准页 = 13,
  鼠标性能设置页 = 14,
  /** What there is to set without a device. */
  programSettings = 15,
}

/** Sub-pages of the keyboard settings page. */
export enum 键 {
  自定义按键 = 0,
  磁轴设置 = 1,
  高级设置 = 2,
  高级设置_Nomag = 3,
}

/** Sub-pages of the light page. */
export enum 灯 {
  灯光 = 0,
  灯光编辑 = 1,
  灯带 = 2,
  我的作品 = 3,
}

/** Tabs of the community page. */
export enum 社区 {
  灯效分享 = 0,
  动画分享 = 1,
  配置分享 = 2,
  宏分享 = 3,
}

export type 按键选择方式 = '单选' | '拖选' | '全选'

interface KeyViewState {
  isHover: boolean
  isSelected: boolean
  /** 0xRRGGBB, as the light editor paints it. */
  keyColor: number
}

/** Hover, selection and colour of every key of the current keyboard. Only the keys in it react to the pointer. */
export interface KeyboardState {
  keys: Record<string, KeyViewState>
}

/** A shared work in the community's list; its payload follows after the list. */
export interface SharedRow {
  image: SharedImageRecord
  payloadStatus: 'pending' | 'ready' | 'error'
  data?: Uint8Array
}

export type SharedFilter = 'new' | 'hot' | 'myLike' | 'myShare'

/** What the community page shows of one of its tabs. */
export interface CommunityPageState {
  filter: SharedFilter
  /** What is searched for; nothing while no search is on. */
  keyword?: string
  /** The light effects listed are animated. */
  isAnimated: boolean
  sharedDataList: SharedRow[]
  /** Counted from 1. */
  currentPage: number
  totalPages: number
  /** Grows when the list is to be loaded again though nothing else was asked for. */
  reloads: number
  /** The work that the user is about to report. */
  reportItemId?: number
}

export const createState_CommunitySharingPage = (): CommunityPageState => ({
  filter: 'hot',
  isAnimated: false,
  sharedDataList: [],
  currentPage: 1,
  totalPages: 0,
  reloads: 0,
})
