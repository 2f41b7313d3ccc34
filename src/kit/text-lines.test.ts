/*
 * Shows lines broken at a limit and at a blank, which is dropped. The Korean label keeps its
 * blank, since its six characters just fit; text in Latin letters stays whole at any length.
 */
import { expect, test } from 'vitest'
import { breakLines, detectTextScript } from './text-lines'

test('the first character decides on the script', () => {
  expect(['设置', 'キー', 'かな', '키보드', 'Fn层设置', ''].map(detectTextScript)).toEqual([
    'Chinese',
    'Japanese',
    'Japanese',
    'Korean',
    'Other',
    'Other',
  ])
})

test.each([
  ['八个汉字长的标签', ['八个汉字长', '的标签']],
  ['设置 键盘和鼠标', ['设置', '键盘和鼠标']],
  ['키보드 설정', ['키보드 설정']],
  ['incomprehensibility index', ['incomprehensibility index']],
  ['设置 of a keyboard', ['设置', 'of a keyboard']],
  ['', []],
])('%j breaks into %j', (text, lines) =>
  expect(breakLines(text, { Chinese: 5, Japanese: 5, Korean: 6 })).toEqual(lines),
)
