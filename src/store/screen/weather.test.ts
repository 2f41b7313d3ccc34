/*
 * Checks how weather phrases become picture kinds, and how a query is built and its answer read. A
 * stubbed fetch records each address and returns whatever the test has put in the shared reply, so
 * that must be set before asking.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { queryWeather, weatherKindOf } from './weather'

// Each word is tested alone. "Dry" fits no pattern and falls back to 0; "Thunderstorm" is 1
// because thunder is tried before storm, and "暴雪" is 4 because 雪 is tried before 暴.
it.each([
  [0, '晴 Clear Sunny Dry'],
  [1, '晴转多云 大风 雷暴 Cloudy Thunderstorm Windy'],
  [2, '雷阵雨 小雨转雪 Showers Sleet Raining'],
  [3, '沙尘暴 霾 Mist Sandstorm Haze'],
  [4, '暴雪 Snowstorm'],
])('weather of kind %i is told by its words in both languages', (kind, phrases) => {
  expect(phrases.split(' ').map(weatherKindOf)).toEqual(phrases.split(' ').map(() => kind))
})

// "Snow showers" must be caught before the rain pattern, which also takes "shower"; any "rain" in
// the phrase rules that early match out.
it.each([
  ['Snow showers', 4],
  ['Light Snow Shower', 4],
  ['Flurries', 4],
  ['Ice pellets', 4],
  ['Rain and snow', 2],
  ['Rain and snow showers', 2],
])('"%s" is of kind %i', (phrase, kind) => expect(weatherKindOf(phrase)).toBe(kind))

let reply: object | string
const asked: URL[] = []
const ask = (place = ' New York ', isFahrenheit = false, language = 'de') =>
  queryWeather(place, isFahrenheit, language, new AbortController().signal)

beforeEach(() => {
  globalThis.standIns = { VITE_WEATHER_SERVER: 'http://127.0.0.1/weather' }
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(new URL(address))
    return new Response(typeof reply === 'string' ? reply : JSON.stringify(reply))
  })
})
afterEach(() => vi.unstubAllGlobals())

it('asks for a place in the unit of its user, and in English unless that is Chinese', async () => {
  reply = { city: 'New York', day: { temperature: '23°', phrase: 'Clear' } }
  expect(await ask()).toEqual({ city: 'New York', temperature: 23, phrase: 'Clear' })
  // Without a city the trimmed place is returned, and the outer temperature counts because the day
  // has none.
  reply = { temperature: -4, day: { wea: 'Snow' } }
  expect(await ask(undefined, true, 'tw')).toEqual({ city: 'New York', temperature: -4, phrase: 'Snow' })
  // The list of addresses is never emptied and its length is compared too, so no earlier test may
  // ask.
  const queries = asked.map(({ searchParams }) => Object.fromEntries(searchParams))
  expect(queries).toMatchObject([
    { version: 'today', unit: 'm', language: 'en', query: 'New York' },
    { unit: 'f', language: 'zh', query: 'New York' },
  ])
})

it('shows no more of an odd answer than its texts', async () => {
  reply = { city: { name: 'New York' }, day: { temperature: 5, phrase: ['Rain'], wea: 'Snow' } }
  expect(await ask()).toEqual({ city: 'New York', temperature: 5, phrase: 'Snow' })
})

// The mark of failure counts as a number or as text. An empty temperature parses to NaN, which
// fails the range check just as 99999 does.
it.each([
  ['nowhere', { errcode: 100, errmsg: 'nowhere' }],
  ['天气查询失败', { errcode: '100' }],
  ['天气查询失败', { errcode: '100', errmsg: { text: 'nowhere' } }],
  ['天气查询失败', { day: { temperature: '' } }],
  ['天气查询失败', { day: { temperature: 99999 } }],
  ['天气服务没有回应，请检查网络后重试', '<html>Sign in to this network</html>'],
])('says "%s" where there is no weather', async (message, answer) => {
  reply = answer
  await expect(ask()).rejects.toThrow(message)
})
