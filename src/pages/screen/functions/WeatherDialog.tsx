import { useEffect, useState } from 'react'
import type { WeatherEntry } from '@/device/core/keyboard-settings'
import { tell } from '@/device/core/subjects'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { queryWeather, type Weather, weatherKindOf } from '@/store/screen/weather'
import css from './weather.module.css'

/** Nobody has finished typing before. */
const PAUSE = 500

type Answer = Weather | 'asking' | undefined

/** The weather at a place. What was found for another place or unit no longer counts. */
function useWeather(place: string, isFahrenheit: boolean): Answer {
  const [found, setFound] = useState<{ for: string; weather?: Weather }>()
  const wanted = `${isFahrenheit} ${place.trim()}`
  useEffect(() => {
    if (!place.trim()) return
    const asking = new AbortController()
    const answer = (weather?: Weather) => asking.signal.aborted || setFound({ for: wanted, weather })
    const ask = () =>
      queryWeather(place, isFahrenheit, appStore.languageCode, asking.signal).then(answer, () => answer())
    const timer = setTimeout(ask, PAUSE)
    return () => {
      clearTimeout(timer)
      asking.abort()
    }
  }, [wanted])
  if (!place.trim()) return undefined
  return found?.for === wanted ? found.weather : 'asking'
}

interface WeatherDialogProps {
  showUnitSelector?: boolean
  onClose: () => void
  onConfirm: (entries: WeatherEntry[], isFahrenheit: boolean) => void
}

/** Finds the weather at a place that the user names. */
export function WeatherDialog({ showUnitSelector, onClose, onConfirm }: WeatherDialogProps) {
  const [place, setPlace] = useState('')
  const [isFahrenheit, setFahrenheit] = useState(false)
  const weather = useWeather(place, isFahrenheit)
  const confirm = () => {
    if (!place.trim()) return tell('error', '请输入地区名称')
    if (weather === 'asking') return tell('info', '查询中')
    if (!weather) return tell('error', '天气查询失败')
    onConfirm([{ temp: weather.temperature, status: weatherKindOf(weather.phrase) }], isFahrenheit)
  }
  return (
    <ModalShell title={getString('同步天气')} style={{ width: 420 }} onClose={onClose} onConfirm={confirm}>
      <label>
        {getString('地区名称')}
        <input value={place} onChange={({ target }) => setPlace(target.value)} />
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
        {weather === 'asking' && getString('查询中')}
        {!weather && place.trim() && getString('天气查询失败')}
        {typeof weather === 'object' && (
          <>
            <span>{weather.city}</span>
            <span>
              {weather.temperature}
              {isFahrenheit ? '°F' : '°C'} {weather.phrase}
            </span>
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
