/** Without the clock for hidden pages, which only the built application can load. */
export const pause = (milliseconds: number) => new Promise<void>(done => setTimeout(done, milliseconds))
