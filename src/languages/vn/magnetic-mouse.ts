import type { Texts } from '../tables'

const texts: Texts<'magnetic-mouse'> = {
  鼠标磁轴_Tab全部左右: 'Cả hai nút',
  鼠标磁轴_Tab左键: 'Trái',
  鼠标磁轴_Tab右键: 'Phải',
  鼠标磁轴_读取当前配置: 'Đọc từ chuột',
  鼠标磁轴_行程与测试区块: 'Hành trình',
  鼠标磁轴_行程测试说明: 'Cho biết nút trái và nút phải được nhấn sâu đến đâu.',
  鼠标磁轴_左右键行程不同提示:
    'Hai nút có hành trình khác nhau. Giá trị đang hiện là của nút bạn chọn riêng gần đây nhất. Thay đổi sẽ áp dụng cho cả hai.',
  鼠标磁轴_短按: 'Nông',
  鼠标磁轴_长按: 'Sâu',
  鼠标磁轴_按下: 'Nhấn',
  鼠标磁轴_抬起: 'Nhả',
  鼠标磁轴_快速触发简短: 'Rapid Trigger',
  鼠标磁轴_快速触发说明: 'Nút phản ứng ngay khi đổi chiều. Khoảng cách càng ngắn, phản ứng càng sớm.',
  鼠标磁轴_左右键快速触发不同提示:
    'Hai nút có Rapid Trigger khác nhau. Giá trị đang hiện là của nút bạn chọn riêng gần đây nhất. Thay đổi sẽ áp dụng cho cả hai.',
  鼠标磁轴_快: 'Nhanh',
  鼠标磁轴_慢: 'Chậm',
  鼠标磁轴_触觉反馈: 'Phản hồi rung',
  鼠标磁轴_触觉强度关: 'Tắt',
  鼠标磁轴_触觉强度强: 'Mạnh',
  鼠标磁轴_左右键触觉反馈不同提示:
    'Hai nút có độ rung khác nhau. Giá trị đang hiện là của nút bạn chọn riêng gần đây nhất. Thay đổi sẽ áp dụng cho cả hai.',
  鼠标磁轴_间隔: 'Khoảng cách',
  鼠标磁轴_震动: 'Rung',
  鼠标行程校准_操作步骤:
    'Nhấn “Bắt đầu”, rồi nhấc ngón tay khỏi hai nút trong hai giây để chuột ghi nhận vị trí nghỉ.\nLần lượt nhấn nút trái và nút phải xuống hết cỡ cho đến khi cả hai dấu chuyển sang màu xanh dương {dot}\nKhi cả hai dấu đều có màu xanh dương, nhấn “Hoàn tất”.',
  鼠标行程校准_松开按键: 'Chuột đang ghi nhận vị trí nghỉ. Đừng chạm vào hai nút.',
}

export default texts
