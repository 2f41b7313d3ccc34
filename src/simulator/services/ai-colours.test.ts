/*
 * Checks that coloursIn and percentIn find the same wish in each translation of a proposal as in
 * its Chinese source. A translation whose words the patterns don't know fails here.
 */
import { expect, test } from 'vitest'
import { coloursIn, percentIn } from './ai-colours'

type Tables = Record<string, Record<string, string>>
const tables: Tables[] = [
  import.meta.glob('../../languages/*/assistant.ts', { eager: true, import: 'default' }),
  import.meta.glob('../../languages/*/ai-effects.ts', { eager: true, import: 'default' }),
]

/** What the program proposes to ask for, by its Chinese source. */
const proposals = [
  '把灯光变成红色',
  '用蓝色常亮',
  '亮度调到一半',
  '极光般流动的绿色和紫色渐变',
  '从键盘中心扩散的蓝色波纹',
  '忽明忽暗的红色和橙色火焰',
]

test.each(proposals)('the stand-in understands "%s" in every language', proposal => {
  const texts = tables.flatMap(files => Object.values(files).map(table => table[proposal])).filter(Boolean)
  const wish = (text: string) => ({ colours: coloursIn(text), percent: percentIn(text) })
  // Without this, a proposal that no table contains would compare two empty lists and pass.
  expect(texts.length).toBeGreaterThan(17)
  expect(texts.map(text => ({ text, ...wish(text) }))).toEqual(texts.map(text => ({ text, ...wish(proposal) })))
})
