/** How the name of a key stands in its cell: line by line, the smaller the longer it is. */
export function titleLines(name: string) {
  const lines = name.split('\n')
  const longest = Math.max(...lines.map(({ length }) => length))
  const size = Math.min(Math.max(0.6, 1.2 - 0.2 * lines.length), Math.max(0.6, 6 / longest))
  return { lines, fontSize: `${size}rem`, y: lines.length > 1 ? '25%' : '40%' }
}
