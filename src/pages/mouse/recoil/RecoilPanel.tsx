/*
 * Lets the user pick a gun and a recoil method for the mouse button being remapped, and opens the
 * gun's table for editing. The choice and the table being edited live in the store, so they
 * outlast this panel; what is kept here is whether the editor was asked for and whether the alert
 * is open. Choosing goes through the store, which can refuse it, and the alert then asks the user
 * to save or cancel first.
 */
import { useEffect, useRef, useState } from 'react'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { DialogButtonRow, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString, joined } from '@/languages/strings'
import { reasonToWait } from '@/pages/keyboard/key-request'
import { appStore } from '@/store/app-store'
import {
  canEditTables,
  chooseGun,
  followTable,
  isTableEdited,
  resumeTable,
  storedTable,
} from '@/store/mouse/recoil-editor'
import { MouseForm } from '../remap/MouseForm'
import { GunListItem } from './GunListItem'
import css from './recoil.module.css'
import { TableEditor } from './TableEditor'

/**
 * These strings are the stored values of the method as well as the texts on the buttons, so a
 * changed one also changes what is written to the store.
 */
const methods = ['压枪', '持续', '切换'] as const

/** The chosen gun has a table with changes that are not saved. */
export function UnsavedAlert({ onClose }: { onClose: () => void }) {
  const text = getString('检测到当前枪械未保存请同步或取消修改再设置按键')
  return (
    <ModalShell role="alertdialog" text={text} onClose={onClose} onConfirm={onClose}>
      <DialogButtonRow>
        <DialogConfirmButton onClick={onClose}>{getString('确定')}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}

function ReadTablesButton() {
  const isReading = !useStoreValue(canEditTables)
  // A sleeping mouse can leave the tables closed to editing too, but nothing is being read then.
  // The button stays disabled and keeps its usual text instead of saying that it reads.
  const isAsleep = useStoreValue(store => store.getCurrentDevice().isSleep)
  // Only sets the event field in the store; the reading is started from there, not by this
  // component.
  const read = () => (appStore.getCurrentDevice().鼠标设置.读取所有枪械信息事件 = 'start_开始调用')
  return (
    <SvgStateButton
      type="选项"
      text={getString(isReading && !isAsleep ? '正在读取设备' : '重新读取')}
      disabled={isReading}
      onClick={read}
    />
  )
}

function Methods() {
  const chosen = useStoreValue(store => store.state_鼠标改键.压枪键.类型)
  return (
    <ChoiceGroup role="radiogroup" label={getString('压枪方式')} className={css.methods}>
      {methods.map(method => (
        <RadioButtonWithLabel
          key={method}
          text={method}
          isSelected={method === chosen}
          onClick={() => void (appStore.state_鼠标改键.压枪键.类型 = method)}
        />
      ))}
    </ChoiceGroup>
  )
}

/**
 * Lets the selected button pull the pointer back while a gun is fired; each gun has a table of its own. A button only names
 * its gun, so it need not wait for the tables, which take most of a minute by radio.
 */
export function RecoilPanel() {
  const isReading = !useStoreValue(canEditTables)
  const reason = useStoreValue(reasonToWait)
  const guns = useStoreValue(store => store.getCurrentDevice().鼠标设置.枪械信息.length)
  // Counts from zero, and a negative index means that no gun is chosen: the form then shows its
  // hint in place of a name, and no editor is mounted.
  const index = useStoreValue(store => store.state_鼠标改键.压枪键.压枪键索引)
  // Not shown here. It is the dependency that makes the effect below run again when the stored
  // table becomes another one.
  const stored = useStoreValue(storedTable)
  // Unsaved changes keep the editor on the page even if nobody asked for it since the panel was
  // mounted. It then gets no opening and leaves the focus where it is.
  const isEdited = useStoreValue(isTableEdited)
  /** Another one each time that the user asks for the editor, which then takes the focus. */
  const [opening, open] = useState<object>()
  const gunList = useRef<HTMLDivElement>(null)
  const [isAlerted, setAlerted] = useState(false)
  const nameOf = (gun: number) => joined(getString('枪械'), ' ', gun + 1)
  // Runs once, when the panel is mounted, and before the effect below, as React runs effects in
  // the order in which they are declared. So a table is resumed before it is made to follow the
  // stored one.
  useEffect(() => {
    resumeTable(appStore)
    requestRedraw()
  }, [])
  useEffect(() => {
    followTable(appStore)
    requestRedraw()
  }, [stored])
  // Tells its caller whether the gun was chosen, since the menu opens the editor just in that
  // case. For another gun the menu closes and opens within one click; React applies the updates in
  // order, so the new opening wins.
  const choose = (gun: number) => {
    const isChosen = chooseGun(appStore, gun)
    // On a refusal the editor stays as it is, with its unsaved changes. A click on the gun that is
    // already chosen leaves an open editor alone as well.
    if (!isChosen) setAlerted(true)
    else if (gun !== index) open(undefined)
    return isChosen
  }
  const close = () => {
    // The focus goes to the pressed button of the chosen gun while the editor is still on the
    // page. If the editor went with the focus inside it, keyboard users would be left without
    // their place.
    gunList.current!.querySelector<HTMLElement>('[aria-pressed=true]')?.focus()
    open(undefined)
  }
  return (
    <MouseForm
      isOpen
      picked={index < 0 ? undefined : nameOf(index)}
      hint={getString('请选择枪械')}
      tools={<ReadTablesButton />}
    >
      <div className={css.panel} {...useClosedUntil()}>
        {!guns && <p className={css.hint}>{getString(isReading ? reason : '尚未读取枪械数据')}</p>}
        <ChoiceGroup ref={gunList} label={getString('枪械')} className={css.guns} data-scrolls hidden={!guns}>
          <ul>
            {Array.from({ length: guns }, (_, gun) => (
              <GunListItem
                key={gun}
                gunName={nameOf(gun)}
                isSelected={gun === index}
                canEdit={!isReading}
                onClick={() => choose(gun)}
                onEdit={() => choose(gun) && open({})}
              />
            ))}
          </ul>
        </ChoiceGroup>
        <div className={css.side}>
          <Methods />
          {(opening || isEdited) && index >= 0 ? (
            <TableEditor gunName={nameOf(index)} opening={opening} onClose={close} />
          ) : (
            <p className={css.hint}>
              {getString('每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”')}
            </p>
          )}
        </div>
      </div>
      {isAlerted && <UnsavedAlert onClose={() => setAlerted(false)} />}
    </MouseForm>
  )
}
