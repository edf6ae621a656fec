import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Mục tiêu',
    'Tiền trộm cắp, hối lộ, tiền thu được từ tội phạm hay tiền tài trợ khủng bố không có chỗ trên Vantorix. Chính sách này nêu cách chúng tôi ngăn chặn.',
  ],
  [
    '2. Chúng tôi biết khách hàng của mình',
    'Mọi người dùng phải xác minh danh tính trước khi giao dịch với người khác: họ tên, ngày sinh, giấy tờ chính thức và ảnh khuôn mặt. Nếu chưa xác minh, số tiền họ có thể mua của chúng tôi hoặc bán cho chúng tôi bị giới hạn. Doanh nghiệp phải khai báo chủ sở hữu.',
    'Chúng tôi đối chiếu khách hàng với danh sách trừng phạt chính thức và xem xét kỹ hơn những người giữ chức vụ công cao cấp.',
  ],
  [
    '3. Chúng tôi theo dõi thanh toán',
    'Hệ thống phát hiện số tiền bất thường, nhiều khoản nhỏ liên tiếp, tài khoản do nhiều người dùng và coin liên quan đến tội phạm. Sau đó nhân viên sẽ kiểm tra từng trường hợp.',
    'Chúng tôi có thể hỏi nguồn gốc số tiền và tạm giữ khoản thanh toán trong lúc chờ bạn trả lời. Nếu không nhận được câu trả lời, chúng tôi sẽ từ chối khoản thanh toán.',
  ],
  ['4. Hạn mức', 'Số tiền bạn có thể giao dịch, nạp và rút tùy theo cấp xác minh. Hạn mức của bạn có trong ứng dụng.'],
  [
    '5. Chúng tôi báo cáo tội phạm',
    'Khi nghi ngờ có tội phạm, chúng tôi báo cáo cơ quan có thẩm quyền. Pháp luật không cho phép chúng tôi thông báo cho người liên quan.',
  ],
  [
    '6. Chúng tôi lưu hồ sơ',
    'Hồ sơ xác minh danh tính và thanh toán được lưu theo thời hạn pháp luật yêu cầu, kể cả sau khi đóng tài khoản.',
  ],
  [
    '7. Đội ngũ',
    'Những người làm việc với khách hàng hoặc thanh toán được đào tạo hằng năm. Người phụ trách chính sách báo cáo trực tiếp với ban lãnh đạo và có quyền dừng mọi khoản thanh toán.',
  ],
];
