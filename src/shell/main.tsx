/*
 * Picks one of three starts from where the page is opened, waits for it, and renders the element
 * that it returns. The full application connects devices, the test tool does without them, and a
 * page framed by another origin gets only a link. Each start settles the edition first, because
 * the languages are chosen from what it offers.
 */
import '@/kit/theme.css'
import { createRoot } from 'react-dom/client'
import { fetchedPart } from '@/kit/fetched'
import { frameLoop } from '@/kit/render-hooks'
import { connectFrameLoop } from '@/kit/frame-loop'
import { createDeviceObject } from '@/device/models/device-factory'
import { withTexts } from '@/languages/strings'
import { testPageInAddress } from '@/pages/testing/routes'
import { appStore } from '@/store/app-store'
import { followOtherTabs } from '@/store/cloud/session'
import { SessionManager } from '@/sync/session-manager'
import { App } from './App'
import { startConnections } from './connections'
import { deviceTurn } from './device-turn'
import { LinkToPage } from './LinkToPage'
import { startMessages } from './messages'
import { guardPage } from './page-guard'
import { startEdition, startLanguages } from './start-edition'

const TestTool = fetchedPart(() => withTexts(import('@/pages/testing/TestTool'), 'testing'))

async function startApplication() {
  const sessions = new SessionManager(appStore, createDeviceObject)
  // An edit leaves before it is drawn.
  sessions.followInput(window)
  connectFrameLoop(frameLoop, window)
  startMessages()
  guardPage(appStore)
  followOtherTabs()
  appStore.inView.followUser(window)
  await startEdition(appStore)
  sessions.start()
  deviceTurn.start(startConnections)
  // Connections are already under way while the first texts load; drawing waits for them.
  await startLanguages(appStore)
  return <App />
}

/** It needs no device, and leaves those that another tab drives alone. */
async function startTestTool() {
  connectFrameLoop(frameLoop, window)
  await startEdition(appStore)
  await startLanguages(appStore)
  await TestTool.fetch()
  return <TestTool />
}

async function startLink() {
  await startEdition(appStore)
  return <LinkToPage />
}

/**
 * Frames of the same origin don't count, and a browser without `ancestorOrigins` yields an empty
 * list, so it counts as not framed.
 */
const isFramed = [...(location.ancestorOrigins ?? [])].some(origin => origin !== location.origin)
const isTestTool = () => testPageInAddress() !== undefined
const wasTestTool = isTestTool()
// The start is chosen once per load, so only crossing between test tool and application reloads;
// other hash changes stay in place.
window.addEventListener('hashchange', () => isTestTool() !== wasTestTool && location.reload())
const start = isFramed ? startLink : wasTestTool ? startTestTool : startApplication
createRoot(document.getElementById('root')!).render(await start())
