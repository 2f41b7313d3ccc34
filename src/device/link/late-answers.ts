/** Milliseconds after which no answer comes any more. */
const LATEST = 2500

/**
 * By radio the answer to an earlier command may be late, and pass for that to the next one, whose own then comes as late.
 * This knows for how long.
 */
export class LateAnswers {
  /** When the last command was sent, unless somebody has seen an answer since. */
  private sentAt = -Infinity
  private end = -Infinity
  /** Whether that to the last command may be another one. */
  isLastDoubtful = false

  noteSent(): void {
    const now = performance.now()
    this.isLastDoubtful = this.mayCome || now < this.sentAt + LATEST
    if (this.isLastDoubtful) this.end = now + LATEST
    this.sentAt = now
  }

  noteAnswered(): void {
    this.sentAt = -Infinity
  }

  get mayCome(): boolean {
    return performance.now() < this.end
  }
}
