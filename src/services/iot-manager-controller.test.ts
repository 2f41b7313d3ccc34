import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { DesktopBridge, ServicesStart } from '@/common/desktop-bridge'
import type { HidDeviceFilter } from '@/device/core/hid-types'
import { messageSubject } from '@/device/core/subjects'
import { noFlash } from '@/simulator/devices/firmware'
import { iotManagerService } from '@/simulator/services/iot-manager-service'
import { IotManagerController } from './iot-manager-controller'
import { DeviceLight, IotManager, ServiceType, type AddDeviceFilterRequest } from './messages/iot_manager_pb'
import { testProgram } from './program.test-support'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const keyboards: HidDeviceFilter = {
  type: 'keyboard',
  vendorId: 0x3151,
  productId: 0x5030,
  usage: 2,
  usagePage: 0xffff,
  interfaceNumber: -1,
  reports: [{ reportId: 0, type: 'feature' }],
}

/** A controller, the manager's program, and what the page asked the operating system to launch. */
function setUp(onLaunch: () => void = () => {}, desktop?: Pick<DesktopBridge, 'invoke'>) {
  const received: AddDeviceFilterRequest[] = []
  /** What it was told of interfaces, and the ports that it was to free. */
  const told: [string, unknown][] = []
  const freed: number[] = []
  let environment = 'Web'
  const manager = testProgram(IotManager, () => {
    const service = iotManagerService(noFlash)
    return {
      ...service,
      getVersion: () => ({ usageEnvironment: environment }),
      addDeviceFilter(request, context) {
        received.push(request)
        return service.addDeviceFilter(request, context)
      },
      controlDeviceLight(request, context) {
        told.push([request.devicePath, DeviceLight[request.light]])
        return service.controlDeviceLight(request, context)
      },
      controlDeviceLoopCheckStatus(request, context) {
        told.push([request.devicePath, request.isStart])
        return service.controlDeviceLoopCheckStatus(request, context)
      },
      killProcessOnPort(request) {
        freed.push(request.port)
        if (request.port !== 3814) manager.end()
        return { success: true }
      },
    }
  })
  const launched: string[] = []
  const launch = (link: string) => {
    launched.push(link)
    onLaunch()
  }
  const controller = new IotManagerController(manager.client, launch, desktop)
  controller.getDeviceFilters = () => [keyboards]
  const startAs = (edition: string) => {
    environment = edition
    manager.start()
  }
  return { manager, startAs, controller, launched, received, told, freed }
}

/** Runs an operation to its end while its waits pass at once. */
async function settled<T>(operation: Promise<T>): Promise<T> {
  await vi.advanceTimersByTimeAsync(5000)
  return operation
}

describe('start-up', () => {
  it('registers with a running manager and tells it which devices to look for', async () => {
    const { startAs, controller, launched, received } = setUp()
    startAs('Web')
    expect(await settled(controller.initialization())).toBe(0)
    expect(launched).toEqual([])
    expect(controller.connectionStatus).toBe('connected')
    expect(received[0].filters).toMatchObject([{ vendorId: 0x3151, reports: [{ reportCount: 64 }] }])
    expect(received[0].filters[0].interfaceNumber).toBeUndefined()
  })

  it('launches the installed manager, and fails when there is none', async () => {
    const { startAs, controller, launched } = setUp(() => setTimeout(() => launched.length > 1 && startAs('Web'), 450))
    expect(await settled(controller.initialization())).toBe(1)
    expect(await settled(controller.initialization())).toBe(0)
    expect(launched).toEqual(['iotmanager://', 'iotmanager://'])
  })

  it('replaces the manager of the desktop edition and waits for the new one', async () => {
    const { startAs, controller, launched } = setUp(() => setTimeout(() => startAs('Web'), 250))
    startAs('Desktop')
    expect(await settled(controller.initialization())).toBe(0)
    expect(launched).toEqual(['iotmanager://'])
  })
})

describe('the desktop edition', () => {
  /** A main process that answers as told, and a manager that answers 1.2 seconds after it was launched. */
  function desktop(answer: ServicesStart) {
    const asked: unknown[] = []
    const invoke = async (channel: string, options: unknown) => {
      asked.push([channel, options])
      if (answer.started) setTimeout(() => link.manager.start(), 1200)
      return answer
    }
    const link = setUp(undefined, { invoke } as Pick<DesktopBridge, 'invoke'>)
    return { ...link, asked }
  }

  it('has its main process start the manager, at first and after a lost link', async () => {
    const { manager, controller, asked, received, launched } = desktop({ started: true })
    expect(await settled(controller.initialization())).toBe(0)
    expect(received).toHaveLength(1)
    manager.end()
    await settled(Promise.resolve())
    await settled(controller.reconnect())
    expect(controller.connectionStatus).toBe('reconnect_success')
    const start = (isReconnect: boolean) => ['start-services', { isReconnect, shippedVersion: '0.1.8' }]
    expect(asked).toEqual([start(false), start(true)])
    expect(launched).toEqual([])
  })

  it('tells the user who is in the way', async () => {
    const messages: unknown[] = []
    const note = ({ message }: { message: unknown }) => void messages.push(message)
    messageSubject.subscribe(note)
    const { controller } = desktop({ started: false, obstacle: { port: 3838, program: 'database' } })
    expect(await settled(controller.initialization())).toBe(1)
    expect(messages).toEqual([[expect.any(String), ': database (3838)']])
    messageSubject.unsubscribe(note)
  })
})

describe('a manager that dies', () => {
  it('is noticed, and a reconnect finds it once it runs again', async () => {
    const { manager, controller } = setUp()
    manager.start()
    await settled(controller.initialization())
    manager.end()
    await settled(Promise.resolve())
    expect(controller.connectionStatus).toBe('disconnected')
    await settled(controller.reconnect())
    expect(controller.connectionStatus).toBe('reconnect_failed')
    manager.start()
    await settled(controller.reconnect())
    expect(controller.connectionStatus).toBe('reconnect_success')
    expect(await settled(controller.controlDeviceLight('path', DeviceLight.OTHER))).toBe(true)
  })
})

it('is told what is in use at every registration, and changes in between', async () => {
  const { manager, controller, told, freed } = setUp()
  const use = (light: DeviceLight) => {
    for (const path of ['used', 'gone']) {
      void controller.controlDeviceLight(path, light)
      void controller.controlDeviceLoopCheckStatus(path, false)
    }
  }
  use(DeviceLight.OTHER)
  controller.forgetDevice('gone')
  manager.start()
  await settled(controller.initialization())
  const all = (light: string) => [
    ['used', light],
    ['used', false],
  ]
  expect(told.splice(0)).toEqual(all('OTHER'))
  void controller.controlDeviceLight('used', DeviceLight.OTHER)
  for (const light of [DeviceLight.MUSIC, DeviceLight.OTHER, DeviceLight.SCREEN])
    await settled(controller.controlDeviceLight('used', light))
  expect(told.splice(0).map(([, light]) => light)).toEqual(['MUSIC', 'OTHER', 'SCREEN'])

  manager.end()
  await settled(Promise.resolve())
  manager.start()
  await settled(controller.reconnect())
  expect(told).toEqual(all('SCREEN'))
  await vi.advanceTimersByTimeAsync(100_000)
  expect(freed).toEqual([3814])
})

it('a released manager is left alone, by a reconnect under way too, until it is wanted again', async () => {
  const { manager, controller, launched } = setUp()
  manager.start()
  await settled(controller.initialization())
  manager.end()
  await settled(Promise.resolve())
  const reconnecting = controller.reconnect()
  controller.release()
  manager.start()
  await settled(reconnecting)
  const light = () => settled(controller.controlDeviceLight('path', DeviceLight.OTHER))
  expect([await light(), launched, controller.connectionStatus]).toEqual([false, [], undefined])
  expect(await settled(controller.initialization())).toBe(0)
  expect(await light()).toBe(true)
})

describe('calls', () => {
  it('answer at once while no manager is connected', async () => {
    const { controller } = setUp()
    expect(await controller.controlDeviceLoopCheckStatus('path', false)).toBe(false)
    expect(await controller.startService(ServiceType.SYSTEM_INFO)).toBeUndefined()
  })

  it('start a helper program and stop it by its process id', async () => {
    const { manager, controller } = setUp()
    manager.start()
    await settled(controller.initialization())
    const processId = await settled(controller.startService(ServiceType.SYSTEM_INFO))
    expect(await settled(controller.stopService(processId! + 1))).toBe(false)
    expect(await settled(controller.stopService(processId!))).toBe(true)
  })
})
