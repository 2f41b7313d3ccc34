/*
 * Draws a page of single widgets and two galleries over a store that holds one prepared keyboard.
 * The widgets' callbacks write to the module's one `shown` object, which also hangs on
 * `window.kit`, so a test can read what a widget reported. `shown` is a plain object that tells
 * nobody of its changes, so the page relies on the ticker in `Widgets` or on `kit.redraw` to show
 * them. The device gets its lights and matrix before the first render, so no widget is drawn with
 * a half-made one.
 */
import '@/kit/theme.css'
import { memo } from 'react'
import { createRoot } from 'react-dom/client'
import { encodeGif } from '@/device/codec/gif-writer'
import * as pictures from '@/device/codec/picture-canvas'
import { 灯光设置 } from '@/device/core/device-state-model'
import model from '@/device/models/kv5088/kv5088_qj021_qv044_8k_0001'
import { expandModel } from '@/device/models/model'
import { connectFrameLoop } from '@/kit/frame-loop'
import { frameLoop, requestRedraw, useRenderTicker, useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { SvgSlider } from '@/kit/sliders'
import { calibratedKeys } from '@/keyboards/calibrated-keys'
import { paintedLights } from '@/keyboards/keyboard-uses'
import { useKeyListener } from '@/kit/use-key-listener'
import type { KeyboardUse } from '@/keyboards/KeyboardKeys'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { startMessages } from '@/shell/messages'
import * as sparePictures from '@/spare/pictures'
import { TravelDistanceSettings } from '@/spare/travel-distance-settings'
import { makeWatermarkImage } from '@/spare/watermark'
import { appStore } from '@/store/app-store'
import { layoutOfKeyboard } from '@/store/keys/device-layout'
import { storeWithKeyboard } from '@/store/store.test-support'
import { quantized_slider, slider } from '@/templates/sliders'
import { SvgDomUtils } from '@/templates/svg-dom'
import { loadFigmaTemplate } from '@/templates/template-clone'
import { Gallery } from './gallery'

/** A page with single widgets, which the tests use and look into. */
const shown = { speed: 1, travel: 1, changes: [] as unknown[][], typed: '', strokes: [] as string[] }

const { Press } = TravelDistanceSettings

/** A keyboard that no device has, painted on. */
const otherKeyboard = layoutOfKeyboard([], { name: '', keyLayout: '61' })
/**
 * A stroke is one string of key codes with spaces between. Pressing KeyQ, dragging to KeyW and
 * letting go leaves `KeyQ KeyW end` as a single entry of `shown.strokes`.
 */
const painted: KeyboardUse = {
  face: 'lights',
  // Only the latest stroke is coloured. Splitting it compares whole codes, so F1 is not found in
  // F12, and before the first stroke no key has a colour.
  look: (_, code) => ({ color: shown.strokes.at(-1)?.split(' ').includes(code) ? 0xff0000 : undefined }),
  takes: (_, code) => code !== 'KeyE',
  onPress: code => void shown.strokes.push(code),
  // The argument is worked out before the push, so the last entry is taken off and put back
  // longer. This counts on `onPress` having added it.
  onDrag: code => void shown.strokes.push(`${shown.strokes.pop()} ${code}`),
  onRelease: () => void shown.strokes.push(`${shown.strokes.pop()} end`),
}

/** Without the ticker of the widgets around it. */
const ReportRate = memo(() => {
  // `memo` without props keeps renders of `Widgets` away, so a new rate shows only if the store
  // hook itself notices it.
  const { reportRate } = useStoreValue(store => store.getCurrentDevice().其他设置)
  return <output>{reportRate} Hz</output>
})

function Widgets() {
  useRenderTicker()
  // Names of keys are strung together: a, then Enter, gives `aEnter`.
  useKeyListener({ onKeyDown: ({ key }) => void (shown.typed += key) })
  // The value goes back to its widget through `shown`, while `changes` keeps every call in order
  // with its `final` flag. Both widgets share that list, and its entries do not say whose they
  // are.
  const report = (name: 'speed' | 'travel') => (value: number, final: boolean) => {
    shown[name] = value
    shown.changes.push([value, final])
  }
  const travel = { travelDistance: shown.travel, deadzone: 0.5, str: `${shown.travel}mm`, onChange: report('travel') }
  return (
    <main style={{ display: 'grid', justifyItems: 'start', gap: 20, padding: 40 }}>
      <div data-testid="speed">
        <SvgSlider value={shown.speed} onChange={report('speed')} />
      </div>
      <div data-testid="travel" style={{ height: 200 }}>
        <Press {...travel} onIncreaseButtonClick={() => shown.changes.push(['more'])} />
      </div>
      <div data-testid="locked" style={{ height: 200 }}>
        <Press {...travel} disabled />
      </div>
      {Object.entries({ calibratedKeys, paintedLights }).map(([name, use]) => (
        <div key={name} data-testid={name} style={{ position: 'relative', width: 300, height: 100 }}>
          <KeyboardView {...use} />
        </div>
      ))}
      <div data-testid="painted" style={{ position: 'relative', width: 600, height: 200 }}>
        <KeyboardView {...painted} info={otherKeyboard} />
      </div>
      <ReportRate />
      <SvgStateButton text="A text far longer than its button" w={120} h={35} />
    </main>
  )
}

const { store, device } = storeWithKeyboard()
device.light = new 灯光设置({
  isRgb: true,
  types: [{ type: 'LightWave', maxValue: 4, maxSpeed: 4, options: ['One', '', 'Two'] }],
})
// Chosen after the types are set, as it names one of them.
device.light.lightType = 'LightWave'
device.defaultMatrix = expandModel(model).defaultMatrix
appStore.deviceDic = store.deviceDic
appStore.inView.followWithPages()

const kit = {
  shown,
  appStore,
  redraw: requestRedraw,
  pictures: { ...pictures, ...sparePictures, makeWatermarkImage, encodeGif },
  SvgDomUtils,
  templates: loadFigmaTemplate({ slider, quantized_slider }),
}

declare global {
  interface Window {
    kit: typeof kit
  }
}

window.kit = kit
connectFrameLoop(frameLoop, window)
startMessages()
createRoot(document.getElementById('root')!).render(
  <>
    <Widgets />
    <Gallery ground="white" />
    <Gallery ground="dark" />
  </>,
)
