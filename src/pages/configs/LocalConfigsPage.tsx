/*
 * Lists the saved configurations in a table where each can be renamed, written to the device,
 * deleted or shared. The list and its changes come from a shared hook, while this page keeps which
 * row is being renamed and hands deletion and sharing to dialogs placed below the table. Writing
 * has its own path: the button first looks for presses that the user should confirm, and writes at
 * once if there are none.
 */
import { useRef, useState } from 'react'
import IconDelete from '~icons/mingcute/delete-2-line'
import IconApply from '~icons/mingcute/usb-line'
import IconWorking from '~icons/mingcute/loading-line'
import { hasCommunity } from '@/device/catalog/edition'
import { keyNameOf } from '@/keyboards/binding-text'
import { ForeignPresses } from '@/keyboards/ForeignPresses'
import { type Column, DataTable } from '@/kit/DataTable'
import { IconButton } from '@/kit/IconButton'
import { useStoreValue } from '@/kit/render-hooks'
import { SectionTitle } from '@/kit/Texts'
import { useDeletion } from '@/kit/use-deletion'
import { useSharing } from '@/kit/use-sharing'
import { useWorks } from '@/kit/use-works'
import { keepName } from '@/kit/work-names'
import { WorkName } from '@/kit/WorkName'
import { WorksItemMenu } from '@/kit/WorksItemMenu'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { asConfigInWork, configTarget, configUnderWay, handleWriteConfig } from '@/store/works/config-writer'
import { savedConfigsFor } from '@/store/works/configurations'
import { foreignPressesIn, type KeyPresses } from '@/store/works/foreign-presses'
import { handleShareConfig } from '@/store/works/sharing'
import type { WorksItem } from '@/store/works-store'
import css from './LocalConfigsPage.module.css'

/** Writes a configuration to the device, which takes seconds; one at a time. */
function ApplyButton({ id }: { id: string }) {
  // This is shared by all rows: while any configuration is being written, every button is
  // disabled, but just the one whose id matches shows the working icon.
  const underWay = useStoreValue(configUnderWay)
  const [presses, setPresses] = useState<KeyPresses[]>([])
  const isOwn = underWay === id
  // Remembers the target as it was at the click, so that a confirmation given later still writes
  // there, even if another layer has been chosen meanwhile. A ref will do, as nothing drawn
  // depends on it.
  const target = useRef<ReturnType<typeof configTarget>>(undefined)
  const nameOf = (code: string) => keyNameOf(appStore, code)
  // Reads the target when called, so ask has to run first.
  const apply = () => void handleWriteConfig(appStore, id, target.current, nameOf)
  const ask = async () => {
    target.current = configTarget(appStore)
    // The search runs as work on this configuration. No result at all means that nothing is
    // written and no question appears, whereas an empty list means that there is nothing to
    // confirm.
    const found = await asConfigInWork(appStore, id, () => foreignPressesIn(appStore, id))
    // With two keys found the question opens and apply waits for its confirmation; with [] apply
    // runs right away.
    if (found?.length) setPresses(found)
    else if (found) apply()
  }
  return (
    <>
      <IconButton
        label={getString(isOwn ? '正在写入' : '写入当前使用的板载或Fn层')}
        aria-busy={isOwn}
        disabled={underWay !== undefined}
        onClick={ask}
      >
        {isOwn ? <IconWorking className={css.working} /> : <IconApply />}
      </IconButton>
      {presses.length > 0 && (
        <ForeignPresses kind="config" presses={presses} onClose={() => setPresses([])} onConfirm={apply} />
      )}
    </>
  )
}

/** It names the page on which a device's profiles are saved. */
const emptyText = (type?: string) => getString(type === 'mouse' ? '还没有保存的鼠标配置' : '还没有保存的配置')

/**
 * Defined outside the component, so the hook gets the same function at each render; the device is
 * looked up at each call.
 */
const savedConfigs = () => savedConfigsFor(appStore.getCurrentDevice())

/** The configurations of keys that the user has saved on this computer. */
export default function Page_LocalConfigs_本地配置() {
  const { works, isLoading, retry, rename, remove } = useWorks('config', savedConfigs)
  // Holds one id, so starting to rename a second row ends the editing of the first.
  const [renamed, setRenamed] = useState<string>()
  const { askToDelete, deletionDialog } = useDeletion(remove)
  // A work shared without a description is sent with an empty one.
  const { askToShare, shareDialog } = useSharing('config', (id, { description = '' }, title) =>
    handleShareConfig(appStore, title, description, id),
  )
  const columns: Column<WorksItem>[] = [
    {
      key: 'title',
      title: getString('配置名称'),
      width: '4fr',
      render: item => (
        <WorkName
          label={getString('配置名称')}
          title={item.title}
          fit={keepName}
          isRenaming={item.id === renamed}
          onStart={() => setRenamed(item.id)}
          onEnd={title => {
            // The field closes before the renaming is done, and also when no title comes because
            // nothing is to be changed.
            setRenamed(undefined)
            if (title) void rename(item, title)
          }}
        />
      ),
    },
    { key: 'write', title: getString('写入'), width: '1fr', render: ({ id }) => <ApplyButton id={id} /> },
    {
      key: 'delete',
      title: getString('删除'),
      width: '1fr',
      render: item => (
        <IconButton label={getString('删除')} onClick={() => askToDelete(item)}>
          <IconDelete />
        </IconButton>
      ),
    },
    {
      key: 'more',
      title: getString('操作'),
      width: '1fr',
      // Renaming from the menu sets the same state as a click on the name, so both open the field
      // in the title column.
      render: item => (
        <WorksItemMenu
          menuItems={hasCommunity ? ['rename', 'share'] : ['rename']}
          onSelect={action => (action === 'share' ? askToShare(item) : setRenamed(item.id))}
        />
      ),
    },
  ]
  return (
    <section className={css.page}>
      <SectionTitle text={getString('本地配置')} />
      <DataTable
        columns={columns}
        nameOf={({ title }) => title}
        dataSource={works}
        pageSize={6}
        isLoading={isLoading}
        whenEmpty={<p>{emptyText(appStore.getCurrentDevice().deviceType.type)}</p>}
        onRetry={retry}
      />
      {shareDialog}
      {deletionDialog}
    </section>
  )
}
