import { stateChanged, tell } from '@/device/core/subjects'
import { deepEqual } from '@/device/core/deep-equal'
import type { AppStore } from '../app-store'
import { addBitImageDownloadTime } from '../cloud/share-client'
import { isRowReady, payloadStatusText, type ReadyRow } from '../cloud/shared-payloads'
import { getAllItems, inTurn, saveItemToDb } from './works-store'

const kinds = [
  { names: ['PNG', 'GIF'], table: 'screen', known: '图片已存在' },
  { names: ['keyboard_light_gif', 'keyboard_light_svg', 'keyboard_light_png'], table: 'light', known: '灯效已存在' },
] as const

const kindOf = (screenType: string) => kinds.find(({ names }) => names.some(name => screenType.includes(name)))

async function keep(store: AppStore, { image, data }: ReadyRow): Promise<void> {
  const { id, md5, title, description, screen_type, company, width, height } = image.bit_image
  const kind = kindOf(screen_type)
  const saved = kind && (await getAllItems(kind.table))
  if (!saved) return tell('error', '下载失败')
  if (saved.some(work => work.id === md5 || deepEqual(work.data, data))) return tell('info', kind.known)
  const counted = await addBitImageDownloadTime(id)
  if (counted.errCode) return tell('error', ['下载失败', ': ', counted.errMsg || '未知错误'])
  const page = store.state_communitySharingPage
  page.sharedDataList = page.sharedDataList.map(row =>
    row.image.bit_image.md5 === md5 ? { ...row, image: withDownload(row.image) } : row,
  )
  const work = {
    id: md5,
    title,
    describe: description,
    screen_type,
    create_at: Date.now(),
    company,
    data,
    width,
    height,
  }
  const isSaved = await saveItemToDb(work, kind.table)
  tell(isSaved ? 'success' : 'error', isSaved ? '下载成功，请返回我的作品查看' : '下载失败')
}

const withDownload = (image: ReadyRow['image']) => ({
  ...image,
  bit_image: { ...image.bit_image, download_times: image.bit_image.download_times + 1 },
})

/** Takes a picture or a light effect from the community's list among the user's own works. */
export async function downloadSharedWork(store: AppStore, md5: string): Promise<void> {
  if (!store.currentUser) return tell('error', '请登陆后再尝试')
  const row = store.state_communitySharingPage.sharedDataList.find(({ image }) => image.bit_image.md5 === md5)
  if (!row) return tell('error', '没有找到图片')
  if (!isRowReady(row)) return tell('info', payloadStatusText(row))
  await inTurn(() => keep(store, row))
  stateChanged()
}
