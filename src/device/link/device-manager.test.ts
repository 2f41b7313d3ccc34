import { afterEach, expect, it, vi } from 'vitest'
import { identifiedDevices } from '@/device/core/registry'
import { FakeBrowserHid } from '@/simulator/fake-browser-hid'
import { noFlash } from '@/simulator/firmware'
import { bridgeTo } from '@/simulator/hid-bridge'
import { simulatedReceivers } from '@/simulator/simulated-receivers'
import { UsbPorts } from '@/simulator/usb-ports'
import { HidDeviceManager } from './device-manager'

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it('finds a Bluetooth device in two seconds, though nobody hears its first answer', async () => {
  vi.useFakeTimers()
  const ports = new UsbPorts()
  const hid: FakeBrowserHid = new FakeBrowserHid(bridgeTo(ports, true, event => hid.receive(event)))
  vi.stubGlobal('navigator', { userAgent: 'Linux', hid })
  vi.stubGlobal('document', { addEventListener() {} })
  HidDeviceManager.getInstance()
  const keyboard = simulatedReceivers['bluetooth-keyboard'](noFlash)
  const write = vi.spyOn(keyboard, 'write').mockResolvedValueOnce()
  ports.plugIn(keyboard)
  await vi.advanceTimersByTimeAsync(500)
  await vi.dynamicImportSettled()
  await vi.advanceTimersByTimeAsync(1500)
  expect(write).toHaveBeenCalled()
  expect([...identifiedDevices.values()].map(({ displayName }) => displayName)).toEqual(['QV049'])
})
