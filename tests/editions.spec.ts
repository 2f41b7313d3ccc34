/*
 * Packs or builds an invented edition, Acme, in a copy of the project and reads what the scripts
 * print. The maker fixture prepares a fresh copy for each test; edit changes its JSON files, while
 * pack and publish run child processes and answer their output as one text. A table of mistakes
 * yields one test per entry, each expecting its message and no packages. The other tests take an
 * edition that does get packed, whose files are then read and served, and a web build.
 */
import { spawn } from 'node:child_process'
import { generateKeyPairSync } from 'node:crypto'
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { text } from 'node:stream/consumers'
import { serve } from '@/simulator/services/local-server'
import { webFiles } from '@/simulator/web-files'
import { expect, freePort, test as base } from './fixtures'

interface Maker {
  /** A copy of the project, which has the edition Acme. */
  project: string
  /** Changes a JSON file of the project. */
  edit(file: string, changes: object): void
  /** Packs the program, all but the last step, and answers what its maker reads. */
  pack(settings?: Record<string, string>, switches?: string[]): Promise<string>
  /** Builds the web edition, and answers the same. */
  publish(settings: Record<string, string>): Promise<string>
}

/**
 * Relative to the project, as edit wants it. The expected messages contain the same path.
 */
const CONFIG = 'company/company_Acme/CONFIG.json'

/**
 * A configuration without mistakes. Each entry of the table departs from this, so a new required
 * field belongs here too, or the entries would fail for the wrong reason.
 */
const config = {
  company: 'Acme',
  displayName: 'Acme',
  productName: 'Acme Studio',
  language: ['英语', '德语'],
  macBundleId: 'com.acme.studio',
  footer: { copyright: '© Acme' },
}

const test = base.extend<{ maker: Maker }>({
  maker: async ({}, provide, testInfo) => {
    // The output path belongs to one test, so tests that run side by side don't change each
    // other's copy.
    const project = testInfo.outputPath('project')
    const own = ['vite.config.ts', 'index.html', 'package.json', 'package-lock.json', 'APPVersion.json', 'company']
    for (const name of own) cpSync(name, join(project, name), { recursive: true })
    mkdirSync(join(project, 'dist'))
    // Only these parts of dist are links. dist itself is a real folder, so what is packed into
    // dist/packages stays in the copy. The targets are made absolute because a relative one would
    // be looked up from the link's own folder.
    for (const name of ['src', 'public', 'node_modules', 'dist/programs', 'dist/starter', 'dist/preload'])
      symlinkSync(resolve(name), join(project, name))
    // Brings the icons and other files of an existing edition. Its CONFIG.json comes along, so the
    // one for Acme has to be written afterwards.
    cpSync('company/company_Full', join(project, 'company/company_Acme'), { recursive: true })
    const write = (file: string, content: object) => writeFileSync(join(project, file), JSON.stringify(content))
    write(CONFIG, config)
    // It would download what it packs.
    const builder = join(project, 'builder.cjs')
    writeFileSync(builder, '')
    // Reads both streams at once, so that neither fills up and blocks the child. The answer is all
    // of stdout followed by all of stderr, whatever the order in time. The exit code is not looked
    // at: a run that fails answers its text as well.
    const run = async (args: string[], settings?: Record<string, string>) => {
      const program = spawn(process.execPath, args, { cwd: project, env: { ...process.env, ...settings } })
      return (await Promise.all([text(program.stdout), text(program.stderr)])).join('')
    }
    const usual = ['--edition', 'Acme', '--system', 'win', '--unpacked']
    await provide({
      project,
      // Merges the top level only: a changed footer replaces the whole footer. JSON drops
      // undefined, so { macBundleId: undefined } writes a file without that field.
      edit: (file, changes) => write(file, { ...JSON.parse(readFileSync(join(project, file), 'utf8')), ...changes }),
      // Switches that are given replace the usual ones, and an empty list means none at all.
      pack: (settings, switches = usual) =>
        run(['dist/programs/package.js', ...switches], { npm_execpath: builder, ...settings }),
      publish: settings => run(['node_modules/vite/bin/vite.js', 'build', '--mode', 'Acme'], settings),
    })
  },
})

/**
 * One way to spoil the edition, and the text that has to be told about it. The other fields may be
 * combined; what is left out stays as the fixture made it.
 */
interface Mistake {
  changes?: object
  /**
   * A file to remove from the edition's folder.
   */
  without?: string
  /** A file that has become a copy of another. */
  copied?: [from: string, to: string]
  settings?: Record<string, string>
  switches?: string[]
  told: string
}

/**
 * A valid key of the wrong kind. It differs each time the tests are loaded, so it must not get
 * into a test's title.
 */
const privateKey = generateKeyPairSync('ed25519').privateKey.export({ type: 'pkcs8', format: 'pem' })

/**
 * Misspelt names such as curentLanguage, VITE_ACOUNT_SERVER and --editon are the mistakes
 * themselves and have to stay. An example of another kind: config offers 英语 and 德语, so a
 * currentLanguage of 日语 is answered with "which "language" does not offer".
 */
const mistakes: Mistake[] = [
  { without: 'icon.svg', told: 'company/company_Acme lacks icon.svg' },
  { without: 'APP.icns', told: 'company/company_Acme lacks APP.icns' },
  { copied: ['APP.png', 'APP.ico'], told: 'APP.ico is a picture of another format' },
  { changes: { curentLanguage: '英语' }, told: 'there is no field "curentLanguage"' },
  { changes: { newSingleDriver: 'false' }, told: '"newSingleDriver" has to be true or false' },
  { changes: { footer: { lab: { name: 'Lab' } } }, told: '"footer.lab" has to be an object' },
  {
    changes: { iotDownloadUrl: 'http://acme.example' },
    told: '"iotDownloadUrl" has to be an address that begins with',
  },
  { changes: { appVersion: '1.0' }, told: '"appVersion" has to be three numbers' },
  { changes: { updatePublicKey: privateKey }, told: '"updatePublicKey" has to be a public key' },
  { changes: { displayName: '' }, told: `${CONFIG} needs "company", "displayName"` },
  { changes: { language: ['German', '英语'] }, told: 'no language "German". There are: ' },
  { changes: { currentLanguage: '日语' }, told: '"currentLanguage" is "日语", which "language" does not offer' },
  { changes: { macBundleId: undefined }, told: `${CONFIG} needs a "macBundleId" of its own` },
  { changes: { macBundleId: 'com.kelvoran.driver.lumis' }, told: 'is that of company_TorvenLumis' },
  { settings: { VITE_ACOUNT_SERVER: 'https://acme.example' }, told: 'Nothing reads the setting VITE_ACOUNT_SERVER' },
  { settings: { VITE_AI_SERVER: 'http://acme.example' }, told: 'VITE_AI_SERVER has to be an address that begins with' },
  { switches: ['--editon', 'Acme'], told: "Unknown option '--editon'" },
  { settings: { npm_config_edition: 'Acme' }, switches: [], told: 'npm kept "--edition" for itself' },
]

for (const { changes = {}, without, copied, settings, switches, told } of mistakes) {
  // Playwright wants titles that differ, so no two entries may have the same told.
  test(`no edition is packed while ${told}`, async ({ maker }) => {
    maker.edit(CONFIG, changes)
    const folder = join(maker.project, 'company/company_Acme')
    if (without) rmSync(join(folder, without))
    if (copied) cpSync(join(folder, copied[0]), join(folder, copied[1]))
    const answer = await maker.pack(settings, switches)
    expect(answer).toContain(told)
    // Telling the mistake is not enough; the packing must not go on to its report of packages.
    expect(answer).not.toContain('The packages')
  })
}

test('an edition has its own name, folder and version, and its maker reads what it lacks', async ({ maker, page }) => {
  maker.edit('package.json', { version: '4.5.6' })
  // Gives two editions the same company. That is told, too, but unlike the mistakes above it
  // doesn't stop the packing.
  maker.edit('company/company_Full/CONFIG.json', { company: 'Acme' })
  const answer = await maker.pack()
  for (const told of ['none: VITE_VERSION_SERVER', '"--services"', 'company_Full has the same', 'version 4.5.6'])
    expect(answer).toContain(told)

  const program = join(maker.project, 'dist/packages/Acme/program')
  const read = (file: string) => JSON.parse(readFileSync(join(program, file), 'utf8'))
  expect(read('package.json')).toMatchObject({ name: 'com.acme.studio', productName: 'Acme Studio' })
  // The version was changed in package.json alone, so the packing has to carry it over into
  // APPVersion.json.
  expect(read('APPVersion.json').APPVersion).toBe('4.5.6')

  const port = await freePort()
  const server = await serve(port, webFiles(join(program, 'dist'), { localServices: false, standIns: {} }))
  await page.goto(`http://127.0.0.1:${port}`)
  await expect(page).toHaveTitle('Acme Studio')
  await expect(page.getByRole('banner')).toContainText('Acme Studio')
  await expect(page.locator('footer')).toHaveText('© AcmeTest tool')
  server.close()
})

test('a web edition says in the end what it lacks', async ({ maker }) => {
  const answer = await maker.publish({ VITE_SHARE_SERVER: 'https://share.example' })
  // Without trim the final line break would yield an empty last entry, and slice(-2) would miss
  // the line about the servers.
  const [servers, downloads] = answer.trim().split('\n').slice(-2)
  // VITE_SHARE_SERVER was set, yet the web edition still lacks a setting of its own.
  expect(servers).toContain('VITE_WEB_SHARE_SERVER')
  expect(downloads).toContain('"iotDownloadUrl"')
})
