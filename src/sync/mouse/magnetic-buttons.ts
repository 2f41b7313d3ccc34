import type { MagneticMouseProtocol, MouseProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { MouseAllParams, MouseButtonChoice } from '@/device/core/mouse-records'
import type { MouseButtonSide, MouseMagAxisLevels } from '@/device/core/mouse-settings'
import type { AnySetting } from '../settings/setting-group'
import { fieldOf, SyncedSetting } from '../settings/synced-setting'

export const isMagnetic = (dev: MouseProtocol): dev is MagneticMouseProtocol => 'set磁轴顶部校准' in dev

type Level = keyof MouseMagAxisLevels

/** What the parameter block calls the levels of a button. */
const toldAs = {
  释放行程档位: '释放行程',
  按下行程档位: '按下行程',
  快速触发行程间隔档位: '快速触发行程间隔',
  快速触发使能: '快速触发使能',
  马达震动强度: '马达震动强度',
} as const satisfies Record<Level, string>

const writersOf = (
  dev: MagneticMouseProtocol,
): Record<Level, (button: MouseButtonChoice, value: number) => Promise<boolean>> => ({
  释放行程档位: dev.set释放行程档位,
  按下行程档位: dev.set按下行程档位,
  快速触发行程间隔档位: dev.set快速触发行程间隔,
  快速触发使能: dev.set快速触发使能,
  马达震动强度: dev.set马达震动强度,
})

const recordOf = { left: '左键', right: '右键' } as const

/** How each of the main buttons is pressed. Read from the parameter block, which was told just before. */
export function magneticButtonSettings(
  dev: MagneticMouseProtocol,
  { 鼠标设置: { 鼠标磁轴: axis } }: DJ,
  told: () => MouseAllParams | undefined,
): AnySetting[] {
  const writers = writersOf(dev)
  const levelOf = (side: MouseButtonSide, level: Level) => {
    const button = recordOf[side]
    return new SyncedSetting<number>({
      wanted: () => axis[button][level],
      show(value) {
        axis[button][level] = value
        // The pages keep a copy of the button that they show.
        if (axis.行程按键 === side) axis[level] = value
      },
      read: async () => told()?.[`${button}${toldAs[level]}`],
      write: value => writers[level](side, value),
    })
  }
  const levels = Object.keys(toldAs) as Level[]
  const reports = fieldOf(
    () => axis,
    '档位变化自动上传',
    async () => {
      const on = told()?.档位变化自动上传
      return on === undefined ? undefined : on === 1
    },
    on => dev.set档位变化自动上传(on),
  )
  return [...levels.map(level => levelOf('left', level)), ...levels.map(level => levelOf('right', level)), reports]
}

/** Makes the mouse forget what it is paired with, once for each request of the record. */
export async function forgetPairings(dev: MagneticMouseProtocol, { 鼠标设置: mouse }: DJ): Promise<void> {
  const request = mouse.设置清除绑定信息
  if (!request.ENABLE_BT && !request.ENABLE_24G) return
  if (await dev.setENABLE(request)) mouse.设置清除绑定信息 = { ENABLE_BT: 0, ENABLE_24G: 0 }
}
