import type { HidDeviceFilter, HidFilterType, ReportSpec } from '@/device/core/hid-types'
import { IotDeviceFilter_IotDeviceType as DeviceType, IotReportType } from './messages/iot_manager_pb'

const deviceTypes: Partial<Record<HidFilterType, DeviceType>> = {
  keyboard: DeviceType.Keyboard,
  mouse: DeviceType.Mouse,
  dongle: DeviceType.Dongle,
  ble: DeviceType.BLE,
  vendor: DeviceType.Vendor,
}

const reportTypes: Record<ReportSpec['type'], IotReportType> = {
  feature: IotReportType.Feature,
  output: IotReportType.Output,
  'out-input': IotReportType.OutInput,
  all: IotReportType.All,
}

/** A filter row as the IoT manager takes it: for it, any interface is one that is not named. */
export const iotDeviceFilter = (filter: HidDeviceFilter) => ({
  deviceType: deviceTypes[filter.type] ?? DeviceType.Other,
  vendorId: filter.vendorId,
  productId: filter.productId,
  usage: filter.usage,
  usagePage: filter.usagePage,
  interfaceNumber: filter.interfaceNumber < 0 ? undefined : filter.interfaceNumber,
  reports: filter.reports?.map(({ reportId, reportCount = 64, type }) => ({
    reportId,
    reportCount,
    reportType: reportTypes[type],
  })),
})
