import { spawn } from 'node:child_process'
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
  pack(settings?: Record<string, string>): Promise<string>
}

const CONFIG = 'company/company_Acme/CONFIG.json'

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
    const project = testInfo.outputPath('project')
    const own = ['vite.config.ts', 'index.html', 'package.json', 'package-lock.json', 'APPVersion.json', 'company']
    for (const name of own) cpSync(name, join(project, name), { recursive: true })
    mkdirSync(join(project, 'dist'))
    for (const name of ['src', 'public', 'node_modules', 'dist/programs', 'dist/starter', 'dist/preload'])
      symlinkSync(resolve(name), join(project, name))
    cpSync('company/company_Full', join(project, 'company/company_Acme'), { recursive: true })
    const write = (file: string, content: object) => writeFileSync(join(project, file), JSON.stringify(content))
    write(CONFIG, config)
    // It would download what it packs.
    const builder = join(project, 'builder.cjs')
    writeFileSync(builder, '')
    await provide({
      project,
      edit: (file, changes) => write(file, { ...JSON.parse(readFileSync(join(project, file), 'utf8')), ...changes }),
      async pack(settings) {
        const args = ['dist/programs/package.js', '--edition', 'Acme', '--system', 'win', '--unpacked']
        const env = { ...process.env, npm_execpath: builder, ...settings }
        const packager = spawn(process.execPath, args, { cwd: project, env })
        return (await Promise.all([text(packager.stdout), text(packager.stderr)])).join('')
      },
    })
  },
})

const mistakes: { changes?: object; without?: string; told: string }[] = [
  { without: 'icon.svg', told: 'company/company_Acme lacks icon.svg' },
  { without: 'APP.icns', told: 'company/company_Acme lacks APP.icns' },
  { changes: { displayName: '' }, told: `${CONFIG} needs "company", "displayName"` },
  { changes: { language: ['German', '英语'] }, told: 'no language "German". There are: ' },
  { changes: { currentLanguage: '日语' }, told: '"currentLanguage" is "日语", which "language" does not offer' },
  { changes: { macBundleId: undefined }, told: `${CONFIG} needs a "macBundleId" of its own` },
  { changes: { macBundleId: 'com.kelvoran.driver.lumis' }, told: 'is that of company_TorvenLumis' },
]

for (const { changes = {}, without, told } of mistakes) {
  test(`no edition is packed while ${told}`, async ({ maker }) => {
    maker.edit(CONFIG, changes)
    if (without) rmSync(join(maker.project, 'company/company_Acme', without))
    const answer = await maker.pack()
    expect(answer).toContain(told)
    expect(answer).not.toContain('The packages')
  })
}

test('an edition has its own name, folder and version, and its maker reads what it lacks', async ({ maker, page }) => {
  maker.edit('package.json', { version: '4.5.6' })
  const answer = await maker.pack({ VITE_SHARE_SERVER: 'https://share.example' })
  for (const told of ['asks VITE_WEB_SHARE_SERVER', 'none: VITE_VERSION_SERVER', '"--services"', 'version 4.5.6'])
    expect(answer).toContain(told)

  const program = join(maker.project, 'dist/packages/Acme/program')
  const read = (file: string) => JSON.parse(readFileSync(join(program, file), 'utf8'))
  expect(read('package.json')).toMatchObject({ name: 'com.acme.studio', productName: 'Acme Studio' })
  expect(read('APPVersion.json').APPVersion).toBe('4.5.6')

  const port = await freePort()
  const server = await serve(port, webFiles(join(program, 'dist'), { localServices: false, standIns: {} }))
  await page.goto(`http://127.0.0.1:${port}`)
  await expect(page).toHaveTitle('Acme Studio')
  await expect(page.getByRole('banner')).toContainText('Acme Studio')
  await expect(page.locator('footer')).toHaveText('© AcmeTest tool')
  server.close()
})
