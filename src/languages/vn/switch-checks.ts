import type { Texts } from '../tables'

const texts: Texts<'switch-checks'> = {
  // Preset modes
  预设模式: 'Chế độ có sẵn',
  舒适模式: 'Thoải mái',
  灵敏模式: 'Nhạy',
  游戏模式: 'Chơi game',
  自定义模式: 'Tùy chỉnh',

  // Stability of rapid trigger
  弹窗_RTStab提示文本:
    'Giúp phím đang giữ không bị chập chờn.\nMức càng cao càng ổn định nhưng phản ứng chậm hơn một chút.',

  // Travel test
  行程测试: 'Kiểm tra hành trình',
  行程: 'Hành trình',
  按键测试: 'Kiểm tra phím',
  输入值: 'Đã gõ',
  按下键盘上的按键: 'Nhấn các phím trên bàn phím',
  开启后显示按下的按键: 'Bật để xem những phím đang được giữ',

  // Travel calibration
  行程校准弹窗标题: 'Hiệu chuẩn hành trình',
  行程校准提示文本_有线模式:
    'Lần lượt nhấn hết cỡ từng phím rồi nhả, đến khi mọi phím được tô đầy. Sau đó nhấn “Hoàn tất”.',
  行程校准提示文本_无线模式:
    'Lần lượt nhấn hết cỡ từng phím rồi nhả. Sau đó nhấn “Hoàn tất”. Cắm cáp để xem phím nào đã xong.',
  正在启动行程校准: 'Đang bắt đầu...',
  开始校准: 'Bắt đầu',
  完成校准: 'Hoàn tất',
  行程校准已完成: 'Đã hiệu chuẩn xong',
  '{total}个按键已校准{done}个': '{done}/{total} phím',
  '不用鼠标时，按住Esc一秒可完成校准': 'Không dùng chuột: giữ Esc một giây để hoàn tất',

  // Dead zones
  按键底部死区设定: 'Vùng chết',
  死区设定说明:
    'Chuyển động trong vùng chết bị bỏ qua. Vùng trên giúp phím không bị nhấn khi chạm nhẹ. Vùng dưới giúp phím ổn định khi đang giữ.',
  顶部死区为0时的提示文本: 'Ở mức 0, chạm nhẹ cũng có thể làm phím nhận.',
  底部死区为0时的提示文本: 'Ở mức 0, phím đang giữ có thể bị chập chờn.',
  底部死区: 'Dưới',
  更换键盘轴体之后:
    'Sau khi thay switch, hãy chọn các phím đó và cho biết loại switch mới để hành trình được đo chính xác.',
}

export default texts
