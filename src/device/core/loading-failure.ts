import { messageSubject, tell } from './subjects'

const PATIENCE = 5000

/** A build names the file that starts its page after what stands in it and in all that it needs. */
const startFileOf = (page: Document) => page.querySelector('script[type=module][src]')?.getAttribute('src')

/** Whether a newer release has taken the place of the files that this page would fetch. */
async function isReplaced(): Promise<boolean> {
  try {
    const answer = await fetch(location.href, { cache: 'reload', signal: AbortSignal.timeout(PATIENCE) })
    const start = startFileOf(new DOMParser().parseFromString(await answer.text(), 'text/html'))
    return start !== undefined && start !== startFileOf(document)
  } catch {
    return false
  }
}

export const NEW_VERSION = '有新版本，请重新加载页面'

/** What a user is told, and can do, when files of this page can't be fetched. */
export const loadingFailure = async () => ((await isReplaced()) ? NEW_VERSION : '加载失败，请检查网络后重试')

export const tellLoadingFailure = async () => tell('error', await loadingFailure())

/** A device that needs the missing files gets them with its next connection. */
export async function tellDeviceLoadingFailure(): Promise<void> {
  const failure = await loadingFailure()
  const message = failure === NEW_VERSION ? failure : '加载失败，请检查网络后重新插拔设备'
  messageSubject.next({ type: 'error', message, options: { autoClose: 10_000, untilDevice: true } })
}
