import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'

const MARK = '// untranslated'

/** A text of a table, below the blank line and the comments above it. */
const entry = /^((?:\n| {2}\/\/.*\n)*)( {2}('(?:\\.|[^'\\])*'|"(?:\\.|[^"\\])*"|[^\s'"/:]+):(?: .*|(?:\n {4}.*)+))\n/gm

const entriesIn = table =>
  Array.from(table.matchAll(entry), ({ 0: whole, 1: above, 2: text, 3: key, index }) => {
    return { above, text, key, start: index + above.length, end: index + whole.length }
  })

/** Whether a key is itself the text in Chinese. Some only name one. */
export const isChinese = key => /[\p{Script=Han}，：]/u.test(key) && !/.说明$|文本/.test(key)

const isItsKey = text => /^ {2}'?(.*?)'?: '\1',$/.test(text)

/** A language's table with the English text, marked, for each that it lacks. Chinese lacks none that is its own key. */
export function filledTable(table, english, code) {
  const own = new Map(entriesIn(table).map(it => [it.key, it]))
  const added = []
  let place = table.indexOf(' {\n') + 3
  entriesIn(english).forEach(({ above, text, key }, i, all) => {
    if (own.has(key)) return (place = own.get(key).end)
    if (code === 'cn' && (isChinese(key) || isItsKey(text))) return
    // The first of a group that is there stands below the group's name.
    const next = above && all.slice(i + 1).find(it => it.above || own.has(it.key))
    const isBelow = next && !next.above
    if (isBelow) place = own.get(next.key).start
    added.unshift({ place, lines: `${isBelow ? '' : above}${text} ${MARK}\n` })
  })
  const filled = added.reduce((all, { place, lines }) => all.slice(0, place) + lines + all.slice(place), table)
  return filled.replace(' {\n\n', ' {\n')
}

function emptyTable(file, english, code) {
  const start = english.slice(0, english.indexOf(' {\n') + 3)
  if (code === 'cn') return `${start}}\n`
  return `import type { Texts } from '../tables'\n\n${start}} satisfies Texts<'${file.slice(0, -3)}'>\n`
}

const folder = 'src/languages'
const read = path => readFileSync(path, 'utf8')

/** Every table that there is in English, in every other language. */
const tables = () =>
  readdirSync(folder, { withFileTypes: true })
    .filter(item => item.isDirectory() && item.name !== 'en')
    .flatMap(({ name: code }) =>
      readdirSync(`${folder}/en`).map(file => ({ code, file, path: `${folder}/${code}/${file}` })),
    )

export function fillTables() {
  for (const { code, file, path } of tables()) {
    const english = read(`${folder}/en/${file}`)
    const table = existsSync(path) ? read(path) : emptyTable(file, english, code)
    const filled = filledTable(table, english, code)
    if (filled !== table) writeFileSync(path, filled)
  }
}

/** What still waits for its translation: the languages that lack a text, by its table and key. */
export function untranslated() {
  const found = new Map()
  for (const { code, file, path } of tables()) {
    if (!existsSync(path)) continue
    for (const { text, key } of entriesIn(read(path))) {
      const name = `${file}: ${key}`
      if (text.endsWith(MARK)) found.set(name, [...(found.get(name) ?? []), code])
    }
  }
  return Array.from(found, ([name, codes]) => `${name} (${codes.join(', ')})`)
}
