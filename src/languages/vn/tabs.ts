import type { Texts } from '../tables'

const texts: Texts<'tabs'> = {
  已在另一个标签页中打开: 'Đang mở trong thẻ khác',
  '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。':
    'Mỗi lúc chỉ thiết lập được thiết bị trong một thẻ. Bạn có thể tiếp tục ở đây, sau khi những thay đổi cuối cùng được ghi vào thiết bị.',
  在此标签页中继续: 'Dùng thẻ này',
  '正在等待另一个标签页完成修改…': 'Đang chờ thẻ kia hoàn tất thay đổi...',
  '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。':
    'Thẻ kia đang ghi firmware hoặc hình vào thiết bị. Hãy thử lại khi ghi xong; nếu thẻ đó không còn phản hồi, hãy đóng thẻ trước.',
  '正在完成最后的修改，然后由另一个标签页继续…': 'Đang hoàn tất những thay đổi cuối, sau đó thẻ kia sẽ tiếp tục...',
}

export default texts
