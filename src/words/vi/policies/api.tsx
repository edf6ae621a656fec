/*
 * Vietnamese terms for using the API: a fixed list of sections handed to LongText by one component
 * that takes no props.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * In each entry the first string is the heading and the rest are paragraphs. The number is typed
 * into the heading, so inserting a section means renumbering those after it.
 */
const sections: Section[] = [
  [
    '1. API dùng để làm gì',
    'Với khóa API, chương trình của bạn có thể đọc tài khoản, đăng quảng cáo và giao dịch thay bạn. Mọi việc chương trình làm bằng khóa của bạn đều được coi là do bạn thực hiện.',
  ],
  [
    '2. Khóa của bạn',
    'Đừng để khóa trong mã nguồn mà người khác đọc được. Hãy cấp cho mỗi chương trình một khóa riêng, và thu hồi các khóa không còn dùng. Một khóa có thể làm mọi việc mà bạn làm được.',
    'Nếu khóa có thể đã bị lộ, hãy thu hồi ngay trong Cài đặt.',
  ],
  [
    '3. Sử dụng hợp lý',
    'Hãy tuân thủ giới hạn nêu trong tài liệu. Chương trình gửi quá nhiều yêu cầu sẽ bị làm chậm, và bị chặn nếu tiếp tục.',
  ],
  [
    '4. Những điều không được phép',
    'Không được dùng API để sao chép dữ liệu của người khác, để tác động đến giá bằng những lệnh bạn không có ý định khớp, để lách xác minh danh tính hay hạn mức, hoặc để bán quyền truy cập khóa của bạn.',
  ],
  [
    '5. Thay đổi và gián đoạn',
    'API có thể thay đổi. Khi có thể, chúng tôi sẽ báo trước những thay đổi ảnh hưởng đến chương trình. API có thể gián đoạn để bảo trì; chương trình của bạn cần tính đến điều đó.',
  ],
  ['6. Các điều khoản khác', 'Điều khoản dịch vụ và Chính sách giao dịch P2P áp dụng cho mọi việc thực hiện qua API.'],
];

/**
 * Section 6 makes the terms of service and the P2P trading policy apply here too, so a change of
 * rules there also reaches API users.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
