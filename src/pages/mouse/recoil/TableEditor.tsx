/*
 * Edits the recoil table of one gun as rows of three numbers: pull to the right, pull down and the
 * pause in milliseconds. The rows show the store's working list, and changes to it go through one
 * helper that turns the old list into a new one. Saving or cancelling ends the edit in the store
 * first and then calls the owner, which closes the editor.
 */
import { useLayoutEffect, useRef } from 'react'
import IconDelete from '~icons/mingcute/delete-2-line'
import { IconButton } from '@/kit/IconButton'
import { useStoreValue } from '@/kit/render-hooks'
import { useClosedUntil } from '@/kit/use-closed-until'
import { useKeptFocus } from '@/kit/use-kept-focus'
import { StandardButton, SvgStateButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  type Bullet,
  bulletsOf,
  canEditTables,
  discardTable,
  editTable,
  MOST_BULLETS,
  saveTable,
} from '@/store/mouse/recoil-editor'
import { CompactStepper } from './CompactStepper'
import css from './recoil.module.css'

/**
 * Goes below zero because a bullet can also pull the other way: -3 to the right is 3 to the left,
 * and -3 down is 3 up.
 */
const pull = { min: -127, max: 127 }
/**
 * Starts at 1, so a pause of zero can't be entered.
 */
const pause = { min: 1, max: 255 }
/**
 * Used just for the first bullet of an empty table. After that, adding repeats the last one: a
 * table that ends with right 2, down 5 and delay 60 gets another such row.
 */
const nextBullet: Bullet = { right: 0, down: 1, delay: 50 }

interface BulletRowProps {
  number: number
  bullet: Bullet
  /**
   * Carries just the changed number, which the editor lays over the bullet: { right: 3 } on right
   * 0, down 1, delay 50 gives right 3, down 1, delay 50.
   */
  onChange: (change: Partial<Bullet>) => void
  onDelete: () => void
}

/**
 * Rows are keyed by their place and hold no bullet of their own. When the second of three is
 * deleted, row 2 shows the numbers of the former third and row 3 goes.
 */
const BulletRow = ({ number, bullet, onChange, onDelete }: BulletRowProps) => (
  <li>
    <span>{number}</span>
    <CompactStepper
      label={`${getString('向右')} ${number}`}
      value={bullet.right}
      range={pull}
      onChange={right => onChange({ right })}
    />
    <CompactStepper
      label={`${getString('向下')} ${number}`}
      value={bullet.down}
      range={pull}
      onChange={down => onChange({ down })}
    />
    <CompactStepper
      label={`${getString('间隔')} ${number}`}
      value={bullet.delay}
      range={pause}
      onChange={delay => onChange({ delay })}
    />
    <IconButton label={getString('删除')} onClick={onDelete}>
      <IconDelete />
    </IconButton>
  </li>
)

interface TableEditorProps {
  gunName: string
  /** Each new one takes the focus to the first bullet, or to the button that adds one. */
  opening?: object
  onClose: () => void
}

/** How the mouse pulls the pointer back, bullet by bullet. */
export function TableEditor({ gunName, opening, onClose }: TableEditorProps) {
  const editor = useRef<HTMLElement>(null)
  const keptFocus = useKeptFocus(editor, 'li')
  useLayoutEffect(() => {
    const { current } = editor
    // The panel passes a fresh object at each request, so asking again for the same gun moves the
    // focus again. The first input belongs to the first bullet; an empty table has none, and the
    // first button is then the one in the header that adds a bullet.
    if (opening) (current!.querySelector('input') ?? current!.querySelector('button'))!.focus()
  }, [opening])
  const bullets = bulletsOf(useStoreValue(store => store.state_鼠标改键.压枪键.当前Ui子弹列表))
  // Callers have to return a new array and leave the given one as it is; spread, with and
  // toSpliced all do so.
  const edit = (change: (bullets: Bullet[]) => Bullet[]) => editTable(appStore, change)
  // The changes must be dropped as well as the editor closed: the owner also shows it while the
  // table counts as edited, so closing alone would leave it open. Saving likewise closes it only
  // when saveTable reports success.
  const discard = () => {
    discardTable(appStore)
    onClose()
  }
  return (
    <section ref={editor} className={css.editor} aria-label={gunName} {...keptFocus} {...useClosedUntil(canEditTables)}>
      <header>
        <h3>{gunName}</h3>
        <SvgStateButton
          type="选项"
          text={getString('添加')}
          disabled={bullets.length >= MOST_BULLETS}
          onClick={() => edit(list => [...list, list.at(-1) ?? nextBullet])}
        />
        <SvgStateButton type="选项" text={getString('取消')} onClick={discard} />
        <StandardButton text={getString('保存')} onClick={() => saveTable(appStore) && onClose()} />
      </header>
      <div className={css.columns}>
        <span />
        <span>{getString('向右')}</span>
        <span>{getString('向下')}</span>
        <span>{`${getString('间隔')} (ms)`}</span>
      </div>
      <ol className={css.bullets} data-scrolls>
        {bullets.map((bullet, i) => (
          <BulletRow
            key={i}
            number={i + 1}
            bullet={bullet}
            onChange={change => edit(list => list.with(i, { ...list[i], ...change }))}
            onDelete={() => edit(list => list.toSpliced(i, 1))}
          />
        ))}
      </ol>
      {!bullets.length && <p className={css.empty}>{getString('没有子弹，请点击“添加”')}</p>}
    </section>
  )
}
