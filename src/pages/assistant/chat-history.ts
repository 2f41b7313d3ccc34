import type { AiHistoryMessage } from '@/services/messages/aimsg_pb'

/** Without what the schema adds to a message. */
export type ChatMessage = Pick<AiHistoryMessage, 'role' | 'content'> & {
  /** Of a tool's answer: the call that it answers. */
  toolCallId?: string
  toolCalls?: { id: string; name: string; argumentsJson: string }[]
}

const USUAL_TURNS = 5

/**
 * Where the turn begins that ends before `end`: a question, its answer, and what the tools said that this answer had
 * called. Nothing when the messages there are no such turn.
 */
function startOfTurn(history: readonly ChatMessage[], end: number): number | undefined {
  let answer = end - 1
  while (history[answer]?.role === 'tool') answer--
  const called = history[answer]?.toolCalls?.map(({ id }) => id) ?? []
  const isWhole = history.slice(answer + 1, end).every(({ toolCallId }) => called.includes(toolCallId!))
  return isWhole && history[answer]?.role === 'assistant' && history[answer - 1]?.role === 'user'
    ? answer - 1
    : undefined
}

const isAfterCall = ({ role }: ChatMessage, i: number, all: readonly ChatMessage[]) =>
  role !== 'tool' || ['assistant', 'tool'].includes(all[i - 1]?.role)

/** The last turns of a conversation. The AI service refuses tools' answers that no call stands before. */
export function trimChatHistory(history: readonly ChatMessage[], turns = USUAL_TURNS): ChatMessage[] {
  let [start, end, last] = [0, history.length, 0]
  for (let found = 0; end > 0 && found < turns;) {
    const first = startOfTurn(history, end)
    if (first === undefined) {
      end--
      continue
    }
    if (!found++) last = end
    start = end = first
  }
  const kept = history.slice(start, last)
  return kept.every(isAfterCall) ? kept : []
}
