/*
 * Runs upgradeSoftware and finishUpgrade on a real temporary folder and local HTTP servers, with a
 * fake operating system and a file system that can be cut off after a set number of changes.
 * Before each test, install lays out a fresh installation; the tests then offer packages and
 * compare the outcome and the folder with what stood there before. Folder, platform, servers and
 * progress are shared by hooks, helpers and tests, so the tests must run one after another.
 */
import { strToU8, zipSync, type Zippable } from 'fflate'
import { generateKeyPairSync, sign } from 'node:crypto'
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { type CloudSettings, cloudServer } from '@/simulator/cloud/cloud-server'
import { noFlash } from '@/simulator/devices/firmware'
import { type LocalServer, serve } from '@/simulator/services/local-server'
import { FakePlatform } from './fake-platform.test-support'
import { finishUpgrade, upgradeSoftware } from './self-update'

/** How many more changes the file system takes before the program is killed. From then on it does nothing at all. */
const disk = vi.hoisted(() => ({ stepsLeft: Infinity }))

type Call = (path: string, ...parameters: unknown[]) => Promise<unknown>

/** What a change that is cut off leaves behind. */
const halfDone: Record<string, (path: string, content: unknown) => unknown> = {
  // Only the first five characters arrive, as when a program dies while writing.
  writeFile: (path, content) => writeFileSync(path, String(content).slice(0, 5)),
  // Clearing the update's working folder stops with just new/dist gone, so a later start finds a
  // package with a part missing.
  rm: path => path.endsWith('.update') && rmSync(join(path, 'new/dist'), { recursive: true, force: true }),
}

// Only the promise functions are replaced. The synchronous ones of node:fs go on working after a
// kill, which the helpers and checks here rely on. Vitest moves this call above the imports, so
// the state it uses has to come from vi.hoisted.
vi.mock('node:fs/promises', async original => {
  const real = await original<Record<string, Call>>()
  const killable = (name: string, steps: number): Call =>
    async function (...parameters) {
      // A change costs one step and a read none. With stepsLeft at 2, two changes pass and the
      // third is cut off; reads still pass at 0. Infinity never runs down, so nothing is killed
      // unless a test asks for it.
      if (disk.stepsLeft >= steps) {
        disk.stepsLeft -= steps
        return real[name](...parameters)
      }
      // Only the change that meets the kill is left half done. After that stepsLeft is -1, which
      // refuses reads as well.
      if (disk.stepsLeft === 0) halfDone[name]?.(parameters[0], parameters[1])
      disk.stepsLeft = -1
      throw new Error('Killed')
    }
  const changes = ['chmod', 'mkdir', 'rename', 'rm', 'writeFile'].map(name => [name, killable(name, 1)])
  const reads = ['readFile', 'stat'].map(name => [name, killable(name, 0)])
  return { ...real, ...Object.fromEntries([...changes, ...reads]) }
})

const filesIn = (path: string) =>
  readdirSync(path, { recursive: true, encoding: 'utf8' }).filter(name => statSync(join(path, name)).isFile())

const { privateKey, publicKey } = generateKeyPairSync('ed25519')
const key = publicKey.export({ type: 'spki', format: 'pem' }).toString()

/**
 * The new packages hold no dist/old.js, so its absence afterwards shows that dist was replaced as
 * a whole, not merged.
 */
const installed = {
  'APPVersion.json': '{ "APPVersion": "3.2.22", "IOTVersion": "100", "IOTMacVersion": "100" }',
  'package.json': '{}',
  'dist/index.html': 'old',
  'dist/old.js': 'old',
  'company/CONFIG.json': '{}',
  iot_driver: 'old',
}

let folder: string
let platform: FakePlatform
let servers: LocalServer[] = []
let progress: number[] = []

function install(): void {
  folder = mkdtempSync(join(tmpdir(), 'update-'))
  for (const [name, text] of Object.entries(installed)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true })
    writeFileSync(join(folder, name), text)
  }
  // Process 5 is the running driver, which an update has to end.
  platform = new FakePlatform('mac', new Map([[5, { program: 'iot_driver', port: 3814 }]]))
  progress = []
}

const remove = () => rmSync(folder, { recursive: true, force: true })

vi.spyOn(console, 'error').mockImplementation(() => {})

beforeEach(install)
afterEach(() => {
  // Taking the servers out of the list while closing them keeps the next test from closing them
  // again.
  for (const server of servers.splice(0)) server.close()
  remove()
})

/** What stands in the application's folder. */
function contents(): Record<string, string> {
  // The update's working folder is left out, so that the program alone is compared.
  const files = filesIn(folder).filter(name => !name.startsWith('.update'))
  return Object.fromEntries(files.map(name => [name, readFileSync(join(folder, name), 'utf8')]))
}

async function start(listener: Parameters<typeof serve>[1]): Promise<string> {
  const server = await serve(0, listener)
  servers.push(server)
  return `http://127.0.0.1:${server.port}`
}

/** Offers a package with the maker's signature. */
async function offer(files: Zippable): Promise<string> {
  const data = zipSync(files)
  // Ed25519 hashes the data itself, so no digest is named.
  const signature = sign(null, data, privateKey)
  const address = await start(({ url }, response) => void response.end(url!.endsWith('.sig') ? signature : data))
  return `${address}/package.zip`
}

const installation = () => ({ platform, appFolder: folder, userFolder: folder })

const upgrade = (address: string, iot?: string, publicKey: string | undefined = key) =>
  upgradeSoftware(
    installation(),
    { address, iot: iot ? { address: iot, version: 'v223.1' } : undefined },
    publicKey,
    share => progress.push(share),
  )

describe('an update', () => {
  it('brings the new version and the new driver, and leaves nothing of the old folders', async () => {
    // The server keeps this object, and the test changes its signingKey between requests: first
    // none, then a stranger's, then the right one.
    const settings: CloudSettings = { storage: noFlash, isOwnOrigin: () => false, tell: () => {} }
    const cloud = await start(cloudServer(() => {}, settings))
    const packages = [`${cloud}/download/application.zip`, `${cloud}/download/iot-driver`] as const

    expect(await upgrade(...packages)).toBe('forged')
    expect(contents()).toEqual(installed)
    settings.signingKey = generateKeyPairSync('ed25519').privateKey
    expect(await upgrade(...packages)).toBe('forged')
    expect(contents()).toEqual(installed)

    settings.signingKey = privateKey
    expect(await upgrade(...packages, '')).toBe('no-key')
    expect(contents()).toEqual(installed)

    expect(await upgrade(...packages)).toBe('installed')
    const { 'APPVersion.json': versions, ...files } = contents()
    // The driver version v223.1 is noted as 223, under the Mac name because the fake platform is a
    // Mac.
    expect(JSON.parse(versions)).toEqual({ APPVersion: '99.0.0', IOTMacVersion: '223' })
    expect(files).toEqual({
      'package.json': '{ "version": "99.0.0" }',
      'dist/index.html': '<title>99.0.0</title>',
      'company/CONFIG.json': '{}',
      iot_driver: 'The next driver support',
    })
    // The installed driver was written without execute rights, so all three bits must come from
    // the update.
    expect([platform.processes.size, statSync(join(folder, 'iot_driver')).mode & 0o111]).toEqual([0, 0o111])
    // Progress reaches 1 once, at the very end, although two packages are fetched.
    expect([progress.at(-1), progress.filter(share => share === 1)]).toEqual([1, [1]])
    expect(readdirSync(folder)).not.toContain('.update')
  })

  // In the case that fails half way, package.json/a.txt needs a folder where a file stands, so
  // what was already replaced has to be put back. Version 3.2.9 is older than 3.2.22 only when the
  // parts are compared as numbers; as text it would be newer.
  it.each<[string, Zippable, string?]>([
    ['leaves the folder', { 'dist/index.html': strToU8('new'), '../outside.txt': strToU8('new') }],
    ['leaves it on Windows', { 'dist/index.html': strToU8('new'), 'dist\\..\\..\\outside.txt': strToU8('new') }],
    ['does not fit half way', { 'dist/index.html': strToU8('new'), 'package.json/a.txt': strToU8('new') }, 'in-use'],
    ['is empty', {}],
    [
      'is for another edition',
      { 'CurrentCompany.json': strToU8('{ "currentCompany": "Other" }'), 'dist/a.js': strToU8('new') },
      'other-edition',
    ],
    ['is older', { 'APPVersion.json': strToU8('{ "APPVersion": "3.2.9" }'), 'dist/a.js': strToU8('old') }, 'older'],
  ])('that %s changes nothing', async (_, files, outcome = 'damaged') => {
    expect(await upgrade(await offer(files))).toBe(outcome)
    expect(contents()).toEqual(installed)
  })

  // A cut connection says nothing about who signed the package, so it must count as a network
  // failure.
  it('whose signature is lost on the way is not called forged', async () => {
    const address = await start(({ url }, response) => {
      if (url!.endsWith('.sig')) response.destroy()
      else response.end('A package')
    })
    expect(await upgrade(address)).toBe('unreachable')
    expect(contents()).toEqual(installed)
  })

  it('comes from nowhere unprotected, and ends only what belongs to it', async () => {
    expect(await upgrade('http://example.org/application.zip')).toBe('unreachable')
    platform.processes.set(6, { program: 'somebody else', port: 3814 })
    expect(await upgrade(await offer({ 'package.json': strToU8('new') }))).toBe('installed')
    expect([...platform.processes.keys()]).toEqual([6])
    expect(contents()).toEqual({ ...installed, 'package.json': 'new' })
  })

  // An empty file is no valid JSON, so there is no installed version to compare with, and that
  // must not block the update.
  it('renews an installation whose notes are damaged', async () => {
    writeFileSync(join(folder, 'APPVersion.json'), '')
    expect(await upgrade(await offer({ 'APPVersion.json': strToU8('{ "APPVersion": "3.3.0" }') }))).toBe('installed')
  })

  // An update that gets through drops dist/old.js and keeps the other files that the package
  // doesn't replace.
  const { 'dist/old.js': _, ...kept } = installed
  const fresh = { 'dist/index.html': 'new', 'package.json': 'new', 'added.txt': 'new' }
  // The first package may end as the old or the new program. The second can't fit, since
  // iot_driver is a file and not a folder, so only the old program may remain.
  it.each<[string, Record<string, string>, Record<string, string>[]]>([
    ['', fresh, [installed, { ...kept, ...fresh }]],
    [' on its way back', { ...fresh, 'iot_driver/a.txt': 'new' }, [installed]],
  ])(
    'that is killed%s leaves a whole program after the next start, whatever step it was at',
    async (_, files, whole) => {
      const address = await offer(
        Object.fromEntries(Object.entries(files).map(([name, text]) => [name, strToU8(text)])),
      )
      const outcomes = new Set<unknown>()
      // Each round starts from a fresh installation and allows one change more than the last,
      // until an update runs through without being killed.
      for (let steps = 0, isKilled = true; isKilled; steps++) {
        remove()
        install()
        disk.stepsLeft = steps
        await upgrade(address)
        isKilled = disk.stepsLeft < 0
        // Right after the kill, package.json must be there in full, either old or new.
        expect([installed['package.json'], 'new']).toContain(readFileSync(join(folder, 'package.json'), 'utf8'))
        // The next start is killed as well, ever later.
        for (let more = 0; disk.stepsLeft < 0; more++) {
          // Unlike the rounds outside, each retry goes on from what the last one left. The loop
          // ends with the first start that isn't killed.
          disk.stepsLeft = more
          // A start that is killed may reject, which is expected here.
          await finishUpgrade(installation()).catch(() => {})
          expect(readdirSync(folder)).toContain('package.json')
        }
        // Without this, the steps left over would cut off the updates of later tests.
        disk.stepsLeft = Infinity
        expect(whole).toContainEqual(contents())
        expect(readdirSync(folder)).not.toContain('.update')
        outcomes.add(contents()['package.json'])
      }
      // Shows that the kills really led to each permitted ending: both old and new for the first
      // package, old alone for the second.
      expect(outcomes.size).toBe(whole.length)
    },
    // A thousand starts and more, all on the disk.
    180_000,
  )
})
