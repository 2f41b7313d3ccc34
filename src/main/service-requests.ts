/*
 * Answers the page's requests to start the local services, start a helper program and read the
 * local time. The installation is fixed once when the handlers are made, and each handler passes
 * it, or its platform, on to the functions that know programs and paths.
 */
import { join } from 'node:path'
import type { DesktopRequests, HelperProgram } from '@/common/desktop-bridge'
import { exeName, getAppFilePath, type Installation, startIotManager } from './iot-manager'
import { openExe, readLocalTime } from './programs'

export type Handlers = {
  [C in keyof DesktopRequests]: (...payload: Parameters<DesktopRequests[C]>) => Promise<ReturnType<DesktopRequests[C]>>
}

const helperPrograms: HelperProgram[] = ['rhythm_service', 'screen_capture_service']

/** Answers what the page asks about programs of this computer. It names them; where they are is settled here. */
export const serviceRequests = (
  installation: Installation,
): Pick<Handlers, 'start-services' | 'start-helper' | 'local-time'> => ({
  'start-services': options => startIotManager(installation, options),
  'local-time': () => readLocalTime(installation.platform),

  async 'start-helper'(program) {
    // The page's payload has no type at run time, so a name outside the list starts nothing and
    // answers false.
    if (!helperPrograms.includes(program)) return false
    const { platform } = installation
    return openExe(platform, join(getAppFilePath(installation), exeName(platform, program)), { detached: false })
  },
})
