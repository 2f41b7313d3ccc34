import { logged } from '@/common/logged'
import { finishUpgrade } from './self-update'
import { nodePlatform } from './node-platform'

/**
 * The first file that runs, and the only one that no update replaces: one that was cut off may have left the others
 * half changed. It knows only what it needs of the desktop toolkit.
 */
const toolkit = globalThis.toolkitStandIn ?? (await import('electron')).app

// Whoever runs already may be in the middle of an update.
if (toolkit.requestSingleInstanceLock()) {
  const appFolder = import.meta.dirname
  const platform = nodePlatform(async () => '')
  await finishUpgrade({ platform, appFolder, userFolder: appFolder }).catch(logged())
  await import(/* @vite-ignore */ new URL('main/main.mjs', import.meta.url).href)
} else toolkit.quit()
