/*
 * Checks how waiting key edits merge, survive removal and give way to later edits from another
 * link.
 */
import { expect, it } from 'vitest'
import { EditList } from './edit-list'
import type { KeyChangeAction } from './key-config'

const edit = (key: string, type: KeyChangeAction['type'] = '磁轴修改'): KeyChangeAction => ({ type, keys: [key] })
/**
 * Queued edits carry these fields too, so the expected entries spread them in.
 */
const place = { profile: 0, fnLayer: 0, fnSystem: 'win' as const, advanced: [] }

it('keeps one entry for each user action, in their order', () => {
  const edits = new EditList(() => place)
  edits.add(edit('KeyW'))
  edits.asOne(() => {
    edits.add(edit('KeyA', '恢复按键'))
    // The nested group opens no entry of its own: one KeyA entry is left, with this later type.
    edits.asOne(() => edits.add(edit('KeyA')))
  })
  edits.add(edit('KeyA'))
  expect(edits.takeAll()).toEqual([
    { ...edit('KeyW'), ...place },
    { ...edit('KeyA'), ...place },
  ])
})

it('does not lose an edit that repeats the one being written', () => {
  const edits = new EditList(() => place)
  edits.add(edit('KeyW'))
  const [first] = edits.takeAll()
  edits.add(edit('KeyW'))
  // Both edits have equal contents, yet only the one taken may go.
  edits.remove(first)
  expect(edits.size).toBe(1)
})

it('lets no half of a pair wait when its other key was edited by another link since', () => {
  const [radio, cable] = [new EditList(() => place), new EditList(() => place)]
  radio.add({ type: 'snap', keys: ['KeyA', 'KeyD'] })
  radio.add({ type: '磁轴修改', keys: ['KeyA', 'KeyW'] })
  cable.add(edit('KeyA'))
  // KeyA is newer on the cable: the snap goes whole, KeyD included, while the travel edit keeps
  // KeyW.
  radio.yieldTo(cable)
  expect(radio.all).toEqual([{ ...edit('KeyW'), ...place }])
})
