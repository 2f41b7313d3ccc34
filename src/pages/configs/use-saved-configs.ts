/*
 * Keeps the saved configurations of the current device in React state and offers to rename, remove
 * or reload them. An effect reads the list, while renaming and removing write to the database
 * first and then patch the list in place, which saves another reading.
 */
import { useEffect, useReducer, useState } from 'react'
import { tell } from '@/device/core/subjects'
import { useStoreValue } from '@/kit/render-hooks'
import { IotManagerController } from '@/services/iot-manager-controller'
import { appStore } from '@/store/app-store'
import { savedConfigsFor } from '@/store/works/configurations'
import { deleteItem, saveItemToDb, type WorksItem } from '@/store/works/works-store'

interface SavedConfigs {
  isLoading: boolean
  /** Nothing when the local services do not answer. */
  configs?: WorksItem[]
}

/**
 * Without a device the result is undefined, just as when the services do not answer. Sorting makes
 * a new array and leaves the one it was given in order.
 */
async function readConfigs(): Promise<WorksItem[] | undefined> {
  const device = appStore.getCurrentDevice()
  return device && (await savedConfigsFor(device))?.toSorted((a, b) => b.create_at - a.create_at)
}

/** The saved configurations for the current device, the newest first. They are read anew whenever the local services come or go. */
export function useSavedConfigs() {
  const [{ isLoading, configs }, show] = useState<SavedConfigs>({ isLoading: true })
  // The count itself means nothing; raising it makes the effect below read again.
  const [tries, retry] = useReducer((count: number) => count + 1, 0)
  const link = useStoreValue(() => IotManagerController.getInstance().connectionStatus)
  useEffect(() => {
    // Each run has its own flag, which the cleanup lowers, so a slow earlier answer cannot replace
    // a newer one.
    let isLatest = true
    void readConfigs().then(configs => isLatest && show({ isLoading: false, configs }))
    return () => void (isLatest = false)
  }, [link, tries])
  // Starts from the latest state, so changes that finish close together both count; a list that
  // was never loaded stays undefined.
  const change = (change: (configs: WorksItem[]) => WorksItem[]) =>
    show(last => ({ ...last, configs: last.configs && change(last.configs) }))

  return {
    isLoading,
    configs,
    retry,
    async rename(item: WorksItem, title: string): Promise<void> {
      const renamed = { ...item, title }
      if (!(await saveItemToDb(renamed, 'config'))) return tell('error', '重命名失败')
      change(configs => configs.map(other => (other.id === item.id ? renamed : other)))
      tell('success', '重命名成功')
    },
    async remove(item: WorksItem): Promise<void> {
      if (!(await deleteItem(item, 'config'))) return tell('error', '删除当前作品失败')
      change(configs => configs.filter(other => other.id !== item.id))
      tell('success', '删除当前作品成功')
    },
  }
}
