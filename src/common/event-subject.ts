/** Publish and subscribe. Delivery is synchronous, to the callbacks that are registered when `next` is called. */
export class EventSubject<T> {
  private readonly callbacks = new Set<(value: T) => void>()

  next(value: T): void {
    const current = [...this.callbacks]
    for (const callback of current) callback(value)
  }

  subscribe(callback: (value: T) => void): void {
    this.callbacks.add(callback)
  }

  unsubscribe(callback: (value: T) => void): void {
    this.callbacks.delete(callback)
  }
}
