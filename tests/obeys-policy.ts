import { expect, type Page } from '@playwright/test'

/** Answers how to tell, at the end, that the page did nothing that its content security policy forbids. */
export function watchPolicy(page: Page): () => void {
  const violations: string[] = []
  page.on('console', message => {
    if (message.text().includes('Content Security Policy')) violations.push(message.text())
  })
  return () => expect(violations).toEqual([])
}
