/**
 * For the end of work whose failure must not stop what comes next: an error that nobody expected is heard, and this
 * stands for the answer. What a device or a service refuses is no such error; it has become an answer before.
 */
export const logged =
  <T = undefined>(answer?: T) =>
  (error: unknown): T => {
    console.error(error)
    return answer as T
  }
