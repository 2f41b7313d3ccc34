import type { Texts } from '../tables'

export default {
  窗口尺寸过小: 'Cửa sổ quá nhỏ',
  当前窗口尺寸过小提示: 'Trang này cần ít nhất 1280 × 720 pixel.\n\nBạn có thể:',
  窗口尺寸继续缩小提示: 'Cửa sổ đã bị thu nhỏ thêm, trang sẽ rất khó dùng.\n\nHãy thử cách sau:',
  使用快捷键缩放提示: 'Nhấn {key} và - để thu nhỏ trang',
  Ctrl: 'Ctrl',
  切换到更大屏幕提示: 'Mở rộng cửa sổ hoặc chuyển sang màn hình lớn hơn',
  当前尺寸: 'Kích thước hiện tại',
  仍然继续: 'Vẫn tiếp tục',
  窗口过小警告: '⚠️ Một số chức năng có thể hiển thị không đúng khi cửa sổ còn nhỏ.',
} satisfies Texts<'window-size'>
