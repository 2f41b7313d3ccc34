import Gamepad from '~icons/mingcute/game-2-fill'
import Smile from '~icons/mingcute/happy-fill'
import Lightning from '~icons/mingcute/lightning-fill'
import type { MagnetismPreset } from '@/device/core/keyboard-settings'
import { type Icon, StarAndPencil } from './own-icons'

/** Icons of the sets of travels that older keyboards have for all their keys. */
export const modeIcons: Record<MagnetismPreset, Icon> = {
  comfort: Smile,
  sensitive: Lightning,
  gaming: Gamepad,
  custom: StarAndPencil,
}
