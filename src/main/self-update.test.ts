import { strToU8, zipSync, type Zippable } from 'fflate'
import { generateKeyPairSync } from 'node:crypto'
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { type CloudSettings, cloudServer } from '@/simulator/cloud-server'
import { noFlash } from '@/simulator/firmware'
import { type LocalServer, serve } from '@/simulator/local-server'
import { FakePlatform } from './fake-platform.test-support'
import { upgradeSoftware } from './self-update'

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

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'update-'))
  for (const [name, text] of Object.entries(installed)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true })
    writeFileSync(join(folder, name), text)
  }
  platform = new FakePlatform('mac', new Map([[5, { program: 'iot_driver', port: 3814 }]]))
  progress = []
})
afterEach(() => {
  for (const server of servers.splice(0)) server.close()
  rmSync(folder, { recursive: true, force: true })
})

/** What stands in the application's folder. */
function contents(): Record<string, string> {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  const files = names.filter(name => !name.startsWith('.update') && statSync(join(folder, name)).isFile())
  return Object.fromEntries(files.map(name => [name, readFileSync(join(folder, name), 'utf8')]))
}

async function start(listener: Parameters<typeof serve>[1]): Promise<string> {
  const server = await serve(0, listener)
  servers.push(server)
  return `http://127.0.0.1:${server.port}`
}

const upgrade = (address: string, publicKey?: string, iot?: string) =>
  upgradeSoftware(
    { platform, appFolder: folder, userFolder: folder },
    { address, iot: iot ? { address: iot, version: 'v223.1' } : undefined },
    publicKey,
    share => progress.push(share),
  )

describe('an update', () => {
  it('brings the new version and the new driver, and leaves nothing of the old folders', async () => {
    const settings: CloudSettings = { storage: noFlash, isOwnOrigin: () => false, tell: () => {} }
    const { privateKey, publicKey } = generateKeyPairSync('ed25519')
    const pem = publicKey.export({ type: 'spki', format: 'pem' }).toString()
    const cloud = await start(cloudServer(() => {}, settings))
    const packages = [`${cloud}/download/application.zip`, pem, `${cloud}/download/iot-driver`] as const

    expect(await upgrade(...packages)).toBe(false)
    expect(contents()).toEqual(installed)
    settings.signingKey = generateKeyPairSync('ed25519').privateKey
    expect(await upgrade(...packages)).toBe(false)
    expect(contents()).toEqual(installed)

    settings.signingKey = privateKey
    expect(await upgrade(...packages)).toBe(true)
    const { 'APPVersion.json': versions, ...files } = contents()
    expect(JSON.parse(versions)).toEqual({ APPVersion: '3.3.0', IOTMacVersion: '223' })
    expect(files).toEqual({
      'package.json': '{ "version": "3.3.0" }',
      'dist/index.html': '<title>3.3.0</title>',
      'company/CONFIG.json': '{}',
      iot_driver: 'The next driver support',
    })
    expect([platform.processes.size, statSync(join(folder, 'iot_driver')).mode & 0o111]).toEqual([0, 0o111])
    expect([progress.at(-1), progress.filter(share => share === 1)]).toEqual([1, [1]])
    expect(readdirSync(folder)).not.toContain('.update')
  })

  it.each<[string, Zippable]>([
    ['leaves the folder', { 'dist/index.html': strToU8('new'), '../outside.txt': strToU8('new') }],
    ['leaves it on Windows', { 'dist/index.html': strToU8('new'), 'dist\\..\\..\\outside.txt': strToU8('new') }],
    ['does not fit half way', { 'dist/index.html': strToU8('new'), 'package.json/a.txt': strToU8('new') }],
    ['is empty', {}],
  ])('that %s changes nothing', async (_, files) => {
    const address = await start((_, response) => void response.end(zipSync(files)))
    expect(await upgrade(address)).toBe(false)
    expect(contents()).toEqual(installed)
  })

  it('comes from nowhere unprotected, and ends only what belongs to it', async () => {
    expect(await upgrade('http://example.org/application.zip')).toBe(false)
    platform.processes.set(6, { program: 'somebody else', port: 3814 })
    const address = await start((_, response) => void response.end(zipSync({ 'package.json': strToU8('new') })))
    expect(await upgrade(address)).toBe(true)
    expect([...platform.processes.keys()]).toEqual([6])
    expect(contents()).toEqual({ ...installed, 'package.json': 'new' })
  })
})
