/**
 * Looks up a city by its full Chinese or English name in a fixed table and returns its weather in
 * the language and unit asked for, or an error object for an unknown place.
 */
interface Place {
  zh: [city: string, phrase: string]
  en: [city: string, phrase: string]
  celsius: number
}

/** A place for each kind of weather. */
const places: Place[] = [
  { zh: ['纽约', '晴'], en: ['New York', 'Clear'], celsius: 23 },
  { zh: ['昆明', '多云'], en: ['Kunming', 'Partly cloudy'], celsius: 18 },
  { zh: ['伦敦', '阵雨'], en: ['London', 'Showers'], celsius: 11 },
  { zh: ['重庆', '雾'], en: ['Chongqing', 'Fog'], celsius: 8 },
  { zh: ['哈尔滨', '小雪'], en: ['Harbin', 'Light snow'], celsius: -12 },
]

/** Answers as the weather service does. */
export function weatherAt(query: URLSearchParams): object {
  // Anything but "en" is answered in Chinese, even if the city was given in English.
  const language = query.get('language') === 'en' ? 'en' : 'zh'
  const wanted = query.get('query')?.toLowerCase()
  const place = places.find(({ zh, en }) => [zh[0], en[0].toLowerCase()].some(name => name === wanted))
  if (!place) return { errcode: 100, errmsg: language === 'en' ? 'There is no such place' : '没有这个地区' }
  const [city, phrase] = place[language]
  const isFahrenheit = query.get('unit') === 'f'
  // The table is in Celsius: 23 becomes 73.4 and is shown as 73°.
  const degrees = isFahrenheit ? Math.round(place.celsius * 1.8 + 32) : place.celsius
  return { city, day: { temperature: `${degrees}°`, phrase } }
}
