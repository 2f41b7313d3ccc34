import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { STARTER } from '@/main/update-swap'
import { chromiumToolkit, type ChromiumSettings } from './chromium/chromium-toolkit'

/** Starts the program in a folder as the desktop toolkit's runtime would. */
const settings = JSON.parse(process.argv[2]) as ChromiumSettings

globalThis.toolkitStandIn = await chromiumToolkit(settings)
await import(/* @vite-ignore */ pathToFileURL(join(settings.appFolder, STARTER)).href)
