/*
 * Gives the Vietnamese wording for keys that do more than one thing: actions at several depths,
 * hold and tap, toggles and paired keys. The depth texts name four moments of a press in order:
 * reaching the trigger point, reaching the bottom, leaving it, and rising back to the trigger
 * point. A key already bound has to be restored before it can join a pair.
 */
import type { Texts } from '../tables'

/**
 * The two long pair texts look alike but promise different results: in one the key pressed later
 * wins, in the other both keys are pressed in turn. The hold time is a threshold: set to 200 ms, a
 * press of 120 ms counts as a tap and one of 300 ms as a hold.
 */
const texts: Texts<'advanced-keys'> = {
  按住_单击: 'Giữ/nhấn',
  未选择按键: 'Chưa có phím',
  组合键最多可选择1个字符: 'Chọn một phím',

  // Dynamic keystroke
  在行程的不同位置触发按键: 'Nhấn các phím tại nhiều điểm trên hành trình',
  '请点击“+”设置何时触发': 'Nhấp vào dấu “+” để đặt thời điểm nhấn phím',
  动态键程说明文本:
    'Một lần nhấn phím có thể kích hoạt tới bốn tổ hợp phím.\nChọn một hàng, chọn phím cho hàng đó, rồi đặt những điểm trên hành trình để nhấn các phím đó.\nKéo mép phải của một điểm để giữ phím lâu hơn (Shift + →).',
  按下到触发点: 'Nhấn đến điểm kích hoạt',
  按到底: 'Nhấn chạm đáy',
  离开底部: 'Rời khỏi đáy',
  抬起到触发点: 'Nhả đến điểm kích hoạt',
  无动作: 'không làm gì',
  触发: 'nhấn một lần',
  按住至下一点: 'giữ đến điểm kế tiếp',
  按住并经过下一点: 'giữ qua điểm kế tiếp',
  触发点设定: 'Điểm kích hoạt',
  设置按键起点和完全松开按键的触发点:
    'Một lần nhấn bắt đầu khi phím xuống tới độ sâu này và kết thúc khi phím lên lại tới đó.',

  // Hold and tap
  按住: 'Giữ',
  单击: 'Nhấn',
  单个按键实现2种功能: 'Một phím, hai chức năng',
  按住按键则按键持续触发:
    'Nhấn nhanh và giữ cho hai kết quả khác nhau. Ô nào để trống thì phím hoạt động như bình thường.',
  调整按键时间: 'Thời gian giữ',
  调整触发按住键所需的时间: 'Phím phải được nhấn bao lâu thì mới tính là giữ',

  // Toggle
  切换开关文本1: 'Nhấn một lần để bật, lần nữa để tắt',
  切换开关文本2: 'Các phím được giữ hoặc nhấn liên tục cho đến khi bạn nhấn lại phím này.',

  // Pairs
  绑定2个选定的按键: 'Chọn hai phím trên hình bàn phím. Khi cả hai cùng được giữ, chỉ phím nhấn sau có tác dụng.',
  绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值:
    'Chọn hai phím trên hình bàn phím. Khi cả hai cùng được giữ, bàn phím nhấn luân phiên từng phím.',
  请选择按键1: 'Chọn phím 1',
  请选择按键2: 'Chọn phím 2',
  请选择不同的按键: 'Chọn hai phím khác nhau',
  请先恢复按键1: 'Phím 1 đã được gán. Hãy khôi phục phím này trước.',
  请先恢复按键2: 'Phím 2 đã được gán. Hãy khôi phục phím này trước.',
  当前按键已绑定SnapKey: 'Phím này đã được gán SnapKey. Hãy khôi phục phím này trước.',
  当前按键已绑定MDS: 'Phím này đã được gán MDS. Hãy khôi phục phím này trước.',
}

export default texts
