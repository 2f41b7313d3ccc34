/*
 * Shows two sliders, one for the scroll wheel's time and one for the debounce of the buttons, each
 * with its value in its heading. Values are read from the current device through the store hook,
 * and a moved slider assigns to the same field. The two live in different records of the device:
 * the wheel's in the mouse settings, the other in the general ones.
 */
import type { ReactNode } from 'react'
import { QuantizedSlider } from '@/kit/QuantizedSlider'
import { useStoreValue } from '@/kit/render-hooks'
import { SvgSlider } from '@/kit/sliders'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import css from './performance.module.css'

const device = () => appStore.getCurrentDevice()

const Slider = ({ title, value, children }: { title: string; value: string | number; children: ReactNode }) => (
  <section>
    <h3>
      {title}
      <span>{value}</span>
    </h3>
    {children}
  </section>
)

/** How long the mouse waits until a press counts. */
export function DebouncePanel() {
  // A missing value or 0 is shown as 1, the lowest that the slider offers. The record itself keeps
  // what it had until the slider is moved.
  const scrollTime = useStoreValue(() => device().鼠标设置.scrollUpTime || 1)
  const debounce = useStoreValue(() => device().其他设置.debounce || 1)
  return (
    <div className={css.panel} {...useClosedUntil()}>
      <p>{getString('设置消抖可以优化按键连击问题数值越大越稳定')}</p>
      <Slider title={getString('滚轮模拟')} value={`${scrollTime} ms`}>
        <div className={css.labelled}>
          <small>1</small>
          <SvgSlider
            label={getString('滚轮模拟')}
            min={1}
            max={255}
            step={1}
            value={scrollTime}
            str={`${scrollTime}`}
            onChange={time => void (device().鼠标设置.scrollUpTime = time)}
          />
          <small>255 ms</small>
        </div>
      </Slider>
      <Slider title={getString('按键消抖')} value={`${debounce} ms`}>
        <QuantizedSlider
          label={getString('按键消抖')}
          min={1}
          max={10}
          step={1}
          value={debounce}
          rangeMinLabel="1"
          rangeMaxLabel="10"
          onChange={value => void (device().其他设置.debounce = value)}
        />
      </Slider>
    </div>
  )
}
