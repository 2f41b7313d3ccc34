/** What the main process asks of the operating system, beside its file system. */
export interface Platform {
  system: 'mac' | 'windows' | 'other'
  /** Runs a program to its end, without a shell and out of sight. Answers its output, and rejects when it fails. */
  run(program: string, args: string[], environment?: Record<string, string>): Promise<string>
  /** Settles once the program has started, or could not. A detached one outlives the application. */
  start(path: string, options: { detached: boolean; isOutputRead: boolean }): Promise<void>
  /** Opens a file as a double click would. Answers what went wrong, or an empty text. */
  openPath(path: string): Promise<string>
}

/** Takes no profile and no policy of the user's into account. What is not a number reaches a script as a variable. */
export const runPowerShell = (platform: Platform, script: string, environment?: Record<string, string>) =>
  platform.run(
    'powershell.exe',
    ['-NoProfile', '-NonInteractive', '-ExecutionPolicy', 'Bypass', '-Command', script],
    environment,
  )
