import AddSquare from '~icons/mingcute/add-square-line'
import Back from '~icons/mingcute/back-line'
import Broom from '~icons/mingcute/broom-line'
import Copy from '~icons/mingcute/copy-2-line'
import Delete from '~icons/mingcute/delete-2-line'
import Forward from '~icons/mingcute/forward-line'
import MinusSquare from '~icons/mingcute/minus-square-line'
import type { Icon } from './own-icons'

/** Icons of the tools for pictures that are drawn frame by frame. */
export const frameToolIcons = {
  清空当前帧: Broom,
  加帧: AddSquare,
  减帧: MinusSquare,
  复制上一帧: Copy,
  撤回: Back,
  恢复: Forward,
  删除所有帧: Delete,
} satisfies Record<string, Icon>
