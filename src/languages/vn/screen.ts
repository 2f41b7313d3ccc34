import type { Texts } from '../tables'

const texts: Texts<'screen'> = {
  弹窗_屏幕设置画板提示文本:
    'Lăn con lăn chuột để thu phóng. Giữ phím cách và kéo để di chuyển hình.\n' +
    'Bản vẽ sẽ mất khi tải lại trang, trừ khi bạn lưu vào tác phẩm.\n' +
    'Từ hai khung hình trở lên có thể nạp thành ảnh động.',
  '图片写入所选的位置。': 'Hình được nạp vào ô bạn chọn.',
  '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。': 'Bàn phím chỉ nhận hình qua cáp. Hãy cắm cáp trước.',
  画板: 'Vẽ',
  '按住并拖动来绘制，滚动滚轮缩放': 'Nhấn và kéo để vẽ. Lăn con lăn chuột để thu phóng.',
  还原画板: 'Hiện toàn bộ',
  工具: 'Công cụ',
  画笔: 'Bút',
  画笔大小: 'Cỡ bút',
  橡皮擦: 'Tẩy',
  选择照片: 'Mở hình',
  图片位置: 'Nạp vào ô',
  预览动画: 'Phát',
  生成动画至少需要两帧: 'Ảnh động cần ít nhất hai khung hình',
  '动画帧数过多，只保留前面的帧': 'Màn hình không đủ chỗ cho mọi khung hình. Chỉ lấy những khung hình đầu',
  '文件过大，最大支持16MB': 'Tệp quá lớn: tối đa 16 MB',
  无法识别该GIF图请重新上传: 'Không đọc được tệp này. Hãy chọn hình khác.',
  保存图片成功: 'Đã lưu hình',
  保存图片失败: 'Không lưu được hình',
  保存动画成功: 'Đã lưu ảnh động',
  保存动画失败: 'Không lưu được ảnh động',
  尺寸: 'Cỡ',
  还没有保存的图片: 'Chưa lưu hình nào. Hãy vẽ trong thẻ “Vẽ” rồi lưu lại.',

  屏幕功能: 'Chức năng màn hình',
  同步时间: 'Đặt giờ',
  切换语言: 'Tiếng Trung / Tiếng Anh',
  清除屏幕: 'Xóa màn hình',
  '设备上的所有图片都将被删除，无法恢复。最长需要一分钟':
    'Mọi hình trên thiết bị sẽ bị xóa. Không thể hoàn tác, và mất tối đa một phút.',
  同步系统信息: 'Hiện CPU, bộ nhớ và mạng',
  当前灯效模式不支持系统信息同步: 'Không hiện được thông tin này khi đèn đang theo nhạc hoặc màn hình',
  系统信息同步已处于开启状态: 'Thông tin hệ thống đang hiện rồi',
  屏幕内容轮播: 'Tự chuyển nội dung',
  轮播间隔: 'Mỗi mục hiện trong',
  应用轮播设置: 'Áp dụng',

  同步天气: 'Hiện thời tiết',
  地区名称: 'Địa điểm',
  温度单位: 'Đơn vị nhiệt độ',
  摄氏度: '°C',
  华氏度: '°F',
  当前天气: 'Thời tiết hiện tại',
  查询中: 'Đang tìm...',
  请输入地区名称: 'Nhập địa điểm',
  '天气服务没有回应，请检查网络后重试': 'Dịch vụ thời tiết không trả lời. Hãy kiểm tra kết nối mạng rồi thử lại.',
  天气查询失败: 'Không tìm thấy thời tiết của địa điểm này. Hãy kiểm tra lại tên.',
  '帧数超过最大限制({count})': 'Màn hình chỉ đủ chỗ cho {count} khung hình',
}

export default texts
