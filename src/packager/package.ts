/*
 * Makes the desktop packages of one edition: it builds the page, gathers the program in a folder,
 * zips that folder as an update and lets electron-builder make the installer from it. The switches
 * are read once, and the edition's folder and the output paths that follow from them are shared by
 * all functions here. The program folder has to be complete before the update and the builder,
 * which both read it. An error on the way ends the process with its message and code 1; mere gaps
 * are printed at the end.
 */
import { execFileSync } from 'node:child_process'
import { createPrivateKey, createPublicKey, sign } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { basename, join, resolve } from 'node:path'
import { loadEnv } from 'vite'
import { companyFolder, driverAppName, expectedMacBundleId, type MainCompanyConfig } from '@/main/company-config'
import { missingIn } from './edition-checks'
import { buildEdition, companyOf, PREFIX } from './editions'
import { makeProgramFolder } from './program-folder'
import { readSwitches } from './switches'
import { untranslated } from './texts.js'
import { updatePackage } from './update-package'

/**
 * Named with its exact version, so that npm doesn't pick a newer builder from one day to the next.
 */
const BUILDER = 'electron-builder@26.18.1'

const settings = readSwitches({
  edition: { type: 'string' },
  services: { type: 'string' },
  native: { type: 'string' },
  system: { type: 'string' },
  unpacked: { type: 'boolean', default: false },
  runtime: { type: 'string' },
})

const company = companyOf(settings.edition)
/**
 * Each edition has its own output folder, so emptying it leaves the packages of the others alone.
 */
const output = resolve('dist/packages', settings.edition ?? 'own')
const program = join(output, 'program')

const readJson = (path: string) => JSON.parse(readFileSync(path, 'utf8'))

function chosenSystem(): 'win' | 'mac' {
  // Undefined on Linux, where only an unpacked folder for a system named by the switch can be
  // made.
  const own = { win32: 'win', darwin: 'mac' }[process.platform as string]
  const system = settings.system ?? own
  // On Windows, "win" passes with or without "--unpacked", while "mac" passes only with it.
  if ((system === 'win' || system === 'mac') && (system === own || settings.unpacked)) return system
  throw new Error('An installer is made on its own system. "--system win --unpacked", or mac, makes a folder anywhere.')
}

/**
 * The last part of the company path is the edition's folder name, so an edition is not compared
 * with itself. The build's own folder may have no such prefix, and then nothing is left out.
 */
const otherEditions = () => readdirSync('company').filter(name => name.startsWith(PREFIX) && name !== basename(company))

const configOf = (folder: string): MainCompanyConfig => readJson(`company/${folder}/CONFIG.json`)

/** Of two programs with one id, the second replaces the first. */
function checkId(config: MainCompanyConfig): void {
  const file = `${company}/CONFIG.json`
  const id = expectedMacBundleId(config)
  // Only an edition chosen by name has to state its id. expectedMacBundleId gives one even without
  // the field, which the message offers for programs that users have already.
  if (!config.macBundleId && company !== companyFolder) {
    const example = `such as "com.example.driver", or "${id}" if users have the program already`
    throw new Error(`${file} needs a "macBundleId" of its own, ${example}`)
  }
  const twin = otherEditions().find(name => expectedMacBundleId(configOf(name)) === id)
  if (twin) throw new Error(`${file} needs a "macBundleId" of its own: "${id}" is that of ${twin}`)
}

/** Certificates are settings of the machine, which the builder reads by itself. */
const hasCertificate = ['CSC_LINK', 'CSC_NAME', 'WIN_CSC_LINK'].some(name => process.env[name])

/** The program stays a folder of files, and belongs to one user: updates replace them one by one. */
function builderSettings(config: MainCompanyConfig) {
  // Without its ending: each system's settings add ".ico" or ".icns".
  const icon = resolve(company, 'APP')
  return {
    appId: expectedMacBundleId(config),
    productName: driverAppName({ name: 'Driver' }, config),
    asar: false,
    npmRebuild: false,
    electronVersion: readJson('package.json').devDependencies.electron,
    ...(settings.runtime && { electronDist: resolve(settings.runtime) }),
    directories: { output },
    files: ['**/*'],
    publish: null,
    // Other programs could use what this one may do, such as watching the keyboard on macOS.
    electronFuses: {
      runAsNode: false,
      enableNodeOptionsEnvironmentVariable: false,
      enableNodeCliInspectArguments: false,
    },
    win: {
      icon: `${icon}.ico`,
      target: settings.unpacked ? 'dir' : 'nsis',
      // Needs a program of Windows.
      signAndEditExecutable: process.platform === 'win32',
    },
    nsis: { oneClick: true, perMachine: false },
    mac: {
      icon: `${icon}.icns`,
      target: settings.unpacked ? 'dir' : { target: 'dmg', arch: ['x64', 'arm64'] },
      // Newer Macs start nothing without any signature.
      ...(!hasCertificate && { identity: '-' }),
    },
  }
}

function runBuilder(system: 'win' | 'mac', config: MainCompanyConfig): void {
  const path = join(output, 'builder.json')
  writeFileSync(path, JSON.stringify(builderSettings(config), null, 2))
  const builder = ['electron-builder', `--${system}`, '--projectDir', program, '--config', path]
  // npm sets npm_execpath for the scripts it runs, so this one has to be started through npm.
  // Running npm's own file with the current Node needs no shell, which keeps paths with spaces
  // whole on every system.
  const npm = [process.env.npm_execpath!, 'exec', '--yes', `--package=${BUILDER}`, '--', ...builder]
  // Throws when the builder fails, which ends the run before any gaps are told.
  execFileSync(process.execPath, npm, { stdio: 'inherit' })
}

/** What the version server offers to installed programs, with the signature beside it. */
function makeUpdate({ updatePublicKey }: MainCompanyConfig): void {
  const file = join(output, 'application.zip')
  const data = updatePackage(program)
  writeFileSync(file, data)
  const keyFile = process.env.UPDATE_SIGNING_KEY
  // Without a key the zip still stands there, but has no signature; tellOfGaps says so later.
  if (!keyFile) return
  const key = createPrivateKey(readFileSync(keyFile))
  // The public half is derived from the signing key, so it can be compared with the edition's
  // field, or shown for copying when that field is empty.
  const publicKey = createPublicKey(key).export({ type: 'spki', format: 'pem' }).toString()
  if (!updatePublicKey) {
    const line = `"updatePublicKey": ${JSON.stringify(publicKey)}`
    throw new Error(`${company}/CONFIG.json needs the public half of the key that UPDATE_SIGNING_KEY names: ${line}`)
  }
  // The exported PEM ends with a line break, which the text in CONFIG.json may lack.
  if (publicKey.trim() !== updatePublicKey.trim()) {
    throw new Error(`The key of UPDATE_SIGNING_KEY is not the one that ${company}/CONFIG.json has as updatePublicKey`)
  }
  // The signature covers the bytes of the zip as written. The installed program fetches it from
  // the package's address with ".sig" added and verifies it in the same way, with no digest named,
  // so both sides have to change together.
  writeFileSync(`${file}.sig`, sign(null, data, key))
}

/** What the packages lack, and users would miss. */
function tellOfGaps(config: { company: string; newSingleDriver?: boolean }): void {
  // loadEnv gets the same mode that a named edition is built with, and answers the settings that
  // begin with VITE_, the prefix missingIn looks for.
  for (const gap of missingIn('desktop program', config, loadEnv(settings.edition ?? 'production', '.')))
    console.log(gap)
  // Some need it: it also decides which devices an edition offers.
  const twin = otherEditions().find(name => configOf(name).company === config.company)
  if (twin) console.log(`${twin} has the same "company": the version server can't tell its program from this one.`)
  if (!settings.services) console.log('The program reaches no device: "--services" names no local services.')
  if (!settings.native) console.log('The program does not run on macOS: "--native" names no folder.')
  if (!hasCertificate)
    console.log('The program is not signed: the settings CSC_LINK and CSC_KEY_PASSWORD name no certificate.')
  if (!process.env.UPDATE_SIGNING_KEY)
    console.log('The update is not signed, and no program takes it: UPDATE_SIGNING_KEY names no key.')
}

function makePackages(): void {
  // Asked first, so that a wrong system is refused before the long build.
  const system = chosenSystem()
  buildEdition(settings.edition)
  const config = readJson(join(company, 'CONFIG.json'))
  // Before the output is emptied: an edition with a refused id keeps its earlier packages.
  checkId(config)
  rmSync(output, { recursive: true, force: true })
  mkdirSync(output, { recursive: true })
  makeProgramFolder(program, settings)
  // Before the builder, so that a signing key that doesn't match stops the run before an installer
  // is made.
  makeUpdate(config)
  runBuilder(system, config)
  tellOfGaps(config)
  const texts = untranslated()
  if (texts.length) console.log(['Texts that are still in English:', ...texts].join('\n  '))
  const { version } = readJson('package.json')
  if (config.appVersion && config.appVersion !== version)
    console.log(`The program calls itself ${config.appVersion}, as "appVersion" says; package.json has ${version}.`)
  // An empty appVersion counts as none, and the version of package.json is told instead.
  console.log(`The packages of version ${config.appVersion || version} are in ${output}`)
}

try {
  makePackages()
} catch (error) {
  // The message alone, as these errors are written for whoever makes the packages.
  console.error((error as Error).message)
  process.exit(1)
}
