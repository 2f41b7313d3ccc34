import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { loadingFailure, NEW_VERSION } from '@/device/core/loading-failure'
import { logged } from '@/common/logged'
import { tell } from '@/device/core/subjects'
import { getString } from '@/languages/strings'
import { FailureNotice } from './FailureNotice'
import styles from './fetched.module.css'
import { LoadingPicture } from './LoadingPicture'
import { requestRedraw } from './render-hooks'

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>

/** A component whose files come when it is first drawn, or before that by `fetch`, which never fails. */
export type Fetched<Props = object> = ComponentType<Props> & { fetch: () => Promise<unknown> }

/**
 * What `lazy` is for, with two differences: a failure is not remembered, so that the next attempt fetches anew, and what is
 * there is drawn at once.
 */
class Part<Props> {
  Component?: ComponentType<Props>
  private onItsWay?: Promise<boolean>

  constructor(private readonly load: Load<Props>) {}

  /** Answers whether the component is there. */
  fetch = (): Promise<boolean> => (this.onItsWay ??= this.fetchAnew())

  private async fetchAnew(): Promise<boolean> {
    this.Component = (await this.load().catch(logged()))?.default
    if (!this.Component) this.onItsWay = undefined
    return this.Component !== undefined
  }
}

type Failure = Awaited<ReturnType<typeof loadingFailure>>

/** Fetches the part that is being drawn. Answers why it can't be, and what tries again. */
function usePart<Props>(part: Part<Props>) {
  const [{ failure }, setState] = useState<{ failure?: Failure }>({})
  const settle = async (isThere: boolean) => setState(isThere ? {} : { failure: await loadingFailure() })
  useEffect(() => {
    if (!part.Component) void part.fetch().then(settle)
  }, [])
  const fetchAgain = () => {
    setState({})
    void part.fetch().then(settle)
  }
  return { failure, fetchAgain }
}

/** Stands where a page or a tab will be. */
export const LoadingPlace = () => <LoadingPicture className={styles.loading} />

/** A page, a tab or another piece of one. Until it is there, something stands in its place. */
export function fetchedPart<Props extends object>(
  load: Load<Props>,
  standIn: ReactNode = <LoadingPlace />,
): Fetched<Props> {
  const part = new Part(load)
  const FetchedPart = (props: Props) => {
    const { failure, fetchAgain } = usePart(part)
    if (part.Component) return <part.Component {...props} />
    if (!failure) return standIn
    const way =
      failure === NEW_VERSION
        ? { text: getString('重新加载'), run: () => location.reload() }
        : { text: getString('重试'), run: fetchAgain }
    return <FailureNotice text={getString(failure)} action={way} />
  }
  FetchedPart.fetch = part.fetch
  return FetchedPart
}

/** What opens over the page. If it can't be, its user is told, and `close` takes the wish for it back. */
export function fetchedDialog<Props extends { onClose?: () => void }>(
  load: Load<Props>,
  close: (props: Props) => unknown = ({ onClose }) => onClose?.(),
): Fetched<Props> {
  const part = new Part(load)
  const FetchedDialog = (props: Props) => {
    const { failure } = usePart(part)
    useEffect(() => {
      if (!failure) return
      tell('error', failure)
      close(props)
      requestRedraw()
    }, [failure])
    return part.Component && <part.Component {...props} />
  }
  FetchedDialog.fetch = part.fetch
  return FetchedDialog
}
