import type { SimulatedFlash } from '../devices/simulated-device'

export interface CloudAccount {
  id: number
  name: string
  gender: string
  email: string
  company: string
  /** The hash of the password, and what was added to it. */
  secret: string
  salt: string
}

export interface CloudItem {
  id: number
  userId: number
  md5: string
  title: string
  description: string
  screen_type: string
  width: number
  height: number
  company: string
  /** Seconds since 1970. */
  createdAt: number
  downloads: number
  /** 1 or -1 by the user who gave it. */
  scores: Record<number, number>
  reports: string[]
  /** The payload in Base64. */
  payload: string
}

/** What the stand-in for the maker's servers keeps. */
export interface CloudData {
  lastId: number
  accounts: CloudAccount[]
  /** Whose session a text is. */
  sessions: Record<string, number>
  items: CloudItem[]
  /** Communities that have been given works to begin with. */
  communities?: string[]
}

export const loadCloudData = (storage: SimulatedFlash): CloudData =>
  JSON.parse(storage.load() ?? '{"lastId":0,"accounts":[],"sessions":{},"items":[]}')

export const accountOf = (data: CloudData, session: unknown): CloudAccount | undefined =>
  data.accounts.find(({ id }) => typeof session === 'string' && id === data.sessions[session])
