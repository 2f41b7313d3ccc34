/*
 * Lists the macros and lets the user create, open, rename, share and delete them. Each row gets
 * only an id and a name, and acts by the id: opening, creating and removing go through
 * macroEditor, renaming goes to the store. Sharing and deleting first pass through a dialog that
 * belongs to the list and not to the row. A recording blocks renaming, sharing and deleting in
 * every row.
 */
import { type RefObject, useLayoutEffect, useRef, useState } from 'react'
import IconAdd from '~icons/mingcute/add-circle-line'
import IconDelete from '~icons/mingcute/delete-2-fill'
import IconEdit from '~icons/mingcute/edit-2-line'
import IconShare from '~icons/mingcute/share-2-line'
import { hasCommunity } from '@/device/catalog/edition'
import { tell } from '@/device/core/subjects'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { onFirstClick } from '@/kit/first-click'
import { IconButton } from '@/kit/IconButton'
import { LimitedField } from '@/kit/LimitedField'
import { useStoreValue } from '@/kit/render-hooks'
import type { SharedTexts } from '@/kit/ShareDialog'
import { useDeletion } from '@/kit/use-deletion'
import { useKeptFocus } from '@/kit/use-kept-focus'
import { useSharing } from '@/kit/use-sharing'
import { MAX_NAME_LENGTH } from '@/kit/work-names'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { macrosOf } from '@/store/macros/macro-list'
import { outlivesDeletion, renameMacro } from '@/store/macros/macros'
import { handleShareMacro } from '@/store/works/sharing'
import { macroEditor } from './macro-editor'
import css from './MacroList.module.css'

/**
 * A text that is too long is refused as a whole and the one before it stays, so a long paste is
 * not cut to fit. The message has its 20 written out, while the limit comes from MAX_NAME_LENGTH:
 * change both together.
 */
function fitName(text: string, before: string): string {
  if (text.length <= MAX_NAME_LENGTH) return text
  tell('error', '宏名称最多20个字符')
  return before
}

/**
 * Spaces count only for the question whether the name is empty. Otherwise they are passed on as
 * typed: " a " is not shortened to "a".
 */
async function rename(id: string, name: string): Promise<void> {
  if (!name.trim()) tell('error', '宏名称不能为空')
  else await renameMacro(appStore, id, name)
}

interface NameFieldProps {
  id: string
  name: string
  /**
   * Called whenever the field loses the focus, whether the name was changed, left alone or given
   * up.
   */
  onClose: () => void
  /** Takes the focus when a key ends the field. */
  next: RefObject<HTMLElement | null>
}

/** Takes the place of the name until it is left. */
function NameField({ id, name, onClose, next }: NameFieldProps) {
  const box = useRef<HTMLDivElement>(null)
  const [typed, setTyped] = useState(name)
  // Selects the whole name as soon as the field is there, so that typing replaces it.
  useLayoutEffect(() => box.current!.querySelector('input')!.select(), [])
  // A ref and not a state, because finish() reads it during the same key event, before another
  // render could bring a new value.
  const isGivenUp = useRef(false)
  // Leaving the field is the one way to end it: Enter and Escape only move the focus, and the blur
  // then leads here. A name that is the same as before is not written again.
  const finish = () => {
    if (typed !== name && !isGivenUp.current) void rename(id, typed)
    onClose()
  }
  return (
    <div
      className={css.name}
      ref={box}
      onBlur={finish}
      onKeyDown={event => {
        // While an input method composes text, Enter and Escape belong to it: Enter takes a
        // suggestion and must not end the field.
        if (event.nativeEvent.isComposing) return
        if (event.key !== 'Enter' && event.key !== 'Escape') return
        // This must be set before the focus moves, since focus() sets off the blur, and with it
        // finish(), at once.
        isGivenUp.current = event.key === 'Escape'
        // Without this, the same Enter would go on to click the rename button that has just got
        // the focus, and the field would open again.
        event.preventDefault()
        next.current!.focus()
      }}
    >
      <LimitedField label={<span>{getString('宏名称')}</span>} value={typed} fit={fitName} onChange={setTyped} />
    </div>
  )
}

interface MacroRowProps {
  id: string
  name: string
  isCurrent: boolean
  /** Nothing is being recorded. */
  isIdle: boolean
  /** Nothing where works are not shared. */
  onShare?: () => void
  onDelete: () => void
}

/**
 * The field replaces only the name. The rename button stays in the row all the time, so that the
 * field has a place to hand the focus to when it closes.
 */
function MacroRow({ id, name, isCurrent, isIdle, onShare, onDelete }: MacroRowProps) {
  const [isNamed, setNamed] = useState(false)
  const renameButton = useRef<HTMLButtonElement>(null)
  return (
    <li className={css.row} data-current={isCurrent}>
      {isNamed ? (
        <NameField id={id} name={name} onClose={() => setNamed(false)} next={renameButton} />
      ) : (
        <button type="button" className={css.name} aria-current={isCurrent} onClick={() => void macroEditor.open(id)}>
          <span>{name}</span>
        </button>
      )}
      <IconButton ref={renameButton} label={getString('重命名')} disabled={!isIdle} onClick={() => setNamed(true)}>
        <IconEdit />
      </IconButton>
      {onShare && (
        <IconButton label={getString('share')} disabled={!isIdle} onClick={onShare}>
          <IconShare />
        </IconButton>
      )}
      <IconButton label={getString('删除')} disabled={!isIdle} onClick={onDelete}>
        <IconDelete />
      </IconButton>
    </li>
  )
}

/** A macro does nothing until a key or button plays it, and those are chosen on another page. */
function WayToKeys() {
  const hasMacros = useStoreValue(store => macrosOf(store).length > 0)
  // The advice depends on the device that is in use now; for a type that is neither mouse nor
  // keyboard, the result is false, which React leaves blank.
  const type = useStoreValue(store => store.getCurrentDevice().deviceType.type)
  if (!hasMacros) return null
  if (type === 'mouse') return <p>{getString('要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”')}</p>
  return type === 'keyboard' && <p>{getString('要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”')}</p>
}

/** Of the macro that is open, others get what the editor shows. */
async function share(id: string, { description = '' }: SharedTexts): Promise<boolean> {
  // Only the open macro can differ from its stored record, so any other is shared without a save.
  const isChanged = id === appStore.currentSelectMacro?.id && macroEditor.isUnsaved
  // If the save fails, nothing is shared, or others would get older events than the editor shows.
  if (isChanged && !(await macroEditor.save())) return false
  // Looked up after the save, so that the record has the saved events. It may also have gone in
  // the meantime, and then the answer is false.
  const macro = macrosOf(appStore).find(macro => macro.id === id)
  return macro !== undefined && handleShareMacro(appStore, macro, description)
}

/**
 * A further line for the deletion dialog; undefined means that there is nothing to add.
 */
const playedAfterwards = ({ id }: { id: string }) =>
  outlivesDeletion(appStore, id) ? getString('设备仍会播放此宏，直到相应按键被重新设置') : undefined

export function MacroList() {
  // Leaves out the events, which no row needs.
  const macros = useStoreValue(store => macrosOf(store).map(({ id, name }) => ({ id, name })))
  const current = useStoreValue(store => store.currentSelectMacro?.id)
  const isIdle = useStoreValue(store => store.宏编辑.isRecord === 'stop')
  // Both are needed: an edition with a community, and a store that uses the driver support.
  // Otherwise the rows get no onShare and leave out the button.
  const canShare = useStoreValue(store => hasCommunity && store.isUseIotSDK)
  const { askToShare, shareDialog } = useSharing('macro', share)
  const { askToDelete, deletionDialog } = useDeletion(
    ({ id }: { id: string; title: string }) => macroEditor.remove(id),
    playedAfterwards,
  )
  const list = useRef<HTMLElement>(null)
  return (
    <section ref={list} className={css.list} {...useKeptFocus(list, 'li')}>
      <button type="button" className={css.add} onClick={onFirstClick(() => void macroEditor.create())}>
        <IconAdd />
        <span>{getString('新建宏')}</span>
      </button>
      <ChoiceGroup className={css.macros}>
        <ul>
          {macros.map(macro => (
            <MacroRow
              key={macro.id}
              {...macro}
              isCurrent={macro.id === current}
              isIdle={isIdle}
              onShare={canShare ? () => askToShare({ ...macro, title: macro.name }) : undefined}
              onDelete={() => askToDelete({ ...macro, title: macro.name })}
            />
          ))}
        </ul>
      </ChoiceGroup>
      {shareDialog}
      {deletionDialog}
      <WayToKeys />
    </section>
  )
}
