import type { HidDeviceFilter, HidFilterType, ReportSpec } from '@/device/core/hid-types'
import type {
  IotDeviceFilter_IotDeviceType as DeviceType,
  IotReportType as ReportType,
} from './messages/iot_manager_pb'
import { IotDeviceType, IotReportType } from './numbers'

const deviceTypes: Partial<Record<HidFilterType, DeviceType>> = {
  keyboard: IotDeviceType.Keyboard,
  mouse: IotDeviceType.Mouse,
  dongle: IotDeviceType.Dongle,
  ble: IotDeviceType.BLE,
  vendor: IotDeviceType.Vendor,
}

const reportTypes: Record<ReportSpec['type'], ReportType> = {
  feature: IotReportType.Feature,
  output: IotReportType.Output,
  'out-input': IotReportType.OutInput,
  all: IotReportType.All,
}

/** A filter row as the IoT manager takes it: for it, any interface is one that is not named. */
export const iotDeviceFilter = (filter: HidDeviceFilter) => ({
  deviceType: deviceTypes[filter.type] ?? IotDeviceType.Other,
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
