import { type ReactNode, useState } from 'react'
import { fillIn, getString } from '@/languages/strings'
import { Question } from './Question'

/** Works of others, and old ones, may have longer names than the window has room for. */
const LONGEST_NAME = 60

function shortened(name: string): string {
  const letters = [...name]
  return letters.length > LONGEST_NAME ? `${letters.slice(0, LONGEST_NAME).join('')}…` : name
}

/** Asks before something is deleted that its user has made and named. `afterwards` tells what it leaves behind. */
export function useDeletion<Work extends { title: string }>(
  remove: (work: Work) => unknown,
  afterwards?: (work: Work) => string | undefined,
): { askToDelete: (work: Work) => void; deletionDialog: ReactNode } {
  const [work, setWork] = useState<Work>()
  return {
    askToDelete: setWork,
    deletionDialog: work && (
      <Question
        title={fillIn(getString('要删除“{name}”吗？'), { name: shortened(work.title) })}
        text={[getString('删除后无法恢复'), afterwards?.(work)].filter(Boolean).join('\n')}
        answer={getString('删除')}
        onClose={() => setWork(undefined)}
        onConfirm={() => void remove(work)}
      />
    ),
  }
}
