import type { ReactNode } from 'react'
import css from './remap.module.css'

interface HalvedPanelProps {
  title: string
  explanation: string[]
  /** Does what the title says. */
  button: ReactNode
  children?: ReactNode
}

/** Explains on the left what its button does to the selected key; the right half is for what came of it. */
export const HalvedPanel = ({ title, explanation, button, children }: HalvedPanelProps) => (
  <div className={css.halves}>
    <section>
      <h3>{title}</h3>
      <ol>
        {explanation.map(line => (
          <li key={line}>{line}</li>
        ))}
      </ol>
      {button}
    </section>
    {children && <section>{children}</section>}
  </div>
)
