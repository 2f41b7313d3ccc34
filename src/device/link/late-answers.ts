/** Milliseconds after which no answer comes any more. */
const LATEST = 2500

/** Knows whether the answer to an earlier command may still be on its way by radio, and pass for that to the next one. */
export class LateAnswers {
  /** When the command was sent that nobody has seen an answer to. */
  private sentAt?: number
  private end = -Infinity

  noteSent(): void {
    if (this.sentAt !== undefined) this.end = this.sentAt + LATEST
    this.sentAt = performance.now()
  }

  noteAnswered(): void {
    this.sentAt = undefined
  }

  get mayCome(): boolean {
    return performance.now() < this.end
  }
}
