import type { Texts } from '../tables'

const texts: Texts<'fn-layer'> = {
  系统: 'Hệ điều hành',
  '选择系统后，键盘也会切换到该系统': 'Khi chọn hệ điều hành, bàn phím cũng chuyển theo.',
  '键盘没有适用于此系统的Fn层，请选择其他系统':
    'Bàn phím không có lớp Fn cho hệ điều hành này. Hãy chọn hệ điều hành khác ở trên.',

  清空功能: 'Xóa chức năng',
  清空功能说明文本_1:
    'Chọn một phím trên hình bàn phím rồi xóa chức năng. Khi nhấn cùng Fn, phím đó sẽ không có tác dụng.',
  清空功能说明文本_2: 'Các phím hệ thống vẫn giữ chức năng.',
  清空功能说明文本_3: 'Để hoàn tác, hãy chọn lại phím đó rồi nhấn “Khôi phục phím”.',
}

export default texts
