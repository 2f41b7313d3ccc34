import { createRequire } from 'node:module'
import type { StandIns } from '@/common/server-settings'
import { runApplication } from './application'

/** Shipped beside this script, for macOS alone. */
const loadInputMonitoring = () => createRequire(import.meta.url)('./native/input_monitoring')

const toolkit = globalThis.toolkitStandIn ?? (await import('./electron-toolkit')).electronToolkit()

// Whoever starts the program from a folder may have servers of his own.
if (!toolkit.isPackaged) globalThis.standIns = JSON.parse(process.env.STAND_INS ?? '{}') as StandIns

/** Without a window the program would only keep others from starting. */
function giveUp({ message }: Error): void {
  console.error(message)
  process.exit(1)
}

// Not awaited: the desktop toolkit becomes ready only after this module has.
runApplication(toolkit, loadInputMonitoring).catch(giveUp)
