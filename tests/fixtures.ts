import { test as base, type Page } from '@playwright/test'
import { readFileSync } from 'node:fs'
import type { CloudData } from '@/simulator/cloud/cloud-data'
import { cloudServer } from '@/simulator/cloud/cloud-server'
import { chromiumOrigin } from '@/simulator/chromium/chromium-toolkit'
import { helperPrograms } from '@/simulator/services/helper-programs'
import { BrowserChoices, EarlierChoices } from '@/simulator/hid/browser-choices'
import { answerOf, bridgeTo, type HidBridge, type HidBridgeEvent } from '@/simulator/hid/hid-bridge'
import { serve, type LocalServer } from '@/simulator/services/local-server'
import { serveAi, serveCommonHid, serveIotManager } from '@/simulator/services/local-services'
import { memoryFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { rulesFor, type ServicePorts } from '@/simulator/services/port-rules'
import { type SimulatedDeviceName, simulatedDevices } from '@/simulator/devices/simulated-devices'
import { aiAt, cloudAt } from '@/simulator/stand-ins'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { versionServer } from '@/simulator/cloud/version-server'
import { webFiles } from '@/simulator/web-files'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { watchPolicy } from './obeys-policy'
import { communityFile } from './prepare'

interface Options {
  /** How the page reaches its devices: through the browser or through the local services. */
  link: 'browser' | 'services'
  /** The built page, a folder of dist. */
  edition: 'web' | 'web-Full'
  /**
   * Whether the user let the page use all devices on an earlier visit, and the browser knows them by their serial numbers.
   * Else each has to be chosen, and one without a serial number again once it was unplugged.
   */
  permitted: boolean
}

interface Harness {
  web: LocalServer
  ports: UsbPorts
  /** What the user of the browser lets the page use. */
  choices: BrowserChoices
  keyboard: SimulatedMagneticKeyboard
  services: { start(): Promise<void>; restartManager(): Promise<void>; end(): void }
  /** The maker's version server. */
  cloud: LocalServer
  /** The AI service. */
  ai: LocalServer
  /**
   * All of the maker's servers, with the works that made-up users share. Answers what is sent by mail, and what the
   * page's storage holds when one of them, with a long name, is signed in.
   */
  community: { mails: string[]; session: string }
  /** Another tab of the page's browser. */
  openTab: () => Promise<Page>
}

/**
 * Free ports on which this worker's local services run; its browser finds them at their usual addresses. Some tests end
 * the page's server, and have another one take its place.
 */
interface Worker {
  servicePorts: ServicePorts & { web: number; cloud: number; ai: number }
}

/**
 * Each worker has ports of its own: between two tests a service may be ended, and its port free for another one. They lie
 * below those of outgoing connections, which would take them too, and above the last one that browsers refuse to ask, 10080.
 */
let lastPort = 11_000 + 500 * Number(process.env.TEST_PARALLEL_INDEX ?? 0) + Math.floor(Math.random() * 400)

export async function freePort(): Promise<number> {
  const port = ++lastPort
  try {
    const server = await serve(port, () => {})
    server.close()
    return port
  } catch {
    return freePort()
  }
}

export const test = base.extend<Options & Harness, Worker>({
  link: ['browser', { option: true }],
  edition: ['web', { option: true }],
  permitted: [true, { option: true }],

  servicePorts: [
    async ({}, provide) => {
      await provide({
        web: await freePort(),
        hid: await freePort(),
        manager: await freePort(),
        cloud: await freePort(),
        ai: await freePort(),
        sound: await freePort(),
        display: await freePort(),
      })
    },
    { scope: 'worker' },
  ],

  launchOptions: [
    async ({ servicePorts }, provide) => {
      await provide({ executablePath: findBrowser(), args: [`--host-resolver-rules=${rulesFor(servicePorts).join()}`] })
    },
    { scope: 'worker' },
  ],

  web: async ({ link, edition, servicePorts }, provide) => {
    const standIns = { ...cloudAt(servicePorts.cloud), ...aiAt(servicePorts.ai) }
    const surroundings = { localServices: link === 'services', standIns }
    const server = await serve(servicePorts.web, webFiles(`dist/${edition}`, surroundings))
    await provide(server)
    server.close()
  },

  baseURL: async ({ web }, provide) => provide(`http://127.0.0.1:${web.port}`),

  ports: async ({}, provide) => provide(new UsbPorts()),

  choices: async ({ ports, permitted }, provide) =>
    provide(permitted ? new EarlierChoices(ports) : new BrowserChoices(ports)),

  keyboard: async ({ ports }, provide) => {
    const keyboard = simulatedDevices.keyboard(memoryFlash())
    ports.plugIn(keyboard)
    await provide(keyboard)
  },

  services: async ({ ports, servicePorts, baseURL }, provide) => {
    const isOwnOrigin = (origin: string) => [baseURL, chromiumOrigin].includes(origin)
    const tables = memoryFlash()
    const helpers = helperPrograms({ isOwnOrigin, ports: servicePorts })
    const startManager = () => serveIotManager(tables, isOwnOrigin, servicePorts.manager, helpers.start, ports)
    let running: LocalServer[] = []
    const services = {
      async start() {
        running = await Promise.all([startManager(), serveCommonHid(ports, isOwnOrigin, servicePorts.hid)])
      },
      async restartManager() {
        running.shift()?.close()
        running.unshift(await startManager())
      },
      end() {
        for (const server of running.splice(0)) server.close()
        helpers.close()
      },
    }
    await provide(services)
    services.end()
  },

  cloud: async ({ servicePorts }, provide) => {
    const server = await serve(servicePorts.cloud, versionServer())
    await provide(server)
    server.close()
  },

  ai: async ({ servicePorts, baseURL }, provide) => {
    const server = await serveAi(origin => origin === baseURL, servicePorts.ai, undefined, 5)
    await provide(server)
    server.close()
  },

  community: async ({ servicePorts, baseURL }, provide) => {
    const mails: string[] = []
    const storage = memoryFlash()
    const data: CloudData = JSON.parse(readFileSync(communityFile, 'utf8'))
    const user = data.accounts.at(-1)!
    const cookie = 'djsessionTest=made-up'
    data.sessions[cookie] = user.id
    storage.save(JSON.stringify(data))
    const isOwnOrigin = (origin: string) => origin === baseURL
    const tell = (text: string) => void mails.push(text)
    const server = await serve(servicePorts.cloud, cloudServer(versionServer(), { storage, isOwnOrigin, tell }))
    await provide({ mails, session: JSON.stringify({ user, cookie }) })
    server.close()
  },

  openTab: async ({ context, link, ports, choices }, provide) => {
    await provide(async () => {
      const tab = await context.newPage()
      if (link === 'browser') await giveHid(tab, ports, choices)
      await tab.goto('/')
      return tab
    })
  },

  page: async ({ page, link, ports, choices, services }, provide) => {
    if (link === 'services') await services.start()
    else await giveHid(page, ports, choices)
    const checkPolicy = watchPolicy(page)
    await provide(page)
    checkPolicy()
  },
})

export { expect } from '@playwright/test'

/** What a browser calls itself there. */
export const mac = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Chrome/140.0.0.0 Safari/537.36'
export const chromebook = 'Mozilla/5.0 (X11; CrOS x86_64 14541.0.0) Chrome/140.0.0.0 Safari/537.36'

export function plugIn<Name extends SimulatedDeviceName = 'keyboard'>(ports: UsbPorts, name = 'keyboard' as Name) {
  const device = simulatedDevices[name](memoryFlash()) as ReturnType<(typeof simulatedDevices)[Name]>
  ports.plugIn(device)
  return device
}

/** Puts the simulated ports in the place of the page's own HID interface. */
async function giveHid(page: Page, ports: UsbPorts, choices: BrowserChoices): Promise<void> {
  const emit = (event: HidBridgeEvent) => {
    page.evaluate(event => window.hidBridgeEvent?.(event), event).catch(() => {})
  }
  const bridge = bridgeTo(ports, emit, choices)
  const answer = (call: keyof HidBridge, ...data: unknown[]) => answerOf(bridge, call, data)
  await page.exposeFunction('hidBridge', answer)
  await page.addInitScript({ path: 'dist/simulator/browser-hid.js' })
}

/** Presses "Choose device" and picks one in the browser's own window, by the name that it has there, or the only one. */
export async function chooseDevice(page: Page, name: string | RegExp = /^(?!Cancel$)/): Promise<void> {
  await page.getByRole('button', { name: 'Choose device' }).click()
  await page.getByRole('dialog', { name: 'Browser' }).getByRole('button', { name }).click()
}
