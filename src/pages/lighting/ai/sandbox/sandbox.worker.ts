import { loadEngine, runProgram } from './run-program'
import type { SandboxMessage, SandboxReply } from './sandbox-run'

/** Runs drawing programs apart from the page, which ends the worker when one does not come back. */
const worker = globalThis as unknown as {
  onmessage: (event: MessageEvent<SandboxMessage>) => void
  postMessage(reply: SandboxReply, transfer?: Transferable[]): void
}

worker.onmessage = async ({ data: { id, request, timeoutMs } }) => {
  const result = await runProgram(request, timeoutMs)
  const buffers = result.success ? result.canvasFrames.map(({ pixels }) => pixels.buffer) : []
  worker.postMessage({ id, result }, buffers)
}
// The browser compiles the engine for the first one. On a busy machine that takes longer than a program may.
void loadEngine().finally(() => worker.postMessage('ready'))
