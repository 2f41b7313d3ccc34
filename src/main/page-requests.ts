/*
 * Builds the table through which the page reaches the main process: handlers that answer its
 * requests, and listeners for notices that get no answer. The entries of serviceRequests come
 * first, and a later entry of the same name replaces an earlier one. Most handlers only pass the
 * call on to the toolkit, the window or the ending. The table's own state is the promise of a
 * running update, which belongs to one call of pageRequests.
 */
import { existsSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { DesktopNotices, UpdateOutcome } from '@/common/desktop-bridge'
import { isProtected } from '@/common/secure-fetch'
import { accountRequests } from './account-requests'
import { companyConfigOf } from './company-config'
import type { Ending } from './ending'
import { fileSystemSizes } from './file-systems'
import { getAppFilePath, type Installation } from './iot-manager'
import { chooseMainLanguage, effectiveMainLanguage } from './main-language'
import type { MainWindow } from './main-window'
import { upgradeSoftware } from './self-update'
import { type Handlers, serviceRequests } from './service-requests'
import type { Toolkit } from './toolkit'
import type { ApplicationTray } from './tray'

interface Application {
  toolkit: Toolkit
  installation: Installation
  window: MainWindow
  tray?: ApplicationTray
  ending: Ending
}

/**
 * These types hold only while compiling, so the listeners below check their payloads again when
 * called.
 */
type Listeners = { [N in keyof DesktopNotices]: (payload: DesktopNotices[N]) => void }

const isText = (value: unknown) => typeof value === 'string'

async function readVersions(appFolder: string): Promise<Record<string, string>> {
  const versions: unknown = JSON.parse(await readFile(join(appFolder, 'APPVersion.json'), 'utf8'))
  // Entries that are not text are dropped, and a file holding null gives an empty record. A
  // missing or malformed file rejects the request.
  return Object.fromEntries(Object.entries(versions ?? {}).filter(([, version]) => isText(version)))
}

/** A program that is started from a folder without the local services expects that they run already. */
const runningServices = { 'start-services': async () => ({ started: true }), 'start-helper': async () => true }

/** Answers whatever the page asks. It shows works of strangers, so nothing that it says is taken on trust. */
export function pageRequests(application: Application): Handlers & Listeners {
  // The tray is left out here and read from application at each call, so one that is set later is
  // still reached.
  const { toolkit, installation, window, ending } = application
  const { appFolder } = toolkit
  // A page that has loaded itself again knows nothing of the update that it began.
  let running: Promise<UpdateOutcome> | undefined
  // Decided once, when the table is built. Only an unpackaged program without the driver file gets
  // the two stubs.
  const bringsServices = toolkit.isPackaged || existsSync(getAppFilePath(installation))
  return {
    ...serviceRequests(installation),
    ...(!bringsServices && runningServices),
    'account-request': accountRequests(),
    'get-system-locale': async () => toolkit.locale,
    'set-main-language-code': code => chooseMainLanguage(toolkit, code),
    'get-main-language-code': () => effectiveMainLanguage(toolkit),
    'read-versions': () => readVersions(appFolder),
    'mark-language-chosen': () => writeFile(join(appFolder, 'clickLanguage'), '', { flag: 'a' }),
    'file-system-sizes': () => fileSystemSizes(toolkit.system),
    'application-path': async () => toolkit.executable,

    'takes-updates': async () => Boolean((await companyConfigOf(appFolder)).updatePublicKey),
    async 'upgrade-software'(update) {
      // Both addresses are checked before anything is fetched, so one bad driver address stops the
      // whole update.
      const addresses = [update.address, ...(update.iot ? [update.iot.address] : [])]
      if (!addresses.every(isProtected)) return 'unreachable'
      const { updatePublicKey } = await companyConfigOf(appFolder)
      // A second request during an update gets the same promise, and its own addresses go unused.
      // Clearing it at the end, also after a failure, lets a later request start afresh.
      running ??= upgradeSoftware(installation, update, updatePublicKey, share =>
        window.send('upgrade-progress', share),
      ).finally(() => (running = undefined))
      return running
    },

    getOpenAtLogin: async () => toolkit.opensAtLogin(),
    // Anything but true itself, such as 1 or 'true', turns it off.
    setOpenAtLogin: async on => toolkit.setOpensAtLogin(on === true),
    'window-hide': async () => window.hide(),
    'window-maximize': async () => window.maximize(),
    'window-unmaximize': () => window.unmaximize(),
    'exit-application': async () => ending.finish(),
    'relaunch-application': async () => toolkit.relaunch(),
    'stay-open': async () => ending.refuse(),

    setToolTip: text => void (isText(text) && application.tray?.setToolTip(text)),
    international(labels) {
      if (Array.isArray(labels) && labels.length === 3 && labels.every(isText)) application.tray?.setLabels(labels)
    },
  }
}
