/*
 * Checks how picture files and saved works reach the drawing board or the device's screen
 * settings. The GIF reader and the canvas are mocked, so a frame is just two colours and its
 * "picture" is their hex text, which the tests compare. Messages to the user gather in one list
 * that is emptied before each test. A test has to call holdsFrames before it opens a GIF, because
 * that sets what the mocked reader yields.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { gifPictures } from '@/device/codec/gif-reader'
import type { PixelGrid } from '@/device/codec/screen-pictures'
import type { ScreenOption } from '@/device/core/catalog-types'
import { messageSubject } from '@/device/core/subjects'
import { pack } from '../packing'
import { storeWithKeyboard } from '../store.test-support'
import { file2Canvas } from './board-files'
import { createDrawingBoard } from './drawing-board'
import { writeScreenWork } from './screen-writes'

vi.mock('@/device/codec/gif-reader')
vi.mock('@/device/codec/picture-canvas', () => ({
  fitPicture: (colours: number[]) => ({ width: 2, colours }),
  fitFile: async () => ({ width: 2, colours: [0x00ff00, 0xff0000] }),
  pictureOf: ({ colours }: PixelGrid) => Array.from(colours, colour => colour.toString(16)).join(' '),
}))

const heard: unknown[] = []
messageSubject.subscribe(({ message }) => heard.push(message))
// Empties the array in place, because the subscription above goes on pushing into this same one.
beforeEach(() => void heard.splice(0))

const boardOf = (mode: ScreenOption['mode'], memorySize?: number) =>
  createDrawingBoard({ id: 1, other: { screen: { mode, size: { w: 2, h: 1, memorySize } } } })

const signature = new TextEncoder().encode('GIF89a')
const size = [2, 0, 1, 0]
const smallGif = Uint8Array.of(...signature, ...size, 0, 0, 0, 0x2c, 0, 0, 0, 0, ...size, 0)

/** The reader finds frames that stay so many milliseconds. */
function holdsFrames(...times: number[]): File {
  // Replaces what an earlier call set up. The check runs once the frames are read, and fails
  // unless the bytes before the signature were cut off.
  vi.mocked(gifPictures).mockImplementation(async function* (file) {
    expect(file.subarray(0, 6)).toEqual(signature)
    for (const [index, milliseconds] of times.entries()) {
      // The count tells of all frames, so a reader that stops early still learns that some are
      // left over.
      yield { image: [index, 7] as never, milliseconds, index, count: times.length }
    }
  })
  return new File(['other bytes ', signature], 'moving.gif', { type: 'image/gif' })
}

it('a GIF brings its frames and their mean time, as far as there is room', async () => {
  const board = boardOf('16')
  await file2Canvas(board, holdsFrames(300, 0, 30))
  // Each time is capped at 255 before the mean is taken: (255 + 0 + 30) / 3 = 95.
  expect([board.totalFrames, board.frameDelay, heard]).toEqual([['0 7', '1 7', '2 7'], 95, []])
  await file2Canvas(board, holdsFrames(...Array(300).fill(10)))
  expect([board.frames.length, board.frameDelay]).toEqual([255, 10])
  expect(heard).toEqual([['动画帧数过多，只保留前面的帧', ' (255)']])
  // Without frames it throws before the board is touched, so the 255 frames from above are still
  // there below.
  await expect(file2Canvas(board, holdsFrames())).rejects.toThrow('no pictures')
  // One byte more than the limit of 16 * 2 ** 20. It adds the second message and changes no frame.
  await file2Canvas(board, new File([new Uint8Array(2 ** 24 + 1)], 'large.png', { type: 'image/png' }))
  expect([board.frames.length, heard.length]).toEqual([255, 2])
  // A comment in the file may name the older form.
  holdsFrames(20)
  // The first match counts, here at 0. Cutting at the later GIF87a would fail the check in
  // holdsFrames.
  await file2Canvas(board, new File([signature, ' like GIF87a'], 'new.gif', { type: 'image/gif' }))
  expect(board.frames).toHaveLength(1)
})

it('a screen of a single colour gets pictures in black and white', async () => {
  const board = boardOf('single')
  await file2Canvas(board, new File(['photo'], 'photo.jpg', { type: 'image/jpeg' }))
  // Green has a brightness of 0.587 * 255, about 150, and turns white. Red has 0.299 * 255, about
  // 76, which is below 128, and turns black.
  expect(board.totalFrames).toEqual(['ffffff 0'])
})

it('undoing an opened picture also forgets whose the drawing was', async () => {
  const board = boardOf('16')
  board.addFrame()
  await file2Canvas(board, new File(['photo'], 'photo.png', { type: 'image/png' }), { id: 'opened' })
  expect([board.totalFrames, board.currentIndex, board.work.id]).toEqual([['0 0', 'ff00 ff0000'], 1, 'opened'])
  // Opening the work left no painting steps, so a single undo exchanges the whole drawing, its
  // work included.
  board.undo()
  expect([board.totalFrames, board.currentIndex, board.work.id]).toEqual([['0 0', '0 0'], 1, undefined])
})

it('a saved animation meets the limits of the screen, and takes the time of its first frame', async () => {
  const { store, device } = storeWithKeyboard({ screen: { mode: '16', size: { w: 2, h: 1 } } })
  Object.assign(device.deviceType, { type: 'keyboard', connect: 'usb' })
  const write = async (...times: number[]) => {
    // Called for its effect on the mocked reader. The work itself carries smallGif, whose size is
    // that of the screen.
    const file = holdsFrames(...times)
    await writeScreenWork(store, { screen_type: 'gif:PNGs', data: pack(smallGif) })
    return file && device.屏幕设置
  }
  expect(await write(...Array(300).fill(10))).toMatchObject({ 写入事件: 'none_调用结束' })
  // The first frame's 0 is taken, where opening the same file on a board would give the mean, 45.
  expect(await write(0, 90)).toMatchObject({ 写入事件: 'start_开始调用', needUploadPic: ['0 7', '1 7'], frameDelay: 0 })
  // Set back by hand, so that the last check shows that none of the failing works below started a
  // write.
  device.屏幕设置.写入事件 = 'none_调用结束'
  await writeScreenWork(store, { screen_type: 'PNG', data: Uint8Array.of(1, 2, 3) })
  await writeScreenWork(store, { screen_type: 'PNG', data: pack(Uint8Array.of(...signature, 255, 255, 255, 255)) })
  device.deviceType.other = {}
  await writeScreenWork(store, { screen_type: 'PNG', data: pack('png') })
  expect([device.屏幕设置.写入事件, heard]).toEqual([
    'none_调用结束',
    ['帧数超过最大限制({count})', '写入失败', '写入失败', '写入失败'],
  ])
})
