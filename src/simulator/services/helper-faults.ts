/**
 * What can be wrong with a program that the IoT manager starts, or with the AI service: it isn't there, never says
 * anything, breaks off, is late, or sends what makes no sense.
 */
export const helperFaults = ['missing', 'silent', 'broken', 'late', 'nonsense'] as const
export type HelperFault = (typeof helperFaults)[number]
