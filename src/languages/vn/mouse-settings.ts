import type { Texts } from '../tables'

const texts: Texts<'mouse-settings'> = {
  鼠标回报率提示文本:
    'Số lần chuột báo vị trí trong mỗi giây. Polling rate cao giúp con trỏ di chuyển mượt hơn nhưng tốn pin và tài nguyên máy hơn.',
  鼠标高级设置: 'Nâng cao',
  击杀模式: 'Chế độ thi đấu',
  击鲨竞技模式提示文本:
    'Cảm biến quét mặt bàn thường xuyên hơn. Nhờ đó các cú vẩy nhanh chính xác hơn nhưng tốn pin hơn.',
  DPI调节: 'DPI',
  角度调节: 'Góc',
  指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远:
    'DPI: số điểm con trỏ đi khi chuột đi một inch. DPI càng cao, con trỏ đi càng xa.',
  可通过输入框编辑或拖动滑块改变DPI值:
    'Nhập số hoặc kéo thanh trượt. Dấu chấm để chọn mức DPI. Mức vừa bật cũng được chọn ngay và trở lại giá trị ban đầu.',
  至少需要一个DPI: 'Phải bật ít nhất một mức DPI',
  请开启DPI后设置: 'Hãy bật mức DPI này trước',
  所有DPI档位都将恢复为出厂值: 'Mọi mức DPI sẽ trở lại giá trị ban đầu.',
  传感器角度说明:
    'Nếu con trỏ lệch lên hoặc xuống khi bạn đưa chuột sang ngang, hãy xoay cảm biến theo cách bạn cầm chuột.',

  // Performance
  防抖延迟: 'Chống dội',
  设置消抖可以优化按键连击问题数值越大越稳定: 'Tăng giá trị nếu nhấn một lần mà thành hai. Càng cao càng ổn định.',
  滚轮模拟: 'Con lăn',
  按键消抖: 'Nút',
  可任意设置屏幕倒计时: 'Thời gian đếm ngược trên màn hình của chuột.',
  屏幕倒计时: 'Đếm ngược',
  传感器: 'Cảm biến',
  静默高度: 'Độ cao nhấc chuột',
  直线修正说明: 'Nắn những đường gần thẳng thành thẳng.',
  波纹修正说明: 'Giảm rung con trỏ khi DPI cao.',
  真8K说明: 'Gửi tín hiệu 8000 lần mỗi giây cả khi không cắm cáp, tốn pin hơn.',
  休眠: 'Chế độ ngủ',
  分钟: 'phút',

  // Lights
  灯光开关: 'Đèn',
  读取设备配置: 'Đọc từ chuột',
  音乐律动和光影只能在IOT模式下运行: 'Đèn chỉ theo nhạc và màn hình được khi có trình hỗ trợ (IOT).',
}

export default texts
