/*
 * Vietnamese rules for trading between users, laid out as advice for buyer, seller and both, and
 * shown through LongText.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Section 2 holds the least obvious rule: a trade not marked as paid in time is cancelled even if
 * the money was sent. The buyer is told not to pay twice but to reopen the trade, then to contact
 * support if that fails. Section 5 adds that once the coin is locked only the buyer may cancel, so
 * a seller's way out is a dispute.
 */
const sections: Section[] = [
  [
    '1. Trước khi giao dịch',
    'Hãy đọc điều khoản, giới hạn và thời gian thanh toán của quảng cáo. Chỉ mở giao dịch khi bạn có thể trả tiền hoặc giao coin trong thời gian đó.',
  ],
  [
    '2. Nếu bạn mua',
    'Chuyển đúng số tiền trong một lần, từ tài khoản đứng tên bạn, với nội dung chuyển khoản mà giao dịch hiển thị. Không nhắc đến coin trong nội dung chuyển khoản nếu giao dịch yêu cầu như vậy.',
    'Báo đã thanh toán ngay sau khi trả tiền và giữ lại biên lai. Giao dịch không được báo đã thanh toán đúng hạn sẽ bị hủy, kể cả khi bạn đã chuyển tiền. Khi đó, đừng trả tiền lần nữa mà hãy mở lại giao dịch ngay. Nếu không mở lại được, hãy liên hệ bộ phận hỗ trợ.',
  ],
  [
    '3. Nếu bạn bán',
    'Hãy tự kiểm tra tài khoản ngân hàng trước khi xác nhận. Ảnh chụp màn hình, email hay tin nhắn không phải bằng chứng. Kiểm tra số tiền và tên người chuyển có khớp với giao dịch không.',
    'Khi tiền đã đến, hãy mở khóa coin cho người mua ngay. Nếu tiền đến từ người khác, đừng mở khóa. Hãy mở khiếu nại, bộ phận hỗ trợ sẽ giúp bạn hoàn lại khoản tiền.',
  ],
  [
    '4. Chat',
    'Chỉ trao đổi về giao dịch trong khung chat của giao dịch đó. Thỏa thuận ở nơi khác không kiểm tra được và không có giá trị khi khiếu nại. Không bao giờ chia sẻ liên kết đăng nhập hay mã xác thực.',
  ],
  [
    '5. Hủy giao dịch',
    'Khi coin đã được khóa, chỉ người mua được hủy giao dịch. Đừng bao giờ hủy sau khi đã trả tiền. Quảng cáo của người hay hủy giao dịch sẽ ít được hiển thị, hoặc người đó mất quyền đăng quảng cáo.',
  ],
  [
    '6. Khiếu nại',
    'Hãy mở khiếu nại khi bên kia không trả lời, số tiền không đúng hoặc khoản thanh toán đáng ngờ. Chuẩn bị sẵn: biên lai, sao kê ngân hàng và, nếu bộ phận hỗ trợ yêu cầu, một video ngắn quay ứng dụng ngân hàng.',
    'Người gửi bằng chứng giả sẽ thua khiếu nại và mất tài khoản.',
  ],
  [
    '7. Quảng cáo',
    'Hãy đăng mức giá bạn sẵn sàng trả hoặc nhận, và tài khoản thanh toán của chính bạn. Quảng cáo lệch xa giá thị trường hoặc có điều khoản trái quy định sẽ bị tắt.',
  ],
];

/**
 * Carries the same name style as the other policy components and likewise needs no props, so a
 * caller can treat them alike.
 */
export const trading_policy = () => <LongText sections={sections} />;
