import { foreign } from '@/common/foreign-text'
import type { ShownText } from '@/languages/strings'
import {
  failed,
  type SandboxMessage,
  type SandboxReply,
  type SandboxRunRequest,
  type SandboxRunResult,
  TOO_LATE,
} from './sandbox-run'

/** The worker has to be fetched first. */
const TIME_TO_LOAD = 30_000
/**
 * The engine stops a late program by itself, unless one of its own operations takes that long. A busy machine also needs
 * time to begin, and to turn the frames into colours of keys.
 */
const GRACE = 3000

interface PendingRun extends SandboxMessage {
  timeoutMs: number
  answer: (result: SandboxRunResult) => void
}

/** The first one is with the worker. */
const pending: PendingRun[] = []
let worker: Worker | undefined
let isReady = false
let timer: ReturnType<typeof setTimeout> | undefined
let lastId = 0

/** The others wait here: within the worker their time would run out during the first. */
function runNext(): void {
  clearTimeout(timer)
  const [run] = pending
  if (!run) return
  const current = getSandboxWorker()
  timer = setTimeout(endWorker, isReady ? run.timeoutMs + GRACE : TIME_TO_LOAD, TOO_LATE)
  const { id, request, timeoutMs } = run
  if (isReady) current.postMessage({ id, request, timeoutMs } satisfies SandboxMessage)
}

function finish(result: SandboxRunResult): void {
  pending.shift()?.answer(result)
  runNext()
}

/** Whoever waits behind the program that it was running goes to a new worker. */
function endWorker(reason: ShownText): void {
  worker?.terminate()
  worker = undefined
  finish(failed(reason))
}

function onReply({ data }: MessageEvent<SandboxReply>): void {
  if (data === 'ready') {
    isReady = true
    runNext()
  } else if (data.id === pending[0]?.id) finish(data.result)
}

/** The one worker for drawing programs, which is fetched when the first of them is there. */
function getSandboxWorker(): Worker {
  if (worker) return worker
  isReady = false
  worker = new Worker(new URL('./sandbox.worker.ts', import.meta.url), { type: 'module' })
  worker.onmessage = onReply
  worker.onmessageerror = () => endWorker('Canvas 灯效沙箱 Worker 消息解析失败')
  worker.onerror = ({ message }) => endWorker(foreign(message) || 'Canvas 灯效沙箱 Worker 错误')
  return worker
}

/** Runs a drawing program where it can do no harm. Always answers, and never fails. */
export const runInSandbox = (request: SandboxRunRequest, timeoutMs: number) =>
  new Promise<SandboxRunResult>(answer => {
    pending.push({ id: ++lastId, request, timeoutMs, answer })
    if (pending.length === 1) runNext()
  })
