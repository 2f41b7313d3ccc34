import { createGrpcWebTransport } from '@connectrpc/connect-web'

/** The way to a native program that serves on this machine. */
export const localTransport = (port: number) => createGrpcWebTransport({ baseUrl: `http://127.0.0.1:${port}` })
