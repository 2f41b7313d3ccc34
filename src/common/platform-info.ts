/**
 * Derives the operating system and the browser from the user agent text. The system is settled
 * once, at construction, the browser anew at each call. For the Windows release that text may not
 * be enough, so the client hints are asked as well, and a failure to get them becomes undefined
 * instead of an error.
 */
type PlatformName = 'mac' | 'linux' | 'win64' | 'win32' | 'other'

interface UserAgentData {
  getHighEntropyValues(hints: string[]): Promise<{ platformVersion?: string }>
}

interface BrowserIdentity {
  userAgent: string
  userAgentData?: UserAgentData
}

/**
 * The first match wins, so the order matters: Opera's text also contains Chrome, and Chrome's also
 * contains Safari.
 */
const browserKinds: [RegExp, string][] = [
  [/msie|trident/, 'IE'],
  [/firefox/, 'firefox'],
  [/ucbrowser/, 'UC'],
  [/opera|opr/, 'opera'],
  [/bidubrowser/, 'baidu'],
  [/metasr/, 'sougou'],
  [/tencenttraveler|qqbrowse/, 'QQ'],
  [/maxthon/, 'maxthon'],
  [/chrome/, 'Chrome'],
  [/safari/, 'Safari'],
]

/** Which operating system and browser the page runs on. */
export class PlatformInfo {
  readonly platform: PlatformName

  constructor(private readonly browser: BrowserIdentity) {
    const agent = browser.userAgent.toLowerCase()
    // The order matters here too: "wow64", which a 32-bit browser says on 64-bit Windows, must be
    // looked for before the bare "windows".
    if (agent.includes('macintosh') || agent.includes('mac os x')) this.platform = 'mac'
    else if (agent.includes('linux')) this.platform = 'linux'
    else if (agent.includes('win64') || agent.includes('wow64')) this.platform = 'win64'
    else if (agent.includes('windows')) this.platform = 'win32'
    else this.platform = 'other'
  }

  get isWindows(): boolean {
    return this.platform === 'win64' || this.platform === 'win32'
  }

  /** A Chromebook has none. */
  get hasLocalServices(): boolean {
    return this.platform !== 'other'
  }

  async isBelowWin10(): Promise<boolean> {
    const version = /Windows NT (\d+)\.\d+/.exec(this.browser.userAgent)?.[1]
    if (!version) return false
    // Windows 10 and 11 both call themselves NT 10; only the client hints tell an older system that claims so.
    if (Number(version) < 10) return true
    const reported = await this.platformVersion()
    return reported !== undefined && reported < 10
  }

  async isWin11(): Promise<boolean> {
    // Other systems count their versions differently: a Mac may report 14, which would pass the
    // comparison below.
    if (!this.browser.userAgent.includes('Windows NT')) return false
    return ((await this.platformVersion()) ?? 0) >= 10
  }

  getBrowserType(): string | undefined {
    const agent = this.browser.userAgent.toLowerCase()
    return browserKinds.find(([pattern]) => pattern.test(agent))?.[1]
  }

  private async platformVersion(): Promise<number | undefined> {
    try {
      // In a browser without client hints `userAgentData` is missing, so this throws and ends in
      // the catch.
      const { platformVersion } = await this.browser.userAgentData!.getHighEntropyValues(['platformVersion'])
      const major = parseInt(platformVersion ?? '', 10)
      return Number.isNaN(major) ? undefined : major
    } catch {
      return undefined
    }
  }
}

export const platformInfo = new PlatformInfo(globalThis.navigator ?? { userAgent: '' })
