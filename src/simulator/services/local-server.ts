import { cors, type ConnectRouter } from '@connectrpc/connect'
import { connectNodeAdapter } from '@connectrpc/connect-node'
import { createServer, type RequestListener, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'

export interface LocalServer {
  port: number
  /** Ends open streams too. */
  close(): void
}

/** Listens on this machine only; port 0 takes a free one. */
export function serve(port: number, listener: RequestListener): Promise<LocalServer> {
  const server = createServer(listener)
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', () => resolve(running(server)))
  })
}

const running = (server: Server): LocalServer => ({
  port: (server.address() as AddressInfo).port,
  close() {
    server.close()
    server.closeAllConnections()
  },
})

export type OriginCheck = (origin: string) => boolean

/** Serves gRPC-web to the application's own page alone: any other page in the browser could reach this port as well. */
export function serveGrpcWeb(port: number, isOwnOrigin: OriginCheck, routes: (router: ConnectRouter) => void) {
  const answer = connectNodeAdapter({ routes, connect: false, grpc: false, grpcWeb: true })
  return serve(port, (request, response) => {
    const { origin } = request.headers
    if (!origin || !isOwnOrigin(origin)) return response.writeHead(403).end()
    response.setHeader('Access-Control-Allow-Origin', origin)
    response.setHeader('Access-Control-Expose-Headers', cors.exposedHeaders.join())
    if (request.method !== 'OPTIONS') return answer(request, response)
    response.writeHead(204, {
      'Access-Control-Allow-Methods': cors.allowedMethods.join(),
      'Access-Control-Allow-Headers': cors.allowedHeaders.join(),
      'Access-Control-Max-Age': '7200',
    })
    response.end()
  })
}
