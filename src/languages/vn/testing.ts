import type { Texts } from '../tables'

const texts: Texts<'testing'> = {
  键盘测试: 'Bàn phím',
  重新测试: 'Làm lại',
  已测试按键: 'Phím đã kiểm tra',
  按键次数: 'Số lần nhấn',
  每分钟按键次数: 'Số lần nhấn mỗi phút',
  按键事件: 'Sự kiện',
  请按下键盘上的任意按键: 'Nhấn phím bất kỳ trên bàn phím',
  '不用鼠标时，按住Esc一秒可暂停测试': 'Không dùng chuột: giữ Esc một giây để tạm dừng kiểm tra',
  按键按下: 'Nhấn',
  按键抬起: 'Nhả',
  毫秒: 'ms',
  鼠标测试: 'Chuột',
  '按下 / 抬起': 'Nhấn / nhả',
  异常双击: 'Nhấp đúp bất thường',
  '两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。':
    'Ngón tay không thể nhấn hai lần cách nhau dưới 80 ms: switch của nút có thể đã mòn.',
  滚轮: 'Con lăn',
  滚动滚轮进行测试: 'Lăn con lăn lên và xuống',
  指针位置: 'Vị trí con trỏ',
  移动鼠标进行测试: 'Di chuyển chuột',
  开始测试: 'Bắt đầu',
  停止测试: 'Dừng',
  持续快速移动鼠标: 'Di chuyển chuột thật nhanh và liên tục',
  重新测量: 'Đo lại',
}

export default texts
