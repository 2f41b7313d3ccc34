/*
 * Supplies the Vietnamese wording for lighting effects made by an AI service or by a drawing
 * program the user pastes in. It covers the prompt, the wait with its small game, the preview, the
 * saved effects and the ways a generated program can fail. Many names are whole error messages, so
 * a lookup by message finds them only while both are spelled alike, down to spaces and full-width
 * brackets.
 */
import type { Texts } from '../tables'

/**
 * Names ending in “: ” have values ending the same way, leaving room for a detail such as the
 * frame count after them. The braces in {"javascript":"..."} show a reply format and are no
 * placeholder, unlike {page}. Frame times are in hundredths of a second, so 1 to 255 means 0.01 to
 * 2.55 seconds. The limit of 16000 characters stands only in the translation, not in its key, so a
 * search for the key's words will not reveal it.
 */
const texts: Texts<'ai-effects'> = {
  AI灯效: 'Hiệu ứng AI',
  'AI 灯效已生成完成，点击查看预览。': 'Hiệu ứng đèn của bạn đã sẵn sàng.',
  '打开 AI 灯效': 'Xem ngay',

  创意输入: 'Ý tưởng của bạn',
  '例如：赛博霓虹、深海之光......': 'Thành phố neon, biển sâu...',
  灵感描述: 'Mô tả',
  '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......':
    'Mô tả hiệu ứng bạn muốn: những làn sóng xanh lục và tím trôi như cực quang...',
  绘图程序: 'Chương trình vẽ',
  '在此粘贴 JavaScript 灯效程序': 'Dán chương trình vẽ bằng JavaScript vào đây',
  使用自己的绘图程序: 'Dùng chương trình vẽ',
  立即生成灯效: 'Tạo hiệu ứng',
  'AI正在构思中...': 'Đang tạo...',
  保存中: 'Đang lưu',
  灵感提示: 'Gợi ý',
  极光般流动的绿色和紫色渐变: 'Cực quang xanh lục và tím',
  从键盘中心扩散的蓝色波纹: 'Vòng sóng xanh dương lan ra từ giữa bàn phím',
  忽明忽暗的红色和橙色火焰: 'Ngọn lửa đỏ cam bập bùng',

  离线小恐龙游戏: 'Trò chơi khủng long',
  '生成中，先玩一局小恐龙吧（空格键开始）':
    'Hiệu ứng đang được tạo. Chơi một ván trong lúc chờ nhé? Nhấn phím cách để bắt đầu.',
  查看生成灯效: 'Xem hiệu ứng',
  等待灵感降临: 'Đang chờ ý tưởng',
  '在左侧输入你的想法，AI将为你渲染灯效': 'Mô tả ý tưởng ở bên trái rồi xem kết quả trên bàn phím tại đây.',
  在键盘上预览: 'Xem trên bàn phím',
  '此键盘只能保存一张图片，因此灯效不会动': 'Bàn phím này chỉ lưu được một hình, nên hiệu ứng không chuyển động',

  个人作品库: 'Hiệu ứng AI của tôi',
  暂无作品: 'Chưa lưu hiệu ứng nào',
  '跳至{page}页': 'Trang {page}',
  跳转页码: 'Đến trang',
  未命名灯效: 'Hiệu ứng chưa đặt tên',

  'GenerateKeyboardEffect (Canvas) 请求失败': 'Dịch vụ AI không phản hồi. Hãy thử lại sau.',
  '未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）':
    'Dịch vụ AI không gửi về hiệu ứng nào. Hãy thử lại.',
  'AI多次编写的灯效程序都无法运行，请换一种描述再试':
    'Không hiệu ứng nào do dịch vụ AI tạo ra hiển thị được. Hãy thử mô tả khác.',
  '请先粘贴可执行的 Canvas 灯效 JavaScript 代码': 'Hãy dán chương trình vẽ trước',
  请先描述想要的灯效: 'Hãy mô tả hiệu ứng trước',
  'LLM 没有返回可执行代码': 'Không nhận được chương trình nào',
  'LLM 返回的代码过长，已拒绝执行': 'Chương trình quá dài: tối đa 16000 ký tự',
  '检测到不允许的语法或全局能力: ': 'Chương trình vẽ không được chứa: ',
  颜色值无效: 'Chương trình dùng một màu không phải là số',
  帧延迟无效: 'Chương trình có một khung hình với thời gian không phải là số',
  '帧延迟必须在 1-255 cs 范围内': 'Mỗi khung hình kéo dài từ 1 đến 255 phần trăm giây',
  'AI Canvas 灯效代码执行超时': 'Chương trình chạy quá lâu',
  '代码执行完成，但没有生成任何 Canvas 帧': 'Chương trình không vẽ gì',
  '帧数超过限制: ': 'Chương trình vẽ quá nhiều khung hình: ',
  'Canvas 灯效沙箱 Worker 消息解析失败': 'Không chạy được chương trình',
  'Canvas 灯效沙箱 Worker 错误': 'Không chạy được chương trình',
  启用灯效: 'Bật',
}

export default texts
