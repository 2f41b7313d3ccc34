/*
 * Answers chat questions and effect requests by matching words, without any model. A question
 * yields streamed text and, in sendMsgV2, the tool calls that callsFor reads from it; an effect
 * request yields a small program wrapped in JSON. Each method first waits as the chosen fault
 * demands, and sendMsgV2 and generateKeyboardEffect can also break off or return nonsense.
 */
import { Code, ConnectError, type ServiceImpl } from '@connectrpc/connect'
import { setTimeout as sleep } from 'node:timers/promises'
import type { AiMessageService } from '@/services/messages/aimsg_pb'
import { coloursIn, hexOf, percentIn } from './ai-colours'
import type { HelperFault } from './helper-faults'

const LATE = 20_000
const PIECE_TIME = 40
/**
 * About twelve days in milliseconds. It must stay below 2 ** 31, beyond which a Node timer fires
 * almost at once.
 */
const FOREVER = 2 ** 30

const wantsFaults = (text: string) => /\bfaulty\b|出错/i.test(text)

/** Bands of the colours, which move if they may. */
const programFor = (colours: number[], frames: number) => `
const colors = [${colours.map(colour => `0x${hexOf(colour)}`).join(', ')}]
for (let step = 0; step < ${frames}; step++) {
  emitFrame(8, frame => {
    for (let x = 0; x < width; x++) {
      const place = (x / width + step / ${frames}) * colors.length
      const color = mixColor(colors[Math.floor(place) % colors.length], colors[Math.ceil(place) % colors.length], place % 1)
      for (let y = 0; y < height; y++) frame.setPixel(x, y, color)
    }
  })
}`

interface EffectWish {
  message: string
  supportDynamic?: boolean
}

/** The description stands between the first quotes. A faulty program is mended once its error is known. */
function effectFor({ message, supportDynamic }: EffectWish): string {
  // Words around the quotes must not count as wishes; without quotes the whole message is the
  // description.
  const description = message.split('"""')[1] ?? message
  const isFirst = !message.includes('This program failed')
  // The program calls a paintEverything that it doesn't define. A request that quotes the failure
  // gets a proper one.
  if (wantsFaults(description) && isFirst) return JSON.stringify({ javascript: 'emitFrame(8, paintEverything)' })
  const colours = coloursIn(description)
  // The bands need two colours to blend: red alone becomes red and black, and no colour at all
  // becomes 0x00ffff and 0x8000ff.
  if (colours.length < 2) colours.push(colours.length ? 0 : 0x00ffff, ...(colours.length ? [] : [0x8000ff]))
  // Over 24 frames the bands travel once through all colours, so the end meets the start; a single
  // frame stands still.
  return JSON.stringify({ javascript: programFor(colours, supportDynamic ? 24 : 1) })
}

/**
 * The arguments travel as text, which lets a faulty wish send JSON that breaks off.
 */
interface Call {
  toolName: string
  toolArgumentsJson: string
}

const call = (toolName: string, values: object): Call => ({ toolName, toolArgumentsJson: JSON.stringify(values) })

/** Wishes that one word tells. */
const wishes: [RegExp, Call][] = [
  [/\bmusic\b|音乐/i, call('setLightType', { lightType: 'LightMusicFollow2' })],
  [/\bsteady\b|常亮/i, call('setLightType', { lightType: 'LightAlwaysOn' })],
  [/\bslower\b|慢/i, call('setLightSpeed', { speed: 25 })],
  [/\brainbow\b|彩虹/i, call('toggleLightColorType', { colorType: '炫彩' })],
]

/** What the question asks of the lights. */
function callsFor(question: string): Call[] {
  // Only one colour can be set: the first in the order of the known names, whatever the order in
  // the question.
  const [colour] = coloursIn(question)
  const percent = percentIn(question)
  return [
    // A mode first: what else is asked for belongs to it.
    ...wishes.flatMap(([word, wish]) => (word.test(question) ? [wish] : [])),
    ...(wantsFaults(question) ? [{ toolName: 'setLightSpeed', toolArgumentsJson: '{"speed":' }] : []),
    ...(wantsFaults(question) ? [call('constructor', { value: 1 })] : []),
    ...(colour === undefined ? [] : [call('setLightColor', { colorValue: `#${hexOf(colour)}` })]),
    ...(percent === undefined ? [] : [call('setLightBrightness', { brightness: percent })]),
  ]
}

function answerTo(question: string, count: number): string {
  // Japanese also uses Han characters, so any kana means the question isn't Chinese; it is then
  // answered in English.
  if (/\p{Script=Han}/u.test(question) && !/[\p{Script=Hira}\p{Script=Kana}]/u.test(question))
    return count ? '好的，马上为你调整灯光。' : '你可以让我改变灯光的颜色和亮度。'
  return count ? 'All right, I am changing the lights.' : 'I can change the colour and the brightness of your lights.'
}

/** Stands in for the AI service. The same words always get the same answer. */
export function aiService(fault?: HelperFault, pieceTime = PIECE_TIME): ServiceImpl<typeof AiMessageService> {
  const wait = async () => {
    if (fault === 'late') await sleep(LATE)
    // Without `ref: false` this timer would keep the process from ending.
    if (fault === 'silent') await sleep(FOREVER, undefined, { ref: false })
  }
  async function* piecesOf(text: string) {
    // `[^]` matches line breaks too, which a dot would lose. Empty text has no match and yields no
    // pieces.
    for (const piece of text.match(/[^]{1,6}/g) ?? []) {
      yield piece
      await sleep(pieceTime)
    }
  }
  return {
    async *sendMsg({ message, sessionId = 'session' }) {
      await wait()
      // A count of 0 picks the text that tells what can be asked, since this method sends no tool
      // calls.
      for await (const piece of piecesOf(answerTo(message, 0))) yield { message: piece, sessionId }
    },
    async *sendMsgV2({ message: question }) {
      await wait()
      const calls = fault === 'nonsense' ? [{ toolName: '?', toolArgumentsJson: '<html>' }] : callsFor(question)
      for await (const message of piecesOf(answerTo(question, calls.length))) {
        yield { eventType: 'text', message }
        // Ends the stream after its first piece, with neither tool calls nor the `end` event.
        if (fault === 'broken') return
      }
      for (const [toolIndex, asked] of calls.entries())
        yield { eventType: 'tool_call', ...asked, toolCallId: `call-${toolIndex}`, toolIndex, toolCount: calls.length }
      yield { eventType: 'end' }
    },
    async generateKeyboardEffect(wish) {
      await wait()
      if (fault === 'broken') throw new ConnectError('', Code.Unavailable)
      // One second with the default piece time: 25 * 40 milliseconds.
      await sleep(pieceTime * 25)
      return { code: fault === 'nonsense' ? '<html>Sign in to this network</html>' : effectFor(wish) }
    },
  }
}
