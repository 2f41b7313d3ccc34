import type { Texts } from '../tables'

const texts: Texts<'mouse'> = {
  // Stands before the number of a button that has no name.
  按钮: 'Nút',
  // And before the digit that a button types.
  数字键: 'Phím',
  请先选择鼠标按键后设置: 'Hãy chọn một nút chuột trước',
  请选择需要设置的功能或按键: 'Hãy chọn một chức năng hoặc phím trước',
  鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏: 'Con lăn không giữ được nên không phát được macro này',

  恢复鼠标按键: 'Khôi phục nút',
  禁用鼠标按键: 'Tắt nút',
  鼠标按键已禁用: 'Đã tắt',

  // Keys that are pressed again and again
  火力键说明: 'Nhấn nút này một lần để nhấn liên tục một phím hoặc nút khác.',
  连续按下的按键: 'Phím hoặc nút',
  选择: 'Chọn',
  '{count}次': '{count}',
  禁用鼠标说明文本_1: 'Chọn một nút trên chuột rồi tắt. Nút đó sẽ không còn tác dụng.',
  禁用鼠标说明文本_2: 'Các nút đã tắt có màu vàng trên hình.',

  // Recoil tables
  切换: 'Bật/tắt',
  压枪方式: 'Cách ghìm',
  '每把枪械都有自己的压枪数据。要修改，请点击枪械旁的“···”，再点击“编辑”':
    'Mỗi khẩu súng có một bảng ghìm tâm riêng. Để sửa, nhấn “···” bên cạnh súng rồi chọn “Sửa”.',
  枪械: 'Súng',
  尚未读取枪械数据: 'Chưa đọc bảng ghìm tâm.',
  请选择枪械: 'Chọn một khẩu súng',
  重新读取: 'Đọc lại',
  向右: 'Sang phải',
  向下: 'Xuống dưới',
  '没有子弹，请点击“添加”': 'Chưa có viên đạn nào. Hãy nhấn “Thêm”.',
  请先选择有效的枪支: 'Hãy chọn súng trước',
  检测到当前枪械未保存请同步或取消修改再设置按键: 'Bảng của súng này có thay đổi chưa lưu. Hãy lưu hoặc hủy trước.',
  '开关压枪-持续': 'Ghìm tâm, luôn bật',
  '开关压枪-切换': 'Ghìm tâm, bật/tắt',
  左右键均已校准: 'Đã hiệu chuẩn cả hai nút',
  '未按到底：{buttons}。请重新校准': 'Chưa nhấn xuống hết cỡ: {buttons}. Hãy hiệu chuẩn lại.',
  枪械数据读取失败: 'Không đọc được bảng ghìm tâm từ chuột. Hãy thử lại.',
}

export default texts
