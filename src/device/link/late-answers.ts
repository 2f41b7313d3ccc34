/** Milliseconds after which no answer comes any more. */
const LATEST = 2500

/** Knows whether the answer to an earlier command by radio may still have been on its way, and pass for that to the last one. */
export class LateAnswers {
  /** When the last command was sent, unless somebody has seen an answer since. */
  private sentAt = -Infinity
  private end = -Infinity
  mayCome = false

  noteSent(): void {
    const now = performance.now()
    if (now < this.sentAt + LATEST) this.noteMixed()
    this.mayCome = now < this.end
    this.sentAt = now
  }

  noteAnswered(): void {
    this.sentAt = -Infinity
  }

  /** The last command gets the answer to an earlier one, or may get it. Its own may then be as late. */
  noteMixed(): void {
    this.end = performance.now() + LATEST
  }
}
