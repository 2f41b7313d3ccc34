import { paintedLights } from '@/keyboards/keyboard-uses'
import { KeyboardView } from '@/keyboards/KeyboardView'

/** Paints pictures and animations on the keys. */
export const FrameEditor = () => <KeyboardView {...paintedLights} />
