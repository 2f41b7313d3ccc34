/** Paces the session loop: regular passes, and one soon after an edit. */
export class PassTimer {
  private timer?: ReturnType<typeof setTimeout>
  private due = 0
  private begin?: () => void

  constructor(private readonly now: () => number = () => performance.now()) {}

  wait(period: number): Promise<void> {
    return new Promise(done => {
      this.begin = () => {
        clearTimeout(this.timer)
        this.begin = undefined
        done()
      }
      this.due = this.now() + period
      this.timer = setTimeout(this.begin, period)
    })
  }

  /** Begins the next pass after a moment of rest; requests without a rest wait for the regular pass. */
  hurry(rest: number): void {
    if (!this.begin) return
    clearTimeout(this.timer)
    this.timer = setTimeout(this.begin, Math.max(Math.min(rest, this.due - this.now()), 0))
  }
}
