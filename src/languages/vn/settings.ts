import type { Texts } from '../tables'

const texts: Texts<'settings'> = {
  '2.4G休眠时间': 'Thời gian chờ ngủ (2.4 GHz)',
  蓝牙休眠时间: 'Thời gian chờ ngủ (Bluetooth)',
  蓝牙深度休眠时间: 'Thời gian chờ ngủ sâu (Bluetooth)',
  按键去抖: 'Chống dội',
  按键去抖说明: 'Tăng lên nếu nhấn một lần mà ra hai chữ.',
  键盘配色: 'Phối màu',
  星耀白: 'Trắng ánh sao',
  利刃银: 'Bạc thép',
  暮蝶粉: 'Hồng hoàng hôn',
  自动识别系统: 'Tự nhận hệ điều hành',
  自动识别系统说明: 'Bàn phím tự thích ứng với Windows và macOS.',
  防误触保护: 'Chống chạm nhầm',
  防误触模式说明: 'Bỏ qua những phím chỉ bị chạm nhẹ.',
  低功耗模式: 'Chế độ tiết kiệm pin',
  低功耗模式说明: 'Pin dùng được lâu hơn.',
  低功耗模式提示文本: 'Pin dùng được lâu hơn, nhưng trong lúc đó không đổi được đèn. Bật chế độ này?',
  恢复出厂设置说明: 'Đặt lại mọi cài đặt của bàn phím này.',
  恢复出厂设置提示文本:
    'Mọi profile, chức năng phím, hành trình và đèn của bàn phím này sẽ trở lại như lúc mới mua. Các cấu hình đã lưu vẫn còn.',
  设备已恢复出厂设置: 'Thiết bị đã trở về cài đặt gốc',
  恢复鼠标出厂设置说明: 'Đặt lại mọi cài đặt của chuột này.',
  恢复鼠标出厂设置提示文本:
    'Mọi profile, nút, bảng ghìm tâm và cài đặt khác của chuột này sẽ trở lại như lúc mới mua. Các cấu hình đã lưu vẫn còn.',
  立即恢复: 'Khôi phục',
  正在恢复: 'Đang khôi phục...',

  // The way to the devices
  驱动支持: 'Trình hỗ trợ',
  正在使用驱动支持:
    'Thiết bị được kết nối qua trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này. Trình hỗ trợ còn nâng cấp firmware và lưu các cấu hình của bạn.',
  未使用驱动支持:
    'Thiết bị được kết nối qua trình duyệt. Muốn nâng cấp firmware và lưu cấu hình thì cần trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này.',
  启用IOT驱动: 'Bật',
  关闭IOT驱动: 'Tắt',
  关闭IOT驱动提示文本:
    'Khi tắt, trình duyệt sẽ kết nối thiết bị và yêu cầu bạn chọn lại. Bạn sẽ không nâng cấp được firmware và không dùng được các cấu hình đã lưu cho đến khi bật lại trình hỗ trợ.',
}

export default texts
