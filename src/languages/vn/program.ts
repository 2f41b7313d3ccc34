import type { Texts } from '../tables'

const texts: Texts<'program'> = {
  程序: 'Ứng dụng',
  版本: 'Phiên bản',
  检查: 'Kiểm tra',
  检查更新: 'Kiểm tra cập nhật',
  程序更新说明: 'Phiên bản mới tự khởi động. Cài đặt của bạn được giữ nguyên.',
  此版本不支持自动更新: 'Bản này không tự cập nhật.',
  发现新版本: 'Có phiên bản mới',
  更新程序提示文本:
    'Quá trình tải xuống và cài đặt có thể mất vài phút. Sau đó ứng dụng khởi động lại. Cài đặt của bạn được giữ nguyên.',
  立即更新: 'Cập nhật ngay',
  正在更新程序: 'Đang cập nhật',
  正在更新程序_提示文本: 'Ứng dụng sẽ khởi động lại khi cập nhật xong.',
  驱动升级成功将自动重启: 'Đã cài đặt phiên bản mới, sắp khởi động lại.',
  '正在写入固件，请等待完成后再更新': 'Đang ghi firmware. Hãy cập nhật sau khi ghi xong.',
  驱动未拖到Applications目录下无法进行更新:
    'Hãy chuyển ứng dụng này vào thư mục Ứng dụng (Applications) trước rồi cập nhật.',
  当前驱动版本为最新无需升级: 'Đây là phiên bản mới nhất',
  当前驱动过低无法进行更新: 'Phiên bản này quá cũ để tự cập nhật. Hãy cài đặt thủ công phiên bản mới.',
  升级失败无法获取升级数据: 'Chưa tải được trọn vẹn bản cập nhật. Ứng dụng vẫn giữ nguyên.',
  '更新失败：更新包的签名无效，可能已被篡改':
    'Bản cập nhật không phải do nhà sản xuất phát hành. Ứng dụng vẫn giữ nguyên.',
  '更新失败：更新包属于其他版本的程序': 'Bản cập nhật dành cho phiên bản khác của ứng dụng. Ứng dụng vẫn giữ nguyên.',
  '更新失败：更新包已损坏': 'Bản cập nhật bị hỏng. Ứng dụng vẫn giữ nguyên.',
  '更新失败：磁盘空间不足': 'Ổ đĩa không đủ dung lượng. Ứng dụng vẫn giữ nguyên.',
  '更新失败：没有写入程序文件夹的权限': 'Không có quyền ghi vào thư mục ứng dụng. Ứng dụng vẫn giữ nguyên.',
  '更新失败：程序文件正被其他程序占用': 'Ứng dụng khác đang dùng tệp của ứng dụng này. Ứng dụng vẫn giữ nguyên.',
  设备兼容性提示: 'Nhắc mở bản web',
  设备兼容性提示说明: 'Khi gặp thiết bị mà phiên bản này chưa hỗ trợ.',
  开机自动启动: 'Khởi động cùng máy',
  开机自动启动说明: 'Khi đó ứng dụng chờ sẵn trong khay hệ thống.',
  '有内容尚未保存，关闭程序后会丢失': 'Có nội dung chưa lưu. Nội dung đó sẽ mất khi đóng ứng dụng.',
  退出: 'Thoát',
}

export default texts
