import type { Texts } from '../tables'

const texts: Texts<'macros'> = {
  新的宏: 'Macro mới ',
  宏循环次数超过最大限值65535: 'Macro chỉ phát được tối đa 65535 lần liên tiếp',
  宏循环次数不能小于1: 'Macro phải phát ít nhất một lần',
  '{keys} 按下后没有抬起，请把标出的按下事件也删除，再保存宏':
    'Chưa nhả: {keys}. Hãy xóa cả lần nhấn được đánh dấu rồi lưu.',
  '保存成功。设备仍播放旧内容，请重新把宏设置到按键上':
    'Đã lưu. Thiết bị vẫn phát nội dung cũ cho đến khi bạn gán lại macro cho phím hoặc nút.',
  '在关闭本页面之前可以使用此宏。浏览器不允许本页面保存数据，请在浏览器设置中允许，以保留宏':
    'Bạn có thể dùng macro này đến khi đóng trang. Để giữ lại, hãy cho phép cookie và dữ liệu trang web của trang này trong phần cài đặt trình duyệt.',
  '设备仍播放旧内容，请重新把宏设置到按键上。浏览器不允许本页面保存数据，关闭本页面后宏会丢失':
    'Thiết bị vẫn phát nội dung cũ cho đến khi bạn gán lại macro cho phím hoặc nút. Macro sẽ mất khi bạn đóng trang, vì trình duyệt không lưu gì cho trang này.',
  '驱动支持暂时未能保存宏的副本，稍后会自动重试':
    'Trình hỗ trợ chưa lưu được bản sao của macro. Trình này sẽ tự thử lại sau.',

  // The editor
  新建宏: 'Macro mới',
  重命名: 'Đổi tên',
  宏名称最多20个字符: 'Tên macro có tối đa 20 ký tự',
  宏名称不能为空: 'Hãy đặt tên cho macro',
  '设备仍会播放此宏，直到相应按键被重新设置':
    'Thiết bị vẫn phát macro này cho đến khi bạn gán chức năng khác cho phím hoặc nút.',
  开始录制: 'Ghi',
  停止录制: 'Dừng',
  单次录入: 'Thêm một lần nhấn',
  固定延迟: 'Độ trễ cố định',
  '点击“开始录制”，然后按下按键或点击鼠标': 'Nhấn “Ghi”, rồi gõ phím và nhấp chuột',
  '正在录制，请按下按键或点击鼠标': 'Đang ghi: hãy gõ phím và nhấp chuột',
  '正在录制，请按下按键或点击鼠标。按{key}停止': 'Đang ghi: hãy gõ phím và nhấp chuột. Nhấn {key} để dừng',
  请按下按键或点击鼠标: 'Nhấn một phím hoặc nhấp chuột',
  '要用按键播放宏，请打开“键盘设置”，选择按键，再点击“宏设置”':
    'Để phát macro bằng phím, hãy mở “Bàn phím”, chọn phím, rồi chọn “Macro”.',
  '要用鼠标播放宏，请打开“改键设置”，选择按键，再点击“宏设置”':
    'Để phát macro bằng chuột, hãy mở “Nút chuột”, chọn nút, rồi chọn “Macro”.',
  按下事件: 'nhấn',
  抬起事件: 'nhả',
  延迟: 'Độ trễ',
  添加: 'Thêm',
  修改: 'Sửa',
  坐标: 'Di chuyển con trỏ',

  // Playing macros from a key or button
  请选择宏: 'Chọn một macro',
  编辑宏: 'Sửa macro',
  '还没有宏，请点击“编辑宏”创建': 'Chưa có macro nào. Hãy tạo trong “Sửa macro”.',
  播放方式: 'Kiểu phát',
  循环: 'Số lần',
  自动: 'Bật/tắt',
  按下: 'Giữ',
  '每次按下，播放设定的次数': 'Mỗi lần nhấn sẽ phát macro theo số lần này.',
  '按一次开始播放，再按一次停止': 'Nhấn một lần để phát, nhấn lần nữa để dừng.',
  '按住时播放，松开后停止': 'Macro phát trong lúc giữ, nhả ra thì dừng.',
}

export default texts
