/*
 * Supplies the Vietnamese wording for finding, installing and updating the small helper program
 * that links the page to the devices, and for sending users of unknown devices to the web version.
 * The installation texts run in order: download, open the file, Next, Install, Finish, then reload
 * the page. An outdated helper has two texts, because the desktop one says the new helper arrives
 * with the next version of the app.
 */
import type { Texts } from '../tables'

/**
 * _30天内不再提示 starts with an underscore because an unquoted name cannot begin with a digit. {step}
 * is a placeholder, so step 2 gives “Cài đặt, hình của bước 2”, whereas the XXX in iot_vXXX.exe is
 * shown as it stands. Next, Install and Finish stay in English to match the installer's buttons.
 */
const texts: Texts<'driver-support'> = {
  驱动支持更新: 'Cập nhật trình hỗ trợ',
  下载驱动支持: 'Tải trình hỗ trợ',
  当前IOT版本过低:
    'Trình hỗ trợ (IOT), chương trình nhỏ giúp trang này kết nối với thiết bị, quá cũ so với phiên bản này. Hãy cập nhật.',
  当前IOT版本过低_桌面版:
    'Đã có bản mới của trình hỗ trợ (IOT), chương trình nhỏ dùng để kết nối với thiết bị. Bản này đi kèm phiên bản tiếp theo của ứng dụng: hãy kiểm tra bản cập nhật.',
  下载驱动支持_提示文本:
    'Trang này kết nối với thiết bị qua trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này, nhưng trình hỗ trợ không phản hồi. Hãy khởi động trình hỗ trợ, hoặc cài đặt nếu chưa có, rồi tải lại trang.',
  '驱动支持由您的设备厂商提供下载。': 'Bạn có thể tải trình hỗ trợ từ nhà sản xuất thiết bị.',
  IOTPrompt_Windows: 'Trình hỗ trợ cho Windows',
  IOTPrompt_Mac: 'Trình hỗ trợ cho macOS',
  此版本不支持该设备: 'Thiết bị này quá mới',
  此版本不支持该设备_提示文本:
    'Phiên bản này chưa hỗ trợ thiết bị, nhưng bản web mới hơn thì có. Hãy mở bản web để thiết lập thiết bị.',
  不再提示: 'Không hỏi lại',
  打开网页版: 'Mở bản web',
  关闭设备兼容性提示: 'Tắt lời nhắc mở bản web?',
  '关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?':
    'Khi gặp thiết bị mà phiên bản này chưa hỗ trợ, ứng dụng sẽ không nhắc bạn mở bản web nữa.',
  确认关闭: 'Tắt',
  下载开始: 'Đã bắt đầu tải xuống',
  _30天内不再提示: 'Không hỏi lại trong 30 ngày',
  未检测到IOT_欢迎页: 'Không tìm thấy trình hỗ trợ (IOT)',
  IOT安装说明:
    'Trang này kết nối với thiết bị qua trình hỗ trợ (IOT), một chương trình nhỏ trên máy tính này. Cách cài đặt:',
  步骤: 'Bước',
  下载内容: 'Tải xuống',
  'IOT安装指引步骤{step}截图': 'Cài đặt, hình của bước {step}',
  下载运行库: 'Thư viện runtime',
  VC_redistx86exe32位: '32-bit',
  VC_redistx64exe64位: '64-bit',
  开始安装IOT: 'Cài đặt ngay',
  在下载驱动支持弹窗中点击下载对应操作系统的文件:
    'Trong cửa sổ “Tải trình hỗ trợ”, hãy tải tệp dành cho hệ điều hành của bạn.',
  下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装: 'Mở chương trình đã tải iot_vXXX.exe.',
  点击Next进行下一步: 'Nhấn Next.',
  点击Install进行安装: 'Nhấn Install.',
  点击Finish完成安装: 'Nhấn Finish.',
  完成以后刷新网页即可进入驱动: 'Tải lại trang này.',
  安装时报错缺失VCRUNTIME140dll:
    'Nếu trình cài đặt báo thiếu VCRUNTIME140.dll, hãy cài Microsoft Visual C++ runtime trước rồi thử lại.',
}

export default texts
