/*
 * Turns the command line into typed values, or ends the process with code 1 after naming the first
 * sentence of the error and the known switches.
 */
import { parseArgs, type ParseArgsConfig } from 'node:util'

/** What a program was started with. A wrong switch ends it. */
export function readSwitches<Options extends NonNullable<ParseArgsConfig['options']>>(options: Options) {
  const names = Object.keys(options)
  try {
    const kept = names.find(name => `npm_config_${name}` in process.env)
    // Two entries are only node and the script, so no switch arrived.
    if (kept && process.argv.length === 2) throw new Error(`npm kept "--${kept}" for itself`)
    return parseArgs({ options }).values
  } catch (error) {
    const [reason] = (error as Error).message.split('. ')
    const known = names.map(name => `--${name}`).join(', ')
    console.error(`${reason}. Write "--" before the switches, which are: ${known}`)
    process.exit(1)
  }
}
