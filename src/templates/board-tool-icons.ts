import Eraser from '~icons/mingcute/eraser-line'
import Pencil from '~icons/mingcute/pencil-line'
import Picture from '~icons/mingcute/pic-line'
import type { Icon } from './own-icons'

/** Icons of the drawing board's tools, beside those for frames. */
export const boardToolIcons = { 画笔: Pencil, 橡皮擦: Eraser, 选择照片: Picture } satisfies Record<string, Icon>
