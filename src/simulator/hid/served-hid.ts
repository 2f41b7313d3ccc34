import { readFileSync } from 'node:fs'
import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http'
import { BrowserChoices } from './browser-choices'
import { answerOf, bridgeTo, type HidBridge } from './hid-bridge'
import type { UsbPorts } from './usb-ports'

/** Where the page asks for the devices, and hears of them. With ".js" behind it, the script that does so in a built page. */
export const HID_PATH = '/simulated-hid'

interface Call {
  name: keyof HidBridge
  data: unknown[]
}

async function callIn(request: IncomingMessage): Promise<Call> {
  const parts: Buffer[] = []
  for await (const part of request) parts.push(part as Buffer)
  return JSON.parse(Buffer.concat(parts).toString())
}

/** Lends the plugged devices to the page that the same server serves, as a browser does: each once its user has chosen it. */
export function servedHid(ports: UsbPorts, ownOrigins: string[]): RequestListener {
  const listeners = new Set<ServerResponse>()
  const tell = (event: unknown) => listeners.forEach(response => response.write(`data: ${JSON.stringify(event)}\n\n`))
  const bridge = bridgeTo(ports, tell, new BrowserChoices(ports))

  const listen = (response: ServerResponse) => {
    response.writeHead(200, { 'Content-Type': 'text/event-stream' }).flushHeaders()
    listeners.add(response)
    response.on('close', () => listeners.delete(response))
  }
  const giveScript = (response: ServerResponse) =>
    void response
      .writeHead(200, { 'Content-Type': 'text/javascript' })
      .end(readFileSync('dist/simulator/browser-hid.js'))
  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    try {
      const { name, data } = await callIn(request)
      const result = await answerOf(bridge, name, data)
      response.writeHead(200, { 'Content-Type': 'application/json' }).end(JSON.stringify(result ?? null))
    } catch {
      response.writeHead(502).end()
    }
  }
  return (request, response) => {
    if (request.url?.endsWith('.js')) return giveScript(response)
    if (request.method === 'GET') return listen(response)
    // Any page in the browser could send something here.
    if (!ownOrigins.includes(request.headers.origin ?? '')) return response.writeHead(403).end()
    void answer(request, response)
  }
}
