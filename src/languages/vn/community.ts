/*
 * Holds the Vietnamese wording for browsing, searching, liking and downloading shared macros,
 * lighting effects and pictures. Downloads are saved through the driver helper, so one text asks
 * whether to switch to it.
 */
import type { Texts } from '../tables'

/**
 * Several names share the value “Tên” or “Mô tả”, yet stay separate so that one place can be
 * reworded without touching the others.
 */
const texts: Texts<'community'> = {
  社区宏分享: 'Macro',
  最新: 'Mới nhất',
  最热: 'Phổ biến',
  我的点赞: 'Đã thích',
  我的分享: 'Đã chia sẻ',
  静态灯光分享: 'Hiệu ứng tĩnh',
  动态灯光分享: 'Hiệu ứng động',
  清除: 'Xóa',
  开始搜索: 'Tìm ngay',

  灯效图片: 'Hiệu ứng',
  社区_灯效名称: 'Tên',
  社区_灯光描述: 'Mô tả',
  社区_图片名称: 'Tên',
  社区_屏幕描述: 'Mô tả',
  文件名称: 'Tên',
  文件描述: 'Mô tả',
  时间: 'Ngày',
  下载量: 'Lượt tải',
  赞: 'Thích',
  踩: 'Không thích',
  下载中: 'Đang tải xuống...',

  还没有人分享过: 'Chưa có ai chia sẻ gì ở đây.',
  您还没有点赞过: 'Những tác phẩm bạn thích sẽ hiện ở đây.',
  您还没有分享过: 'Những tác phẩm bạn chia sẻ sẽ hiện ở đây. Mục “Chia sẻ” nằm trong menu của từng tác phẩm.',
  没有找到作品: 'Không tìm thấy tác phẩm nào.',
  这一页没有适用于当前设备的作品: 'Trang này không có tác phẩm nào cho thiết bị này.',
  下载作品需要切换到IOT模式是否切换:
    'Tác phẩm tải xuống được lưu bằng trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này. Chuyển sang dùng trình hỗ trợ?',
}

export default texts
