/*
 * Prepares a machine for the browser tests by installing Chromium and, where system packages may
 * be installed, fonts. A failed installation is only logged, because the checks at the end decide:
 * without a browser the process ends with code 1, without a Chinese font it merely warns.
 */
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { findBrowser } from '../src/simulator/chromium/find-browser.js'

function hasFont(pattern) {
  // Fonts are looked up on Linux alone. There a missing or failing fc-list counts as a missing
  // font.
  if (process.platform !== 'linux') return true
  try {
    return execFileSync('fc-list', [pattern]).length > 0
  } catch {
    return false
  }
}

/** Without one, Chinese pages show boxes and nobody sees what is cut off. */
const hasChineseFont = () => hasFont(':lang=zh')

/** Letters about as wide as those of users' systems. Those of a bare system are wider. */
const hasUsualFont = () => hasFont('Noto Sans')

const run = (command, ...args) =>
  execFileSync(command, args, {
    stdio: 'inherit',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  })

/**
 * Windows has no getuid, hence the optional call.
 */
const mayInstallPackages = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0

function installPackages() {
  const packages = [
    ...(findBrowser() ? [] : ['chromium']),
    ...(hasChineseFont() ? [] : ['fontconfig', 'fonts-noto-cjk']),
    ...(hasUsualFont() ? [] : ['fontconfig', 'fonts-noto-core']),
  ]
  if (!packages.length) return
  run('apt-get', 'update', '-qq')
  run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...packages)
}

try {
  if (mayInstallPackages) installPackages()
  else if (!findBrowser()) run('npx', 'playwright', 'install', 'chromium')
} catch (error) {
  console.error(String(error))
}

// Looks again instead of relying on the installation's result, so a browser that was there before
// suffices.
if (!findBrowser()) {
  console.error(
    'The tests need Chromium, which could not be installed. ' +
      'Install Chromium or Chrome so that it is on PATH, or name its program in the setting CHROMIUM.',
  )
  process.exit(1)
}
if (!hasChineseFont())
  console.warn('No font with Chinese characters is installed (such as fonts-noto-cjk): Chinese pages show boxes.')
