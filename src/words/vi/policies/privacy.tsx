/*
 * Vietnamese privacy policy, kept as headed sections in a constant and shown through LongText by a
 * component without props.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * These sentences describe what the rest of the product does with data, so they have to change
 * along with it. Section 3 spells out which profile fields everyone can see: a new public field
 * belongs in that list, and traded volume is named as the one a user can hide. Section 5 ties
 * deletion to the legal retention period, in step with section 6 of the anti-money-laundering
 * text.
 */
const sections: Section[] = [
  [
    '1. Chúng tôi thu thập gì',
    'Thông tin bạn cung cấp: email, tên người dùng, số điện thoại, giấy tờ tùy thân, tài khoản thanh toán và nội dung bạn viết khi chat hoặc liên hệ hỗ trợ.',
    'Thông tin từ quá trình sử dụng: giao dịch, lệnh nạp và rút, thiết bị và địa chỉ IP đăng nhập, lỗi của ứng dụng.',
  ],
  [
    '2. Vì sao chúng tôi cần',
    'Để vận hành tài khoản và giao dịch của bạn, giữ tiền an toàn, phát hiện lừa đảo, giải quyết khiếu nại, hỗ trợ bạn và tuân thủ pháp luật đối với sàn giao dịch.',
    'Chúng tôi chỉ gửi tin tức và ưu đãi khi bạn cho phép. Để ngừng nhận, hãy dùng liên kết trong các email đó.',
  ],
  [
    '3. Ai nhìn thấy',
    'Mọi người đều xem được hồ sơ của bạn: tên người dùng, tên bạn đã thêm, quốc gia, ngày tham gia, bạn có đang trực tuyến không, đánh giá, số giao dịch đã hoàn tất, số người đã giao dịch cùng, tốc độ giao dịch, và số điện thoại, danh tính, tài khoản ngân hàng của bạn đã được xác minh hay chưa. Họ cũng xem được khối lượng bạn đã giao dịch nếu bạn không ẩn.',
    'Người giao dịch với bạn còn thấy nội dung bạn viết và thông tin thanh toán cần cho giao dịch.',
    'Các công ty làm việc cho chúng tôi, như đơn vị kiểm tra giấy tờ hay gửi tin nhắn, chỉ nhận phần dữ liệu cần cho công việc. Cơ quan chức năng nhận dữ liệu khi pháp luật yêu cầu. Chúng tôi không bán dữ liệu của bạn.',
  ],
  [
    '4. Cách chúng tôi bảo vệ',
    'Dữ liệu của bạn được mã hóa khi truyền đến chúng tôi. Giấy tờ và tài khoản thanh toán được lưu ở dạng mã hóa, chỉ người cần cho công việc mới mở được.',
  ],
  [
    '5. Lưu trong bao lâu',
    'Trong thời gian bạn có tài khoản, và sau đó trong thời hạn pháp luật yêu cầu lưu hồ sơ thanh toán và xác minh danh tính. Hết thời hạn, dữ liệu bị xóa.',
  ],
  [
    '6. Quyền của bạn',
    'Bạn có thể xem và sửa dữ liệu trong Cài đặt. Hãy liên hệ bộ phận hỗ trợ để nhận bản sao hoặc yêu cầu xóa phần chúng tôi không bắt buộc phải giữ.',
  ],
  [
    '7. Cookie',
    'Trang web lưu một tệp nhỏ trong trình duyệt để giữ đăng nhập và ghi nhớ ngôn ngữ của bạn. Tệp đo lượt truy cập chỉ được dùng khi bạn hoặc pháp luật cho phép.',
  ],
  ['8. Trẻ em', 'Vantorix dành cho người trưởng thành. Chúng tôi đóng tài khoản của trẻ vị thành niên và xóa dữ liệu.'],
];

/**
 * The array lives outside the component, so it is built once when the module loads and the same
 * reference is passed on each render.
 */
export const privacy_policy = () => <LongText sections={sections} />;
