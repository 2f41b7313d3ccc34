/*
 * Checks the user interface state together with the light editor it contains, against a storage
 * stub and device states built in place. A second state stands in for the next visit, so what it
 * shows can only have come through storage. The editor tests follow the history lists past their
 * limit and then the hand-over of layers to a device.
 */
import { beforeEach, expect, it } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import {
  add需撤回的数据,
  createState_灯效编辑,
  readSeletedCustomizationLayer,
  writeSelectedCustomizationLayer,
  恢复自定义灯效,
  撤回自定义灯效,
} from './light-frame-editor'
import { stubStorage } from '@/store/storage.test-support'
import {
  createUiState,
  getLanguage,
  loadCustomBackground,
  ResetCustomBackground,
  selectCustomBackground,
  SelectLanguage,
} from './ui-state'

const storage = stubStorage()
// The stub is shared by the tests, so its texts are emptied before each one.
beforeEach(() => storage.texts.clear())

const colours = (rgb: number) => [{ key: 'KeyA', rgb }]

it('the background and the language are those of the last visit', () => {
  const ui = createUiState()
  selectCustomBackground(ui, { CustomBackgroundColor: '#123456', CustomBackgroundBlur: 7 })
  storage.full = true
  // A full storage makes the choice report false, and the image is therefore missing on the next
  // visit.
  expect(selectCustomBackground(ui, { CustomBackgroundImage: 'data:' })).toBe(false)
  storage.full = false
  SelectLanguage(ui, 'fr')
  const next = createUiState()
  loadCustomBackground(next)
  expect(next).toMatchObject({ CustomBackgroundImage: undefined, CustomBackgroundColor: '#123456' })
  expect([next.CustomBackgroundBlur, getLanguage(next)]).toEqual([7, 'fr'])
  ResetCustomBackground(next)
  // Resetting removes the three background entries and leaves the language.
  expect([next.CustomBackgroundColor, [...storage.texts.keys()]]).toEqual([undefined, ['bellquistLanguageCode']])
})

it('ten changes of colours can be taken back and made again', () => {
  const editor = createState_灯效编辑()
  editor.totalFrame = [colours(0)]
  // Eleven changes remember the frames 0 to 10, of which the list keeps 1 to 10.
  for (let rgb = 1; rgb <= 11; rgb++) {
    add需撤回的数据(editor, editor.totalFrame[0])
    editor.totalFrame[0] = colours(rgb)
  }
  // Ten of the twelve steps have a frame to take, so the last one shown is 1; the other two do
  // nothing.
  for (let step = 0; step < 12; step++) 撤回自定义灯效(editor)
  expect(editor.totalFrame).toEqual([colours(1)])
  // The frames 2, 3 and 4 come back in this order.
  for (let step = 0; step < 3; step++) 恢复自定义灯效(editor)
  expect(editor.totalFrame).toEqual([colours(4)])
  // Remembering a change empties the list of frames to restore, so the next call leaves 4 in
  // place.
  add需撤回的数据(editor, editor.totalFrame[0])
  恢复自定义灯效(editor)
  expect(editor.totalFrame).toEqual([colours(4)])
})

it('the layers of colours are read from and written to a device that has some', () => {
  const lightLayout = { isRgb: true, types: [{ type: 'LightUserPicture', options: ['1', '2', '3'] }] }
  const device = (deviceType: object) =>
    new DJ({ isOnline: true, name: '', deviceType: deviceType as DeviceDescriptor })
  // The first device has no light layout and therefore no layer to select; the second has the
  // picture mode.
  const [plain, coloured] = [device({}), device({ lightLayout })]
  const editor = { ...createState_灯效编辑(), totalFrame: [colours(5)], selectedCustomizationLayerToWrite: 2 }
  for (const dj of [plain, coloured]) {
    readSeletedCustomizationLayer(editor, dj)
    writeSelectedCustomizationLayer(editor, dj)
  }
  expect(plain.灯效编辑.写入自定义层).toBe('none_调用结束')
  expect(coloured.灯效编辑).toMatchObject({
    写入自定义层: 'start_开始调用',
    写入自定义层_index: 2,
    读取自定义层_index: 0,
  })
  expect(coloured.灯效编辑.灯效rgb_frames).toEqual([{ allKey: colours(5), delay: 0 }])
  // Reading selected layer 0 and writing came after it, so layer 2 remains.
  expect([coloured.light.lightType, coloured.light.data.LightUserPicture.option_value]).toEqual(['LightUserPicture', 2])
})
