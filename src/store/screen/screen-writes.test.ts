/*
 * Checks how many frames a screen holds and when it takes pictures. The tests build devices from
 * catalog entries, then compare the returned answers, the screen settings and the messages heard.
 */
import { beforeEach, expect, it } from 'vitest'
import type { CatalogOptions, ScreenOption } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { DJ } from '@/device/core/device-state-model'
import { messageSubject } from '@/device/core/subjects'
import { maxFramesOn } from './screen-memory'
import { askScreen, writePictures } from './screen-writes'

const heard: unknown[] = []
messageSubject.subscribe(({ message }) => heard.push(message))
// Emptying the array in place keeps it the one that the subscription above fills.
beforeEach(() => void heard.splice(0))

const screen = (w: number, h: number, rest: Partial<ScreenOption> = {}, memorySize?: number): CatalogOptions => ({
  screen: { mode: '16', size: { w, h, memorySize }, ...rest },
})

const withScreen = (other?: CatalogOptions, how: Partial<DeviceDescriptor> = {}) =>
  new DJ({
    isOnline: true,
    name: 'Device',
    deviceType: { id: 1, type: 'keyboard', connect: 'usb', other, ...how } as DeviceDescriptor,
  })

// A frame of 220 × 128 pixels takes 56,320 bytes at two bytes a pixel and 84,480 at three, hence
// 130 against 86. The 90,000 bytes hold 300 frames of 10 × 10 × 3, so that model may pass 255.
it.each([
  ['as many full pictures as fit', screen(220, 128), 1, 130],
  ['what the model says of its memory', screen(160, 80, {}, 5), 1, 204],
  ['no more than a byte counts', screen(128, 64), 1, 255],
  ['three bytes for a pixel of 24 bits', screen(220, 128, { mode: '24' }), 1, 86],
  ['few of a single colour', screen(128, 64, { mode: 'single' }), 1, 50],
  ['a model whose memory is given in bytes', screen(10, 10, { mode: '24' }, 90_000), 3674, 300],
  ['the same without any memory', screen(10, 10, { mode: '24' }), 3674, 0],
  ['a usual screen where none is described', undefined, 1, 224],
])('an animation has %s', (_, other, id, most) => {
  expect(maxFramesOn({ id, other })).toBe(most)
})

it('pictures go to a screen that is free and has room for them', () => {
  const device = withScreen(screen(220, 128))
  device.屏幕设置.layer = 2
  // One frame more than fits. The refusal comes before any job is set, so the next write still
  // finds the screen free.
  expect(writePictures(device, Array(131).fill('a'), 10)).toBe(false)
  expect(writePictures(device, ['a', 'b'], 10)).toBe(true)
  // Nothing here runs the job just begun, so the screen stays busy. A single picture skips the
  // frame count, but not this check.
  expect(writePictures(device, ['c'], 0)).toBe(false)
  // This refusal is silent, so only two messages are expected below.
  expect(askScreen(device, '清除屏幕事件')).toBe(false)
  expect(device.屏幕设置).toMatchObject({
    写入事件: 'start_开始调用',
    清除屏幕事件: 'none_调用结束',
    needUploadPic: ['a', 'b'],
    frameDelay: 10,
    layer: 2,
    屏幕尺寸: { w: 220, h: 128, rgb: '16' },
  })
  expect(heard).toEqual(['帧数超过最大限制({count})', '请稍候'])
})

it('keyboards take pictures only through their cable', () => {
  for (const connect of ['24g', 'bt'] as const) {
    expect(writePictures(withScreen(screen(220, 128), { connect }), ['a'], 0)).toBe(false)
  }
  expect(heard).toEqual(Array(2).fill('键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。'))
  // Only the type 'keyboard' is bound to its cable.
  expect(writePictures(withScreen(screen(220, 128), { type: 'dongle', connect: '24g' }), ['a'], 0)).toBe(true)
})
