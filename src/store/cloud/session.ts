import { editionConfig } from '@/device/catalog/edition'
import { isDesktopEdition } from '@/common/edition'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { stateChanged } from '@/device/core/subjects'

export interface CloudUser {
  id: number
  name: string
  gender: string
  email: string
  company: string
}

export interface Session {
  user?: CloudUser
  /** A secret: it goes nowhere but into the requests that need it. */
  cookie?: string
}

const KEY = 'cloudSession'

const isSession = (value: unknown): value is Session => {
  const { user, cookie } = (value ?? {}) as Session
  return Number.isInteger(user?.id) && ['string', 'undefined'].includes(typeof cookie)
}

/** Editions of the desktop share their storage, but not their users. */
const isOfThisEdition = ({ user }: Session) => !isDesktopEdition || user?.company === editionConfig.currentCompany

let session: Session | undefined

function storedSession(): Session {
  const stored = loadStored(KEY, isSession)
  return stored && isOfThisEdition(stored) ? stored : {}
}

/** Who is signed in, also after a restart. */
export const currentSession = (): Session => (session ??= storedSession())

/** False when the browser's storage takes no more. */
export function startSession(started: Session): boolean {
  if (!saveStored(KEY, started)) return false
  session = started
  stateChanged()
  return true
}

/** Whoever signs in or out in another tab does so in this one. */
export function followOtherTabs(): void {
  window.addEventListener('storage', ({ key }) => {
    if (key !== KEY && key !== null) return
    session = undefined
    stateChanged()
  })
}

/** For answers that know a session no more: the user may have begun another since the question. */
export function forgetSession(ended: Session): void {
  if (currentSession() === ended) clearLocalSession()
}

export function clearLocalSession(): void {
  removeLocalStorage(KEY)
  session = {}
  stateChanged()
}
