import { after } from './waiting'

/**
 * Ends what comes in pieces once nothing has come for so many milliseconds: however long the whole takes, each piece
 * shows that somebody is still there.
 */
export class SilenceLimit {
  private readonly controller = new AbortController()
  readonly signal = this.controller.signal
  private cancel = () => {}

  constructor(private readonly milliseconds: number) {
    this.renew()
  }

  renew(): void {
    this.cancel()
    this.cancel = after(this.milliseconds, () => this.controller.abort(new Error('Nothing more has come')))
  }

  end(): void {
    this.cancel()
  }
}
