import type { Texts } from '../tables'

const texts: Texts<'lights'> = {
  省电模式下无法设置灯效: 'Không đổi được đèn khi bàn phím đang tiết kiệm pin',
  '帧数超过最大帧数,最多只能添加{count}帧': 'Ảnh động có tối đa {count} khung hình',
  帧: 'Khung hình',

  // Modes
  灯效: 'Chế độ',
  颜色: 'Màu',
  LightAlwaysOn: 'Luôn sáng',
  LightOff: 'Tắt',
  LightBreath: 'Nhịp thở',
  LightNeon: 'Neon',
  LightWave: 'Sóng',
  LightRipple: 'Gợn sóng',
  LightRaindrop: 'Giọt mưa',
  LightSnake: 'Rắn bò',
  LightPressAction: 'Sáng khi nhấn',
  LightConverage: 'Hội tụ',
  LightSineWave: 'Sóng hình sin',
  LightKaleidoscope: 'Kính vạn hoa',
  LightLineWave: 'Sóng thẳng',
  LightLaser: 'Laser',
  LightCircleWave: 'Sóng tròn',
  LightDazzing: 'Rực rỡ',
  LightUserPicture: 'Hình của tôi',
  LightMusicFollow2: 'Âm nhạc',
  LightScreenColor: 'Màu màn hình',
  LightUserColor: 'Ảnh động của tôi',
  sideLightWave: 'Dòng chảy',
  sideLightSnake: 'Đuổi nhau',
  sideLightOff: 'Tắt',
  sideLightAlwaysOn: 'Luôn sáng',
  sideLightBreath: 'Nhịp thở',
  sideLightNeon: 'Neon',
  需要启用iot驱动: 'Cần có trình hỗ trợ',
  此功能需要启用iot驱动后使用请点击下方按钮启用:
    'Hiệu ứng này lấy âm thanh và màu màn hình qua trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này.',
  音乐律动只能在IOT模式下运行: 'Đèn chỉ theo nhạc được khi có trình hỗ trợ (IOT).',

  帧时间: 'Thời gian khung',

  自定义色彩: 'Màu tùy chỉnh',
  灯光亮度: 'Độ sáng',
  暗: 'Tối',
  亮: 'Sáng',
  灯光速度: 'Tốc độ',
  慢: 'Chậm',
  快: 'Nhanh',
  灯光播放模式: 'Hình',
  无: 'Không có',
}

export default texts
