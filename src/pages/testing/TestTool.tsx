import type { ReactNode } from 'react'
import { useLanguage } from '@/languages/strings'
import { KeyTester } from './KeyTester'
import { MouseTester } from './MouseTester'
import { type TestPage, useTestPage } from './routes'

const pages: Record<TestPage, () => ReactNode> = { keyboard: KeyTester, mouse: MouseTester }

/** Tests a device by what the system tells every page of it, in a browser tab of its own. */
export default function TestTool() {
  useLanguage()
  const Page = pages[useTestPage() ?? 'keyboard']
  return <Page />
}
