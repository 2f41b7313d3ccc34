import type { WeatherEntry } from '@/device/core/keyboard-settings'
import { secureFetch } from '@/common/secure-fetch'
import { noServer, serverNamedBy } from '@/common/server-settings'
import type { TextKey } from '@/languages/strings'
import { recordIn } from '../cloud/cloud-request'

export interface Weather {
  city: string
  /** Whole degrees. */
  temperature: number
  /** What the service says in words. */
  phrase: string
}

/** Another service may answer with anything in these fields. */
interface Reply {
  errcode?: unknown
  errmsg?: unknown
  city?: unknown
  temperature?: unknown
  day?: { temperature?: unknown; phrase?: unknown; wea?: unknown }
}

const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '')

/** The service's mark of a failure. */
const FAILED = '100'
const PATIENCE = 10_000
/** Degrees, of either scale, beyond which no weather goes. */
const HOTTEST = 200

const failure: TextKey = '天气查询失败'
const unreachable: TextKey = '天气服务没有回应，请检查网络后重试'

const account = () => ({
  appid: import.meta.env?.VITE_WEATHER_APPID ?? '',
  appsecret: import.meta.env?.VITE_WEATHER_APPSECRET ?? '',
})

/** Asks for the weather at a place. Fails with a text for the user. */
export async function queryWeather(
  place: string,
  isFahrenheit: boolean,
  language: string,
  signal: AbortSignal,
): Promise<Weather> {
  const server = serverNamedBy('VITE_WEATHER_SERVER')
  if (!server) throw new Error(noServer)
  const query = new URLSearchParams({
    version: 'today',
    unit: isFahrenheit ? 'f' : 'm',
    language: ['cn', 'tw'].includes(language) ? 'zh' : 'en',
    query: place.trim(),
    ...account(),
  })
  const reply = await secureFetch(`${server}?${query}`, {
    signal: AbortSignal.any([signal, AbortSignal.timeout(PATIENCE)]),
  })
    .then(recordIn<Reply>)
    .catch(() => undefined)
  // A network that wants its users to sign in answers with a page of its own.
  if (!reply) throw new Error(unreachable)
  if (`${reply.errcode}` === FAILED) throw new Error(firstText(reply.errmsg) ?? failure)
  const { day, city } = reply
  const temperature = parseInt(`${day?.temperature ?? reply.temperature}`, 10)
  if (!(Math.abs(temperature) <= HOTTEST)) throw new Error(failure)
  return { city: firstText(city) ?? place.trim(), temperature, phrase: firstText(day?.phrase, day?.wea) ?? '' }
}

/** The first that fits counts: rain that turns to snow is rain, while a shower can be one of snow. */
const kinds: [RegExp, WeatherEntry['status']][] = [
  [/^(晴|clear|sunny|fine)$/i, 0],
  [/^(?!.*rain).*(snow showers?|flurr|ice pellets)/i, 4],
  [/雨|rain|shower|drizzle|sleet/i, 2],
  [/雪|snow|blizzard/i, 4],
  [/[云阴风雷]|cloud|overcast|wind|breez|gale|thunder/i, 1],
  [/[雾暴霾]|fog|mist|storm|haz[ey]|smog/i, 3],
]

/** The picture that a screen shows for the service's words, in Chinese or English. */
export const weatherKindOf = (phrase: string): WeatherEntry['status'] =>
  kinds.find(([words]) => words.test(phrase.trim()))?.[1] ?? 0
