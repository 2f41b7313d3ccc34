/*
 * Tries nodePlatform on real child processes, with Node's own executable as the program.
 */
import { expect, it } from 'vitest'
import { nodePlatform } from './node-platform'

const platform = nodePlatform(async () => '')

it('hands arguments to a program as they are, and tells of its failure', async () => {
  // A shell would expand or split this text. After -e, Node puts the first further argument at
  // argv[1].
  const text = '$(id) "; exit 1'
  const script = 'console.log(process.argv[1], process.env.PROGRAM_PATH)'
  expect(await platform.run(process.execPath, ['-e', script, text], { PROGRAM_PATH: 'here' })).toBe(`${text} here\n`)
  await expect(platform.run(process.execPath, ['-e', 'process.exit(1)'])).rejects.toThrow('failed')
  await expect(platform.start('/no/such/program', { detached: true, isOutputRead: false })).rejects.toThrow('ENOENT')
})
