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
  '页面会重新加载，之后请回到“更多”页面再次检查':
    'Trang sẽ tải lại. Sau đó hãy quay lại trang “Xem thêm” và kiểm tra lần nữa.',
  切换至IOT驱动: 'Chuyển',
  固件升级: 'Nâng cấp firmware',
  固件升级提示文本:
    'Đã có firmware mới cho thiết bị của bạn. Cho đến khi ghi xong, đừng ngắt kết nối thiết bị và hãy để cửa sổ này mở ở phía trước.',
  '正在向设备写入图片，完成后开始': 'Vẫn đang ghi hình vào thiết bị. Việc này bắt đầu khi ghi xong.',
  固件升级进度条文本: 'Đang ghi firmware. Đừng rút thiết bị. Hãy để cửa sổ này luôn ở phía trước.',
  固件升级未完成: 'Quá trình nâng cấp chưa hoàn tất',
  当前设备固件为最新无需升级: 'Firmware của thiết bị này đã là bản mới nhất',
  '此设备有新固件，但本程序无法写入': 'Có firmware mới hơn cho thiết bị này, nhưng ứng dụng này không ghi được',
  升级模式只能在有线模式下进行: 'Hãy kết nối thiết bị bằng cáp USB để nâng cấp',
  获取不到版本: 'Không tìm thấy thông tin phiên bản',
  设备版本读取异常: 'Thiết bị không cho biết phiên bản firmware. Hãy rút ra, cắm lại rồi thử lại.',
  当前固件版本过低: 'Phiên bản ứng dụng này quá cũ so với firmware mới. Hãy cập nhật ứng dụng trước.',
  固件下载失败或文件已损坏: 'Không tải được firmware hoặc tệp bị hỏng. Hãy thử lại sau.',
  网络连接失败: 'Không kết nối được với máy chủ. Hãy kiểm tra mạng.',
  '服务器内部错误，请稍后重试': 'Máy chủ gặp sự cố. Hãy thử lại sau.',
  固件升级完成: 'Đã nâng cấp firmware',
  '固件升级失败!(升级失败请插拔重试)': 'Nâng cấp firmware không thành công. Hãy rút thiết bị ra, cắm lại rồi thử lại. ',
  设备没有接受新固件: 'Thiết bị không nhận firmware mới.',
  '固件文件不适用于此设备，设备未作任何更改': 'Firmware này không dành cho thiết bị của bạn. Thiết bị vẫn giữ nguyên.',
  设备没有进入升级模式: 'Thiết bị không vào được chế độ nâng cấp.',
  '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备':
    'Một thiết bị khác đang ở chế độ nâng cấp nên chưa ghi gì cả. Hãy rút thiết bị đó ra trước.',
  固件传输中断: 'Quá trình truyền bị gián đoạn.',
  升级过程中找不到设备: 'Mất kết nối với thiết bị khi đang nâng cấp.',
  屏幕没有进入升级模式: 'Màn hình không vào được chế độ nâng cấp.',
  '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新':
    'Thiết bị chưa xác nhận hình mới cho màn hình. Hãy rút ra, cắm lại rồi kiểm tra cập nhật lần nữa.',
  '固件已写入，但设备没有重新连接，请插拔设备':
    'Đã ghi firmware nhưng thiết bị chưa kết nối lại. Hãy rút ra rồi cắm lại.',
  '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误':
    'Đã ghi firmware nhưng thiết bị không báo đúng phiên bản dự kiến. Hãy rút ra, cắm lại rồi kiểm tra cập nhật lần nữa. Nếu vẫn hiện bản cập nhật đó thì tệp trên máy chủ bị sai.',
  '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级':
    'Một lần nâng cấp đã bị gián đoạn và một phần của thiết bị này không có firmware. Hãy kiểm tra cập nhật trên trang “Xem thêm” để hoàn tất.',

  // Recovery page
  '固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备':
    'Một lần nâng cấp firmware đã bị gián đoạn. Nếu có thiết bị không còn hoạt động, hãy kết nối qua trình hỗ trợ (IOT) để khôi phục thiết bị.',
  救援模式提示文本1: 'Có thể khôi phục thiết bị',
  救援模式提示文本2:
    'Thiết bị đang chờ firmware mới, thường là do lần nâng cấp trước bị gián đoạn.\nNhập ID của thiết bị để tải firmware về và ghi lại. Sau đó thiết bị sẽ hoạt động như trước.',
  提示: 'Đây là thiết bị nào?',
  请输入您的设备id: 'Nhập ID thiết bị',
  这是升级中断的设备的ID: 'Đây là ID của thiết bị bị gián đoạn khi nâng cấp.',
  '升级曾中断的设备：{names}。': 'Các thiết bị bị gián đoạn khi nâng cấp: {names}.',
  '如果升级中断后还没有插拔过设备，请先重新插拔': 'Nếu từ lúc đó bạn chưa rút thiết bị, hãy rút ra rồi cắm lại trước.',
  在哪里查看设备ID: 'Khi thiết bị còn hoạt động, ID hiện trên trang “Xem thêm”. Các thiết bị cùng mẫu có chung ID.',
  正在获取固件: 'Đang tải firmware...',
  未找到当前可升级的固件请检查ID: 'Không có firmware cho ID này. Hãy kiểm tra lại.',
  未找到当前可升级的固件: 'Không có firmware cho thiết bị này',
}

export default texts
