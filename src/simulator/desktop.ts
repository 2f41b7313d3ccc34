/*
 * Builds the program into a folder, starts the simulated surroundings and runs the program against
 * them, in Electron if it is installed and otherwise in the Chromium shell. Each step in start
 * needs the one before: the update offer, for example, rewrites a configuration file inside the
 * finished program folder.
 */
import { spawn } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { buildEdition } from '@/packager/editions'
import { makeProgramFolder } from '@/packager/program-folder'
import { readSwitches } from '@/packager/switches'
import { chromiumOrigin, type ChromiumSettings, STARTS_AGAIN } from './chromium/chromium-toolkit'
import { offerNext } from './cloud/next-release'
import { tellRunningInstance } from './chromium/single-instance'
import { problem, standIns, startSurroundings, switches } from './surroundings'
import { tellSurroundings } from './web-files'

const settings = readSwitches(switches)

const appFolder = resolve(settings.state, 'program')
const userFolder = resolve(settings.state, 'user')

/** The desktop toolkit's own program, where it has been downloaded. */
function findElectron(): string | undefined {
  const folder = 'node_modules/electron'
  // path.txt names the executable within dist; without that file, or without the executable, the
  // result is undefined.
  const name = existsSync(join(folder, 'path.txt')) && readFileSync(join(folder, 'path.txt'), 'utf8')
  return name && existsSync(join(folder, 'dist', name)) ? join(folder, 'dist', name) : undefined
}

function run(program: string, args: string[]): Promise<number | null> {
  const env = { ...process.env, STAND_INS: JSON.stringify(standIns) }
  const child = spawn(program, args, { env, stdio: 'inherit' })
  // Keeps the child from outliving this process.
  process.once('exit', () => child.kill())
  return new Promise((end, fail) => child.once('exit', end).once('error', fail))
}

async function runProgram(): Promise<void> {
  const electron = findElectron()
  if (electron) {
    await run(electron, [`--user-data-dir=${userFolder}`, appFolder])
    return console.log('The program has ended. Ctrl+C ends what it ran beside, too.')
  }
  const shell: ChromiumSettings = { appFolder, userFolder }
  const args = [join(import.meta.dirname, 'chromium-shell.js'), JSON.stringify(shell)]
  let code: number | null
  // The shell asks for a restart through its exit code, so it is run again for as long as it ends
  // with that one.
  do code = await run(process.execPath, args)
  while (code === STARTS_AGAIN)
  // The code is null when a signal ended the shell, which counts as a failure.
  process.exit(code ?? 1)
}

async function start(): Promise<void> {
  // Comes first, so that a second start leaves the program folder alone.
  if (await tellRunningInstance(userFolder)) return console.log('The program runs already, and shows its window.')
  buildEdition(settings.edition)
  makeProgramFolder(appFolder, settings)
  tellSurroundings(join(appFolder, 'dist'), { standIns })
  await startSurroundings(settings, ['driver://app', chromiumOrigin], offerNext(appFolder, settings.edition))
  await runProgram()
}

// A signal's default action would end the process without an exit event, and the child would not
// be killed.
process.on('SIGINT', () => process.exit())
process.on('SIGTERM', () => process.exit())
start().catch(error => {
  console.error(problem(error))
  process.exit(1)
})
