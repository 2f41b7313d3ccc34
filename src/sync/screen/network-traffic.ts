/** Bytes a second, or bytes. */
interface BothWays {
  upload: number
  download: number
}

/** Milliseconds for which a speed may stand. The program that reads it needs less, also when it has to be started anew. */
const LONGEST = 15_000

/** A sensor that has just started, or whose counter began anew, may tell anything. */
const isSpeed = (speed: number) => Number.isFinite(speed) && speed > 0

/** What has gone through the network since this was made, added up from its speeds. */
export class NetworkTraffic {
  private readonly total: BothWays = { upload: 0, download: 0 }
  private countedAt: number

  constructor(private readonly now = () => performance.now()) {
    this.countedAt = now()
  }

  /** Takes the speeds of now, if there is a network, for the time since the last ones. Answers the sum. */
  count(speeds?: BothWays): Readonly<BothWays> {
    const time = this.now() - this.countedAt
    this.countedAt += time
    // In a longer pause the computer slept, or nobody knows what it did.
    if (!speeds || time > LONGEST) return this.total
    const bytesAt = (speed: number) => (isSpeed(speed) ? (speed * time) / 1000 : 0)
    this.total.upload += bytesAt(speeds.upload)
    this.total.download += bytesAt(speeds.download)
    return this.total
  }
}
