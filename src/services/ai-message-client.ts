import { type CallOptions, ConnectError, createClient, type Client } from '@connectrpc/connect'
import { createGrpcWebTransport } from '@connectrpc/connect-web'
import { foreign, type ForeignText } from '@/common/foreign-text'
import { isProtected } from '@/common/secure-fetch'
import { noServer, serverNamedBy } from '@/common/server-settings'
import { SilenceLimit } from '@/common/silence-limit'
import { AiMessageService } from './messages/aimsg_pb'

/** Of an answer that comes in one piece. */
const LONGEST_ANSWER = 120_000
/** Of one that comes word by word. Before the first one the service may think. */
const LONGEST_SILENCE = 60_000

/** Fails in a build that names no AI service. */
export function getAiMessageClient(): Client<typeof AiMessageService> {
  const baseUrl = serverNamedBy('VITE_AI_SERVER')
  if (!baseUrl) throw new Error(noServer)
  if (!isProtected(baseUrl)) throw new Error(`${baseUrl} must be reached over HTTPS`)
  return createClient(AiMessageService, createGrpcWebTransport({ baseUrl }))
}

/** A service that accepts a question and then says nothing must not keep its user waiting for ever. */
export const answerLimit = (signal: AbortSignal): CallOptions => ({
  signal: AbortSignal.any([signal, AbortSignal.timeout(LONGEST_ANSWER)]),
})

/** Limits the silence in an answer that comes in pieces: each one shows that more may come. */
export async function* heard<Piece>(ask: (options: CallOptions) => AsyncIterable<Piece>): AsyncGenerator<Piece> {
  const silence = new SilenceLimit(LONGEST_SILENCE)
  try {
    for await (const piece of ask({ signal: silence.signal })) {
      silence.renew()
      yield piece
    }
  } finally {
    silence.end()
  }
}

/** What the service itself says of its failure; the words of the network would tell its user nothing. */
export const reasonIn = (error: unknown): ForeignText | undefined =>
  error instanceof ConnectError && error.metadata.has('grpc-status') && error.rawMessage
    ? foreign(error.rawMessage)
    : undefined
