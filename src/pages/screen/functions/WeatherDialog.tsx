/*
 * Asks for a place, looks up its weather while the user types, and hands the result to the parent
 * on confirmation. Place and unit live in the dialog; useWeather turns them into a query and
 * returns its current state, which drives both the output and what confirming does. Sending the
 * weather to a device is left to onConfirm.
 */
import { useEffect, useReducer, useRef, useState } from 'react'
import type { WeatherEntry } from '@/device/core/keyboard-settings'
import { tell } from '@/device/core/subjects'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { getString, hasText } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { queryWeather, type Weather, weatherKindOf } from '@/store/screen/weather'
import css from './weather.module.css'

/** Nobody has finished typing before. */
const PAUSE = 500

/** An error says why there is none. */
type Answer = Weather | 'asking' | Error | undefined

/** The weather at a place. What was found for another place or unit no longer counts. */
function useWeather(place: string, isFahrenheit: boolean) {
  // The answer is kept together with the query that it belongs to, so that an outdated one can be
  // told apart.
  const [found, setFound] = useState<{ for: string; answer: Weather | Error }>()
  const [tries, askAgain] = useReducer((count: number) => count + 1, 0)
  // Identifies a query, as in "false Paris 0". Asking again makes it "false Paris 1", which reruns
  // the effect for an unchanged place. Spaces around the place make no new query.
  const wanted = `${isFahrenheit} ${place.trim()} ${tries}`
  useEffect(() => {
    if (!place.trim()) return
    const asking = new AbortController()
    // Takes results and failures alike. An aborted query must not store anything, since its
    // rejection could otherwise replace a newer answer.
    const show = (answer: Weather | Error) => asking.signal.aborted || setFound({ for: wanted, answer })
    const ask = () => queryWeather(place, isFahrenheit, appStore.languageCode, asking.signal).then(show, show)
    const timer = setTimeout(ask, PAUSE)
    // Runs before the next query and on unmounting. A key typed within the pause cancels the timer
    // before a request is made; later, the running request is aborted.
    return () => {
      clearTimeout(timer)
      asking.abort()
    }
  }, [wanted])
  // Compared while rendering, so a changed place or unit shows as being asked at once, even before
  // the effect has run.
  const answer: Answer = found?.for === wanted ? found.answer : 'asking'
  return { weather: place.trim() ? answer : undefined, askAgain }
}

/** The service has words of its own for a place that it doesn't know, in one of two languages. */
const reasonOf = ({ message }: Error) => (hasText(message) ? message : '天气查询失败')

interface WeatherDialogProps {
  showUnitSelector?: boolean
  onClose: () => void
  onConfirm: (entries: WeatherEntry[], isFahrenheit: boolean) => void
}

/** Finds the weather at a place that the user names. */
export function WeatherDialog({ showUnitSelector, onClose, onConfirm }: WeatherDialogProps) {
  const [place, setPlace] = useState('')
  // Without the unit selector this stays false, and the query uses Celsius.
  const [isFahrenheit, setFahrenheit] = useState(false)
  const { weather, askAgain } = useWeather(place, isFahrenheit)
  const field = useRef<HTMLInputElement>(null)
  // Only a finished answer reaches onConfirm. An empty place or an error selects the text for
  // retyping, and an error also repeats the query, so confirming doubles as a retry.
  const confirm = () => {
    if (weather === 'asking') return tell('info', '查询中')
    if (!weather || weather instanceof Error) field.current!.select()
    if (!weather) return tell('error', '请输入地区名称')
    if (weather instanceof Error) return askAgain()
    // The temperature is already in the chosen unit, which is why the unit is passed along with
    // it.
    onConfirm([{ temp: weather.temperature, status: weatherKindOf(weather.phrase) }], isFahrenheit)
  }
  return (
    <ModalShell title={getString('同步天气')} style={{ width: 420 }} onClose={onClose} onConfirm={confirm}>
      <label>
        {getString('地区名称')}
        <input ref={field} value={place} onChange={({ target }) => setPlace(target.value)} />
      </label>
      {showUnitSelector && (
        <ChoiceGroup role="radiogroup" label={getString('温度单位')} className={css.units}>
          {getString('温度单位')}
          <RadioButtonWithLabel text="摄氏度" isSelected={!isFahrenheit} onClick={() => setFahrenheit(false)} />
          <RadioButtonWithLabel text="华氏度" isSelected={isFahrenheit} onClick={() => setFahrenheit(true)} />
        </ChoiceGroup>
      )}
      <output className={css.weather}>
        <strong>{getString('当前天气')}</strong>
        {weather === 'asking' && <span>{getString('查询中')}</span>}
        {weather instanceof Error && <span>{getString(reasonOf(weather))}</span>}
        {typeof weather === 'object' && !(weather instanceof Error) && (
          <>
            <span>{weather.city}</span>
            <span>{`${weather.temperature}${isFahrenheit ? '°F' : '°C'} ${weather.phrase}`}</span>
          </>
        )}
      </output>
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton onClick={confirm}>{getString('确定')}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}
