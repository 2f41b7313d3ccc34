import type { Texts } from '../tables'

const texts: Texts<'firmware'> = {
  // Firmware
  固件: 'Firmware',
  检查固件更新: 'Kiểm tra cập nhật',
  获取中: 'Đang kiểm tra...',
  固件升级说明:
    'Firmware mới sửa lỗi và thêm tính năng. Thiết bị phải được kết nối bằng cáp USB. Quá trình nâng cấp mất một đến hai phút.',
  固件升级功能需要切换到IOT模式是否切换:
    'Chỉ nâng cấp được firmware qua trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này kết nối với thiết bị mà không cần trình duyệt. Chuyển sang ngay?',
  切换至IOT驱动: 'Chuyển',
  固件升级: 'Nâng cấp firmware',
  固件升级提示文本:
    'Đã có firmware mới cho thiết bị của bạn. Cho đến khi ghi xong, đừng ngắt kết nối thiết bị và hãy để cửa sổ này mở ở phía trước.',
  固件升级进度条文本: 'Đang ghi firmware. Đừng rút thiết bị. Hãy để cửa sổ này luôn ở phía trước.',
  固件升级未完成: 'Quá trình nâng cấp chưa hoàn tất',
  当前设备固件为最新无需升级: 'Firmware của thiết bị này đã là bản mới nhất',
  升级模式只能在有线模式下进行: 'Hãy kết nối thiết bị bằng cáp USB để nâng cấp',
  获取不到版本: 'Không tìm thấy thông tin phiên bản',
  设备版本读取异常: 'Thiết bị không cho biết phiên bản firmware. Hãy rút ra, cắm lại rồi thử lại.',
  当前固件版本过低: 'Phiên bản ứng dụng này quá cũ so với firmware mới. Hãy cập nhật ứng dụng trước.',
  固件下载失败或文件已损坏: 'Không tải được firmware hoặc tệp bị hỏng. Hãy thử lại sau.',
  网络连接失败: 'Không kết nối được với máy chủ. Hãy kiểm tra mạng.',
  '服务器内部错误，请稍后重试': 'Máy chủ gặp sự cố. Hãy thử lại sau.',

  // Recovery page
  救援模式提示文本1: 'Có thể khôi phục thiết bị',
  救援模式提示文本2:
    'Thiết bị đang chờ firmware mới, thường là do lần nâng cấp trước bị gián đoạn.\nNhập ID của thiết bị để tải firmware về và ghi lại. Sau đó thiết bị sẽ hoạt động như trước.',
  提示: 'Đây là thiết bị nào?',
  请输入您的设备id: 'Nhập ID thiết bị',
  这是升级中断的设备的ID: 'Đây là ID của thiết bị bị gián đoạn khi nâng cấp.',
  '升级曾中断的设备：{names}。': 'Các thiết bị bị gián đoạn khi nâng cấp: {names}.',
  在哪里查看设备ID: 'Khi thiết bị còn hoạt động, ID hiện trên trang “Xem thêm”. Các thiết bị cùng mẫu có chung ID.',
  正在获取固件: 'Đang tải firmware...',
  未找到当前可升级的固件请检查ID: 'Không có firmware cho ID này. Hãy kiểm tra lại.',
  未找到当前可升级的固件: 'Không có firmware cho thiết bị này',
}

export default texts
