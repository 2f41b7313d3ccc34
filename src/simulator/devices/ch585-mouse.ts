import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import {
  CALIBRATED,
  ch585MouseCommands as commands,
  magneticButtonCommands,
} from '@/device/families/ch585-mouse-commands'
import { ch585Firmware } from '@/device/families/mouse-firmware'
import { readOf } from '@/device/families/reports'
import type { LoaderSetup } from './loaders'
import { type MouseCommands, SimulatedMouse } from './mouse'
import { newCountdown, newParams } from './new-mouse'
import type { SimulatedFlash } from './simulated-device'

const { Set_设置所有参数0: PARAMS, Set_鼠标灯效参数: LIGHT, Set_设置倒计时: COUNTDOWN } = commands

const loaders: LoaderSetup = { bootProduct: 0x503b, support: ch585Firmware, versions: { usb: 0x0105 } }

/** Bytes of the parameter block that are written with it; the others have commands of their own. */
const WRITTEN = 28
const LOW_LATENCY = 40

/** Where the parameter block tells what was set by a command of its own. */
const ownPlaces: Record<number, number> = {
  [commands.Set_设置传感器帧率]: 28,
  [commands.Set_设置传感器角度]: 39,
  [commands.Set_设置24G真8K]: 41,
}

/** A mouse on the CH585 chip. */
export class SimulatedCh585Mouse extends SimulatedMouse {
  protected readonly commands: MouseCommands = {
    options: PARAMS,
    matrix: commands.Set_设置所有按键,
    macro: commands.Set_设置指定宏,
    recoil: commands.Set_设置压枪宏,
    stages: commands.Set_设置SENSORDPI参数,
    reset: commands.Set_恢复出厂设置,
  }

  constructor(entry: DeviceCatalogEntry, model: DeviceModel, flash?: SimulatedFlash) {
    super(entry, model, loaders, flash, { [PARAMS]: newParams(), [COUNTDOWN]: newCountdown(COUNTDOWN) })
  }

  protected pageOf(data: Uint8Array): number {
    return data[2]
  }

  protected get params(): number[] {
    return this.state.settings[PARAMS]
  }

  protected override acceptSetting(data: Uint8Array): void {
    const place = ownPlaces[data[0]]
    if (place !== undefined) return this.apply([() => (this.params[place] = data[1])])
    if (data[0] !== PARAMS) return super.acceptSetting(data)
    this.apply([
      () => {
        this.params.splice(8, WRITTEN - 8, ...data.subarray(8, WRITTEN))
        this.params[LOW_LATENCY] = data[LOW_LATENCY]
      },
    ])
  }

  /** The light is told from byte 1 on, though it is written from byte 8 on. */
  protected override answerSetting(command: number): number[] {
    const place = ownPlaces[command - 128]
    if (place !== undefined) return [command, this.params[place]]
    if (command !== readOf(LIGHT)) return super.answerSetting(command)
    return [command, ...(this.state.settings[LIGHT]?.slice(8) ?? [])]
  }
}

/** Where the parameter block tells the levels of the left button; those of the right one stand behind them. */
const levelPlaces: Record<number, number> = {
  [magneticButtonCommands.马达震动强度]: 53,
  [magneticButtonCommands.释放行程档位]: 56,
  [magneticButtonCommands.按下行程档位]: 58,
  [magneticButtonCommands.快速触发使能]: 60,
  [magneticButtonCommands.快速触发行程间隔]: 62,
}

const TRAVEL_EVENT = 0x40
const AUTOMATIC_REPORTS = 55

interface ButtonTravel {
  left: number
  right: number
}

/** A mouse on the nRF54L chip, with magnetic main buttons. */
export class SimulatedNrf54lMouse extends SimulatedCh585Mouse {
  /** When its user last began to test the buttons. */
  testedSince = -Infinity
  private pressed: ButtonTravel = { left: 0, right: 0 }

  /** How far the buttons are pressed, from 0 to 9. */
  get travel(): ButtonTravel {
    return this.pressed
  }

  set travel(travel: ButtonTravel) {
    const isChanged = travel.left !== this.pressed.left || travel.right !== this.pressed.right
    this.pressed = travel
    if (isChanged && this.params[AUTOMATIC_REPORTS]) this.reportTravel()
  }

  /** The end of its buttons' way that it learns until it is told to stop: its battery keeps it going. */
  get calibration(): 'top' | 'bottom' | undefined {
    const isOn = (command: number) => this.state.settings[command]?.[1] === 1
    if (isOn(magneticButtonCommands.磁轴底部校准)) return 'bottom'
    return isOn(magneticButtonCommands.磁轴顶部校准) ? 'top' : undefined
  }

  protected override get abilities(): number[] {
    const unused = Array(11).fill(0)
    return [...unused, 1, 1]
  }

  protected override acceptSetting(data: Uint8Array): void {
    const [command, forLeft, left, forRight, right] = data
    const place = levelPlaces[command]
    if (command === magneticButtonCommands.获取按键行程) return this.reportTravel()
    if (command === magneticButtonCommands.档位变化自动上传) {
      if (forLeft) this.testedSince = performance.now()
      return this.apply([() => (this.params[AUTOMATIC_REPORTS] = forLeft)])
    }
    if (place === undefined) return super.acceptSetting(data)
    this.apply([() => forLeft && (this.params[place] = left), () => forRight && (this.params[place + 1] = right)])
  }

  protected override answerSetting(command: number): number[] {
    const place = levelPlaces[command - 128]
    if (place !== undefined) return [command, this.params[place], this.params[place + 1]]
    if (
      command === readOf(magneticButtonCommands.磁轴顶部校准) ||
      command === readOf(magneticButtonCommands.磁轴底部校准)
    ) {
      return [command, 0x10, 0x02, 0x20, 0x02, CALIBRATED, 0]
    }
    return super.answerSetting(command)
  }

  private reportTravel(): void {
    this.report(TRAVEL_EVENT, this.travel.left, this.travel.right)
  }
}
