import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { chromium } from 'playwright-core'

/** Starts the main process from a packed program's folder, waits for its page, and ends it by the tray. */
const [appFolder, debuggingPort] = [resolve(process.argv[2]), 9333]
const userFolder = mkdtempSync(join(tmpdir(), 'packed-'))
const settings = { appFolder, userFolder, screen: { width: 1600, height: 900 }, debuggingPort }

const program = spawn(process.execPath, ['dist/programs/chromium-shell.js', JSON.stringify(settings)])
program.stderr.pipe(process.stderr)
const isReady = new Promise(ready => program.stdout.on('data', text => String(text).includes('exit') && ready()))
const end = once(program, 'exit')

// The tray comes once the browser runs.
await Promise.race([isReady, end])
const browser = await chromium.connectOverCDP(`http://127.0.0.1:${debuggingPort}`)
await browser.contexts()[0].pages()[0].getByRole('heading', { name: 'Waiting' }).waitFor()
program.stdin.write('3\n')
const [code] = await end
console.log(`${appFolder} ended with ${code}`)
process.exit(code)
