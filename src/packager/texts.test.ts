/*
 * Checks how a table is completed from a small English one, once for German and once for Chinese.
 */
import { expect, it } from 'vitest'
import { filledTable } from './texts.js'

const english = `export default {
  确定: 'OK',
  新设置: 'New one',
  RT: 'RT',

  // Mouse
  新设置说明:
    'What it does, in a long sentence.',
  滚轮: 'Wheel',

  // Screen
  '图片：': 'Picture: ',
}
`

it('a table gets the texts that it lacks in English, where they stand there', () => {
  const german = `const texts: Texts<'start'> = {
  // Stays as it is
  确定: 'OK',

  // Mouse
  滚轮: 'Rad',
}
export default texts
`
  // 新设置说明 opens the group, yet 滚轮 is already there, so it lands below the existing "// Mouse"
  // without repeating it.
  expect(filledTable(german, english, 'de')).toBe(`const texts: Texts<'start'> = {
  // Stays as it is
  确定: 'OK',
  新设置: 'New one', // untranslated
  RT: 'RT', // untranslated

  // Mouse
  新设置说明:
    'What it does, in a long sentence.', // untranslated
  滚轮: 'Rad',

  // Screen
  '图片：': 'Picture: ', // untranslated
}
export default texts
`)
})

it('the Chinese one gets only those whose key is not the text', () => {
  // RT equals its own text, and 新设置说明 merely names one because it ends in 说明.
  expect(filledTable('export default {\n}\n', english, 'cn')).toBe(`export default {
  // Mouse
  新设置说明:
    'What it does, in a long sentence.', // untranslated
}
`)
})
