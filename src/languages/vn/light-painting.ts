import type { Texts } from '../tables'

const texts: Texts<'light-painting'> = {
  画笔颜色: 'Màu',
  取色器: 'Lấy màu',
  随机颜色: 'Ngẫu nhiên',
  清空当前帧: 'Xóa khung hình',
  加帧: 'Thêm khung hình',
  减帧: 'Bớt khung hình',
  复制上一帧: 'Chép khung trước',
  撤回: 'Hoàn tác',
  恢复: 'Làm lại',
  删除所有帧: 'Xóa tất cả',
  播放: 'Phát',
  停止播放: 'Dừng',
  自动生成帧动画: 'Điểm chạy',
  自动补帧: 'Vệt dài dần',
  隐藏帧率: 'Ẩn thời gian',
  '按住并拖动，为按键上色': 'Nhấn và kéo qua các phím để tô màu',
  写入设备: 'Trên bàn phím',
  自定义层: 'Hình',
  读取图片: 'Đọc hình',
  写入图片: 'Nạp hình',
  写入动画: 'Nạp ảnh động',
  保存到我的作品: 'Lưu vào tác phẩm',
  图片: 'Hình',
  动画: 'Ảnh động',
}

export default texts
