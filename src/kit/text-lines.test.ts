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
  ['alpha bravado charlies', ['alpha', 'bravado charlies']],
  ['exactly sixteen!', ['exactly sixteen!']],
  ['incomprehensibility index', ['incomprehensibil', 'ity index']],
  [' leading blank in front', ['', 'leading', 'blank in front']],
  ['', []],
])('%j breaks into %j', (text, lines) =>
  expect(breakLines(text, { Chinese: 5, Japanese: 5, Korean: 6, Other: 16 })).toEqual(lines),
)
