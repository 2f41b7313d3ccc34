/*
 * Checks which stretch of a conversation trimChatHistory keeps. The helpers build messages with
 * empty contents, since mostly the roles and the ids of tool calls decide.
 */
import { expect, it } from 'vitest'
import { type ChatMessage, trimChatHistory } from './chat-history'

const says = (role: string, content = ''): ChatMessage => ({ role, content })
const calls = (...ids: string[]): ChatMessage => ({
  role: 'assistant',
  content: '',
  toolCalls: ids.map(id => ({ id, name: 'setLightColor', argumentsJson: '{}' })),
})
const tool = (toolCallId: string): ChatMessage => ({ role: 'tool', content: '', toolCallId })

/**
 * Two messages a turn: seven turns make 14, so the last five begin at index 4 and the last one at
 * 12.
 */
const turn = (i: number) => [says('user', `${i}`), says('assistant')]

it('keeps the last five turns', () => {
  const history = [1, 2, 3, 4, 5, 6, 7].flatMap(turn)
  expect(trimChatHistory(history)).toEqual(history.slice(4))
  expect(trimChatHistory(history, 1)).toEqual(history.slice(12))
})

// The two numbers are the bounds of the slice that must remain. Equal ones mean that nothing is
// kept, which is better than a history with a tool's answer out of place.
it.each<[string, ChatMessage[], number, number]>([
  ['a turn with its tools', [says('user'), calls('a', 'b'), tool('a'), tool('b')], 0, 4],
  ['no answer to a call that was never made', [says('user'), calls('a'), tool('a'), tool('x')], 0, 3],
  ['no question without an answer', [...turn(1), says('user')], 0, 2],
  ['nothing of half a turn', [says('assistant'), tool('a')], 0, 0],
  ['what lies between two turns', [...turn(1), says('user'), ...turn(2)], 0, 5],
  // The AI service refuses the whole question otherwise.
  ['nothing with a tool behind a question', [...turn(1), says('user'), tool('a'), ...turn(2)], 0, 0],
])('keeps %s', (_, history, from, to) => {
  expect(trimChatHistory(history)).toEqual(history.slice(from, to))
})
