import { useRef, useState } from 'react'
import { clamp } from '@/common/clamp'
import { PreviewLayer } from './PreviewLayer'
import { useWheel } from './use-wheel'

interface PreviewProps {
  /** The picture, and the size of its box in pixels. */
  preview: { w: number; h: number; src: string }
  /** A click beside the picture, or Escape. */
  onClick: () => void
}

/** Of a small screen's picture, of which single pixels are to be seen. */
export const enlarged = (pixels: number) => pixels * (pixels < 10 ? 8 : 2)

const ZOOM_STEP = 0.1

function Preview({ preview: { w, h, src }, onClick }: PreviewProps) {
  const layer = useRef<HTMLDialogElement>(null)
  const [zoom, setZoom] = useState(1)
  useWheel(layer, ({ deltaY }) => setZoom(zoom => clamp(zoom + (deltaY > 0 ? -ZOOM_STEP : ZOOM_STEP), 0.8, 3)))
  return (
    <PreviewLayer ref={layer} onClose={onClick} style={{ width: w, height: h }}>
      <img src={src} alt="" draggable={false} style={{ scale: `${zoom}` }} />
    </PreviewLayer>
  )
}

/** One picture over the whole window; the mouse wheel zooms it. */
export const ImagePreviewOverlay = ({ preview, onClick }: Partial<PreviewProps> & Pick<PreviewProps, 'onClick'>) =>
  preview && <Preview key={preview.src} preview={preview} onClick={onClick} />
