/** Report rates in Hz, each at the place of its code. */
const rates = [8000, 4000, 2000, 1000, 500, 125, 250]

const SLOWEST = 125

/** Devices have no code for any other rate. */
export const isReportRate = (rate: number) => rates.includes(rate)

export const reportRateToCode = (rate: number) => rates.indexOf(isReportRate(rate) ? rate : SLOWEST)

/** An unknown code counts as the slowest rate. */
export const reportRateOfCode = (code: number) => rates[code] ?? SLOWEST
