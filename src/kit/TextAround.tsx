import type { ReactNode } from 'react'

interface TextAroundProps {
  /** Its place, "{name}", takes the children; without one they don't show. */
  text: string
  children: ReactNode
}

/** A text with a field, a mark or a highlighted name at the place that its language gives it. */
export function TextAround({ text, children }: TextAroundProps) {
  const [before, after] = text.split(/\{\w+\}/)
  return (
    <>
      {before}
      {after !== undefined && children}
      {after}
    </>
  )
}
