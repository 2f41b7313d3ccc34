import { useSyncExternalStore } from 'react'

/** The pages of the test tool, by the part of the address that opens them. */
const routes = { keyboard: '#/keyboard-testing', mouse: '#/mouse-testing' }

export type TestPage = keyof typeof routes

export const testPages = Object.keys(routes) as TestPage[]

/** The page that the address names; nothing when it is none of the test tool. */
export const testPageInAddress = () => testPages.find(page => routes[page] === location.hash)

export function switchTestRoute(page: TestPage): void {
  location.hash = routes[page]
}

export const testAddress = (page: TestPage) => routes[page]

function subscribe(listener: () => void): () => void {
  window.addEventListener('hashchange', listener)
  return () => window.removeEventListener('hashchange', listener)
}

export const useTestPage = () => useSyncExternalStore(subscribe, testPageInAddress)
