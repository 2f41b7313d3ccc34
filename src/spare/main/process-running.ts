/*
 * Tells whether a port has an owner; a failed lookup counts as none.
 */
import { ownersOf } from '@/main/local-ports'
import type { Platform } from '@/main/platform'

export const isProcessRunning = (platform: Platform, port: number): Promise<boolean> =>
  ownersOf(platform, port).then(
    owners => owners.length > 0,
    () => false,
  )
