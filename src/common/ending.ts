/**
 * The end of something that lives long, for those who wait on it. Whoever is done is forgotten; a race with one lasting
 * promise would keep the answer of each.
 */
export class Ending<E> {
  private readonly waiting = new Set<() => void>()
  private hasCome = false

  /** What those get who still wait then, or begin to. */
  constructor(private readonly outcome: () => E | Promise<E>) {}

  come(): void {
    this.hasCome = true
    for (const end of this.waiting) end()
  }

  cutShort<T>(work: Promise<T>): Promise<T | E> {
    return new Promise((answer, fail) => {
      const end = () => answer(this.outcome())
      if (this.hasCome) end()
      this.waiting.add(end)
      work.finally(() => this.waiting.delete(end)).then(answer, fail)
    })
  }
}
