import type { ReactNode } from 'react'

/**
 * Says to screen readers what the eye sees elsewhere. It is there before it has anything to say: they read what changes,
 * and often miss what comes together with its element.
 */
export const SpokenStatus = ({ children }: { children: ReactNode }) => (
  <div role="status" style={{ position: 'absolute', clipPath: 'inset(50%)' }}>
    {children}
  </div>
)

/** How far something is, from 0 to 1, told at every tenth. */
export const SpokenProgress = ({ text, progress }: { text: string; progress?: number }) => (
  <SpokenStatus>{progress !== undefined && `${text} ${Math.floor(progress * 10) * 10}%`}</SpokenStatus>
)
