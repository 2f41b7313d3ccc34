/*
 * Plays the operating system for code that finds, names and ends programs by their port. Each
 * command goes through run, which notes it and passes it to the method that imitates that tool;
 * these read one table of programs, and ending a program removes it there, so later answers no
 * longer list it. The outputs copy what makes the real ones hard to read: translated words,
 * shortened names and connections that merely mention the port.
 */
import type { Platform } from './platform'

interface FakeProcess {
  program: string
  port: number
  /** It can't be ended by the first way, or by any. */
  resists?: 'once' | 'always'
}

/** Has connections from and to ports like the asked ones, and listens on none. */
const browser = 77

/**
 * A computer that is only a table of programs. It answers as the tools of its system do, and notes each call as
 * "tool: arguments" and each program that was started.
 */
export class FakePlatform implements Platform {
  readonly calls: string[] = []
  readonly started: string[] = []
  hasPowerShell = true
  versionText?: string

  /**
   * The map is kept, not copied, so whoever passed it in can see which programs are left.
   */
  constructor(
    readonly system: Platform['system'],
    readonly processes: Map<number, FakeProcess> = new Map(),
  ) {}

  async run(program: string, args: string[], environment?: Record<string, string>): Promise<string> {
    const command = args.join(' ')
    // Noted before the answer, so calls that fail are on record too.
    this.calls.push(`${program}: ${command}`)
    if (program === 'powershell.exe') return this.runPowerShell(args.at(-1)!, environment)
    if (program === 'netstat.exe') return this.netstat()
    if (program === 'tasklist.exe') return this.tasklist(Number(/\d+$/.exec(command)))
    if (program === 'ps') return this.ps(Number(/\d+/.exec(command)), args.includes('-ww'))
    if (program === 'lsof') return this.lsof(Number(/:(\d+)/.exec(command)![1]))
    // These tools count as the first way to end a program and Stop-Process as the second. One that
    // resists once therefore withstands kill however often it is called, and gives way to
    // PowerShell.
    if (program === 'kill' || program === 'taskkill.exe') return this.end(Number(/\d+/.exec(command)), 1)
    if (args[0] === '--version') return this.version()
    throw new Error(`No program ${program}`)
  }

  async start(path: string): Promise<void> {
    this.started.push(path)
  }

  async openPath(path: string): Promise<string> {
    await this.start(path)
    return ''
  }

  private on(port: number): [number, FakeProcess][] {
    return [...this.processes].filter(([, process]) => process.port === port)
  }

  private version(): string {
    if (this.versionText === undefined) throw new Error('No version')
    return `${this.versionText}\n`
  }

  private runPowerShell(script: string, environment?: Record<string, string>): string {
    if (!this.hasPowerShell) throw new Error('No PowerShell')
    // Has to come before the port is looked for: a script without -LocalPort finds no match, and
    // reading its group would throw.
    if (environment?.PROGRAM_PATH) return this.version()
    if (script.startsWith('Stop-Process')) return this.end(Number(/\d+/.exec(script)), 2)
    const port = Number(/-LocalPort (\d+)/.exec(script)![1])
    return this.on(port)
      .map(([processId]) => `${processId}\r\n`)
      .join('')
  }

  private end(processId: number, attempt: number): string {
    // The process must be in the table, since destructuring a missing one throws.
    const { resists } = this.processes.get(processId)!
    if (resists === 'always' || (resists === 'once' && attempt === 1)) throw new Error('Access denied')
    this.processes.delete(processId)
    return ''
  }

  private named(processId: number): string | undefined {
    return processId === browser ? 'Browser' : this.processes.get(processId)?.program
  }

  private tasklist(processId: number): string {
    const program = this.named(processId)
    // The memory column has a comma inside its quotes, so splitting the row at commas gives too
    // many fields. An unknown process is a translated notice here, while ps throws.
    return program ? `"${program}","${processId}","Console","1","9,216 K"\r\n` : 'INFORMATION: Keine Aufgaben\r\n'
  }

  /** Its lines are as long as a terminal is wide, also without one, unless they are asked for whole. */
  private ps(processId: number, isWhole: boolean): string {
    const program = this.named(processId)
    if (!program) throw new Error('No such process')
    const path = `/Users/someone/Library/Application Support/Keyboard Driver/iot_manager/${program}`
    // The folder takes 71 of the 79 characters, which leaves eight of the name: iot_manager would
    // end as iot_mana.
    return `${isWhole ? path : path.slice(0, 79)}\n`
  }

  private netstat(): string {
    const rows = [...this.processes].map(
      ([processId, { port }]) => `  TCP    127.0.0.1:${port}      0.0.0.0:0      ABHÖREN      ${processId}\r\n`,
    )
    // Neither pair is a listener: in the first 3814 is the remote port, in the second the local
    // port of an open connection. A reader that looks for the number alone would take the browser
    // for the owner.
    const connected = ['10.0.0.2:51000 203.0.113.9:3814', '127.0.0.1:3814 127.0.0.1:52000']
    return [
      'Aktive Verbindungen\r\n\r\n',
      ...rows,
      ...connected.map(pair => `  TCP  ${pair}  HERGESTELLT  ${browser}\r\n`),
    ].join('')
  }

  private lsof(port: number): string {
    // Names are cut to nine characters, as lsof does, so a longer one has to be asked of ps.
    const rows = this.on(port).map(
      ([processId, { program }]) =>
        `${program.slice(0, 9)} ${processId} me 5u IPv4 0x1 0t0 TCP 127.0.0.1:${port} (LISTEN)\n`,
    )
    const connected = [`10.0.0.2:51000->203.0.113.9:${port}`, `127.0.0.1:${port}->127.0.0.1:52000`]
    rows.push(...connected.map(pair => `Browser ${browser} me 9u IPv4 0x2 0t0 TCP ${pair} (ESTABLISHED)\n`))
    return ['COMMAND PID USER FD TYPE DEVICE SIZE/OFF NODE NAME\n', ...rows].join('')
  }
}
