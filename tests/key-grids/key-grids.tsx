/*
 * Shows three grids of keys on one page, each in its own section with a test id and fed with fixed
 * settings. The address chooses how the first grid selects. Selected keys and painted colours are
 * held in React state, passed down as props and changed by the grids through callbacks, so a
 * reload starts with both empty.
 */
import '@/kit/theme.css'
import { useState } from 'react'
import { createRoot } from 'react-dom/client'
import type { KeyConfig } from '@/device/core/key-config'
import type { MagneticKeySetting } from '@/device/core/magnetic-types'
import { CalibrationKeyGrid } from '@/spare/grids/CalibrationKeyGrid'
import { ColourPaintKeyGrid } from '@/spare/grids/ColourPaintKeyGrid'
import { SelectableKeyGrid } from '@/spare/grids/SelectableKeyGrid'
import { fullSizeKeyLayout } from '@/spare/key-positions'
import type { 按键选择方式 } from '@/store/page-states'

/** A page with the grids of keys, as the pages for each purpose would show them. */
const configs: KeyConfig[] = [
  { type: 'combo', original: 57, index: 0, skey: 224, key: 6, key2: 0 },
  { type: 'forbidden', original: 20, index: 0 },
  { type: 'ConfigUnknown', original: 41, index: 0, value: [10, 24, 0, 0] },
]

const travel = { type: '行程设置' as const, 死区: 0.3, 顶部死区: 0.3, 行程按下: 1.2, 行程抬起: 1 }
const magnetismModes: MagneticKeySetting[] = [
  { 按键: 'KeyA', 轴体: '磁玉', 行程设置: travel, RT: false, rt按下: 0, rt抬起: 0 },
  { 按键: 'KeyS', 轴体: '高特', 行程设置: travel, RT: true, rt按下: 0.2, rt抬起: 0.3 },
]

/**
 * Read once as the module loads, so another way of selecting needs a new page load.
 */
const { searchParams } = new URL(location.href)

/**
 * The single callback may bring no code, which empties the list; the multiple one replaces the
 * whole list.
 */
function Selection() {
  const [selected, setSelected] = useState<string[]>([])
  return (
    <SelectableKeyGrid
      layouts={fullSizeKeyLayout}
      configs={configs}
      magnetismModes={magnetismModes}
      snapKeys={[{ key1: 'KeyZ', key2: 'KeyX' }]}
      selectMethod={(searchParams.get('select') ?? '单选') as 按键选择方式}
      currentSelectedKey={selected}
      needShowMagnetismInfo
      axisList={['高特', '磁玉']}
      axisColorList={{ 磁玉: 0x8ecae6 }}
      onSingleSelect={code => setSelected(code ? [code] : [])}
      onMultiSelect={setSelected}
    />
  )
}

function Painting() {
  const [colours, setColours] = useState<{ key: string; rgb: number }[]>([])
  const [pen, setPen] = useState(0xff0000)
  const [isPicking, setPicking] = useState(false)
  // Without a colour the pen keeps its own. Picking ends in both cases, so the next press paints
  // again.
  const pick = (rgb?: number) => {
    setPen(rgb ?? pen)
    setPicking(false)
  }
  return (
    <>
      <button onClick={() => setPicking(true)}>Pick a colour</button>
      <button onClick={() => setPen(0x0000ff)}>Blue</button>
      <ColourPaintKeyGrid
        layouts={fullSizeKeyLayout}
        colorKeys={colours}
        penColor={pen}
        isPicking={isPicking}
        onPick={pick}
        setColorKeys={setColours}
      />
    </>
  )
}

const calibrated = [
  { code: 'KeyA', 行程值: 150 },
  { code: 'KeyS', 行程值: 450 },
]

/**
 * The width follows the window, 1440 px of 1600 and 540 px of 600, which lets a test shrink the
 * grids by resizing the page.
 */
const room = { width: '90vw', height: 340 }

createRoot(document.getElementById('root')!).render(
  <main>
    <section data-testid="selection" style={room}>
      <Selection />
    </section>
    <section data-testid="painting" style={room}>
      <Painting />
    </section>
    <section data-testid="calibration" style={room}>
      <CalibrationKeyGrid layouts={fullSizeKeyLayout} calibrationValueList={calibrated} finishList={['KeyS']} />
    </section>
  </main>,
)
