import type { ReactNode } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import type { AppStore } from '@/store/app-store'
import { getString, joined } from '@/languages/strings'
import css from './remap.module.css'

interface AssignmentProps {
  /** Of the key or button. */
  name: string
  /** What it does now, unless that is its own function. */
  current?: string | null
  /** What is picked so far, in words. */
  picked?: string
  hint?: string
}

/**
 * Says what gets which function. Until one is picked, it says what the key or button does now. What has no room ends in
 * dots, and is whole in a tooltip.
 */
export function AssignmentText({ name, current, picked, hint }: AssignmentProps) {
  const now = current && joined(getString('当前功能:'), ' ', current)
  return (
    <p className={css.assignment}>
      <kbd>{name}</kbd>
      {!picked && now && (
        <span className={css.current} title={now}>
          {now}
        </span>
      )}
      <span>→</span>
      {picked ? (
        <kbd title={picked}>{picked}</kbd>
      ) : (
        <span className={css.hint} title={hint}>
          {hint}
        </span>
      )}
    </p>
  )
}

interface RemapFrameProps {
  header: ReactNode
  isLocked: (store: AppStore) => boolean
  children: ReactNode
}

/** The choices are closed as one while nothing is selected, so that a selection redraws none of them. */
export const RemapFrame = ({ header, isLocked, children }: RemapFrameProps) => (
  <div className={css.form}>
    <header>{header}</header>
    <fieldset className={css.choices} disabled={useStoreValue(isLocked)}>
      {children}
    </fieldset>
  </div>
)
