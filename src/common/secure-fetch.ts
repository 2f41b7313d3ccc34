/** What comes from a server ends up in devices and on the disk: only this machine may send it unprotected. */
export function isProtected(address: string): boolean {
  const { protocol, hostname } = new URL(address)
  return protocol === 'https:' || (protocol === 'http:' && ['127.0.0.1', 'localhost', '[::1]'].includes(hostname))
}

const MOST_REDIRECTS = 20

/** A browser follows redirects out of a page's sight. There the content security policy refuses unprotected ones. */
const redirect = typeof document === 'undefined' ? 'manual' : 'follow'

/** Fails when any server on the way is not protected. Outside of a page it is for requests without a body. */
export async function secureFetch(address: string, options?: RequestInit): Promise<Response> {
  for (let at = address, hops = 0; hops <= MOST_REDIRECTS; hops++) {
    if (!isProtected(at)) throw new Error(`${at} must be reached over HTTPS`)
    const response = await fetch(at, { ...options, redirect })
    const next = response.status >= 300 && response.status < 400 && response.headers.get('Location')
    if (!next) return response
    at = new URL(next, at).href
  }
  throw new Error('The server leads nowhere')
}

/** The whole answer; nothing when it is larger than the limit. Each piece is told by the length of what is there then. */
export async function readBody(
  response: Response,
  limit: number,
  onPiece?: (length: number) => void,
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const chunks: Uint8Array<ArrayBuffer>[] = []
  let length = 0
  for (const reader = response.body!.getReader(); ;) {
    const { value } = await reader.read()
    if (!value) return new Uint8Array(await new Blob(chunks).arrayBuffer())
    length += value.length
    chunks.push(value)
    if (length > limit) return void reader.cancel()
    onPiece?.(length)
  }
}
