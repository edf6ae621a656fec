/*
 * Vietnamese terms of service, from who may hold an account to how it is closed, written as
 * numbered sections that one component without props passes to LongText.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Section 4 fixes the order of a trade: the seller's coin is locked first, the buyer pays, then
 * the coin goes to the buyer once the seller confirms, or back to the seller if the trade is
 * cancelled. Section 5 covers the case where the two disagree, with support deciding who gets the
 * locked coin. The trading policy repeats these steps as advice, so change both together. The 30
 * days before an account closes, in section 10, are plain text and do not follow any setting.
 */
const sections: Section[] = [
  [
    '1. Phạm vi',
    'Đây là thỏa thuận giữa bạn và Vantorix về trang web, ứng dụng điện thoại và mọi việc bạn thực hiện trên đó. Khi mở tài khoản, bạn chấp nhận các điều khoản này.',
    'Vantorix là nơi mọi người mua bán coin với nhau và, ở một số quốc gia, với chúng tôi. Chúng tôi khóa coin của mỗi giao dịch cho đến khi thanh toán được xác nhận, giữ ví của bạn và giải quyết khiếu nại.',
  ],
  [
    '2. Ai được sử dụng Vantorix',
    'Bạn phải đủ tuổi theo pháp luật nơi bạn sống và được phép sở hữu, giao dịch coin tại đó. Mỗi người có một tài khoản, đứng tên chính mình.',
    'Chúng tôi có thể yêu cầu bạn xác minh danh tính trước khi giao dịch, nạp hoặc rút, và yêu cầu lại khi pháp luật hoặc sự an toàn của tài khoản đòi hỏi.',
  ],
  [
    '3. Tài khoản của bạn',
    'Hãy giữ kín email, ứng dụng xác thực và thiết bị của bạn. Ai có được những thứ này đều có thể chuyển tiền của bạn. Nếu làm mất hoặc người khác có thể đã có được, hãy khóa tài khoản ngay trong Cài đặt rồi liên hệ bộ phận hỗ trợ.',
    'Chúng tôi không bao giờ hỏi liên kết đăng nhập hay mã xác thực, dù qua điện thoại hay tin nhắn.',
  ],
  [
    '4. Giao dịch',
    'Người đăng quảng cáo phải thực hiện đúng quảng cáo của mình, trong giới hạn và điều khoản đã nêu. Coin của người bán được khóa trước khi người mua thanh toán. Coin được chuyển cho người mua khi người bán xác nhận thanh toán, và trả lại người bán khi giao dịch bị hủy.',
    'Chỉ thanh toán từ tài khoản đứng tên bạn và chỉ đến tài khoản hiển thị trong giao dịch. Chỉ báo đã thanh toán khi bạn đã trả tiền, và chỉ xác nhận đã nhận thanh toán khi tiền đã đến.',
    'Coin đã mở khóa cho người mua thì bạn không lấy lại được.',
  ],
  [
    '5. Khiếu nại',
    'Mỗi bên đều có thể mở khiếu nại. Bộ phận hỗ trợ sẽ xem xét lịch sử thanh toán, nội dung chat và bằng chứng của hai bên rồi quyết định ai nhận số coin đang khóa. Hãy trả lời trong thời hạn được thông báo; nếu không, chúng tôi quyết định theo thông tin hiện có.',
  ],
  [
    '6. Ví, nạp và rút',
    'Chỉ gửi coin qua mạng hiển thị cùng địa chỉ. Coin gửi qua bất kỳ mạng nào khác hoặc sai địa chỉ sẽ bị mất và chúng tôi không thể lấy lại.',
    'Lệnh rút đã chuyển lên blockchain thì không thể dừng. Chúng tôi có thể tạm giữ lệnh nạp hoặc rút để kiểm tra nguồn tiền.',
  ],
  ['7. Phí', 'Bạn luôn thấy phí của chúng tôi trước khi xác nhận. Mạng và ngân hàng có thể thu phí riêng.'],
  [
    '8. Rủi ro',
    'Giá coin biến động nhanh và bạn có thể mất số tiền đã bỏ ra. Nội dung trên Vantorix không phải lời khuyên tài chính. Chỉ giao dịch bằng số tiền mà bạn chấp nhận được nếu mất.',
  ],
  [
    '9. Những điều không được phép',
    'Không được dùng Vantorix cho tiền hoặc tài sản phạm pháp, để lừa đảo, để giao dịch thay người khác, để tấn công dịch vụ hoặc lách hạn mức. Chúng tôi sẽ đóng các tài khoản vi phạm và báo cáo theo quy định pháp luật.',
  ],
  [
    '10. Đóng tài khoản',
    'Bạn có thể đóng tài khoản trong Cài đặt. Trước tiên, hãy hoàn tất các giao dịch và rút hết tiền, coin trong ví: sau khi yêu cầu đóng tài khoản, có thể bạn không rút được nữa. Chúng tôi đóng tài khoản sau 30 ngày. Chúng tôi có thể khóa hoặc đóng tài khoản vi phạm điều khoản; tài sản của bạn vẫn là của bạn, trừ khi tòa án hoặc pháp luật quyết định khác.',
  ],
  [
    '11. Trách nhiệm của chúng tôi',
    'Chúng tôi cố gắng hết sức để dịch vụ hoạt động ổn định và tiền của bạn an toàn. Chúng tôi không chịu trách nhiệm về tổn thất do biến động giá, do hành vi của người dùng khác, ngân hàng hay mạng, hoặc do thiết bị, tài khoản mà bạn không bảo vệ.',
  ],
  [
    '12. Thay đổi',
    'Khi điều khoản có thay đổi quan trọng, chúng tôi sẽ đề nghị bạn đọc và chấp nhận lại. Phiên bản và ngày hiệu lực ghi ở đầu trang.',
  ],
];

/**
 * Section 12 tells the reader that the version and the effective date stand at the top of the
 * page. The array holds neither, so the page around this component has to show them. The same
 * section promises that users are asked to accept again after an important change, which matters
 * when editing the text above.
 */
export const terms_of_service = () => <LongText sections={sections} />;
