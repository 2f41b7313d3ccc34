/*
 * Checks which servers a build's settings add to the connect-src part of the policy.
 */
import { expect, it } from 'vitest'
import { contentSecurityPolicy } from './content-security-policy'

// The path /api is gone from the expected address, as only origins are listed. The semicolon right
// after it shows that the empty share server and VITE_DEVICES, which does not end in _SERVER, add
// nothing.
it('lets a page ask the servers that its build names', () => {
  const version = 'https://versions.example/api'
  const policy = contentSecurityPolicy({ VITE_VERSION_SERVER: version, VITE_SHARE_SERVER: '', VITE_DEVICES: 'all' })
  expect(policy).toMatch(/connect-src 'self' (http:\/\/127\.0\.0\.1:\d+ )+https:\/\/versions\.example;/)
})
