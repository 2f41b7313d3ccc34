import { useEffect, useReducer, useState } from 'react'
import { tell } from '@/device/core/subjects'
import { IotManagerController } from '@/services/iot-manager-controller'
import { deleteItem, inTurn, worksChanged, type WorksItem, type WorksTable } from '@/store/works-store'
import { appStore } from '@/store/app-store'
import { renameWork } from '@/store/works/renaming'
import { useStoreValue } from './render-hooks'

interface SavedWorks<Work> {
  isLoading: boolean
  /** Nothing when the local services do not answer. */
  works?: Work[]
}

/**
 * The works that `read` finds in a table, the newest first. They are read anew whenever one of them changes or may have, and
 * when the local services come or go.
 */
export function useWorks<Work extends WorksItem>(
  table: WorksTable,
  read: () => Promise<Work[] | undefined>,
  erase = deleteItem,
) {
  const [list, show] = useState<SavedWorks<Work>>({ isLoading: true })
  const [tries, readAgain] = useReducer((count: number) => count + 1, 0)
  const link = useStoreValue(() => IotManagerController.getInstance().connectionStatus)
  useEffect(() => {
    let isLatest = true
    const showSorted = (works?: Work[]) =>
      isLatest && show({ isLoading: false, works: works?.toSorted((a, b) => b.create_at - a.create_at) })
    void read().then(showSorted)
    return () => void (isLatest = false)
  }, [link, tries])
  useEffect(() => {
    const follow = (changed: WorksTable) => changed === table && readAgain()
    worksChanged.subscribe(follow)
    return () => worksChanged.unsubscribe(follow)
  }, [table])

  return {
    ...list,
    retry: readAgain,
    async rename(work: WorksItem, title: string): Promise<void> {
      const isRenamed = await renameWork(appStore, work, title, table)
      tell(isRenamed ? 'success' : 'error', isRenamed ? '重命名成功' : '重命名失败')
      if (!isRenamed) readAgain()
    },
    async remove(work: WorksItem): Promise<void> {
      const isDeleted = await inTurn(() => erase(work, table))
      tell(isDeleted ? 'success' : 'error', isDeleted ? '删除当前作品成功' : '删除当前作品失败')
      if (!isDeleted) readAgain()
    },
  }
}
