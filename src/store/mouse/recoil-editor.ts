import { sameBytes, signedByte } from '@/device/core/bytes'
import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import type { 压枪键 } from './mouse-remap-state'
import { inheritRecoilDraft } from './recoil-drafts'
import { isListOf } from '../record-checks'
import { unsavedWork } from '../unsaved'

/** One step of a recoil table: how far the pointer is pulled, and the milliseconds until the next. */
export interface Bullet {
  right: number
  down: number
  delay: number
}

const BYTES = 3
/** As many as the mouse has room for. */
export const MOST_BULLETS = 85

/** A damaged table may lack the end of its last bullet, or have more of one than the mouse has room for. */
export const bulletsOf = (values: readonly number[]): Bullet[] =>
  Array.from({ length: Math.min(Math.ceil(values.length / BYTES), MOST_BULLETS) }, (_, i) => {
    const [right, down, delay = 0] = values.slice(i * BYTES, (i + 1) * BYTES)
    return { right: signedByte(right), down: signedByte(down), delay }
  })

export const bytesOf = (bullets: readonly Bullet[]): number[] =>
  bullets.flatMap(({ right, down, delay }) => [right & 255, down & 255, delay])

const isNumber = (value: unknown): value is number => Number.isInteger(value)

/** Whether the tables in view are the mouse's own: while it is read, they may be those of an earlier visit. */
export function canEditTables(store: AppStore): boolean {
  const { session, 鼠标设置: mouse } = store.getCurrentDevice()
  return session.isTold() && mouse.读取所有枪械信息事件 === 'none_调用结束'
}

/** The chosen gun's table, as the mouse is to have it. */
export function storedTable(store: AppStore): number[] | undefined {
  const index = store.state_鼠标改键.压枪键.压枪键索引
  const values = store.getCurrentDevice().鼠标设置.枪械信息[index]?.values
  return isListOf(values, isNumber) ? values : undefined
}

/** Whether the table in the editor is another than it was when the editor took it. */
export const isTableEdited = ({ state_鼠标改键: { 压枪键: recoil } }: AppStore): boolean => isEdited(recoil)

const isEdited = (recoil: 压枪键) => !sameBytes(recoil.当前Ui子弹列表, recoil.编辑前子弹列表)

unsavedWork.add(({ recoilDrafts }) => [...recoilDrafts.values()].some(isEdited))

/** Changes the table as it is by now: fields may tell their values faster than the page redraws. */
export function editTable(store: AppStore, change: (bullets: Bullet[]) => Bullet[]): void {
  const { 压枪键: recoil } = store.state_鼠标改键
  recoil.当前Ui子弹列表 = bytesOf(change(bulletsOf(recoil.当前Ui子弹列表)))
  store.recoilDrafts.set(store.getCurrentDeviceIdAddr(), recoil)
}

/** Takes up a table again whose changes were not saved when its mouse left or another one came into view. */
export function resumeTable(store: AppStore): void {
  inheritRecoilDraft(store, store.getCurrentDevice(), false)
  const draft = store.recoilDrafts.get(store.getCurrentDeviceIdAddr())
  if (draft) store.state_鼠标改键.压枪键 = draft
  followTable(store)
}

function showStored(store: AppStore): void {
  const { 压枪键: recoil } = store.state_鼠标改键
  const values = storedTable(store) ?? []
  recoil.当前Ui子弹列表 = [...values]
  recoil.编辑前子弹列表 = [...values]
}

/** The editor shows what the mouse has, unless it holds changes. */
export function followTable(store: AppStore): void {
  if (!isTableEdited(store)) showStored(store)
}

export function discardTable(store: AppStore): void {
  store.recoilDrafts.delete(store.getCurrentDeviceIdAddr())
  showStored(store)
}

export function holdsUnsavedTable(store: AppStore): boolean {
  followTable(store)
  const values = storedTable(store)
  return !values || !sameBytes(values, store.state_鼠标改键.压枪键.当前Ui子弹列表)
}

/** False when another gun's table has changes that would be lost. */
export function chooseGun(store: AppStore, index: number): boolean {
  const { 压枪键: recoil } = store.state_鼠标改键
  if (index !== recoil.压枪键索引 && isTableEdited(store)) return false
  recoil.压枪键索引 = index
  followTable(store)
  return true
}

/** A table with changes stays in the editor, and its gun chosen. */
export function forgetGun(store: AppStore): void {
  if (isTableEdited(store)) return
  store.state_鼠标改键.压枪键.压枪键索引 = -1
  followTable(store)
}

/** Puts the edited table into the record, from where the mouse takes it. */
export function saveTable(store: AppStore): boolean {
  const { 压枪键: recoil } = store.state_鼠标改键
  const mouse = store.getCurrentDevice().鼠标设置
  const gun = mouse.枪械信息[recoil.压枪键索引]
  if (!gun) {
    tell('error', '请先选择有效的枪支')
    return false
  }
  gun.values = [...recoil.当前Ui子弹列表]
  recoil.编辑前子弹列表 = [...recoil.当前Ui子弹列表]
  store.recoilDrafts.delete(store.getCurrentDeviceIdAddr())
  mouse.state_同步枪械信息到设备 = { gunIndex: recoil.压枪键索引, 事件: 'start_开始调用' }
  tell('success', '保存成功')
  return true
}
