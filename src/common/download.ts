import { readBody, secureFetch } from './secure-fetch'
import { SilenceLimit } from './silence-limit'

const LONGEST_SILENCE = 20_000

/**
 * A file of a server; nothing when the server has none, or one that is too large. Fails when the server can't be
 * reached, or leaves in the middle. Progress is told from 0 to 1 where the size is known.
 */
export async function fetchFile(
  address: string,
  limit: number,
  onProgress?: (share: number) => void,
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const silence = new SilenceLimit(LONGEST_SILENCE)
  try {
    const response = await secureFetch(address, { signal: silence.signal })
    if (response.status >= 500) throw new Error(`${address} can't be had at present`)
    const total = Number(response.headers.get('Content-Length'))
    const onPiece = (length: number) => {
      silence.renew()
      if (total) onProgress?.(Math.min(length / total, 1))
    }
    return response.ok ? await readBody(response, limit, onPiece) : undefined
  } finally {
    silence.end()
  }
}

/** A file of a server, where it doesn't matter why there is none. */
export const download = async (address: string | undefined, limit: number) =>
  address ? fetchFile(address, limit).catch(() => undefined) : undefined
