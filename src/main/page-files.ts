import { readFile } from 'node:fs/promises'
import { extname, join } from 'node:path'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.wasm': 'application/wasm',
}

export const contentType = (path: string) => types[extname(path)] ?? 'application/octet-stream'

/** Only plain names: nothing that leads out of the folder on any system. */
const isPlain = (path: string) => /^(\/[\w][\w.@~-]*)+$/.test(path)

/** Answers with the files of the built page that a folder holds. */
export const pageFiles =
  (folder: string) =>
  async (path: string): Promise<Response> => {
    const name = path === '/' ? '/index.html' : path
    if (!isPlain(name)) return new Response(null, { status: 404 })
    const file = await readFile(join(folder, name)).catch(() => undefined)
    // A page that isn't there must fail to load, not show as an empty one.
    if (!file) return name === '/index.html' ? Response.error() : new Response(null, { status: 404 })
    return new Response(new Uint8Array(file), {
      headers: { 'Content-Type': contentType(name) },
    })
  }
