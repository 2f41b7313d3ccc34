import { execFile, spawn } from 'node:child_process'
import { promisify } from 'node:util'
import type { Platform } from './platform'

const OUTPUT_LIMIT = 10 * 2 ** 20

const systems: Partial<Record<NodeJS.Platform, Platform['system']>> = { darwin: 'mac', win32: 'windows' }

export const systemOf = (name: NodeJS.Platform) => systems[name] ?? 'other'

/** The operating system that the application runs on. Only the desktop toolkit can open a file in its program. */
export const nodePlatform = (openPath: Platform['openPath']): Platform => ({
  system: systemOf(process.platform),
  openPath,

  async run(program, args, environment) {
    const env = { ...process.env, ...environment }
    return (await promisify(execFile)(program, args, { env, windowsHide: true, maxBuffer: OUTPUT_LIMIT })).stdout
  },

  start: (path, { detached, isOutputRead }) =>
    new Promise((resolve, reject) => {
      const output = isOutputRead ? 'pipe' : 'ignore'
      const program = spawn(path, { detached, windowsHide: true, stdio: ['ignore', output, output] })
      program.once('error', reject)
      program.once('spawn', resolve)
      // A program whose output nobody takes stops once the pipe is full.
      program.stdout?.resume()
      program.stderr?.resume()
      if (detached) program.unref()
    }),
})
