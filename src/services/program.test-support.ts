import type { DescService } from '@bufbuild/protobuf'
import {
  Code,
  ConnectError,
  createClient,
  createRouterTransport,
  type ServiceImpl,
  type Transport,
} from '@connectrpc/connect'

/** A native service for unit tests: a program that can be started and ended, reached without a port. */
export function testProgram<Service extends DescService>(
  service: Service,
  implement: () => Partial<ServiceImpl<Service>>,
) {
  let running = new AbortController()
  let served: Transport | undefined
  const started = () => {
    if (!served) throw new ConnectError('Connection refused', Code.Unavailable)
    return served
  }
  /** What is under way breaks off when the program ends. */
  const whileRunning = (signal?: AbortSignal) => AbortSignal.any([running.signal, ...(signal ? [signal] : [])])
  const transport: Transport = {
    unary: async (method, signal, ...call) => started().unary(method, whileRunning(signal), ...call),
    stream: async (method, signal, ...call) => started().stream(method, whileRunning(signal), ...call),
  }
  return {
    transport,
    client: createClient(service, transport),
    start() {
      running = new AbortController()
      served = createRouterTransport(router => void router.service(service, implement()))
    },
    end() {
      served = undefined
      running.abort()
    },
  }
}
