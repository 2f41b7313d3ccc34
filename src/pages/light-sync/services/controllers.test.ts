/*
 * Runs the rhythm and screen controllers against simulated programs, from the start through
 * streaming to stops and failures. Two helpers, listener and watcher, join a test program, a
 * client and a controller, and collect what would be drawn. Time is faked, so a test starts
 * something without awaiting it, lets milliseconds pass, and then looks at the status, the
 * drawings and the messages shown to the user.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { messageSubject } from '@/device/core/subjects'
import { RhythmAnalysisService } from '@/services/messages/rhythm_analysis_pb'
import { ScreenCaptureService } from '@/services/messages/screen_pb'
import { testProgram } from '@/services/program.test-support'
import { RhythmServiceClient } from '@/services/rhythm-service-client'
import { ScreenCaptureServiceClient } from '@/services/screen-capture-client'
import { displayService } from '@/simulator/services/display-service'
import type { HelperFault } from '@/simulator/services/helper-faults'
import { soundService } from '@/simulator/services/sound-service'
import { RhythmSyncController } from './rhythm-sync-controller'
import { captureRectangle, ScreenSyncController } from './screen-sync-controller'

/**
 * Subscribed once for the whole module, so the list has to be emptied before each test.
 */
const messages: unknown[] = []
messageSubject.subscribe(({ message }) => messages.push(message))

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockReturnValue()
  messages.length = 0
})

afterEach(() => vi.useRealTimers())

/**
 * The async variant lets promises settle between timers, which the chains of start, connect and
 * stream need.
 */
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds)

/** Its program listens so many milliseconds after it was started. */
function listener(fault?: HelperFault, listensAfter = 50) {
  const program = testProgram(RhythmAnalysisService, () => soundService(fault))
  const drawn: number[][] = []
  const startPlugin = vi.fn<() => Promise<boolean>>(async () => {
    // A missing program never begins to listen, and its start answers false; with the other faults
    // it does start, and the trouble shows later.
    if (fault !== 'missing') setTimeout(program.start, listensAfter)
    return fault !== 'missing'
  })
  const client = new RhythmServiceClient(program.transport)
  // The figure is dropped; these tests look at the spectra alone.
  const rhythm = new RhythmSyncController((_, spectrum) => drawn.push(spectrum), client, startPlugin)
  return { rhythm, drawn, startPlugin, program, client }
}

it('the sound is drawn as soon as its program listens, which may take a while', async () => {
  const { rhythm, drawn, startPlugin } = listener(undefined, 1500)
  // Not awaited here: the promise depends on faked timers, and those move only in pass.
  const started = rhythm.startPluginIfNotStarted()
  // Another press changes nothing.
  rhythm.control()
  await pass(1000)
  // The program listens after 1500 milliseconds, so at 1000 the controller is still waiting, and
  // at 2000 it is drawing.
  expect(rhythm.playStatus).toBe('starting')
  await pass(1000)
  await expect(started).resolves.toBe(true)
  expect(startPlugin).toHaveBeenCalledOnce()
  expect(drawn.length).toBeGreaterThan(5)
  rhythm.control()
  // Emptied after the stop, so whatever turns up from here on was drawn too late.
  drawn.length = 0
  await pass(1000)
  expect(rhythm.playStatus).toBe('stopped')
  expect(drawn).toEqual([])
})

it.each(['missing', 'silent', 'nonsense'] as const)('a program that is %s is told as a failed start', async fault => {
  const { rhythm, drawn } = listener(fault)
  const started = rhythm.startPluginIfNotStarted()
  // Long enough for the start to give up. Were it still pending, the await below would wait on a
  // clock that no longer moves.
  await pass(4000)
  await expect(started).resolves.toBe(false)
  expect(rhythm.playStatus).toBe('stopped')
  expect(messages).toEqual(['Failed to start rhythm plugin'])
  expect(drawn).toEqual([])
})

it('nothing begins after its page was left', async () => {
  const { rhythm, drawn } = listener()
  void rhythm.startPluginIfNotStarted()
  // At 20 milliseconds the program doesn't listen yet; it begins at 50, after the stop, and must
  // then neither draw nor bring up a message.
  await pass(20)
  rhythm.stop()
  await pass(4000)
  expect([rhythm.playStatus, drawn, messages]).toEqual(['stopped', [], []])
})

it('a sound that breaks off stops the keyboards that follow it', async () => {
  const { rhythm, program } = listener()
  void rhythm.startPluginIfNotStarted()
  await pass(500)
  const statuses: string[] = []
  // Set once the start is over, so the list holds just what follows the end of the program.
  rhythm.onStatus = () => statuses.push(rhythm.playStatus)
  program.end()
  await pass(100)
  expect(statuses).toEqual(['stopped'])
  // A break in the stream shows the same message as a failed start.
  expect(messages).toEqual(['Failed to start rhythm plugin'])
})

it('only what the program takes counts as set, and the other settings stay', async () => {
  const { client, program } = listener()
  program.start()
  await client.getConfiguration()
  await expect(client.setConfiguration({ gain: 2 })).resolves.toBe(true)
  // The refused -1 leaves tiltFactor at 1, and the gain of 2 accepted before it stays.
  await expect(client.setConfiguration({ tiltFactor: -1 })).resolves.toBe(false)
  expect(client.configuration).toMatchObject({ audioDeviceId: 'drums', gain: 2, tiltFactor: 1 })
  program.end()
  await expect(client.getConfiguration()).resolves.toBeUndefined()
  // A configuration that can no longer be read is dropped, not kept from the last answer.
  expect(client.configuration).toBeUndefined()
})

/**
 * Here the program is started within the start function itself, without the delay that listener
 * has.
 */
function watcher(implement = () => displayService()) {
  const program = testProgram(ScreenCaptureService, implement)
  const client = new ScreenCaptureServiceClient(program.transport)
  const drawn: number[][] = []
  const screen = new ScreenSyncController(
    colours => drawn.push(colours),
    client,
    async () => {
      program.start()
      return true
    },
  )
  return { screen, drawn, client }
}

it.each(['broken', 'nonsense'] as const)('a display that is %s leaves no keyboard in its last colours', async fault => {
  const { screen } = watcher(() => displayService(fault))
  void screen.startPluginIfNotStarted()
  await pass(5000)
  expect(screen.playStatus).toBe('stopped')
  expect(messages).toEqual(['Failed to start screen capture plugin'])
})

it('another display or shape changes the colours, and the keyboards go on following', async () => {
  const { screen, drawn } = watcher()
  void screen.startPluginIfNotStarted()
  await pass(500)
  // 21 by 6 cells with three colour values each, 378 numbers in all.
  expect(drawn.at(-1)).toHaveLength(21 * 6 * 3)
  const statuses: string[] = []
  screen.onStatus = () => statuses.push(screen.playStatus)
  // Gone is gone, and quick choices end with the last one.
  void screen.setSelectedScreen(2)
  // Follows at once, while the choice of the display may still be under way; both have to hold in
  // the end.
  void screen.setSelectedScreenRatio('4:3')
  await pass(500)
  expect([screen.playStatus, screen.selectedScreenId]).toEqual(['started', 2])
  expect(statuses).not.toContain('stopped')
  // Written past the setter to stand for a display that is gone. The next change of ratio falls
  // back to display 1.
  screen.selectedScreenId = 7
  void screen.setSelectedScreenRatio('16:9')
  await pass(500)
  expect([screen.playStatus, screen.selectedScreenId]).toEqual(['started', 1])
  screen.stop()
  // A choice made while stopped must not start anything.
  void screen.setSelectedScreen(2)
  await pass(500)
  expect(screen.playStatus).toBe('stopped')
})

it('transparent cells are darker, and pictures of a wrong size are left out', async () => {
  // The first picture has 126 pixels of four bytes, the last being the alpha: 200 * 128 / 255 is
  // about 100, and 100 and 50 become 50 and 25. The second has 8 bytes, far from the 504 expected,
  // and must leave the outputs as they were.
  const sent = [Uint8Array.from(Array.from({ length: 126 }, () => [200, 100, 50, 128]).flat()), new Uint8Array(8)]
  const { client, screen } = watcher(() => ({
    ...displayService(),
    async *streamScreenThumbnails() {
      for (const pixels of sent) yield { pixels }
    },
  }))
  void screen.startPluginIfNotStarted()
  await pass(500)
  expect(client.outputs.slice(0, 3)).toEqual([100, 50, 25])
  expect(client.outputs).toHaveLength(378)
})

it.each([
  [{ width: 2560, height: 1440 }, 2.35, { x: 0, y: 175, width: 2560, height: 1089 }],
  [{ width: 1080, height: 1920 }, 4 / 3, { x: 0, y: 555, width: 1080, height: 810 }],
  [{ width: 3440, height: 1440 }, 16 / 9, { x: 440, y: 0, width: 2560, height: 1440 }],
])('of %j the part with the ratio %f is watched', (display, ratio, rectangle) => {
  // The largest centred part with the ratio is taken. 2560 / 2.35 gives 1089 rows and leaves 351,
  // so 175 lie above it; 1440 * 16 / 9 gives 2560 columns and leaves 440 on either side of 3440.
  expect(captureRectangle(display, ratio)).toEqual(rectangle)
})
