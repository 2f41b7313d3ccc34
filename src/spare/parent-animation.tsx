import { createContext, useContext, useMemo, useState, type ReactNode } from 'react'

interface ParentAnimation {
  /** The page around slides in: what it holds neither moves by itself nor changes tabs. */
  isParentAnimating: boolean
  setIsParentAnimating: (isAnimating: boolean) => void
}

const Context = createContext<ParentAnimation>({ isParentAnimating: false, setIsParentAnimating: () => {} })

export const useParentAnimation = () => useContext(Context)

export function ParentAnimationProvider({ children }: { children: ReactNode }) {
  const [isParentAnimating, setIsParentAnimating] = useState(false)
  const value = useMemo(() => ({ isParentAnimating, setIsParentAnimating }), [isParentAnimating])
  return <Context value={value}>{children}</Context>
}
