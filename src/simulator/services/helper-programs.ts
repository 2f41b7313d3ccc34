/*
 * Starts the simulated sound and display servers when they are asked for, and closes them
 * together. A map from service to the promise of its server is the shared state: start fills it at
 * most once per service, and close empties it. The answer of start comes at once and doesn't wait
 * until the server listens.
 */
import { rhythmPort, screenCapturePort } from '@/common/local-ports'
import { ServiceType } from '@/services/messages/iot_manager_pb'
import { RhythmAnalysisService } from '@/services/messages/rhythm_analysis_pb'
import { ScreenCaptureService } from '@/services/messages/screen_pb'
import { displayService } from './display-service'
import type { HelperFault } from './helper-faults'
import { pause } from './pause'
import { type LocalServer, type OriginCheck, serveGrpcWeb } from './local-server'
import { soundService } from './sound-service'

interface Setup {
  isOwnOrigin: OriginCheck
  faults?: { sound?: HelperFault; display?: HelperFault }
  /**
   * Both are given or neither; without them the usual ports are taken.
   */
  ports?: { sound: number; display: number }
}

/** Milliseconds, still within the time that the page allows. */
const LATE = 1500

/** The programs that the IoT manager starts for a page. They listen only from then on, and stay. */
export function helperPrograms({ isOwnOrigin, faults = {}, ports }: Setup) {
  const running = new Map<ServiceType, Promise<LocalServer>>()
  const { sound = rhythmPort, display = screenCapturePort } = ports ?? {}
  const programs: Partial<Record<ServiceType, { fault?: HelperFault; serve: () => Promise<LocalServer> }>> = {
    [ServiceType.RHYTHM]: {
      fault: faults.sound,
      serve: () =>
        serveGrpcWeb(
          sound,
          isOwnOrigin,
          router => void router.service(RhythmAnalysisService, soundService(faults.sound)),
        ),
    },
    [ServiceType.SCREEN_CAPTURE]: {
      fault: faults.display,
      serve: () =>
        serveGrpcWeb(
          display,
          isOwnOrigin,
          router => void router.service(ScreenCaptureService, displayService(faults.display)),
        ),
    },
  }
  return {
    /** False for one that isn't there. */
    start(service: ServiceType): boolean {
      const program = programs[service]
      // A service without an entry here counts as started, though nothing listens for it.
      if (!program) return true
      if (program.fault === 'missing') return false
      const begin = async () => {
        // The delay comes before listening, so until then the port refuses connections.
        if (program.fault === 'late') await pause(LATE)
        return program.serve()
      }
      // The promise is stored before the server listens, so a second start during the delay
      // doesn't try to take the same port again.
      if (!running.has(service)) running.set(service, begin())
      // By now the caller has been told true, so a failure only shows in the console. Removing the
      // entry lets a later start try again.
      running.get(service)!.catch((error: Error) => {
        running.delete(service)
        console.error(`A helper program can't listen: ${error.message}`)
      })
      return true
    },
    close(): void {
      // A server that is still starting is closed as soon as it listens. A failed one needs
      // nothing more, as start has reported it.
      for (const server of running.values())
        server.then(
          ({ close }) => close(),
          () => {},
        )
      running.clear()
    },
  }
}
