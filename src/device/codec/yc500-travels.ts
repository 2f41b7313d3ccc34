import { clamp } from '@/common/clamp'

/** The whole way of a key. Dead zones are told by how much of it they leave. */
const WHOLE_WAY = 40

/** Travels have one byte, which counts from the first step on. */
const toByte = (steps: number) => clamp(Math.round(steps), 0, 255)

export const travelToByte = (millimetres: number, steps: number) => toByte(millimetres * steps - 1)
export const travelOfByte = (byte: number, steps: number) => (byte + 1) / steps

export const deadZoneToByte = (millimetres: number, steps: number) => toByte(WHOLE_WAY - millimetres * steps - 1)
export const deadZoneOfByte = (byte: number, steps: number) => (WHOLE_WAY - (byte + 1)) / steps

/** The start of a dynamic travel counts from the second step on. */
export const dynamicTravelToByte = (millimetres: number, steps: number) => toByte(millimetres * steps - 2)
export const dynamicTravelOfByte = (byte: number, steps: number) => (byte + 2) / steps
