/*
 * Lets one client outlive several runs of a service. The transport looks up the current router at
 * each call, so it refuses calls before start() and after end(), and answers in between.
 */
import type { DescService } from '@bufbuild/protobuf'
import { Code, ConnectError, createRouterTransport, type ServiceImpl, type Transport } from '@connectrpc/connect'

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
  const transport: Transport = {
    unary: async (...call) => started().unary(...call),
    // Joins the caller's signal, if there is one, with that of the run, so end() also breaks off
    // open streams.
    stream: async (method, signal, ...call) =>
      started().stream(method, AbortSignal.any([running.signal, ...(signal ? [signal] : [])]), ...call),
  }
  return {
    transport,
    start() {
      // An aborted controller stays aborted; without a new one each stream after a restart would
      // be cancelled at once.
      running = new AbortController()
      served = createRouterTransport(router => void router.service(service, implement()))
    },
    end() {
      served = undefined
      running.abort()
    },
  }
}
