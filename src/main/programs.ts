import { existsSync } from 'node:fs'
import { type Platform, runPowerShell } from './platform'

/** Whether the program has started. It gets no arguments. */
export async function openExe(
  platform: Platform,
  path: string,
  { detached = true, startLogListener = false } = {},
): Promise<boolean> {
  if (!existsSync(path)) return false
  return platform.start(path, { detached, isOutputRead: startLogListener }).then(
    () => true,
    () => false,
  )
}

export const openExeWithShell = (platform: Platform, path: string): Promise<boolean> =>
  platform.openPath(path).then(
    problem => problem === '',
    () => false,
  )

/** The product version of a program, or nothing when it doesn't tell one. */
export async function getExeVersion(platform: Platform, path: string): Promise<string | undefined> {
  const script = '(Get-Item -LiteralPath $env:PROGRAM_PATH).VersionInfo.ProductVersion'
  const asked =
    platform.system === 'mac'
      ? platform.run(path, ['--version'])
      : runPowerShell(platform, script, { PROGRAM_PATH: path })
  return (await asked.catch(() => '')).trim() || undefined
}

/** Asked of the system, because a page may still count in the time zone in which it was opened. */
export async function readLocalTime(platform: Platform): Promise<string | undefined> {
  // Some regions count years in a calendar of their own.
  const script = "(Get-Date).ToString('yyyy,MM,dd,HH,mm,ss', [Globalization.CultureInfo]::InvariantCulture)"
  const asked =
    platform.system === 'mac' ? platform.run('date', ['+%Y,%m,%d,%H,%M,%S']) : runPowerShell(platform, script)
  return (await asked.catch(() => '')).trim() || undefined
}
